import { renderHook } from '@testing-library/react-native';

import { useGeolocation } from '@/state/geolocation';
import { ServiceMode } from '@/state/service-mode/modes';

import type { Store } from './record';
import { useErrorMessage, useOpenClosedText, useServiceModeText } from './store-texts';
import { createTestStore, hoursOf } from './test-store';
import { useDistanceText } from './use-distance';

jest.mock('@/state/geolocation', () => ({
  CoordinateTypes: { USER: 0 },
  useGeolocation: jest.fn(),
}));
jest.mock('@/state/intl', () => ({ useLocale: () => ({ region: 'US' }) }));
jest.mock('@/state/intl/format-message', () => ({
  useFormatMessage:
    () =>
    ({ id }: { id: string }, values?: { time: string }) =>
      values ? `${id} ${values.time}` : id,
}));
jest.mock('@/state/launchdarkly', () => {
  const { LaunchDarklyFlag } = jest.requireActual('@/state/launchdarkly/flags');
  return { LaunchDarklyFlag, useFlag: (key: string) => key === 'delivery' };
});
jest.mock('@/utils/environment', () => ({
  ...jest.requireActual('@/utils/environment'),
  getConfigValue: () => ({ validMobileOrderingEnvs: ['live'] }),
}));

const at = (time: string) => `2026-07-08T${time}:00.000-04:00`;
const statusOf = (store: Store) => renderHook(() => useOpenClosedText(store)).result.current;

it.each([
  ['05:00', 'closed - opensAt 6am', { isOpen: false }],
  ['21:59', 'open', { isOpen: true, isWithinOneHourOfClose: false }],
  ['22:00', 'closesAt 11pm', { isOpen: true, isWithinOneHourOfClose: true }],
  ['23:00', 'closed - opensAt Jul, 09 6:00 a.m.', { isOpen: false }],
])('says at %s: %s', (time, text, flags) => {
  expect(statusOf(createTestStore({ localTime: at(time) }))).toMatchObject({ text, ...flags });
});

it('says just that it is closed when the next opening is not known', () => {
  const { EAT_IN } = ServiceMode;
  const text = (hours: Store['serviceModeHours']) =>
    statusOf(createTestStore({ serviceModeHours: hours, localTime: at('23:00') })).text;
  expect(text([])).toBe('closed');
  expect(text([hoursOf(EAT_IN, '10:00', '22:00', { nextOpen: null })])).toBe('closed');
  expect(text([hoursOf(EAT_IN, '10:00', '22:00', { isOpen24Hours: true })])).toBe('closed');
});

it('names the ways to pick up an order, and a restaurant that takes none', () => {
  const modesOf = (restaurant: Store) =>
    renderHook(() => useServiceModeText({ restaurant })).result.current;
  expect(modesOf(createTestStore())).toBe('driveThru, takeOut, eatIn');
  expect(modesOf(createTestStore({ localTime: null }))).toBeUndefined();

  const errorOf = (restaurant: Store) =>
    renderHook(() => useErrorMessage({ restaurant })).result.current;
  expect(errorOf(createTestStore())).toBeUndefined();
  expect(errorOf(createTestStore({ available: false }))).toBe('mobileOrderingUnavailable');
  expect(errorOf(createTestStore({ mobileOrderingStatus: 'dev' }))).toBe(
    'mobileOrderingUnavailable',
  );
});

it('measures from the searched place, or from the guest where that is asked', () => {
  const textOf = (restaurant: Store, fromGuest = false) =>
    renderHook(() =>
      useDistanceText({ restaurant, shouldUseUserCoordinatesIfAvailable: fromGuest }),
    ).result.current.distanceText;
  const restaurant = createTestStore({ latitude: 25.76, longitude: -80.19 });
  const activeCoordinates = { lat: 26.76, lng: -80.19 };
  const userCoordinates = { lat: 25.79, lng: -80.19 };
  jest.mocked(useGeolocation).mockReturnValue({ activeCoordinates, userCoordinates } as never);
  expect(textOf(restaurant)).toBe('69 miles');
  expect(textOf(restaurant, true)).toBe('2.1 miles');
  expect(textOf(createTestStore({ latitude: 0, longitude: 5 }))).toBe('');
  jest.mocked(useGeolocation).mockReturnValue({ activeCoordinates } as never);
  expect(textOf(restaurant, true)).toBe('69 miles');
});
