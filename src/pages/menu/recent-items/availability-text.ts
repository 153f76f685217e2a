import type { FormatMessage } from '@/state/intl/format-message';
import { DAY_PART_SELECTIONS } from '@/state/menu/day-parts';
import { ItemAvailabilityStatus } from '@/state/menu/menu-object-types';

const BREAKFAST = DAY_PART_SELECTIONS.BREAKFAST_KEY.toLowerCase();
const MAIN_MENU = DAY_PART_SELECTIONS.MAIN_MENU_KEY.toLowerCase();
const VIZIRAS_FOR_BREAKFAST = DAY_PART_SELECTIONS.VIZIRAS_FOR_BREAKFAST.toLowerCase();

const MESSAGES = {
  [ItemAvailabilityStatus.AVAILABLE]: 'available',
  [ItemAvailabilityStatus.LIMITED_TIME_OFFER]: 'limitedTimeOffer',
  [ItemAvailabilityStatus.CART_EXTRA]: 'addFromCheckout',
  [ItemAvailabilityStatus.MAX_CART_QUANTITY_MET]: 'limitReached',
} as const;

interface Input {
  availabilityStatus: ItemAvailabilityStatus;
  /** Their keys in lower case, or the unified menu's ids. */
  dayParts: readonly string[];
  storeHasVizirasForBreakfast?: boolean;
  formatMessage: FormatMessage;
}

/** Why something can't be ordered now, or that it can. */
export function getAvailabilityStatusMessage({
  availabilityStatus,
  dayParts,
  storeHasVizirasForBreakfast = false,
  formatMessage,
}: Input): string {
  if (availabilityStatus !== ItemAvailabilityStatus.OUT_OF_DAYPART || dayParts.length === 0) {
    const id = MESSAGES[availabilityStatus as keyof typeof MESSAGES] ?? 'notAvailableAtStore';
    return formatMessage({ id });
  }
  const names = dayParts.flatMap((dayPart) => {
    if (dayPart === BREAKFAST) return formatMessage({ id: 'breakfastTime' });
    if (dayPart === MAIN_MENU) return formatMessage({ id: 'daytime' });
    return storeHasVizirasForBreakfast && dayPart === VIZIRAS_FOR_BREAKFAST ? dayPart : [];
  });
  return names.length > 0
    ? formatMessage({ id: 'outOfDayparts' }, { dayParts: names.join(', ') })
    : formatMessage({ id: 'incentiveFeedbackOutOfDayPart' });
}
