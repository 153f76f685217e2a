import { renderHookInApp } from '../../../../../tools/jest/render-in-app';

import { useLoyaltyOfferGroupsById } from './use-offer-group';

function mockQuery({ skip }: { skip: boolean }) {
  return { loading: !skip };
}
jest.mock('@/generated/graphql-gateway', () => ({
  ...jest.requireActual('@/generated/graphql-gateway'),
  useGetLoyaltyOffersQuery: mockQuery,
  useLoyaltyUserOffersQuery: mockQuery,
}));
jest.mock('@/generated/sanity-graphql', () => ({
  ...jest.requireActual('@/generated/sanity-graphql'),
  useLoyaltyOfferGroupsByIdsQuery: () => ({
    data: { allOfferGroups: [{ offers: [{ loyaltyEngineId: 'duo' }] }] },
    loading: false,
  }),
}));
jest.mock('@/state/loyalty/availability/use-incentives-availability', () => ({
  useLoyaltyIncentivesAvailabilityUtils: () => ({}),
}));

it('has no answer until it is known whose offers they are', () => {
  const { result } = renderHookInApp(() => useLoyaltyOfferGroupsById('treats'), {
    auth: { user: null, isSessionLoading: true },
    serviceMode: { serviceMode: null },
    store: { store: { number: '1101' } },
  });
  expect(result.current.loading).toBe(true);
});
