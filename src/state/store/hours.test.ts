/*
 * Pins the rules for opening and closing times with stores built by `createTestStore`, whose hours
 * and local time a case overrides where it needs to. The clock for the parts of the day lives in
 * local storage instead, so that case clears and sets it itself.
 */
import { ServiceMode } from '@/state/service-mode/modes';

import {
  getAvailableDayParts,
  getNextEarliestOpeningHours,
  getNextLatestClosingHours,
  getRestaurantLatestClosingTime,
  isStoreClosingWithinMinutes,
  isStoreOpen,
  readableCloseHourToday,
} from './hours';
import { clearStoreLocalTime, setStoreLocalTime } from './local-time';
import { createTestStore, hoursOf } from './test-store';

const { DELIVERY, DRIVE_THRU, EAT_IN } = ServiceMode;
const at = (time: string) => `2026-07-08T${time}:00.000-04:00`;

// Closing is at 23:00: 21:59 leaves 61 minutes, 22:00 exactly the 60 that still count, and 23:30
// is past closing yet counts too.
it.each([
  ['21:59', false],
  ['22:00', true],
  ['23:30', true],
])('knows at %s whether the last way to pick up an order closes soon', (time, expected) => {
  const store = createTestStore({ localTime: at(time) });
  expect(isStoreClosingWithinMinutes(store)).toBe(expected);
  expect(readableCloseHourToday(store)).toBe('11:00 p.m.');
});

it('has no closing time while something never closes', () => {
  // The drive-thru shuts at 23:59 and opens again at 00:00, a gap of one minute that counts as
  // never closing.
  const aroundTheClock = [
    hoursOf(DRIVE_THRU, '00:00', '23:59', { nextOpen: '2026-07-09T00:00:00.000-04:00' }),
    hoursOf(EAT_IN, '10:00', '22:00'),
  ];
  const store = createTestStore({ serviceModeHours: aroundTheClock, localTime: at('21:30') });
  expect(getRestaurantLatestClosingTime({ store })).toBeNull();
  expect(isStoreClosingWithinMinutes(store)).toBe(false);
  expect(
    getRestaurantLatestClosingTime({ store, excludeServiceModes: [DRIVE_THRU] })?.serviceMode,
  ).toBe(EAT_IN);
  expect(
    getRestaurantLatestClosingTime({ store, include24HourServiceModes: true })?.serviceMode,
  ).toBe(DRIVE_THRU);
  // Half a minute past 23:59 lies in neither opening; the one-minute gap is bridged.
  expect(isStoreOpen({ store, currentStoreDate: new Date('2026-07-08T23:59:30.000-04:00') })).toBe(
    true,
  );
});

it('prefers what has opened already to what opens later', () => {
  const serviceModeHours = [
    hoursOf(EAT_IN, '10:00', '15:00'),
    hoursOf(DRIVE_THRU, '16:00', '23:00'),
  ];
  const store = createTestStore({ serviceModeHours });
  // The drive-thru closes later but hasn't opened by the store's own time, so it is passed over.
  expect(getRestaurantLatestClosingTime({ store })?.serviceMode).toBe(EAT_IN);
  // By 17:00 both have opened, and 23:00 is later than 15:00.
  const storeLocalTime = at('17:00');
  expect(getRestaurantLatestClosingTime({ store, storeLocalTime })?.serviceMode).toBe(DRIVE_THRU);
});

it('finds the next opening and the last closing after it', () => {
  const store = createTestStore();
  expect(getNextEarliestOpeningHours({ store })?.serviceMode).toBe(DRIVE_THRU);
  expect(getNextLatestClosingHours({ store })?.serviceMode).toBe(DRIVE_THRU);
  store.serviceModeHours?.push(hoursOf(DELIVERY, '00:00', '00:00', { isOpen24Hours: true }));
  // The delivery that runs around the clock isn't among the pickup modes, so it doesn't turn the
  // answer into null.
  expect(getNextEarliestOpeningHours({ store, onlyPickupServiceModes: true })).not.toBeNull();
  store.serviceModeHours = [hoursOf(DRIVE_THRU, '00:00', '00:00', { isOpen24Hours: true })];
  expect(getNextEarliestOpeningHours({ store, onlyPickupServiceModes: true })).toBeNull();
});

it("serves the parts of the day by the restaurant's running clock", () => {
  const dayPartHours = [
    { dayPart: 'breakfast', open: at('06:00'), close: at('10:30') },
    { dayPart: 'main', open: at('10:30'), close: at('23:00') },
    { dayPart: 'late', open: null, close: null },
  ];
  const store = createTestStore({ dayPartHours });
  clearStoreLocalTime();
  expect(getAvailableDayParts(store)).toBeUndefined();
  // Breakfast ends and the main menu starts at 10:30: a window includes its start but not its end.
  setStoreLocalTime(at('10:30'));
  expect(getAvailableDayParts(store)?.map(({ key }) => key)).toEqual(['main']);
});
