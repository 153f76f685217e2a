import { act } from '@testing-library/react-native';

import { actions, store } from '@/state/global-state';
import { logger } from '@/utils/logger';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useOfferProblems } from './use-offer-problems';

const mockTotal = { isCartTotalNegative: false };
const mockOrder = {
  cart: { customerName: 'Ann', payment: { panToken: '6011' }, subTotalCents: 150 },
  delivery: { dropoff: { addressLine1: '1 Ocean Drive' } },
};
jest.mock('../context', () => ({ useCartContext: () => ({ serverOrder: mockOrder }) }));
jest.mock('@/state/cart/use-cart', () => ({
  useCart: () => ({ calculateCartTotalWithDiscount: () => mockTotal }),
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

it('tells the log of an order that is too cheap, and nothing of its guest', () => {
  mockTotal.isCartTotalNegative = true;
  const log = jest.spyOn(logger, 'info').mockImplementation();
  renderHookInApp(useOfferProblems, { auth: { user: null } });
  const text = JSON.stringify(log.mock.calls);
  expect(text).toContain('"serverOrder":{"cart":{"subTotalCents":150}}');
  expect(text).not.toMatch(/Ann|6011|Ocean/);
});
