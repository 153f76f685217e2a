import { lineOf } from '@/state/cart/test-lines';
import { actions, store } from '@/state/global-state';
import { DISCOUNT_OFFER_CART_ID } from '@/state/loyalty/incentives';
import { SanityOfferTypename } from '@/state/loyalty/offers/types';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { usePricedEntries } from './use-priced-entries';

jest.mock('@/state/cart/operations/use-cart-operations', () => ({ useCartOperations: () => ({}) }));
jest.mock('@/state/cart/reprice', () => ({
  useRepriceCartEntries: () => (lines: object[]) => lines,
}));

it('asks a price with one discount, also when its line comes from a restaurant with the unified menu', () => {
  const incentives = [{ _type: 'offerDiscount', discountType: 'amount', discountValue: 2 }];
  const __typename = SanityOfferTypename.SYSTEMWIDE_OFFER;
  const _type = 'systemwideOffer';
  const offer = { _id: 'two-off', __typename, _type, loyaltyEngineId: 'engine', incentives };
  const applied = { id: 'engine', cmsId: 'two-off', cartId: DISCOUNT_OFFER_CART_ID };
  store.dispatch(actions.loyalty.setCmsOffers([offer as never]));
  store.dispatch(actions.loyalty.setAppliedOffers([applied as never]));
  for (const id of ['burger', DISCOUNT_OFFER_CART_ID]) {
    store.dispatch(actions.ordering.addCartEntry(lineOf(id)));
  }
  const { pricedEntries } = renderHookInApp(usePricedEntries, {
    flags: { 'enable-one-menu': false },
  }).result.current;
  expect(pricedEntries.map(({ cartId }) => cartId)).toEqual(['burger', DISCOUNT_OFFER_CART_ID]);
});
