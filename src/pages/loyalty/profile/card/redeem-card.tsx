import { ActionButton, ActionButtonSizes } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { useFormatMessage } from '@/state/intl/format-message';
import { routes } from '@/utils/routing/routes';

import { CardText, RedeemFrame } from './frame';

/** For guests who have the points for a reward. */
export function RedeemCard() {
  const formatMessage = useFormatMessage();
  return (
    <RedeemFrame>
      <VStack flex={1}>
        <CardText fontSize={14} lineHeight={20}>
          {formatMessage({ id: 'youveGotEnoughMirels' })}
        </CardText>
        <CardText fontFamily="heading">{formatMessage({ id: 'grabYourReward' })}</CardText>
      </VStack>
      <ActionButton size={ActionButtonSizes.SMALL} to={routes.rewards}>
        {formatMessage({ id: 'redeemNow' })}
      </ActionButton>
    </RedeemFrame>
  );
}
