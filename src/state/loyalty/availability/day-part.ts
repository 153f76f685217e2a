import {
  DAY_PART_SELECTIONS,
  findVizirasForBreakfastDayPart,
  isAvailableForActiveDayParts,
  type MenuDataWithDayParts,
} from '@/state/menu/day-parts';

import { isOfferDiscount } from '../offers/lookups';
import { isLoyaltyOffer, type IncentiveContent } from '../offers/types';

const FOR_BREAKFAST = DAY_PART_SELECTIONS.VIZIRAS_FOR_BREAKFAST.toLowerCase();

/** Whether this part of the day has the incentive: its own parts count, else its first product's. */
export function checkIncentiveAvailableForDayPart({
  incentive,
  activeDayParts,
  burgersForBreakfastEnabled,
}: {
  incentive: IncentiveContent;
  activeDayParts: readonly { key: string }[];
  /** The restaurant has that part of the day. */
  burgersForBreakfastEnabled: boolean;
}): boolean {
  const forBreakfast = findVizirasForBreakfastDayPart(activeDayParts);
  if (isLoyaltyOffer(incentive) && incentive.daypart?.length) {
    const own = incentive.daypart;
    if (forBreakfast && own.includes(forBreakfast.key)) return burgersForBreakfastEnabled;
    return activeDayParts.some(({ key }) => own.includes(key));
  }
  const benefit = incentive.incentives?.[0];
  if (!benefit || isOfferDiscount(benefit)) return true;
  const menuData = benefit as MenuDataWithDayParts;
  if (forBreakfast && isAvailableForActiveDayParts({ activeDayParts: [forBreakfast], menuData })) {
    return burgersForBreakfastEnabled;
  }
  return isAvailableForActiveDayParts({ activeDayParts, menuData });
}

/** The first of the restaurant's parts of the day in which the incentive can be had. */
export function getOfferNextAvailableDayPart<T extends { key?: string | null }>(
  dayParts: readonly T[],
  incentiveDayParts: readonly (string | null)[] | null | undefined,
  { burgersForBreakfastEnabled = false } = {},
): T | undefined {
  const wanted = new Set(incentiveDayParts?.map((key) => key?.toLowerCase()));
  const isForBreakfastOnly = wanted.size === 1 && wanted.has(FOR_BREAKFAST);
  if (isForBreakfastOnly && !burgersForBreakfastEnabled) return undefined;
  return dayParts.find(({ key }) => key && wanted.has(key.toLowerCase()));
}
