import { router } from 'expo-router';

import { ActionButton } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import {
  LogUserErrorSeverity,
  useLogUserErrorMessage,
} from '@/utils/logger/log-user-error-message';
import { getStaticReferrerPathname } from '@/utils/route-path-keeper';
import { routes } from '@/utils/routing/routes';

const TEXTS = {
  item: {
    title: 'itemNotAvailable',
    advice: 'chooseDifferentItem',
    button: 'backToMenu',
    route: routes.menu,
  },
  offer: {
    title: 'offerNotAvailable',
    advice: 'chooseDifferentOffer',
    button: 'backToOffers',
    route: routes.offers,
  },
} as const;

const LOG_CONTEXT = { moreInfo: 'menu-item-unavailable' };

/** In place of a product or section that the restaurant doesn't sell now. */
export function MenuItemUnavailable({ isOffer }: { isOffer: boolean }) {
  const formatMessage = useFormatMessage();
  const texts = TEXTS[isOffer ? 'offer' : 'item'];
  const title = formatMessage({ id: texts.title });
  useLogUserErrorMessage({
    message: title,
    severity: LogUserErrorSeverity.Recoverable,
    context: LOG_CONTEXT,
  });

  const leave = () => {
    // Beneath a page that a link opened is the home page, not what the button promises.
    const isBeneath = getStaticReferrerPathname().startsWith(texts.route);
    if (isBeneath && router.canDismiss()) router.dismiss();
    else router.dismissTo(texts.route);
  };
  return (
    <VStack flex={1} alignItems="center" justifyContent="center" p="$4" gap="$4">
      <Header variant="headerOne" accessibilityLevel={1} textAlign="center" mb="$0">
        {title}
      </Header>
      <Text textAlign="center">
        {`${formatMessage({ id: 'selectionNotAvailable' })}\n${formatMessage({ id: texts.advice })}`}
      </Text>
      <ActionButton fullWidth onPress={leave}>
        {formatMessage({ id: texts.button })}
      </ActionButton>
    </VStack>
  );
}
