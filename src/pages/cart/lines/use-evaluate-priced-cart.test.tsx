import { act } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { actions, selectors, store } from '@/state/global-state';
import type { PaymentAccount } from '@/state/payment/payment-kinds';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';
import { CartContext, emptyCartContext } from '../context';

import { useEvaluatePricedCart } from './use-evaluate-priced-cart';

const mockCart: { cartEntries: object[] } = { cartEntries: [] };
const mockEvaluate = jest.fn((): Promise<unknown> => new Promise(() => {}));
jest.mock('@/state/cart/use-cart', () => ({ useCart: () => mockCart }));
jest.mock('./use-offer-subtotal', () => ({ useOfferSubtotal: () => 1000 }));
jest.mock('./use-loyalty-cart-entries-evaluation', () => ({
  useLoyaltyCartEntriesEvaluation: () => mockEvaluate,
}));

const PRICED = { ...emptyCartContext, priceOrderSuccess: true };
const PricedCart = ({ children }: { children: ReactNode }) => (
  <CartContext value={PRICED}>{children}</CartContext>
);
const payWith = (method: object) => ({
  payment: { checkoutPaymentMethod: method as PaymentAccount },
});
const giftCard = payWith({ accountIdentifier: 'gift', prepaid: {} });
const visa = payWith({ accountIdentifier: 'visa', credit: { cardType: 'VISA' } });

it('lets a card wait for a silent engine, but not for ever, and a gift card not at all', async () => {
  jest.useFakeTimers();
  store.dispatch(actions.loyalty.setUser({ id: 'guest' } as never));
  store.dispatch(actions.loyalty.setAppliedOffers([{ id: 'offer' }] as never));
  const isHeld = () => selectors.loyalty.selectIsPaymentBeingJudged(store.getState());

  const { changeApp } = renderHookInApp(useEvaluatePricedCart, {
    ...giftCard,
    providers: [PricedCart],
  });
  expect(isHeld()).toBe(false);
  changeApp(visa);
  expect(isHeld()).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(isHeld()).toBe(false);

  // The engine is asked about another cart, and hasn't said a word of the card yet.
  mockCart.cartEntries = [{}];
  changeApp(visa);
  expect(isHeld()).toBe(true);

  mockEvaluate.mockResolvedValueOnce(undefined);
  mockCart.cartEntries = [{}, {}];
  changeApp(visa);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  mockCart.cartEntries = [{}, {}, {}];
  changeApp(visa);
  expect(isHeld()).toBe(false);
  // A line that leaves the cart takes along what was said of the offers.
  act(() => void store.dispatch(actions.loyalty.setAppliedOffers([{ id: 'offer' }] as never)));
  expect(isHeld()).toBe(true);
});
