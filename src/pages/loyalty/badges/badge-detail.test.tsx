import { router } from 'expo-router';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { BadgeDetail } from './badge-detail';

const mockAnswer = jest.fn();
jest.mock('@/generated/graphql-gateway', () => ({ useLoyaltyBadgesQuery: () => mockAnswer() }));
jest.mock('@/components/card-modal', () => ({ CardModal: () => null }));
jest.mock('../members-only', () => ({ MembersOnly: () => null }));

it.each([
  ['waits for an answer', undefined, 0],
  ['closes without the badge', { badges: [] }, 1],
  ['closes without any badges', { badges: null }, 1],
  ['closes without the account', null, 1],
])('a link to a badge %s', (_name, loyaltyUserV2, times) => {
  jest.mocked(router.dismissTo).mockClear();
  const loading = loyaltyUserV2 === undefined;
  mockAnswer.mockReturnValue({ data: loading ? undefined : { loyaltyUserV2 }, loading });
  renderInApp(<BadgeDetail />, { auth: { user: { loyaltyId: 'ann' }, isAuthenticated: true } });
  expect(router.dismissTo).toHaveBeenCalledTimes(times);
});
