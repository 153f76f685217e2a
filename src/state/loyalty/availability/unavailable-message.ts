import {
  getMenuItemDayParts,
  timeToString,
  type DayPartDefinition,
  type MenuDataWithDayParts,
} from '@/state/menu/day-parts';

import type { IncentiveFormatters } from '../day-parts';
import { isLoyaltyOffer, isReward, type IncentiveContent } from '../offers/types';
import { getOfferNextAvailableDayPart } from './day-part';

interface Verdict {
  incentive: IncentiveContent;
  /** The restaurant's menu has it. */
  isIncentiveAvailable: boolean;
  isAvailableForDayPart: boolean;
  /** All that the restaurant has, in their order. */
  dayParts: readonly DayPartDefinition[];
  burgersForBreakfastEnabled: boolean;
  locked?: boolean | null;
  pointCost?: number | null;
  stagedCartPoints: number;
  formatters: Pick<IncentiveFormatters, 'formatMessage' | 'formatTime'>;
}

function describeDayPart({
  incentive,
  dayParts,
  burgersForBreakfastEnabled,
  formatters: { formatMessage, formatTime },
}: Verdict): string | undefined {
  const findStart = (keys: readonly string[]) => {
    const next = getOfferNextAvailableDayPart(dayParts, keys, { burgersForBreakfastEnabled });
    return next && timeToString(next.startTime ?? '', formatTime);
  };
  if (isLoyaltyOffer(incentive)) {
    if (!incentive.daypart?.length) return undefined;
    const time = findStart(incentive.daypart);
    return time
      ? formatMessage({ id: 'nonAvailableOfferUntil' }, { time })
      : formatMessage({ id: 'offerNotAvailable' });
  }
  const benefit = isReward(incentive) ? incentive.incentives?.[0] : undefined;
  if (!benefit) return undefined;
  const time = findStart(getMenuItemDayParts(benefit as MenuDataWithDayParts));
  return time
    ? formatMessage({ id: 'nonAvailableRewardUntilX' }, { time })
    : formatMessage({ id: 'nonAvailableReward' });
}

/** The one reason that a guest is told why an incentive can't be had; none for one that can. */
export function makeIncentiveUnavailableMessage(verdict: Verdict): string | undefined {
  const { locked, pointCost, stagedCartPoints, formatters } = verdict;
  if (locked) return undefined;
  if (!verdict.isIncentiveAvailable) {
    return formatters.formatMessage({ id: 'nonAvailableItemInStore' });
  }
  const dayPartMessage = verdict.isAvailableForDayPart ? undefined : describeDayPart(verdict);
  if (dayPartMessage) return dayPartMessage;
  return stagedCartPoints < (pointCost ?? 0)
    ? formatters.formatMessage({ id: 'exceedsRewardsBalance' })
    : undefined;
}
