import { actions, selectors, store } from '@/state/global-state';

import { renderHookInApp } from '../../../../../tools/jest/render-in-app';

import { useRedeemOffer } from '../cart/use-redeem-offer';

import { useHandleMenuItemInOffer } from './use-handle-menu-item-in-offer';

const mockAdd = jest.fn();
const mockRemove = jest.fn();
jest.mock('@/state/cart/operations/use-cart-operations', () => ({
  useCartOperations: () => ({ addItemToCart: mockAdd }),
}));
jest.mock('@/state/order/use-remove-applied-offer', () => ({
  useRemoveAppliedOffer: () => mockRemove,
}));
jest.mock('@/state/in-restaurant-redemption', () => ({
  useInRestaurantRedemptionContext: () => ({ inRestaurantRedemptionCart: [] }),
}));

it('takes the offer that gives the product, of several on the order, and orders it anew', () => {
  const offers = ['fries', 'shake'].map((_id) => ({
    _id: `free-${_id}`,
    _type: 'systemwideOffer',
    __typename: 'SystemwideOffer',
    loyaltyEngineId: `engine-${_id}`,
    incentives: [{ _id }],
  }));
  store.dispatch(actions.loyalty.setCmsOffers(offers as never));
  for (const { loyaltyEngineId: id } of offers) {
    store.dispatch(actions.loyalty.applyOffer({ id, cartId: id, isStackable: true } as never));
  }
  const { result: redeem } = renderHookInApp(() => {
    useHandleMenuItemInOffer({ _id: 'shake', isOfferBenefit: true } as never);
    return useRedeemOffer();
  });
  expect(selectors.loyalty.selectSelectedOffer(store.getState())?._id).toBe('free-shake');
  redeem.current({ cartId: 'new-shake', type: 'Combo' } as never, false);
  expect(mockRemove.mock.calls).toMatchObject([[{ cartId: 'engine-shake' }]]);
  expect(mockAdd).toHaveBeenCalledWith(expect.objectContaining({ cartId: 'new-shake' }));
  const applied = selectors.loyalty.selectAppliedOffers(store.getState());
  expect(applied.map(({ cartId }) => cartId)).toEqual(['engine-fries', 'new-shake']);

  renderHookInApp(() => useHandleMenuItemInOffer({ _id: 'duo', isOfferBenefit: true } as never));
  expect(selectors.loyalty.selectSelectedOffer(store.getState())).toBeNull();
});
