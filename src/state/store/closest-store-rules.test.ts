/*
 * Checks which paths allow the offer of a nearer restaurant, how long a refusal lasts, and how two
 * restaurants compare by their distance from the guest.
 */
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

import {
  isEligibleRoute,
  isNewStoreFurtherOrEqual,
  isTimestampExpired,
} from './closest-store-rules';

it.each([
  ['/', true],
  ['/cart', true],
  ['/rewards/history', true],
  ['/menu/section/burgers', true],
  ['/rewards/item/1', true],
  ['/offers', true],
  ['/offers/1', false],
  ['/cart/payment', false],
  ['/store-locator', false],
])('offers a nearer restaurant on %s: %s', (path, isEligible) => {
  expect(isEligibleRoute(path)).toBe(isEligible);
});

it('holds a no for the minutes that it is given', () => {
  const dismissed = (minutesAgo: number) =>
    WebLocalStorage.setItem(
      StorageKeys.AUTO_SELECT_TIMESTAMP,
      String(Date.now() - minutesAgo * 60_000),
    );
  WebLocalStorage.removeItem(StorageKeys.AUTO_SELECT_TIMESTAMP);
  expect(isTimestampExpired(30)).toBe(true);
  dismissed(29);
  expect(isTimestampExpired(30)).toBe(false);
  // With zero minutes the stored refusal has no effect, as the elapsed time is at least 0.
  expect(isTimestampExpired(0)).toBe(true);
  // The limit itself counts as passed, because the rule compares with `>=`.
  dismissed(30);
  expect(isTimestampExpired(30)).toBe(true);
});

const guest = { lat: 25.77, lng: -80.19 };
/**
 * All share the guest's longitude, so latitude alone decides: 25.78 is 0.01 degrees away, 25.8 is
 * 0.03 and 25.9 is 0.13.
 */
const at = (latitude: number | null) => ({ _id: `at-${latitude}`, latitude, longitude: -80.19 });

it.each([
  ['nearer', at(25.78), at(25.8), false],
  ['as far', at(25.8), at(25.8), true],
  ['further', at(25.9), at(25.8), true],
  ['not comparable', at(25.9), at(null), false],
])('tells a restaurant that is %s', (_name, newStore, activeStore, isFurther) => {
  expect(isNewStoreFurtherOrEqual({ userCoordinates: guest, newStore, activeStore })).toBe(
    isFurther,
  );
});
