import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Subject } from 'rxjs';

import type { CartEntry } from '@/state/cart/cart-entry';
import { mapLegacyToMinimalCartEntries } from '@/state/cart/minimal/minimal-entries';
import { useMinimalCart } from '@/state/cart/minimal/use-minimal-cart';
import { splitLinesIntoUnits } from '@/state/cart/operations/lines';
import { lineOf } from '@/state/cart/test-lines';
import { actions, store } from '@/state/global-state';
import { ServiceMode } from '@/state/service-mode/modes';
import { createTestStore } from '@/state/store/test-store';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useCartHydration } from './use-cart-hydration';

jest.mock('@/platform/random', () => ({
  randomUUID: jest.requireActual<typeof import('node:crypto')>('node:crypto').randomUUID,
}));
jest.mock('@/state/amplitude/commerce');

/**
 * The gateway answers each request when the test says so, with codes of the restaurant it is for; or
 * without a cart, when it is given no lines.
 */
const requests: ((...ids: string[]) => Promise<void>)[] = [];
const client = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  defaultOptions: { mutate: { fetchPolicy: 'no-cache' } },
  link: new ApolloLink(({ variables }) => {
    const answers = new Subject<ApolloLink.Result>();
    // None of them makes a line fit for every till.
    const vendorConfigs = { brink: variables.storeId ?? variables.input.storeId, sicom: null };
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
        const cart = ids.length > 0 ? { cartEntries } : null;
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

const getCart = () =>
  store
    .getState()
    .ordering.cart.cartEntries.map(({ _id, vendorConfigs }) => [_id, vendorConfigs?.brink]);

const unified = createTestStore({ number: '1101', isOneMenu: true });
const older = createTestStore({ number: '1102', isOneMenu: false });
const another = createTestStore({ number: '1111', isOneMenu: false });

/** A guest who goes from a restaurant with the unified menu to one with the older. */
function start(lines: readonly CartEntry[], waiting: readonly CartEntry[] = []) {
  requests.length = 0;
  const { ordering } = actions;
  store.dispatch(ordering.resetCart());
  store.dispatch(ordering.resetMinimalCart());
  lines.forEach((entry) => store.dispatch(ordering.addCartEntry(entry)));
  for (const entry of mapLegacyToMinimalCartEntries(waiting)) {
    store.dispatch(ordering.addMinimalCartEntry(entry));
  }
  const { current } = renderHookInApp(() => ({ ...useCartHydration(), ...useMinimalCart() }), {
    flags: { 'enable-cart-hydration-on-store-change': true },
    store: { store: unified },
    serviceMode: { serviceMode: ServiceMode.TAKEOUT },
    providers: [Client],
  }).result;
  const change = (from: typeof older, to: typeof older) =>
    act(async () => void current.prepareCartEntries({ store: from, newStore: to }));
  return {
    buildWaitingLines: () => act(async () => void current.hydrateMinimalCart()),
    change: () => change(unified, older),
    changeAgain: () => change(older, another),
  };
}

it('builds the cart anew under the hands of a guest who opens and changes it', async () => {
  const burgers = lineOf('burger', { quantity: 2 });
  await start([burgers, lineOf('fries'), lineOf('rings'), lineOf('cola')]).change();
  act(() => {
    splitLinesIntoUnits();
    const { removeCartEntries, updateCartEntry, addCartEntry } = actions.ordering;
    store.dispatch(removeCartEntries(['fries']));
    store.dispatch(
      updateCartEntry({ cartId: 'cola', cartEntry: lineOf('water', { cartId: 'cola' }) }),
    );
    store.dispatch(addCartEntry(lineOf('shake')));
  });
  // Nobody makes onion rings there.
  await requests[0]!('burger', 'burger', 'fries', 'cola');
  expect(getCart()).toEqual([
    ['burger', '1102'],
    ['burger', '1102'],
    ['rings', undefined],
    ['water', undefined],
    ['shake', undefined],
  ]);
  expect(requests).toHaveLength(1);
});

it('has all of it built for the new restaurant, also what was out for the one before', async () => {
  const guest = start([lineOf('burger')], [lineOf('fries')]);
  await guest.buildWaitingLines();
  await guest.change();
  const [late, fries, burger] = requests;
  await late!('fries');
  await burger!('burger');
  await fries!('fries');
  expect(getCart()).toEqual([
    ['burger', '1102'],
    ['fries', '1102'],
  ]);
});

it('ends with the lines of the last restaurant when the guest changes it twice', async () => {
  const guest = start([lineOf('burger')]);
  await guest.change();
  await guest.changeAgain();
  for (const answer of requests) await answer('burger');
  expect(getCart()).toEqual([['burger', '1111']]);
});

it('leaves the lines as they are when the gateway fails', async () => {
  const guest = start([lineOf('burger')], [lineOf('fries')]);
  await guest.change();
  for (const answer of requests) await answer();
  expect(getCart()).toEqual([['burger', undefined]]);
  expect(store.getState().ordering.cart.minimalCartEntries).toHaveLength(1);
});
