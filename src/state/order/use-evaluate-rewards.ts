import { useMemo } from 'react';

import { useLoyaltyContext } from '@/state/loyalty';
import { useMenuDayPartsContext } from '@/state/menu/day-parts-context';
import { useRestaurantMenu } from '@/state/menu/restaurant-menu';
import { useMemoAll } from '@/utils/hooks/use-memo-all';

import { buildEvaluationResultsMap } from './reward-redeemability';
import type { RewardsEvaluation } from './rewards-evaluation';

export function useEvaluateRewards(): RewardsEvaluation {
  const { rewards, engineRewardsMap, rewardsCooldown } = useLoyaltyContext();
  const { dayParts } = useMenuDayPartsContext();
  const menu = useRestaurantMenu();
  const isCooldownActive = rewardsCooldown.isActive;
  const rewardsEvaluationMap = useMemo(
    () =>
      rewards && menu.isLoaded
        ? buildEvaluationResultsMap({ rewards, engineRewardsMap, menu, dayParts, isCooldownActive })
        : undefined,
    [rewards, engineRewardsMap, menu, dayParts, isCooldownActive],
  );
  return useMemoAll({ rewardsEvaluationMap });
}
