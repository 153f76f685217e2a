import { useFoodware } from '@/state/content/use-foodware';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyRewardsList } from '@/state/loyalty/rewards/use-loyalty-rewards-list';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';

import type { ReorderableOrder } from '../order-details';
import { makeOrderReorderable } from './reorderable';

/** The rules for ordering again, with all that they need to know. */
export function useMakeReorderable() {
  const { isFoodware } = useFoodware();
  const { allRewards, loading } = useLoyaltyRewardsList();
  const isUnifiedMenuEnabled = useEnableUnifiedMenu();
  const excluded = useFlag(LaunchDarklyFlag.ENABLE_MENU_REORDERING_AVAILABILITY_OVERRIDE) ?? [];
  return {
    isLoadingRewards: loading,
    excluded,
    makeReorderable: (order: ReorderableOrder): ReorderableOrder =>
      makeOrderReorderable({
        order,
        sanityIdsExcludedFromReordering: excluded,
        isFoodware: ({ sanityId, isExtra }) =>
          isFoodware({ sanityId, isExtra: isExtra ?? undefined }),
        allRewardsMap: Object.fromEntries((allRewards ?? []).map((reward) => [reward._id, reward])),
        isUnifiedMenuEnabled,
      }),
  };
}
