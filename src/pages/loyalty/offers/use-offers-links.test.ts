import { router, useIsFocused, useLocalSearchParams } from 'expo-router';

import { ConfettiFriesAnimationProvider } from '@/state/confetti-fries';
import { actions, selectors, store } from '@/state/global-state';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useOffersLinks } from './use-offers-links';

jest.mock('@/state/loyalty', () => ({
  useLoyaltyContext: () => ({ refetchLoyaltyUser: async () => {} }),
}));

it('opens the offer that a link names, unless the guest has gone on to another page', () => {
  jest.mocked(useLocalSearchParams).mockReturnValue({ offerEngineId: 'duo' });
  jest.mocked(useIsFocused).mockReturnValue(false);
  const { rerender } = renderHookInApp(() => useOffersLinks({ isLoading: false }), {
    providers: [ConfettiFriesAnimationProvider],
  });
  expect(router.navigate).not.toHaveBeenCalled();
  jest.mocked(useIsFocused).mockReturnValue(true);
  rerender(undefined);
  expect(router.navigate).toHaveBeenCalledWith('/offers/duo');
});

it('asks for the offers that come with a partner’s account that was just linked', () => {
  jest.mocked(useLocalSearchParams).mockReturnValue({ success: 'true' });
  jest.mocked(useIsFocused).mockReturnValue(true);
  store.dispatch(actions.loyalty.setShouldRefetchOffers(false));
  renderHookInApp(() => useOffersLinks({ isLoading: false }), {
    providers: [ConfettiFriesAnimationProvider],
  });
  expect(selectors.loyalty.selectShouldRefetchOffers(store.getState())).toBe(true);
});
