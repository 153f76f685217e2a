import { hasWalletPages } from '@/platform/wallet-page';

import { getPaymentMethodsState } from './method-selection';

jest.mock('@/platform/wallet-page', () => ({ hasWalletPages: jest.fn() }));

it.each([
  ['offers the wallets whose pages it can open', true, ['CASHAPP', 'PAYPAL', 'VENMO'], 'CASHAPP'],
  ['chooses no wallet on a phone, which can’t open them', false, [], ''],
])('%s', (_what, canOpen, offered, chosen) => {
  jest.mocked(hasWalletPages).mockReturnValue(canOpen);
  const { availablePaymentMethodList, validDefaultPaymentMethodId } = getPaymentMethodsState({
    paymentMethodId: '',
    prepaidPaymentMethodId: '',
    paymentMethodHasBeenInit: false,
    accounts: [],
    enableCashPayment: false,
    enableCashApp: true,
    enablePayPal: true,
    enableVenmo: true,
    braintreeAuthorizationKey: 'key',
    canUseApplePay: false,
    canUseGooglePay: false,
  });
  expect(availablePaymentMethodList.map(({ fdAccountId }) => fdAccountId)).toEqual(offered);
  expect(validDefaultPaymentMethodId).toBe(chosen);
});
