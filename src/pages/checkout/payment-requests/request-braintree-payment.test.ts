import { getPayPalNonce } from '@/platform/payer-wallets';
import { paymentErrorType } from '@/state/payment/payment-kinds';

import { requestBraintreePayment } from './request-braintree-payment';

jest.mock('@/platform/payer-wallets', () => ({ getPayPalNonce: jest.fn() }));

const deviceData = '{"correlation_id":"phone"}';

it.each([
  [
    'pays',
    { nonce: 'once', deviceData },
    { paypalDetails: { nonce: 'once', deviceData: 'phone' } },
  ],
  ['was left', {}, 'left'],
  ['forgets what pays', { deviceData }, { failure: paymentErrorType.genericError }],
])('knows when PayPal %s', async (_what, answer, outcome) => {
  jest.mocked(getPayPalNonce).mockResolvedValue(answer);
  expect(await requestBraintreePayment('Paypal')).toEqual(outcome);
});
