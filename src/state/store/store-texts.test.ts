import { ServiceMode } from '@/state/service-mode/modes';

import { renderHookInApp, type AppAround } from '../../../tools/jest/render-in-app';

import type { Store } from './record';
import { useErrorMessage, useOpenClosedText, useServiceModeText } from './store-texts';
import { createTestStore, hoursOf } from './test-store';
import { useDistanceText } from './use-distance';

jest.mock('@/utils/environment', () => ({
  ...jest.requireActual('@/utils/environment'),
  getConfigValue: () => ({ validMobileOrderingEnvs: ['live'] }),
}));

const UNAVAILABLE = 'Mobile ordering unavailable';
const at = (time: string) => `2026-07-08T${time}:00.000-04:00`;
const flags = { delivery: true };
const read = <Text>(use: () => Text, app?: AppAround) =>
  renderHookInApp(use, { flags, ...app }).result.current;
const statusOf = (store: Store) => read(() => useOpenClosedText(store));

it.each([
  ['05:00', 'Closed - Opens 6am', { isOpen: false }],
  ['21:59', 'Open', { isOpen: true, isWithinOneHourOfClose: false }],
  ['22:00', 'Closes at 11pm', { isOpen: true, isWithinOneHourOfClose: true }],
  ['23:00', 'Closed - Opens Jul, 09 6:00 a.m.', { isOpen: false }],
])('says at %s: %s', (time, text, flags) => {
  expect(statusOf(createTestStore({ localTime: at(time) }))).toMatchObject({ text, ...flags });
});

it('names the day on which a restaurant that is closed all day opens again', () => {
  const nextOpen = '2026-07-09T10:00:00.000-04:00';
  const closedToday = { open: null, close: null, nextOpen };
  const serviceModeHours = [hoursOf(ServiceMode.EAT_IN, '10:00', '22:00', closedToday)];
  const store = createTestStore({ serviceModeHours, localTime: at('08:00') });
  expect(statusOf(store).text).toBe('Closed - Opens Jul, 09 10:00 a.m.');
});

it('says just that it is closed when the next opening is not known', () => {
  const { EAT_IN } = ServiceMode;
  const text = (hours: Store['serviceModeHours']) =>
    statusOf(createTestStore({ serviceModeHours: hours, localTime: at('23:00') })).text;
  expect(text([])).toBe('Closed');
  expect(text([hoursOf(EAT_IN, '10:00', '22:00', { nextOpen: null })])).toBe('Closed');
  expect(text([hoursOf(EAT_IN, '10:00', '22:00', { isOpen24Hours: true })])).toBe('Closed');
});

it('names the ways to pick up an order, and a restaurant that takes none', () => {
  const modesOf = (restaurant: Store) => read(() => useServiceModeText({ restaurant }));
  expect(modesOf(createTestStore())).toBe('Drive-Thru, Take Out, Eat In');
  expect(modesOf(createTestStore({ localTime: null }))).toBeUndefined();

  const errorOf = (restaurant: Store) => read(() => useErrorMessage({ restaurant }));
  expect(errorOf(createTestStore())).toBeUndefined();
  expect(errorOf(createTestStore({ available: false }))).toBe(UNAVAILABLE);
  expect(errorOf(createTestStore({ mobileOrderingStatus: 'dev' }))).toBe(UNAVAILABLE);
});

it('measures from the searched place, or from the guest where that is asked', () => {
  const activeCoordinates = { lat: 26.76, lng: -80.19 };
  const userCoordinates = { lat: 25.79, lng: -80.19 };
  const restaurant = createTestStore({ latitude: 25.76, longitude: -80.19 });
  const textOf = (
    place: Store,
    fromGuest = false,
    guest: typeof userCoordinates | null = userCoordinates,
  ) =>
    read(
      () => useDistanceText({ restaurant: place, shouldUseUserCoordinatesIfAvailable: fromGuest }),
      { geolocation: { activeCoordinates, userCoordinates: guest } },
    ).distanceText;
  expect(textOf(restaurant)).toBe('69 mi');
  expect(textOf(restaurant, true)).toBe('2.1 mi');
  expect(textOf(createTestStore({ latitude: 0, longitude: 5 }))).toBe('');
  expect(textOf(restaurant, true, null)).toBe('69 mi');
});
