import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { of } from 'rxjs';

import type { LoyaltyOffersInput } from '@/generated/graphql-gateway';
import { actions, selectors, store } from '@/state/global-state';
import { ServiceMode } from '@/state/service-mode/modes';
import { createTestStore } from '@/state/store/test-store';

import { renderHookInApp, type AppAround } from '../../../tools/jest/render-in-app';
import { useLoyalty } from './use-loyalty';

const mockGroqQuery = jest.fn(async () => ['only-in-offers']);
jest.mock('@/remote/content/groq-query', () => ({ groqQuery: () => mockGroqQuery() }));

let asked: string[] = [];
let points = 900;

const answers: Record<string, (variables: Record<string, unknown>) => object> = {
  LoyaltyUser: ({ loyaltyId }) => ({ loyaltyUserV2: { id: loyaltyId, points } }),
  GetLoyaltyQuests: ({ loyaltyId }) => ({ loyaltyUserV2: { id: loyaltyId, quests: [] } }),
  LoyaltyUserRewards: ({ loyaltyId }) => ({
    loyaltyUserV2: {
      id: loyaltyId,
      rewards: [
        { id: 'own', type: 'PERSONALIZED', sanityId: 'own-content', rewardBenefitId: 'cake' },
      ],
    },
  }),
  LoyaltyUserOfferItems: ({ loyaltyId, where }) => ({
    loyaltyUserV2: {
      id: loyaltyId,
      offerItems: ['pie', 'coffee']
        .filter((id) => (where as LoyaltyOffersInput).ids?.includes(id) ?? true)
        .map((id) => ({ __typename: 'LoyaltyOffer', id, type: 'PERSONALIZED', configId: id })),
    },
  }),
  LoyaltyOfferConfigs: ({ ids }) => ({
    allConfigOffers: (ids as string[]).map((id) => ({ _id: id, loyaltyEngineId: id })),
  }),
  LoyaltyOfferTemplates: () => ({ allOfferTemplates: [] }),
  PlaceholderFields: () => ({ allPlaceholderFields: [] }),
  CmsConfigRewards: () => ({
    allConfigRewards: [{ __typename: 'ConfigReward', _id: 'own-content' }],
  }),
};

const client = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  defaultOptions: { watchQuery: { fetchPolicy: 'no-cache' } },
  link: new ApolloLink(({ operationName = '', variables }) => {
    asked.push(operationName);
    return of({ data: (answers[operationName]?.(variables) ?? {}) as Record<string, unknown> });
  }),
});
const GatewayProvider = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));
const takeRewardRequests = () => {
  const count = asked.filter((name) => name === 'LoyaltyUserRewards').length;
  asked = [];
  return count;
};
const signedInAs = (loyaltyId: string): AppAround => ({
  auth: { user: { loyaltyId }, loading: false },
});

const open = () =>
  renderHookInApp(useLoyalty, {
    ...signedInAs('ann'),
    money: { formatCurrencyForLocale: String },
    serviceMode: { serviceMode: ServiceMode.TAKEOUT },
    store: { store: createTestStore({ number: '1101' }) },
    providers: [GatewayProvider],
  });

it('asks again for the products that only offers bring when the content service has failed', async () => {
  jest.useFakeTimers();
  mockGroqQuery.mockRejectedValueOnce(new Error('Out of order'));
  const { unmount } = open();
  await act(() => jest.advanceTimersByTimeAsync(1500));
  expect(selectors.loyalty.selectIncentivesIds(store.getState())).toEqual(
    new Set(['only-in-offers']),
  );
  unmount();
  jest.useRealTimers();
  asked = [];
});

it("asks for a guest's rewards once for each change of the account, the restaurant or the mode", async () => {
  const { result, rerender, changeApp } = open();
  await settle();
  expect(takeRewardRequests()).toBe(1);

  // This guest has no other rewards, so none are waited for.
  expect(result.current.sanityRewardsMap).toEqual({
    own: expect.objectContaining({ _id: 'own-content' }),
    'own-content': expect.objectContaining({ _id: 'own-content' }),
  });
  expect(selectors.loyalty.selectAvailableLoyaltyRewardsMap(store.getState())).toHaveProperty(
    'cake',
  );
  const before = result.current;
  rerender({});
  expect(result.current).toBe(before);

  changeApp({ store: { store: createTestStore({ number: '2201' }) } });
  await settle();
  expect(takeRewardRequests()).toBe(1);
  changeApp({ serviceMode: { serviceMode: ServiceMode.DELIVERY } });
  await settle();
  expect(takeRewardRequests()).toBe(1);
  changeApp(signedInAs('bob'));
  await settle();
  expect(takeRewardRequests()).toBe(1);

  // What a reward still lacks has changed, and how far a challenge is may have.
  points = 1200;
  await act(async () => void (await result.current.refetchLoyaltyUser()));
  await settle();
  expect(asked).toContain('GetLoyaltyQuests');
  expect(takeRewardRequests()).toBe(1);
});

it("goes on listing a guest's other offers when one is put on the order", async () => {
  const { result } = open();
  await settle();
  await act(() => result.current.queryLoyaltyUserStandardOffers({ loyaltyId: 'ann' }));
  const pie = { id: 'pie', cartId: 'line', cmsId: 'pie', type: 'PERSONALIZED' } as const;
  act(() => void store.dispatch(actions.loyalty.applyOffer(pie)));
  await settle();
  const listed = selectors.loyalty.selectAppPersonalizedOffers(store.getState());
  expect(listed.map(({ loyaltyEngineId }) => loyaltyEngineId)).toEqual(['pie', 'coffee']);
});
