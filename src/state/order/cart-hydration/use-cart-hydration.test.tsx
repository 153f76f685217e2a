import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Subject } from 'rxjs';

import type { CartEntry } from '@/state/cart/cart-entry';
import { mapLegacyToMinimalCartEntries } from '@/state/cart/minimal/minimal-entries';
import { useMinimalCart } from '@/state/cart/minimal/use-minimal-cart';
import { actions, store } from '@/state/global-state';
import { ServiceMode } from '@/state/service-mode/modes';
import { createTestStore } from '@/state/store/test-store';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useCartHydration } from './use-cart-hydration';

jest.mock('@/platform/random', () => ({
  randomUUID: jest.requireActual<typeof import('node:crypto')>('node:crypto').randomUUID,
}));
jest.mock('@/state/amplitude/commerce');

/** The gateway answers each request when the test says so, with codes of the restaurant it is for. */
const requests: ((...ids: string[]) => Promise<void>)[] = [];
const client = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  defaultOptions: { mutate: { fetchPolicy: 'no-cache' } },
  link: new ApolloLink(({ variables }) => {
    const answers = new Subject<ApolloLink.Result>();
    const vendorConfigs = { brink: variables.storeId ?? variables.input.storeId };
    requests.push((...ids) =>
      act(async () => {
        const cartEntries = ids.map((id) => ({
          lineId: id,
          sanityId: id,
          name: id,
          type: 'Item',
          quantity: 1,
          vendorConfigs,
        }));
        const cart = { cartEntries };
        answers.next({ data: { hydrateCart: cart, rehydrateCart: cart } });
        answers.complete();
      }),
    );
    return answers;
  }),
});
const Client = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

const line = (_id: string): CartEntry => ({
  _id,
  cartId: _id,
  type: 'Item',
  name: _id,
  quantity: 1,
  children: [],
});
const getCart = () =>
  store
    .getState()
    .ordering.cart.cartEntries.map(({ _id, vendorConfigs }) => [_id, vendorConfigs?.brink]);

/** A guest goes from a restaurant with the unified menu to one with the older, with a burger. */
function start() {
  requests.length = 0;
  store.dispatch(actions.ordering.resetCart());
  store.dispatch(actions.ordering.resetMinimalCart());
  store.dispatch(actions.ordering.addCartEntry(line('burger')));
  const [fries] = mapLegacyToMinimalCartEntries([line('fries')]);
  store.dispatch(actions.ordering.addMinimalCartEntry(fries!));
  const unified = createTestStore({ number: '1101', isOneMenu: true });
  const { current } = renderHookInApp(() => ({ ...useCartHydration(), ...useMinimalCart() }), {
    flags: { 'enable-cart-hydration-on-store-change': true },
    store: { store: unified },
    serviceMode: { serviceMode: ServiceMode.TAKEOUT },
    providers: [Client],
  }).result;
  const newStore = createTestStore({ number: '1102', isOneMenu: false });
  return {
    buildWaitingLines: () => act(() => void current.hydrateMinimalCart()),
    changeRestaurant: () =>
      act(() => void current.prepareCartEntries({ store: unified, newStore })),
  };
}

it('leaves the cart to a guest who changes it while it is built anew', async () => {
  start().changeRestaurant();
  act(() => {
    store.dispatch(actions.ordering.removeCartEntries(['burger', 'fries']));
    store.dispatch(actions.ordering.addCartEntry(line('shake')));
  });
  await requests[0]!('burger');
  expect(getCart()).toEqual([['shake', undefined]]);
  expect(requests).toHaveLength(1);
});

it('has all of it built for the new restaurant, also what was out for the one before', async () => {
  const guest = start();
  guest.buildWaitingLines();
  guest.changeRestaurant();
  const [late, burger] = requests;
  await late!('fries');
  await burger!('burger');
  await requests.at(-1)!('fries');
  expect(getCart()).toEqual([
    ['burger', '1102'],
    ['fries', '1102'],
  ]);
});
