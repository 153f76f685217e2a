import { screen } from '@testing-library/react-native';

import '@/ruv/themes/theme';
import { createTestStore } from '@/state/store/test-store';
import type { Locale } from '@/utils/intl/locales';

import { renderInApp } from '../../../../../tools/jest/render-in-app';

import { LoyaltyNotAvailableAtThisRestaurant } from './at-restaurant';

jest.mock('@/generated/sanity-graphql', () => ({
  useFeatureLoyaltyNotAvailableAtThisRestaurantQuery: () => ({ data: {}, loading: false }),
}));
jest.mock('@/components/loyalty-rewards-logo', () => ({ LoyaltyRewardsLogo: () => null }));

it.each<[Locale, string, string, string]>([
  ['en-US', 'later today', '05:00', 'Come back when it opens: 6:00 a.m.'],
  ['fr-CA', 'tomorrow', '23:30', 'Revenez à l’ouverture : 6:00 a.m.'],
])('tells the hour of the next opening (%s, %s)', (locale, _when, time, text) => {
  const store = createTestStore({ localTime: `2026-07-08T${time}:00.000-04:00` });
  renderInApp(<LoyaltyNotAvailableAtThisRestaurant />, {
    locale,
    store: { store, isStoreClosed: true },
  });
  expect(screen.getByText(text)).toBeOnTheScreen();
});
