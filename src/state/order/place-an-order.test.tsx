import { ApolloProvider } from '@apollo/client/react';
import { act, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { startSandbox, type Sandbox } from '../../../sandbox/server';
import { createTestClient, MEMBER } from '../../../sandbox/services/gateway/test-client';
import { userPoolOf } from '../../../sandbox/services/identity/user-pool';
import { realFetch } from '../../../tools/jest/real-fetch';
import { renderHookInApp } from '../../../tools/jest/render-in-app';

import type { OrderFragment } from '@/generated/graphql-gateway';
import { graphQLClient } from '@/remote/graphql/client';
import { registerRequestContext, type IdentitySession } from '@/remote/graphql/request-context';
import type { CartEntry } from '@/state/cart/cart-entry';
import { actions, selectors, store } from '@/state/global-state';
import { LoyaltyContext, type LoyaltyContextValue } from '@/state/loyalty';
import { ServiceMode } from '@/state/service-mode/modes';
import type { Store } from '@/state/store/record';
import { noop } from '@/utils/noop';

import { confirmPress, placement } from './placement/placement';
import { useCarryOutPlacement } from './placement/use-carry-out';
import { useCommitOrder } from './placement/use-commit-order';
import type { OrderOptions } from './price-order-input';
import { usePriceOrder } from './use-price-order';

jest.mock('@/utils/environment/service-addresses', () => ({
  getServiceAddress: (name: string) =>
    name === 'gateway' ? 'http://sandbox/gateway/graphql' : undefined,
}));
/** Analytics and logs stay here. */
jest.mock('@/platform/delivery', () => ({
  createDeliveryQueue: () => ({ add: () => {}, flush: async () => {}, clear: () => {} }),
  RefusedError: Error,
}));
jest.mock('@/platform/random', () => jest.requireActual('node:crypto'));

let sandbox: Sandbox;
const { ask, signIn } = createTestClient(() => sandbox);

function createSession(): IdentitySession {
  const pool = userPoolOf(sandbox.world);
  const { challengeCode, sessionId } = pool.startChallenge(MEMBER);
  const token = pool.answerChallenge(MEMBER, sessionId, challengeCode).IdToken;
  return {
    getIdToken: () => ({ getJwtToken: () => token }),
    getAccessToken: () => ({ payload: { username: MEMBER } }),
  };
}

beforeAll(async () => {
  sandbox = await startSandbox();
  const send = (address: string, init?: RequestInit) =>
    realFetch(address.replace('http://sandbox', sandbox.url), init);
  jest.spyOn(globalThis, 'fetch').mockImplementation(send as typeof fetch);
});
afterAll(() => sandbox.close());

const burger: CartEntry = {
  cartId: 'line-1',
  lineId: 'line-1',
  _id: 'item-flame-classic',
  sanityId: 'item-flame-classic',
  type: 'Item',
  name: 'Flame Classic',
  quantity: 1,
  price: 599,
  children: [],
};
const restaurant: Store = {
  number: '1101',
  pos: { vendor: 'HALVERN' } as Store['pos'],
  timezone: 'America/New_York',
};
const options: OrderOptions = {
  store: restaurant,
  serviceMode: ServiceMode.TAKEOUT,
  isStoreOpenAndAvailable: true,
  customerLocale: 'en-US',
  requestedAmountCents: 599,
};
const loyalty = { refetchLoyaltyUser: async () => undefined } as unknown as LoyaltyContextValue;
const Around = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={graphQLClient}>
    <LoyaltyContext.Provider value={loyalty}>{children}</LoyaltyContext.Provider>
  </ApolloProvider>
);

function useCheckout() {
  const cartEntries = selectors.ordering.selectCartEntries(store.getState());
  useCarryOutPlacement();
  return { ...usePriceOrder({ cartEntries }), ...useCommitOrder() };
}

function openCheckout() {
  sandbox.reset();
  signIn();
  const session = createSession();
  registerRequestContext({ getCurrentSession: async () => session });
  store.dispatch(actions.ordering.addCartEntry(burger));
  return renderHookInApp(useCheckout, {
    auth: { user: null, isAuthenticated: true, refetchCurrentUser: async () => {} },
    experiments: { variant: () => false },
    payment: { refreshPaymentMethods: async () => undefined },
    serviceMode: { serviceMode: ServiceMode.TAKEOUT, isDelivery: false },
    store: { store: { ...restaurant } },
    providers: [Around],
  }).result;
}

type Checkout = ReturnType<typeof openCheckout>;

async function priceLunch(result: Checkout): Promise<OrderFragment> {
  let order: OrderFragment | undefined;
  act(() => void result.current.priceOrder(options).then((priced) => (order = priced)));
  await waitFor(() => expect(order).toBeDefined(), { timeout: 5000 });
  return order!;
}

const toPlace = (order: OrderFragment) => ({
  order,
  isTimed: false,
  price: async () => undefined,
  preparePayment: async () => ({
    payment: { firstDataInput: { accountIdentifier: 'account-visa' } },
  }),
});

const countSent = (name: string) =>
  sandbox.received('gateway').filter(({ query }) => query.operationName === name).length;

it.each([undefined, 'cut'] as const)(
  'places one order, and says so (the answer to the commit: %s)',
  async (mode) => {
    const result = openCheckout();

    const order = await priceLunch(result);
    expect(result.current).toMatchObject({
      loading: false,
      serverOrder: { cart: { subTotalCents: 599 } },
    });

    if (mode) sandbox.faults.add({ service: 'gateway', mode, match: 'CommitOrder', times: 1 });
    store.dispatch(actions.orderDetails.setOrderDetails({ pickupDate: new Date() }));
    const press = () => result.current.commitOrder(toPlace(order));
    await act(async () => {
      press();
      press();
    });
    // Meanwhile nobody else prices the cart.
    void result.current.priceOrder(options);
    await waitFor(() => expect(placement.getState()).toMatchObject({ at: 'rest' }), {
      timeout: 10_000,
    });

    const id = order.tovarOrderId;
    expect(placement.getState()).toEqual({
      at: 'rest',
      ended: id,
      outcome: { what: 'placed', order: id },
    });
    expect(selectors.ordering.selectCartEntries(store.getState())).toEqual([]);
    expect(store.getState().orderDetails.pickupDate).toBeNull();
    expect((await ask('GetOrder', { id })).order.status).toBe('INSERT_SUCCESSFUL');
    expect([countSent('PriceOrder'), countSent('CommitOrder')]).toEqual([1, 1]);
  },
  20_000,
);

it.each([
  ['the restaurant answered', 'checkFirst', noop, 0],
  ['there was something to pay with', 'preparePayment', noop, 0],
  ['the guest had paid in a wallet', 'preparePayment', confirmPress, 1],
] as const)('a minute went by until %s', async (_what, step, end, commits) => {
  const result = openCheckout();
  const order = toPlace(await priceLunch(result));
  const { now } = Date;
  const wait = <Answer,>(answer: Answer) => {
    jest.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
    end();
    return answer;
  };
  const slow = {
    checkFirst: async () => wait('yes' as const),
    preparePayment: async () => wait(await order.preparePayment()),
  };
  await act(async () => result.current.commitOrder({ ...order, [step]: slow[step] }));
  const told = commits ? 'placed' : 'not placed';
  await waitFor(() => expect(placement.getState()).toMatchObject({ outcome: { what: told } }), {
    timeout: 10_000,
  });
  jest.mocked(Date.now).mockRestore();
  expect(countSent('CommitOrder')).toBe(commits);
});

it('tells at once that the restaurant was out of reach, also when the session has run out', async () => {
  const result = openCheckout();
  const order = toPlace(await priceLunch(result));
  registerRequestContext({ getCurrentSession: () => new Promise(noop) });
  const checkFirst = async () => 'not reached' as const;
  await act(async () => result.current.commitOrder({ ...order, checkFirst }));
  await waitFor(() =>
    expect(placement.getState()).toMatchObject({ outcome: { what: 'not placed' } }),
  );
});

it('tells who has pressed that there is no price, and doesn’t wait for the network', async () => {
  const result = openCheckout();
  sandbox.faults.add({ service: 'gateway', mode: 'absent' });
  let price: unknown = 'none yet';
  act(() => {
    void result.current
      .holdPrice(options)()
      .then((order) => (price = order));
  });
  await waitFor(() => expect(price).toBeUndefined(), { timeout: 15_000 });
}, 20_000);
