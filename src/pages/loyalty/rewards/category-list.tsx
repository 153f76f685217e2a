import { useEffect, useEffectEvent, useState } from 'react';

import { RemoveUnavailableItemsModal } from '@/components/cart/remove-unavailable-items-modal';
import { useAuthContext } from '@/state/auth';
import { selectors, useAppSelector } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyContext } from '@/state/loyalty';
import { useIncentiveFormatters } from '@/state/loyalty/formatters';
import type { RewardContent } from '@/state/loyalty/offers/types';
import { findEngineReward } from '@/state/loyalty/rewards/parse-engine-rewards';
import type { RewardCategory } from '@/state/loyalty/rewards/use-reward-categories';
import { useRewardsEvaluation } from '@/state/order/rewards-evaluation';
import { useAppliedReward } from '@/state/order/use-applied-reward';

import { useLoyaltyUnavailableLogger } from '../incentive/use-unavailable-logger';
import { buildRewardsFromCategory, isSoldHere } from './build-cards';
import { LoyaltyRewardsCategory } from './category';
import { LoyaltyRewardsEmptyScreen } from './empty-screen';

/** The line whose reward the restaurant doesn't take any more: the guest has to let it go. */
function useBlockedLine() {
  const isOneEnough = useFlag(LaunchDarklyFlag.ENABLE_REWARD_UNSTACKING);
  const applied = useAppliedReward();
  const { rewardsEvaluationMap } = useRewardsEvaluation();
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const isBlocked =
    isOneEnough && (rewardsEvaluationMap?.[applied?.loyaltyEngineId ?? '']?.length ?? 0) > 0;
  return isBlocked ? cartEntries.find(({ cartId }) => cartId === applied?.cartId) : undefined;
}

function BlockedRewardPrompt() {
  const line = useBlockedLine();
  const [confirmed, setConfirmed] = useState<string>();
  if (!line || line.cartId === confirmed) return null;
  return (
    <RemoveUnavailableItemsModal
      unavailableCartEntries={[line]}
      onConfirmCb={() => setConfirmed(line.cartId)}
    />
  );
}

interface Props {
  rewardCategories: readonly RewardCategory[];
  handleOnPress: (incentive: RewardContent) => void;
}

/** Records what the chosen restaurant doesn't have, once for each list. */
function useLogUnavailable(categories: readonly RewardCategory[]): void {
  const logUnavailable = useLoyaltyUnavailableLogger('LoyaltyRewardsList');
  const { rewardsEvaluationMap } = useRewardsEvaluation();
  const hidden = categories
    .flatMap(({ rewards }) => rewards)
    .filter((reward) => !isSoldHere(reward, rewardsEvaluationMap));
  const log = useEffectEvent(() =>
    hidden.forEach((loyaltyItem) => logUnavailable({ loyaltyItem, loyaltyItemType: 'Reward' })),
  );
  const hiddenIds = hidden.map(({ _id }) => _id).join();
  useEffect(() => log(), [hiddenIds]);
}

/** The rewards by what they cost. */
export function LoyaltyRewardsList({ rewardCategories, handleOnPress }: Props) {
  const isOneEnough = useFlag(LaunchDarklyFlag.ENABLE_REWARD_UNSTACKING);
  const { isAuthenticated } = useAuthContext();
  const { rewardsCooldown } = useLoyaltyContext();
  const { rewardsEvaluationMap, engineRewardsMap, sanityRewardsMap } = useRewardsEvaluation();
  const applied = useAppliedReward();
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const formatters = useIncentiveFormatters();
  useLogUnavailable(rewardCategories);

  const categories = rewardCategories.flatMap((category) => {
    const label = category.label?.en;
    const first = category.rewards[0];
    if (!label || !first) return [];
    const rewards = buildRewardsFromCategory(category, {
      sanityRewardsMap: sanityRewardsMap ?? {},
      rewardsEvaluationMap,
      rewardsCooldown,
      appliedRewardId: isOneEnough ? applied?.rewardId : undefined,
      cartEntries,
      formatters,
    });
    return { label, rewards, engineReward: findEngineReward(engineRewardsMap, first) };
  });
  const nextLabel = categories.find(({ engineReward }) => engineReward?.locked)?.label;
  const shown = categories.filter(({ rewards }) => rewards.length > 0);
  if (shown.length === 0) return <LoyaltyRewardsEmptyScreen />;
  return (
    <>
      {shown.map((category) => (
        <LoyaltyRewardsCategory
          key={category.label}
          {...category}
          isNext={category.label === nextLabel}
          isSignedIn={isAuthenticated}
          inCooldown={rewardsCooldown.isActive}
          handleOnPress={handleOnPress}
        />
      ))}
      <BlockedRewardPrompt />
    </>
  );
}
