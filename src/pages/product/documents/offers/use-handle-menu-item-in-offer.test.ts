import { actions, selectors, store } from '@/state/global-state';

import { renderHookInApp } from '../../../../../tools/jest/render-in-app';

import { useHandleMenuItemInOffer } from './use-handle-menu-item-in-offer';

jest.mock('@/state/in-restaurant-redemption', () => ({
  useInRestaurantRedemptionContext: () => ({ inRestaurantRedemptionCart: [] }),
}));

it('takes the offer that gives the product, of several on the order', () => {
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
  renderHookInApp(() => useHandleMenuItemInOffer({ _id: 'shake', isOfferBenefit: true } as never));
  expect(selectors.loyalty.selectSelectedOffer(store.getState())?._id).toBe('free-shake');
});
