import { useState } from 'react';

import { useRedeemReward } from '@/components/loyalty/cart-line-reward/use-redeem-reward';
import { LoyaltyPromotionType } from '@/generated/graphql-gateway/enums';
import { VStack } from '@/ruv/components/box';
import type { CartEntry } from '@/state/cart/cart-entry';
import type { EngineReward } from '@/state/loyalty/rewards/parse-engine-rewards';
import { useLoyaltyRewardsList } from '@/state/loyalty/rewards/use-loyalty-rewards-list';

import { ConfettiAnimation } from './confetti-animation';
import { LoyaltyIncentiveSwapDialog } from './loyalty-incentive-swap-dialog';
import { RedeemRewardView } from './redeem-reward-view';
import { useRewardActions } from './use-reward-actions';

interface Props {
  item: CartEntry;
  /** What could pay for the line. */
  reward: EngineReward;
  isRewardApplied: boolean;
  disabled?: boolean;
}

/** Pays for a line of the cart with points. */
export function RedeemReward({ item, reward, isRewardApplied, disabled = false }: Props) {
  const { rewardRedeemable, incentiveNotInMenu, redeemRewardLoading } = useRedeemReward(item);
  const { addReward, removeReward, mustSwap } = useRewardActions(item);
  const { sanityRewardsMap } = useLoyaltyRewardsList();
  const [isSwapOpen, setIsSwapOpen] = useState(false);
  const [isCelebrating, setIsCelebrating] = useState(false);
  if (!reward.pointCost) return null;

  // The engine's own name is in English.
  const title = sanityRewardsMap?.[reward.sanityId ?? '']?.name?.locale ?? reward.name ?? '';
  const add = () => setIsCelebrating(addReward());
  return (
    <VStack>
      <LoyaltyIncentiveSwapDialog
        isOpen={isSwapOpen}
        incentiveType={LoyaltyPromotionType.REWARD}
        onClose={() => setIsSwapOpen(false)}
        onSwap={() => {
          add();
          setIsSwapOpen(false);
        }}
      />
      <RedeemRewardView
        points={reward.pointCost}
        rewardTitle={title}
        isRewardApplied={isRewardApplied}
        disableApplyButton={!rewardRedeemable || disabled}
        itemQuantity={item.quantity}
        incentiveNotInMenu={incentiveNotInMenu}
        redeemRewardLoading={redeemRewardLoading}
        onRewardAdd={() => (mustSwap ? setIsSwapOpen(true) : add())}
        onRewardRemove={() => {
          setIsCelebrating(false);
          removeReward();
        }}
      />
      {isCelebrating ? (
        <ConfettiAnimation onAnimationFinish={() => setIsCelebrating(false)} />
      ) : null}
    </VStack>
  );
}
