import { act } from '@testing-library/react-native';

import { onAppStateChange } from '@/platform/app-state';
import { getStoreLocalTime } from '@/state/store/local-time';
import { createTestStore } from '@/state/store/test-store';

import { renderInApp } from '../../../tools/jest/render-in-app';

import { StoreTimer } from './store-timer';

jest.mock('@/platform/app-state', () => ({
  ...jest.requireActual('@/platform/app-state'),
  onAppStateChange: jest.fn(() => () => {}),
}));

const setCurrentStoreDate = jest.fn();
const setAvailableDayParts = jest.fn();
const fetchStore = jest.fn();
const at = (time: string) => `2026-07-08T${time}:00.000-04:00`;
const store = createTestStore({
  localTime: at('10:29'),
  dayPartHours: [
    { dayPart: 'breakfast', open: at('06:00'), close: at('10:30') },
    { dayPart: 'main', open: at('10:30'), close: at('23:00') },
  ] as never,
});
const withStore = (chosen: typeof store | undefined) => ({
  smartAlerts: { setCurrentStoreDate },
  store: {
    store: chosen ?? {},
    noStoreSelected: !chosen,
    availableDayParts: undefined,
    setAvailableDayParts,
    fetchStore,
  },
});
const wait = (seconds: number) => act(() => void jest.advanceTimersByTime(seconds * 1000));
const servedParts = () =>
  setAvailableDayParts.mock.calls.map(([parts]) => parts?.map(({ key }: { key: string }) => key));

beforeEach(() => void jest.useFakeTimers({ now: 0 }));

it("runs the restaurant's clock, and tells the alerts and the menu in their turn", () => {
  const { changeApp } = renderInApp(<StoreTimer />, withStore(store));
  expect(getStoreLocalTime()).toBe(at('10:29'));
  wait(90);
  expect(getStoreLocalTime()).toBe('2026-07-08T10:30:30.000-04:00');
  expect(setCurrentStoreDate.mock.calls).toEqual([
    [at('10:29')],
    ['2026-07-08T10:30:01.000-04:00'],
  ]);
  expect(servedParts()).toEqual([['breakfast'], ['breakfast'], ['main']]);

  // Back from the background, when no tick has run, the clock is right at once.
  jest.setSystemTime(3_600_000);
  wait(1);
  expect(getStoreLocalTime()).toBe('2026-07-08T11:29:01.000-04:00');
  jest.mocked(onAppStateChange).mock.lastCall?.[0]('active' as never);
  expect(fetchStore).toHaveBeenCalledWith('1101');

  changeApp(withStore(undefined));
  expect(getStoreLocalTime()).toBeNull();
});
