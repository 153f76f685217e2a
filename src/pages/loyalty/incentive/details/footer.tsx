import {
  ActionButton,
  ActionButtonVariants,
  type ActionButtonProps,
} from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';

const { $meltyYellow, $meltyYellowDark45, $meltyYellowDark40, $dodBrown } = primitive.zu;

/** Points have a colour of their own. */
const REWARD_LOOK: ActionButtonProps = {
  bg: $meltyYellow,
  color: $dodBrown,
  _hover: { bg: $meltyYellowDark45 },
  _pressed: { bg: $meltyYellowDark40 },
};
const REWARD_OUTLINE: ActionButtonProps = { borderColor: $dodBrown, color: $dodBrown };

interface Props {
  isReward: boolean;
  isChecking: boolean;
  onOrder?: () => void;
  onRedeemInRestaurant?: () => void;
  onRemoveRewards?: () => void;
}

/** The ways to get it; those that are not open now are left out. */
export function IncentiveFooter({
  isReward,
  isChecking,
  onOrder,
  onRedeemInRestaurant,
  onRemoveRewards,
}: Props) {
  const formatMessage = useFormatMessage();
  return (
    <VStack width="full" gap="$2">
      {onOrder ? (
        <ActionButton
          fullWidth
          testID="add-incentive-to-order"
          isLoading={isChecking}
          startIcon={<Icon variant="cart" color={isReward ? $dodBrown : 'white'} aria-hidden />}
          onPress={() => onOrder()}
          {...(isReward && REWARD_LOOK)}
        >
          {formatMessage({ id: 'addToCartCarousel' })}
        </ActionButton>
      ) : null}
      {onRedeemInRestaurant ? (
        <ActionButton
          fullWidth
          testID="redeem-incentive-in-restaurant"
          variant={ActionButtonVariants.OUTLINE}
          isLoading={isChecking}
          startIcon={<Icon variant="zuCode" aria-hidden />}
          onPress={() => onRedeemInRestaurant()}
          {...(isReward && REWARD_OUTLINE)}
        >
          {formatMessage({ id: 'redeemInRestaurant' })}
        </ActionButton>
      ) : null}
      {onRemoveRewards ? (
        <ActionButton
          fullWidth
          variant={ActionButtonVariants.OUTLINE}
          onPress={() => onRemoveRewards()}
        >
          {formatMessage({ id: 'removeRewardsFromCart' })}
        </ActionButton>
      ) : null}
    </VStack>
  );
}
