import { LoyaltyOfferType } from '@/generated/graphql-gateway/enums';
import { CartEntryType, MinimalCartEntryType } from '@/state/cart/cart-entry';
import { actions, selectors, store } from '@/state/global-state';
import { DISCOUNT_OFFER_CART_ID } from '@/state/loyalty/incentives';

import { takeOutOrdered } from './take-out-ordered';

it('leaves a meal that is still being built in the cart, with the offer that brings it', () => {
  const line = { quantity: 1, url: '', children: [] };
  const burger = { ...line, _id: 'burger', cartId: 'burger', sanityId: '', name: 'Burger' };
  const { ordering, loyalty } = actions;
  store.dispatch(ordering.addCartEntry({ ...burger, type: CartEntryType.item }));
  for (const cartId of ['duo', DISCOUNT_OFFER_CART_ID]) {
    const type = cartId === 'duo' ? MinimalCartEntryType.combo : MinimalCartEntryType.discount;
    store.dispatch(ordering.addMinimalCartEntry({ ...line, id: cartId, cartId, name: '', type }));
    const offer = { id: cartId, cmsId: cartId, cartId, isStackable: true };
    store.dispatch(loyalty.applyOffer({ ...offer, type: LoyaltyOfferType.GLOBAL }));
  }

  takeOutOrdered({ cart: { cartEntries: [{ lineId: 'burger' }] } } as never);
  const state = store.getState();
  const left = [
    selectors.ordering.selectCartEntries(state),
    selectors.ordering.selectMinimalCartEntries(state),
    selectors.loyalty.selectAppliedOffers(state),
  ];
  expect(left.map((list) => list.map(({ cartId }) => cartId))).toEqual([[], ['duo'], ['duo']]);
});
