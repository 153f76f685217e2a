import { CombinedGraphQLErrors } from '@apollo/client/errors';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { PlacementOutcome } from './placement-outcome';

const mockOpenErrorDialog = jest.fn();
jest.mock('expo-router', () => ({ usePathname: () => '/checkout', useRouter: () => ({}) }));
jest.mock('@/components/app-takeover/payment-process-loading', () => ({}));
jest.mock('@/components/error-modal', () => ({
  useErrorModal: () => [() => null, mockOpenErrorDialog],
}));
jest.mock('@/state/app-takeover', () => ({ useAppTakeoverCart: () => ({}) }));
jest.mock('@/state/loyalty/use-loyalty-user', () => ({
  useLoyaltyUser: () => ({ loyaltyUser: { name: 'Ann' } }),
}));

const refreshPaymentMethods = jest.fn(async () => {});
const refuse = (error?: unknown) =>
  renderInApp(
    <PlacementOutcome
      state={{ at: 'rest', outcome: { what: 'refused', refusal: { code: '', error } } }}
    />,
    {
      payment: { checkoutPaymentMethodId: 'gift', refreshPaymentMethods },
      experiments: { variant: () => true, logExposure: () => {} },
    },
  );

it('asks what a gift card holds once its payment was refused', () => {
  refuse();
  expect(refreshPaymentMethods).toHaveBeenCalledTimes(1);
});

it('tells the guest by name why a payment was refused, and the log without it', () => {
  const extensions = { code: 'PSP_ERROR', responseMessage: 'Code405' };
  refuse(new CombinedGraphQLErrors({ errors: [{ message: 'Refused', extensions }] }));
  const { body, ...logged } = mockOpenErrorDialog.mock.lastCall[0];
  expect(body.props.message).toContain('Ann');
  expect(JSON.stringify(logged)).not.toContain('Ann');
});
