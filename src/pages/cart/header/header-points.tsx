import { LoyaltyPointsIcon } from '@/components/loyalty-points-icon';
import { HStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { theme } from '@/ruv/themes/theme';
import { primitive } from '@/ruv/themes/zu/primitives';
import { selectors, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';

/** What the guest could still spend after the rewards in the cart. */
export function HeaderPoints() {
  const formatMessage = useFormatMessage();
  const points = useAppSelector(selectors.loyalty.selectStagedCartPoints);
  return (
    <HStack
      accessible
      role="img"
      aria-label={`${points} ${formatMessage({ id: 'points' })}`}
      alignItems="center"
      justifyContent="center"
      gap="$1"
    >
      <Text variant="headerFourLook" mb="$0" color={primitive.zu.$mayoEggWhite}>
        {String(points)}
      </Text>
      <LoyaltyPointsIcon width={17} height={17} fill={String(theme.token('mirel-color'))} />
    </HStack>
  );
}
