import { act, screen } from '@testing-library/react-native';

import { InRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { ShortCodeState } from '@/state/in-restaurant-redemption/short-code-state';

import { renderInApp } from '../../../../../tools/jest/render-in-app';

import { ShortCodePaymentResultPoller } from './payment-result-poller';

const mockTill = { paidAt: 0, claim: 'claimed' };
jest.mock('expo-router', () => ({ usePathname: () => '/my-code' }));
jest.mock('@/state/in-restaurant-redemption/use-ask-for-payment', () => ({
  useAskForPayment: () => async () => ({ at: mockTill.paidAt, status: 'SUCCESSFUL' }),
}));
jest.mock('@/state/in-restaurant-redemption/use-was-redeemed', () => ({
  useAskForClaim: () => async () => mockTill.claim,
}));
jest.mock('@/generated/sanity-graphql', () => {
  const useNothing = () => ({ data: {}, loading: false });
  return {
    useFeatureLoyaltyShortCodeConfirmationModalQuery: useNothing,
    useFeatureLoyaltyShortCodePaymentErrorModalQuery: useNothing,
    useFeatureLoyaltyShortCodePaymentSuccessModalQuery: useNothing,
  };
});
jest.mock('./result-modal', () => ({
  ResultModal: ({ testID }: { testID: string }) => {
    const { Text } = jest.requireActual<typeof import('react-native')>('react-native');
    return <Text>{testID}</Text>;
  },
}));

const USED = 'short-code-confirmation-modal';
const PAID = 'short-code-payment-result-modal';

it.each([
  ['a payment', 3000, { paidAt: 2, claim: 'claimed' }, PAID],
  ['nothing while the till is at it', 3000, { paidAt: 1, claim: 'claimed' }, undefined],
  ['the claim once the code has run out', 3000, { paidAt: 1, claim: 'notFound' }, USED],
  ['the claim where nobody asks for payments', 0, { paidAt: 1, claim: 'claimed' }, USED],
])('tells of %s', async (_what, interval, till, told) => {
  Object.assign(mockTill, till);
  // Without an expiry, since the phone's clock is far ahead of the till's.
  const issuedCode = { askedAt: '2026-07-08T12:00:00Z', lastPaymentAt: 1, shortCode: '123456' };
  const value = {
    shortCodeState: ShortCodeState.Claimed,
    isQuickPayEnabled: true,
    issuedCode,
  } as never;
  renderInApp(
    <InRestaurantRedemptionContext value={value}>
      <ShortCodePaymentResultPoller />
    </InRestaurantRedemptionContext>,
    {
      auth: { user: { loyaltyId: 'ann' }, loading: false },
      flags: { 'loyalty-in-restaurant-status-poll-interval-ms': interval },
    },
  );
  await act(async () => {});
  expect(screen.queryByText(/modal$/)?.props.children).toBe(told);
});
