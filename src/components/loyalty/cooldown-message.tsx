import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';

import { CenteredRowContainer } from '@/components/centered-row-container';
import { LoyaltyPromotionType } from '@/generated/graphql-gateway/enums';
import { Box, HStack, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyContext } from '@/state/loyalty';
import { WEB_SMALL_MAX_WIDTH } from '@/utils/constants';

export const OffersCooldownContainer = Box.withConfig({
  bg: primitive.zu.$warningLight,
  py: '$2',
});

interface ContentProps {
  incentiveType: LoyaltyPromotionType;
  /** When the next one can be redeemed. */
  availableAfter: Date | undefined;
}

/** Says that the guest has to wait, and until when. */
export function LoyaltyIncentiveCooldownContent({ incentiveType, availableAfter }: ContentProps) {
  const formatMessage = useFormatMessage();
  const isReward = incentiveType === LoyaltyPromotionType.REWARD;
  return (
    <HStack alignItems="center" justifyContent="center" gap="$2">
      <Icon variant="errorFill" size="14px" aria-hidden />
      <VStack flexShrink={1}>
        <Header variant="headerFour" mb="$0">
          {formatMessage({ id: isReward ? 'rewardsCooldownTitle' : 'offersCooldownTitle' })}
        </Header>
        <Text variant="copyTwo">
          {availableAfter && isValid(availableAfter)
            ? formatMessage(
                { id: 'offersAvailableAt' },
                { time: format(availableAfter, 'hh:mm a') },
              )
            : formatMessage({ id: 'offersAvailableAtFallback' })}
        </Text>
      </VStack>
    </HStack>
  );
}

/** The same at the foot of a list, while there is something to wait for. */
export function LoyaltyIncentiveCooldownMessage({
  incentiveType,
}: Pick<ContentProps, 'incentiveType'>) {
  const { offersCooldown, rewardsCooldown } = useLoyaltyContext();
  const { isActive, endsAt } =
    incentiveType === LoyaltyPromotionType.OFFER ? offersCooldown : rewardsCooldown;
  if (!isActive) return null;
  return (
    <OffersCooldownContainer>
      <CenteredRowContainer standardPadding style={{ maxWidth: WEB_SMALL_MAX_WIDTH }}>
        <LoyaltyIncentiveCooldownContent incentiveType={incentiveType} availableAfter={endsAt} />
      </CenteredRowContainer>
    </OffersCooldownContainer>
  );
}
