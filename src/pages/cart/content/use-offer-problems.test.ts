import { act } from '@testing-library/react-native';

import { actions, store } from '@/state/global-state';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useOfferProblems } from './use-offer-problems';

jest.mock('@/state/cart/use-cart', () => ({
  useCart: () => ({ calculateCartTotalWithDiscount: () => ({ isCartTotalNegative: false }) }),
}));
jest.mock('@/state/loyalty/availability/use-incentives-availability', () => ({
  useLoyaltyIncentivesAvailabilityUtils: () => ({ checkLoyaltyOfferAvailability: () => false }),
}));

it('lets the order go on beside an offer that the guest has only looked at', () => {
  const pancakes = {
    _id: 'pancakes',
    __typename: 'SystemwideOffer',
    loyaltyEngineId: 'engine-pancakes',
  };
  store.dispatch(actions.loyalty.setCmsOffers([pancakes as never]));
  store.dispatch(actions.loyalty.setSelectedOffer(pancakes as never));
  const { result } = renderHookInApp(useOfferProblems, { auth: { user: null } });
  expect(result.current).toEqual({ offerIsValid: true, disabled: false });

  const applied = { id: 'engine-pancakes', cmsId: 'pancakes', cartId: 'line' };
  act(() => void store.dispatch(actions.loyalty.applyOffer(applied as never)));
  expect(result.current).toEqual({ offerIsValid: false, disabled: true });
});
