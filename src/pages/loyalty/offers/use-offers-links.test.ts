import { router, useIsFocused, useLocalSearchParams } from 'expo-router';

import { ConfettiFriesAnimationProvider } from '@/state/confetti-fries';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useOffersLinks } from './use-offers-links';

jest.mock('@/state/loyalty', () => ({ useLoyaltyContext: () => ({}) }));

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
