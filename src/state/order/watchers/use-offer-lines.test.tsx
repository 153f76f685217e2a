import { act } from '@testing-library/react-native';

import { CartEntryType } from '@/state/cart/cart-entry';
import { lineOf } from '@/state/cart/test-lines';
import { actions, store } from '@/state/global-state';
import { toaster } from '@/state/ui/toaster';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useOfferLines } from './use-offer-lines';

jest.mock('@/state/loyalty', () => ({ useLoyaltyContext: () => ({ areOffersKnown: false }) }));
const mockStore = store;
const mockActions = actions;
jest.mock('@/state/cart/operations/use-cart-operations', () => ({
  useCartOperations: () => ({
    removeFromCart: ({ cartId }: { cartId: string }) =>
      mockStore.dispatch(mockActions.ordering.removeCartEntries([cartId])),
  }),
}));
jest.mock('../use-remove-applied-offer', () => ({ useRemoveAppliedOffer: () => () => {} }));

it('says what leaves the cart once the products are known that only offers bring', () => {
  const tell = jest.spyOn(toaster, 'negative').mockReturnValue();
  const lines = [
    lineOf('burger'),
    lineOf('sundae', { name: 'Little Sundae' }),
    lineOf('meal', { type: CartEntryType.offerCombo }),
  ];
  for (const line of lines) store.dispatch(actions.ordering.addCartEntry(line));
  renderHookInApp(useOfferLines);
  act(() => void store.dispatch(actions.loyalty.setIncentivesIds(['sundae', 'meal'])));
  expect(store.getState().ordering.cart.cartEntries).toEqual([lines[0]]);
  // What goes with its offer has been spoken of then.
  expect(tell.mock.calls).toEqual([['Little Sundae removed from cart']]);
});
