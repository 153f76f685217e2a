import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { of, Subject } from 'rxjs';

import type { PriceOrderMutationVariables } from '@/generated/graphql-gateway';
import type { CartEntry } from '@/state/cart/cart-entry';
import { ServiceMode } from '@/state/service-mode/modes';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import type { OrderOptions } from './price-order-input';
import { usePriceOrder } from './use-price-order';

jest.useFakeTimers();

/** Each price is answered when the test says so; an order is as the test has put it. */
const gateway = {
  pricings: [] as ((tovarOrderId: string | null) => Promise<void>)[],
  pricedLines: [] as string[],
  statuses: {} as Record<string, string>,
};
const client = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  link: new ApolloLink(({ operationName, variables }) => {
    if (operationName === 'PriceOrder') {
      const { cartEntries: lines } = (variables as PriceOrderMutationVariables).input;
      gateway.pricedLines = lines.map(({ name }) => name ?? '');
      const answers = new Subject<ApolloLink.Result>();
      gateway.pricings.push((tovarOrderId) =>
        act(async () => {
          const order = { tovarOrderId, status: 'PRICE_REQUESTED' };
          answers.next({ data: { priceOrder: tovarOrderId ? order : null } });
          answers.complete();
          await jest.advanceTimersByTimeAsync(0);
        }),
      );
      return answers;
    }
    const id = String(variables.id);
    const order = { tovarOrderId: id, status: gateway.statuses[id], cart: { totalCents: 100 } };
    return of({ data: { order } });
  }),
});
const Client = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

const cartEntries = [
  { cartId: 'a', _id: 'a', type: 'Item', name: 'A', quantity: 1, children: [] },
] satisfies CartEntry[];
const options = {
  store: { number: '1101', pos: { vendor: 'HALVERN' } },
  serviceMode: ServiceMode.TAKEOUT,
  isStoreOpenAndAvailable: true,
  customerLocale: 'en-US',
  requestedAmountCents: 100,
} as OrderOptions;

/** Where the cart has said that there is no price, if only for a moment. */
const failuresTold = new Set<string | null>();
function useTestedPrice(cart: { cartEntries: readonly CartEntry[] }) {
  const price = usePriceOrder(cart);
  if (price.priceOrderFailure && !price.isOrderPricingRetryInProgress) {
    failuresTold.add(price.tovarOrderId);
  }
  return price;
}
const open = (cart = { cartEntries }) =>
  renderHookInApp(() => useTestedPrice(cart), {
    auth: { isAuthenticated: true },
    experiments: { variant: () => false },
    serviceMode: { serviceMode: ServiceMode.TAKEOUT },
    store: { store: { number: '1101' } },
    providers: [Client],
  });

beforeEach(() => Object.assign(gateway, { pricings: [], statuses: {} }));

it('shows the price of the last change, also when an older answer comes later', async () => {
  gateway.statuses = { old: 'PRICE_SUCCESSFUL', new: 'PRICE_SUCCESSFUL' };
  const { result: cart } = open();
  await act(async () => void cart.current.priceOrder(options));
  await act(async () => void cart.current.priceOrder(options));
  const [answerOld, answerNew] = gateway.pricings;
  await answerNew!('new');
  await answerOld!('old');
  expect(cart.current).toMatchObject({
    loading: false,
    priceOrderSuccess: true,
    serverOrder: { tovarOrderId: 'new' },
  });
});

it('asks three times for a price that fails, and says so only then', async () => {
  const { result: cart } = open();
  await act(async () => void cart.current.priceOrder(options));
  for (const id of ['first', 'second', 'third']) {
    gateway.statuses[id] = 'PRICE_ERROR';
    expect(cart.current.didOrderPricingRetryFail).toBe(false);
    await gateway.pricings.at(-1)!(id);
  }
  expect(gateway.pricings).toHaveLength(3);
  expect([...failuresTold]).toEqual(['third']);
  expect(cart.current).toMatchObject({
    loading: false,
    priceOrderFailure: true,
    didOrderPricingRetryFail: true,
    isOrderPricingRetryInProgress: false,
  });
});

it('takes an answer without an order for a failed one', async () => {
  const { result: cart } = open();
  await act(async () => void cart.current.priceOrder(options));
  await gateway.pricings[0]!(null);
  expect(cart.current.loading).toBe(false);
  expect(cart.current.priceResult.error).toBeDefined();
});

it('prices for a press what the cart held then', async () => {
  const cart = { cartEntries };
  const { result, changeApp } = open(cart);
  const price = result.current.holdPrice(options);
  cart.cartEntries = [{ ...cartEntries[0]!, name: 'B' }];
  changeApp({});
  await act(async () => void price());
  expect(gateway.pricedLines).toEqual(['A']);
});
