import { renderInApp } from '../../../../tools/jest/render-in-app';

import { PlacementOutcome } from './placement-outcome';

jest.mock('expo-router', () => ({ usePathname: () => '/checkout', useRouter: () => ({}) }));
jest.mock('@/components/app-takeover/payment-process-loading', () => ({}));
jest.mock('@/components/error-modal', () => ({ useErrorModal: () => [() => null, jest.fn()] }));
jest.mock('@/state/app-takeover', () => ({ useAppTakeoverCart: () => ({}) }));
jest.mock('@/state/loyalty/use-loyalty-user', () => ({ useLoyaltyUser: () => ({}) }));

it('asks what a gift card holds once its payment was refused', () => {
  const refreshPaymentMethods = jest.fn(async () => {});
  renderInApp(<PlacementOutcome state={{ at: 'rest', outcome: { what: 'refused' } }} />, {
    payment: { checkoutPaymentMethodId: 'gift', refreshPaymentMethods },
    experiments: { variant: () => true, logExposure: () => {} },
  });
  expect(refreshPaymentMethods).toHaveBeenCalledTimes(1);
});
