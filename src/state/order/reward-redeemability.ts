import { getOneMenuAvailability } from '@/state/cart/entry-availability';
import {
  buildInCooldownEvaluationResult,
  buildOutOfDayPartEvaluationResult,
  buildVendorEvaluationResult,
  type IncentiveEvaluationResult,
  type IncentiveFeedbackMap,
} from '@/state/loyalty/incentives';
import type { RewardContent } from '@/state/loyalty/offers/types';
import {
  findEngineReward,
  type EngineRewardsMap,
} from '@/state/loyalty/rewards/parse-engine-rewards';
import { getAvailabilityStatus, itemIsAvailable } from '@/state/menu/availability';
import type { DayPartDefinition } from '@/state/menu/day-parts';
import type { MenuData } from '@/state/menu/documents/menu-data';
import { ItemAvailabilityStatus } from '@/state/menu/menu-object-types';
import type { RawPluPrices } from '@/state/menu/plu';
import { isEntryAvailable } from '@/state/menu/unified/availability';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import type { PosServiceMode } from '@/state/menu/unified/menu-entry';

/** One of the two menus, at the chosen restaurant. */
export interface RewardsMenu {
  isListed: (reward: RewardContent) => boolean;
  getStatus: (benefit: { _id: string } | null | undefined) => ItemAvailabilityStatus;
}

type DayParts = readonly { key: string }[];

export const createUnifiedRewardsMenu = (
  menu: IndexedMenu,
  posServiceMode: PosServiceMode,
  activeDayParts: DayParts,
  storeHasVizirasForBreakfast: boolean,
): RewardsMenu => ({
  isListed: ({ _id }) => {
    const entry = menu.find(_id);
    const keys = activeDayParts.map(({ key }) => key);
    return entry !== undefined && isEntryAvailable(entry, posServiceMode, keys);
  },
  getStatus: (benefit) =>
    getOneMenuAvailability(
      menu.find(benefit?._id),
      activeDayParts,
      posServiceMode,
      storeHasVizirasForBreakfast,
    ),
});

export const createPluRewardsMenu = (
  prices: RawPluPrices,
  vendor: string | null,
  activeDayParts: DayParts,
  storeHasVizirasForBreakfast: boolean,
): RewardsMenu => ({
  isListed: (reward) => itemIsAvailable(reward, vendor, prices),
  getStatus: (benefit) =>
    getAvailabilityStatus({
      data: benefit as MenuData | null | undefined,
      isReward: true,
      activeDayParts,
      prices,
      vendor,
      storeHasVizirasForBreakfast,
    }),
});

/**
 * What is in the way of each reward, by all of its ids at the loyalty engine. A reward that the
 * engine doesn't give this guest has an empty list; what can be redeemed has no entry.
 */
export function buildEvaluationResultsMap({
  rewards,
  engineRewardsMap,
  menu,
  dayParts,
  isCooldownActive,
}: {
  rewards: readonly RewardContent[];
  engineRewardsMap: EngineRewardsMap;
  menu: RewardsMenu;
  /** All that the restaurant has. */
  dayParts: readonly DayPartDefinition[];
  isCooldownActive: boolean;
}): IncentiveFeedbackMap {
  const { AVAILABLE, STORE_NOT_SELECTED, OUT_OF_DAYPART } = ItemAvailabilityStatus;

  const evaluate = (reward: RewardContent): IncentiveEvaluationResult | undefined => {
    if (!menu.isListed(reward)) return buildVendorEvaluationResult();
    const benefit = reward.incentives?.[0];
    const status = menu.getStatus(benefit && '_id' in benefit ? benefit : null);
    if (status === OUT_OF_DAYPART) return buildOutOfDayPartEvaluationResult(reward, dayParts);
    if (status !== AVAILABLE && status !== STORE_NOT_SELECTED) return buildVendorEvaluationResult();
    return isCooldownActive ? buildInCooldownEvaluationResult() : undefined;
  };

  const results: IncentiveFeedbackMap = {};
  for (const reward of rewards) {
    const engineReward = findEngineReward(engineRewardsMap, reward);
    const isGiven = engineReward && !engineReward.locked;
    const result = isGiven ? evaluate(reward) : undefined;
    if (isGiven && !result) continue;
    for (const id of [reward.loyaltyEngineId, engineReward?.id]) {
      if (id) results[id] = result ? [result] : [];
    }
  }
  return results;
}
