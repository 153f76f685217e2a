import { HStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';
import { StatusBarColor } from '@/platform/system-bars/status-bar-color';
import { useFormatMessage } from '@/state/intl/format-message';
import { WEB_APP_MAX_WIDTH_DESKTOP_LARGE } from '@/utils/constants';

import { NO_NETWORK_BACKGROUND_COLOR } from './styles';

const Strip = HStack.withConfig({
  width: 'full',
  justifyContent: 'center',
  pt: '$1',
  bg: NO_NETWORK_BACKGROUND_COLOR,
});
const Row = HStack.withConfig({
  width: 'full',
  maxWidth: `${WEB_APP_MAX_WIDTH_DESKTOP_LARGE}px`,
  alignItems: 'center',
  ml: { base: 10, md: 0 },
});

/** Tells the guest why nothing loads. */
export function NoNetworkHeader() {
  const formatMessage = useFormatMessage();
  return (
    <Strip>
      <StatusBarColor color={NO_NETWORK_BACKGROUND_COLOR} />
      <Row>
        <Icon variant="warning" size="14px" mr={1} aria-hidden />
        <Text variant="copyTwo" lineHeight="xs">
          {formatMessage({ id: 'noInternetConnection' })}
        </Text>
      </Row>
    </Strip>
  );
}
