import { VisuallyHidden } from '@/components/common/visually-hidden';
import { HStack } from '@/ruv/components/box';

import { RedeemRewardActionButton, RewardActions } from './redeem-reward-action-button';

interface Props {
  points: number;
  rewardTitle: string;
  isRewardApplied: boolean;
  disableApplyButton: boolean;
  /** Of each unit the guest may pay with points. */
  itemQuantity: number;
  incentiveNotInMenu: boolean;
  redeemRewardLoading: boolean;
  onRewardAdd: () => void;
  onRewardRemove: () => void;
}

export function RedeemRewardView({
  points,
  rewardTitle,
  isRewardApplied,
  disableApplyButton,
  itemQuantity,
  incentiveNotInMenu,
  redeemRewardLoading,
  onRewardAdd,
  onRewardRemove,
}: Props) {
  const shared = { points, loading: redeemRewardLoading, onRewardAdd, onRewardRemove };
  return (
    <>
      {incentiveNotInMenu ? null : (
        <HStack gap="$2" flexWrap="wrap">
          {itemQuantity > 1 || !isRewardApplied ? (
            <RedeemRewardActionButton
              {...shared}
              action={RewardActions.ADD}
              disabled={disableApplyButton || redeemRewardLoading}
            />
          ) : null}
          {isRewardApplied ? (
            <RedeemRewardActionButton
              {...shared}
              action={RewardActions.REMOVE}
              disabled={redeemRewardLoading}
            />
          ) : null}
        </HStack>
      )}
      <VisuallyHidden accessibilityLabel={rewardTitle} />
    </>
  );
}
