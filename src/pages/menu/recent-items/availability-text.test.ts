import type { FormatMessage } from '@/state/intl/format-message';
import { ItemAvailabilityStatus } from '@/state/menu/menu-object-types';

import { getAvailabilityStatusMessage } from './availability-text';

const formatMessage = (({ id }: { id: string }, values?: { dayParts: string }) =>
  values ? `${id}: ${values.dayParts}` : id) as unknown as FormatMessage;
const { MAX_CART_QUANTITY_MET, OUT_OF_DAYPART, OUT_OF_MENU, CART_EXTRA } = ItemAvailabilityStatus;
const FOR_BREAKFAST = 'zedozid ave roziduvuv';

it.each([
  [OUT_OF_MENU, ['breakfast'], false, 'notAvailableAtStore'],
  [MAX_CART_QUANTITY_MET, [], false, 'limitReached'],
  [CART_EXTRA, [], false, 'addFromCheckout'],
  [OUT_OF_DAYPART, [], false, 'notAvailableAtStore'],
  [OUT_OF_DAYPART, ['main menu', 'breakfast'], false, 'outOfDayparts: daytime, breakfastTime'],
  [OUT_OF_DAYPART, [FOR_BREAKFAST, 'breakfast'], false, 'outOfDayparts: breakfastTime'],
  [OUT_OF_DAYPART, [FOR_BREAKFAST], true, `outOfDayparts: ${FOR_BREAKFAST}`],
  // The unified menu has ids of its own for the parts of the day.
  [OUT_OF_DAYPART, ['day-part-1'], false, 'incentiveFeedbackOutOfDayPart'],
])('says of %s at %j (burgers in the morning: %s) %s', (status, dayParts, hasThem, expected) => {
  const about = { availabilityStatus: status, dayParts, storeHasVizirasForBreakfast: hasThem };
  expect(getAvailabilityStatusMessage({ ...about, formatMessage })).toBe(expected);
});
