import { LoyaltyPointsIcon } from '@/components/loyalty-points-icon';
import { ActionButton } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import { routes } from '@/utils/routing/routes';

/** The chosen restaurant takes no rewards. */
export function LoyaltyRewardsEmptyScreen() {
  const formatMessage = useFormatMessage();
  return (
    <VStack alignItems="center" gap="$3" px="$6" py="$8">
      <LoyaltyPointsIcon
        width="120px"
        height="120px"
        fill={primitive.$blackOpacity10}
        aria-hidden
      />
      <Header variant="headerOne" accessibilityLevel={1} textAlign="center" mb="$0">
        {formatMessage({ id: 'rewardNotAvailable' })}
      </Header>
      <Text textAlign="center">{formatMessage({ id: 'rewardNotAvailableDescription' })}</Text>
      <ActionButton to={routes.menu}>{formatMessage({ id: 'browseMenuInstead' })}</ActionButton>
    </VStack>
  );
}
