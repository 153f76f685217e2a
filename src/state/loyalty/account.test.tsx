import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Subject } from 'rxjs';

import { selectors, store } from '@/state/global-state';

import { renderHookInApp } from '../../../tools/jest/render-in-app';
import { useLoyaltyCooldown } from './cooldowns';
import { useFollowedLoyaltyUser } from './use-loyalty-user-state';

/** The gateway answers each request when the test says so. */
const requests: { loyaltyId: string; answer: (points?: number | null) => Promise<void> }[] = [];
const client = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  link: new ApolloLink(({ variables }) => {
    const answers = new Subject<ApolloLink.Result>();
    const loyaltyId = String(variables.loyaltyId);
    const answer = (points?: number | null) =>
      act(async () => {
        if (points === undefined) return answers.error(new Error('The gateway is away'));
        const user = { __typename: 'LoyaltyUser', id: loyaltyId, points };
        answers.next({ data: { loyaltyUserV2: points === null ? null : user } });
        answers.complete();
      });
    requests.push({ loyaltyId, answer });
    return answers;
  }),
});
const GatewayProvider = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

const signedInAs = (loyaltyId?: string) => ({
  auth: { user: loyaltyId ? { loyaltyId } : null, loading: false },
});
const points = () => selectors.loyalty.selectStagedCartPoints(store.getState());
const account = () => selectors.loyalty.selectUser(store.getState())?.id;

it("shows a guest's own points, which a failed load leaves alone", async () => {
  const { result, changeApp } = renderHookInApp(useFollowedLoyaltyUser, {
    ...signedInAs('ann'),
    providers: [GatewayProvider],
  });
  await act(async () => {});
  await requests.at(-1)!.answer(900);
  expect([account(), points()]).toEqual(['ann', 900]);

  // First an error, then an answer without her account, which would take the order's rewards along.
  for (const failure of [undefined, null]) {
    void act(() => void result.current.refetch());
    await requests.at(-1)!.answer(failure);
    expect([account(), points()]).toEqual(['ann', 900]);
  }
  expect(selectors.loyalty.selectLoyaltyLoading(store.getState())).toBe(false);

  void act(() => void result.current.refetch());
  const late = requests.at(-1)!;
  changeApp(signedInAs('bob'));
  expect([account(), points()]).toEqual([undefined, 0]);
  await act(async () => {});
  await late.answer(900);
  expect(account()).toBeUndefined();
  await requests.at(-1)!.answer(40);
  expect([account(), points()]).toEqual(['bob', 40]);

  changeApp(signedInAs());
  expect([account(), points()]).toEqual([undefined, 0]);
});

it('asks again for an account that one bad moment kept back', async () => {
  jest.useFakeTimers();
  renderHookInApp(useFollowedLoyaltyUser, {
    ...signedInAs('cleo'),
    providers: [GatewayProvider],
  });
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  await pass(0);
  const count = requests.length;
  await requests.at(-1)!.answer();
  await pass(1000);
  // Without an error, but without the account too.
  await requests.at(-1)!.answer(null);
  await pass(5000);
  expect(requests).toHaveLength(count + 2);
  await requests.at(-1)!.answer(120);
  expect([account(), points()]).toEqual(['cleo', 120]);
  await pass(60_000);
  expect(requests).toHaveLength(count + 2);
  jest.useRealTimers();
});

describe('a cooldown', () => {
  const refetch = jest.fn(async () => {});
  const user = (availableAfter: string, isCooldownActive = true) => ({
    id: 'ann',
    offerRedemptionAvailability: { isCooldownActive, availableAfter },
  });
  const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

  beforeEach(() => {
    jest.useFakeTimers({ now: new Date('2026-07-08T12:00:00Z') });
    refetch.mockClear();
  });
  afterEach(() => jest.useRealTimers());

  it('asks once when it ends, and less and less often while the engine says that it goes on', async () => {
    const { result, rerender } = renderHookInApp(
      () => useLoyaltyCooldown(user('2026-07-08T12:01:30Z'), refetch),
      {},
    );
    expect(result.current).toEqual({
      offersCooldown: { isActive: true, endsAt: new Date('2026-07-08T12:01:30Z') },
      rewardsCooldown: { isActive: false },
    });
    await wait(60);
    rerender({});
    await wait(29);
    expect(refetch).toHaveBeenCalledTimes(0);
    await wait(2);
    expect(refetch).toHaveBeenCalledTimes(1);
    await wait(3600);
    expect(refetch.mock.calls.length).toBeLessThan(25);
  });
});
