import { useMemo } from 'react';

import { useLoyaltyContext } from '@/state/loyalty';
import { useMainMenuContext } from '@/state/menu/documents/main-menu-context';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';
import { useMenuQueryOptions } from '@/state/menu/use-menu-query-options';
import { usePosVendor } from '@/state/menu/use-pos-vendor';
import { useStoreContext } from '@/state/store';
import { useMemoAll } from '@/utils/hooks/use-memo-all';

import {
  buildEvaluationResultsMap,
  createPluRewardsMenu,
  createUnifiedRewardsMenu,
  type RewardsMenu,
} from './reward-redeemability';
import type { RewardsEvaluation } from './rewards-evaluation';

/** Nothing until the chosen restaurant's menu is there. */
function useRewardsMenu(): RewardsMenu | undefined {
  const isUnified = useEnableUnifiedMenu();
  const { rawMenu, indexedMenu } = useUnifiedMenuContext();
  const { posServiceMode } = useMenuQueryOptions();
  const { vendor } = usePosVendor();
  const { store, prices } = useStoreContext();
  const { activeDayParts } = useMainMenuContext();
  const hasViziras = store.hasVizirasForBreakfast === true;
  return useMemo(() => {
    if (!isUnified) {
      return prices ? createPluRewardsMenu(prices, vendor, activeDayParts, hasViziras) : undefined;
    }
    return rawMenu
      ? createUnifiedRewardsMenu(indexedMenu, posServiceMode, activeDayParts, hasViziras)
      : undefined;
  }, [isUnified, rawMenu, indexedMenu, posServiceMode, vendor, prices, activeDayParts, hasViziras]);
}

export function useEvaluateRewards(): RewardsEvaluation {
  const { rewards, engineRewardsMap, rewardsCooldown } = useLoyaltyContext();
  const { dayParts } = useMainMenuContext();
  const menu = useRewardsMenu();
  const isCooldownActive = rewardsCooldown.isActive;
  const rewardsEvaluationMap = useMemo(
    () =>
      rewards && menu
        ? buildEvaluationResultsMap({ rewards, engineRewardsMap, menu, dayParts, isCooldownActive })
        : undefined,
    [rewards, engineRewardsMap, menu, dayParts, isCooldownActive],
  );
  return useMemoAll({ rewardsEvaluationMap });
}
