import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act } from '@testing-library/react-native';
import { GraphQLError } from 'graphql';
import type { ReactNode } from 'react';
import { delay, of } from 'rxjs';

import type { CreateOrderSelectionByMultipleTypeMutationVariables } from '@/generated/graphql-gateway';
import { actions, selectors, store } from '@/state/global-state';
import { ServiceMode } from '@/state/service-mode/modes';
import { createTestStore } from '@/state/store/test-store';
import { toaster } from '@/state/ui/toaster';
import { WebLocalStorage } from '@/utils/local-storage';

import { renderHookInApp, type AppAround } from '../../../tools/jest/render-in-app';

import { ShortCodeState } from './short-code-state';
import { useInRestaurantRedemption } from './use-in-restaurant-redemption';

let mockCount = 0;
jest.mock('@/platform/random', () => ({
  randomUUID: () => {
    mockCount += 1;
    return `entry-${mockCount}`;
  },
}));

const { Claimed, Expired, None, Pending, RequestError } = ShortCodeState;
const CODE_MS = 5 * 60_000;

const engineCoffee = { id: 'engine-coffee', rewardBenefitId: 'coffee', pointCost: 250 };
const coffee = { reward: { _id: 'coffee' }, engineReward: engineCoffee } as never;
const offer = (_id: string) =>
  ({ offer: { _id, loyaltyEngineId: _id, isStackable: true } }) as never;

/** The restaurant's side: it holds one code for the guest, and has a clock of its own. */
const till = {
  clockAheadMs: 0,
  answersAfterMs: 0,
  orders: [] as string[][],
  isClaimed: false,
  isDown: false,
  isAccountMissing: false,
  visits: [] as object[],
  getTime(later = 0) {
    return new Date(Date.now() + this.clockAheadMs + later).toISOString();
  },
  claim() {
    this.isClaimed = true;
    const hasRewards = this.orders.at(-1)?.includes(engineCoffee.id);
    this.visits.push({ channel: 'RESTAURANT', hasRewards, createdAt: this.getTime() });
  },
};

const answers: Record<string, (variables: object) => object> = {
  CreateOrderSelectionByMultipleType: (variables) => {
    const { inRestaurantOrder } = variables as CreateOrderSelectionByMultipleTypeMutationVariables;
    const lines = [inRestaurantOrder].flat();
    till.isClaimed = false;
    till.orders.push(lines.map(({ incentive }) => incentive.id));
    const key = `code-${till.orders.length}`;
    const expirationTime = till.getTime(CODE_MS);
    return { loyaltyCreateOrderSelectionByMultipleType: [{ ostType: 'OTP', key, expirationTime }] };
  },
  orderSelectionByMultipleType: () => ({
    loyaltyOrderSelectionByMultipleType: [{ status: till.isClaimed ? 'CLAIMED' : 'PENDING' }],
  }),
  LoyaltyUserTransactions: () => ({
    loyaltyUserV2: till.isAccountMissing ? null : { transactions: till.visits },
  }),
};

const client = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  link: new ApolloLink(({ operationName = '', variables }) => {
    const answer = till.isDown
      ? { errors: [new GraphQLError('The till is down')] }
      : { data: (answers[operationName]?.(variables) ?? {}) as Record<string, unknown> };
    return of(answer).pipe(delay(till.answersAfterMs));
  }),
});
const Gateway = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

const signedInAs = (loyaltyId: string): AppAround => ({
  auth: { user: { loyaltyId }, loading: false },
});
const start = () =>
  renderHookInApp(useInRestaurantRedemption, {
    ...signedInAs('ann'),
    network: { isInternetReachable: true },
    serviceMode: { serviceMode: ServiceMode.TAKEOUT },
    store: {
      store: createTestStore({ hasLoyalty: true }),
      isFetchingStore: false,
      getStoreStatusFlags: () => ({ isStoreOpenAndAvailable: true }) as never,
    },
    providers: [Gateway],
  });

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const settle = () => pass(1000);
const getAppliedTimes = () =>
  selectors.loyalty.selectAppliedLoyaltyRewards(store.getState())[engineCoffee.id]?.timesApplied;

beforeEach(() => {
  jest.useFakeTimers();
  WebLocalStorage.clear();
  Object.assign(till, {
    clockAheadMs: 0,
    answersAfterMs: 40,
    orders: [],
    isClaimed: false,
    isDown: false,
    isAccountMissing: false,
    visits: [],
  });
  store.dispatch(actions.loyalty.setUser(null));
  store.dispatch(actions.loyalty.setUser({ id: 'ann', points: 500 } as never));
  store.dispatch(actions.loyalty.createAvailableLoyaltyRewardsMap([engineCoffee as never]));
});
afterEach(() => jest.useRealTimers());

it('gives quick changes one code, for what the guest wants in the end', async () => {
  const { result } = start();
  act(() => result.current.addInRestaurantRedemptionEntry(offer('duo')));
  await pass(100);
  act(() => result.current.addInRestaurantRedemptionEntry(coffee));
  await pass(100);
  act(() => result.current.addInRestaurantRedemptionEntry(offer('shake')));
  await settle();
  expect(till.orders).toEqual([['duo', engineCoffee.id, 'shake']]);
  expect(result.current).toMatchObject({ shortCode: 'code-1', shortCodeState: Pending });
});

it('sets points aside for just what the cart holds', async () => {
  const { result } = start();
  act(() => {
    result.current.addInRestaurantRedemptionEntry(coffee);
    result.current.addInRestaurantRedemptionEntry(coffee);
    // There are no points for a third.
    result.current.addInRestaurantRedemptionEntry(coffee);
  });
  const [entry] = result.current.inRestaurantRedemptionCart;
  expect([entry?.quantity, getAppliedTimes()]).toEqual([2, 2]);
  act(() => {
    result.current.updateInRestaurantRedemptionEntryQuantity(entry!, 1);
    result.current.updateInRestaurantRedemptionEntryQuantity(entry!, 1);
  });
  expect(getAppliedTimes()).toBe(1);
  act(() => result.current.clearInRestaurantRedemptionAllRewards());
  expect(getAppliedTimes()).toBeUndefined();
  await settle();
});

it.each([
  ['while it could be used', 0, Pending],
  ['and ran out since', CODE_MS, Expired],
])('spends points once when a code was taken unseen %s', async (_when, later, stateBefore) => {
  const { result } = start();
  act(() => result.current.addInRestaurantRedemptionEntry(coffee));
  await settle();
  till.claim();
  await pass(later);
  expect(result.current.shortCodeState).toBe(stateBefore);

  act(() => result.current.generateShortCode());
  await settle();
  expect(result.current.shortCodeState).toBe(Claimed);
  expect(till.orders).toHaveLength(1);

  // The guest has read it.
  act(() => result.current.resetInRestaurantRedemption());
  await settle();
  expect(till.orders).toEqual([[engineCoffee.id], []]);
  expect(result.current).toMatchObject({ shortCode: 'code-2', inRestaurantRedemptionCart: [] });
});

it.each([
  ['a little behind', -3 * 60_000],
  ['far behind', -6 * 60_000],
  ['ahead', 3 * 60_000],
  ['behind, and slow', -3 * 60_000, 2500],
  ['in time, and the account missing at first', 0, 40, true],
])('knows a missed claim from an earlier one with the till %s', async (_how, ahead, ...more) => {
  const [answersAfterMs = 40, isAccountMissing = false] = more;
  Object.assign(till, { clockAheadMs: ahead, answersAfterMs, isAccountMissing });
  till.visits.push({ channel: 'RESTAURANT', hasRewards: true, createdAt: till.getTime(-1000) });
  const { result } = start();
  const askAgainLater = async () => {
    await pass(2 * CODE_MS);
    act(() => result.current.generateShortCode());
    await pass(10_000);
  };
  act(() => result.current.addInRestaurantRedemptionEntry(coffee));
  await pass(10_000);
  expect(result.current.shortCodeState).toBe(Pending);
  till.isAccountMissing = false;
  await askAgainLater();
  expect(result.current).toMatchObject({ shortCode: 'code-2', shortCodeState: Pending });
  till.claim();
  await askAgainLater();
  expect(result.current).toMatchObject({ shortCode: 'code-2', shortCodeState: Claimed });
});

it('says when there is no code, and gets one when asked again', async () => {
  const { result } = start();
  till.isDown = true;
  act(() => result.current.generateShortCode());
  await settle();
  expect(result.current).toMatchObject({ shortCodeState: RequestError, shortCodeLoading: false });
  till.isDown = false;
  act(() => result.current.generateShortCode());
  await settle();
  expect(result.current.shortCodeState).toBe(Pending);
});

it('keeps a code through a restart, but not for the next guest', async () => {
  const first = start();
  act(() => first.result.current.addInRestaurantRedemptionEntry(offer('duo')));
  await settle();
  first.unmount();

  const { result, changeApp } = start();
  expect(result.current).toMatchObject({ shortCode: 'code-1', shortCodeState: Pending });
  // An answer for ann is still on its way.
  act(() => result.current.generateShortCode());
  await pass(300);
  // A sign-out leaves nothing that says whose it was.
  WebLocalStorage.clear();
  changeApp(signedInAs('bob'));
  expect(result.current).toMatchObject({ shortCode: undefined, shortCodeState: None });
  await settle();
  expect(result.current.inRestaurantRedemptionCart).toEqual([]);
  expect(till.orders.at(-1)).toEqual([]);
});

it('knows after a new sign-in, too, that the till charges the guest', async () => {
  const { result, changeApp } = start();
  act(() => result.current.setIsQuickPayEnabled(true));
  changeApp({ auth: { user: null, loading: false } });
  changeApp(signedInAs('ann'));
  expect(result.current.isQuickPayEnabled).toBe(true);
  changeApp(signedInAs('bob'));
  expect(result.current.isQuickPayEnabled).toBeUndefined();
  await settle();
});

it.each([
  ['another', 'heard of', offer('duo'), 'duo'],
  ['another', 'unseen', offer('duo'), 'duo'],
  ['the same', 'unseen', coffee, engineCoffee.id],
])('gives %s reward after a claim that is %s a code of its own', async (_what, how, next, id) => {
  const tell = jest.spyOn(toaster, 'positive');
  const { result } = start();
  act(() => result.current.addInRestaurantRedemptionEntry(coffee));
  await settle();
  till.claim();
  if (how === 'heard of') act(() => result.current.setShortCodeClaimed());
  act(() => result.current.addInRestaurantRedemptionEntry(next));
  await settle();
  // What was taken has left My Code, and the guest hears of it.
  await settle();
  expect(tell.mock.calls).toContainEqual(['Your code was used']);
  expect(till.orders).toEqual([[engineCoffee.id], [id]]);
  expect(result.current).toMatchObject({
    shortCode: 'code-2',
    shortCodeState: Pending,
    inRestaurantRedemptionCart: [{ quantity: 1 }],
  });
});
