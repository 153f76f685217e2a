/*
 * Checks which campaign the takeover hooks pick and what each screen gets from it. The tests steer
 * three inputs: the flag entries, a frozen clock, and the region with the device language. The
 * mocked context reports itself uninitialized, so the hooks read the static flags, which each test
 * fills through takeoverWith before rendering.
 */
import { renderHook } from '@testing-library/react-native';

import { reefton as reeftonConfig } from '@/components/app-takeover/reefton';
import { getDeviceLanguage } from '@/platform/device-locale';
import { staticLDFlags } from '@/state/launchdarkly/static-flags';

import {
  setTakeoverCampaigns,
  useAppTakeover,
  useAppTakeoverCart,
  useAppTakeoverMenuSection,
  useAppTakeoverPdp,
} from '.';

jest.mock('@/platform/device-locale');
jest.mock('@/state/launchdarkly', () => ({
  ...jest.requireActual('@/state/launchdarkly/flags'),
  ...jest.requireActual('@/state/launchdarkly/static-flags'),
  // Outside the providers, as the splash is.
  useLDContext: () => ({ isInitialized: false }),
}));
/**
 * The mock below reads this object through a getter, so a test can switch region after the modules
 * are loaded; a plain copied value would stay fixed.
 */
const environment = { isUS: true };
jest.mock('@/utils/environment', () =>
  Object.defineProperty({ ...jest.requireActual('@/utils/environment') }, 'isUS', {
    get: () => environment.isUS,
  }),
);

/**
 * Noon matters: an end date of 2026-12-22 means midnight UTC, twelve hours earlier, so that
 * campaign is already over.
 */
const NOW = '2026-12-22T12:00:00.000Z';
const reefton = { name: 'reefton', startDate: '2026-12-01', endDate: '2026-12-31' };

const takeoverWith = (entries: unknown) => {
  // Must come before the render, because the hook reads the static flags while it renders.
  staticLDFlags.current = { 'app-takeover': entries };
  return renderHook(() => useAppTakeover()).result.current;
};

// Puts the region back to US, since the region test changes the shared object. In the US the
// device language plays no part.
beforeEach(() => {
  setTakeoverCampaigns({ reefton: () => reeftonConfig });
  jest.useFakeTimers({ now: new Date(NOW) });
  environment.isUS = true;
});

it.each([
  ['inside the window', [reefton], 'reefton'],
  ['at its last millisecond', [{ ...reefton, endDate: NOW }], 'reefton'],
  ['a millisecond later', [{ ...reefton, endDate: '2026-12-22T11:59:59.999Z' }], undefined],
  [
    'on the last day, which ends it at midnight UTC',
    [{ ...reefton, endDate: '2026-12-22' }],
    undefined,
  ],
  ['the first of two', [{ ...reefton, name: 'other' }, reefton], 'other'],
  ['a bound that is no date', [{ ...reefton, startDate: 'soon' }, reefton], 'reefton'],
  ['bounds that are no texts', [{ name: 'reefton', startDate: 1, endDate: null }], undefined],
  ['no list', 'reefton', undefined],
  ['null', null, undefined],
])('picks the campaign: %s', (_name, entries, expected) => {
  // An inactive result has no name, so undefined stands for no campaign. The name "other" is found
  // although no such campaign is registered, as picking goes by the flag alone.
  expect(takeoverWith(entries).name).toBe(expected);
});

it.each([
  [false, 'fr', false],
  [false, 'en', true],
  [true, 'fr', true],
])('region US %s, device language %s: active %s', (isUS, language, isActive) => {
  // Only the pair of a region outside the US and a French device turns the takeover off.
  environment.isUS = isUS;
  jest.mocked(getDeviceLanguage).mockReturnValue(language);
  expect(takeoverWith([reefton]).isTakeoverActive).toBe(isActive);
});

it('hands each screen its part, and a screen without one its usual look', () => {
  takeoverWith([reefton]);
  const { result } = renderHook(() => ({
    product: useAppTakeoverPdp('item_95197'),
    otherProduct: useAppTakeoverPdp('item_1'),
    section: useAppTakeoverMenuSection('section_5603'),
    otherSection: useAppTakeoverMenuSection('section_1'),
    cart: useAppTakeoverCart(),
  }));
  const { product, otherProduct, section, otherSection, cart } = result.current;
  // The colour comes from the settings shared by all product pages, which are merged with those of
  // the single product.
  expect(product).toMatchObject({ isTakeoverActive: true, headerBackgroundColor: '#7BEAFB' });
  expect(section).toMatchObject({ isTakeoverActive: true, transitionPictureTime: 2400 });
  expect(cart).toMatchObject({ paymentProcessingBackgroundColor: '#20618f' });
  expect([otherProduct, otherSection]).toEqual([
    { isTakeoverActive: false },
    { isTakeoverActive: false },
  ]);

  // The entry is within its dates, so a campaign runs, but its name has no registered config. The
  // cart therefore finds no part of its own and stays inactive.
  takeoverWith([{ ...reefton, name: 'unknown' }]);
  expect(renderHook(() => useAppTakeoverCart()).result.current).toEqual({
    isTakeoverActive: false,
  });
});
