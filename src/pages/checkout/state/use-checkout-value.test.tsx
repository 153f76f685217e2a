import type { ReactNode } from 'react';

import { CartContext, emptyCartContext, type CartContextValue } from '@/pages/cart/context';
import { mapLegacyToMinimalCartEntries } from '@/state/cart/minimal/minimal-entries';
import { lineOf } from '@/state/cart/test-lines';
import { actions, store } from '@/state/global-state';
import { placement } from '@/state/order/placement/placement';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useCheckoutValue } from './use-checkout-value';

jest.mock('@/state/cart/hydration/use-hydrate-waiting-lines', () => ({
  useHydrateWaitingLines: () => async () => 'waiting',
}));

const priced = {
  ...emptyCartContext,
  serverOrder: { tovarOrderId: 'lunch', cart: { totalCents: 599 } },
  priceOrderSuccess: true,
} as CartContextValue;
const Cart = ({ children }: { children: ReactNode }) => (
  <CartContext.Provider value={priced}>{children}</CartContext.Provider>
);

const burger = lineOf('burger');
const [waiting] = mapLegacyToMinimalCartEntries([burger]);
const sent = { burger: { id: 'request', storeId: '1102' } };

const ketchup = lineOf('ketchup', { isExtra: true });

function openCheckout(cart: object) {
  store.dispatch(
    actions.ordering.setCart({ cartEntries: [], minimalCartEntries: [], sent: {}, ...cart }),
  );
  const { result } = renderHookInApp(() => useCheckoutValue(), {
    auth: { user: null },
    geolocation: { activeCoordinates: null, userCoordinates: null },
    payment: { paymentMethods: [], getPrepaidPaymentMethod: () => null },
    serviceMode: { isDelivery: false },
    store: { store: { number: '1102' } },
    providers: [Cart],
  });
  return result.current;
}

it.each<[string, object, object]>([
  ['a burger', { cartEntries: [burger] }, {}],
  ['nothing but ketchup any more', { cartEntries: [ketchup] }, { isNothingToOrder: true }],
  [
    'a burger that is being built for another restaurant',
    { cartEntries: [burger], minimalCartEntries: [waiting], sent },
    { isCheckoutLoading: true },
  ],
])('offers the order that was priced last only for what it was: %s', (_what, cart, expected) => {
  const offered = { isNothingToOrder: false, isCheckoutLoading: false };
  expect(openCheckout(cart)).toMatchObject({ ...offered, ...expected });
});

it.each(['placed', 'failed'] as const)(
  'with an empty cart, waits for the confirmation of an order only if it was placed (%s)',
  (progress) => {
    placement.drop();
    placement.happen({ type: 'pressed', order: { id: 'lunch', cents: 599 } });
    placement.happen({ type: 'prepared', payment: {} });
    placement.happen({ type: 'committed', answer: 'taken' });
    placement.happen({ type: 'looked', progress, took: 0 });
    const serverOrder = progress === 'placed' ? priced.serverOrder : null;
    store.dispatch(actions.orderDetails.setOrderDetails({ serverOrder }));
    placement.happen({ type: 'heard' });
    expect(openCheckout({}).isNothingToOrder).toBe(progress === 'failed');
  },
);
