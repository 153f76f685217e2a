import { ServiceMode } from '@/state/service-mode/modes';
import { initialPaymentState } from '@/state/payment/card-values';
import { CardTypes, type PaymentAccount } from '@/state/payment/payment-kinds';
import { defaultPaymentFieldVariation } from '@/state/launchdarkly/flag-variations';

import { buildCommitOrderInput, getFireDelay, getFireOrderIn } from './commit-input';
import {
  buildCommitOrderPayloadWithAccount,
  buildCommitOrderPayloadWithoutAccount,
  type CheckoutPayment,
} from './commit-payload';

const storeTime = new Date(2026, 5, 1, 12, 0, 0);
it.each([
  [undefined, 0],
  [180, 0],
  [480.4, 240],
  [480.5, 241],
  [600, 360],
])('begins to cook for an order wanted in %s seconds after %i', (seconds, delay) => {
  const pickupDate = seconds ? new Date(storeTime.getTime() + seconds * 1000) : null;
  expect(getFireDelay({ pickupDate, storeTime, secondsAhead: 240 })).toBe(delay);
});

it.each([
  ['INJECT_NOW', ServiceMode.DRIVE_THRU, 0],
  ['TIMED_FIRE', ServiceMode.DRIVE_THRU, 1],
  ['TIMED_FIRE', ServiceMode.MOBILE_ORDER_DRIVE_THRU, 0],
  ['INJECT_AND_HOLD', ServiceMode.TAKEOUT, null],
])('fires an order at once by %s for %s: %s', (flow, mode, fireOrderIn) => {
  expect(getFireOrderIn(flow, 0, mode)).toBe(fireOrderIn);
});

it('sends a stored account or a new card, not both', () => {
  const card = { fdAccessToken: 'token', fdNonce: 'nonce', ccLast4: '4242' };
  const context = { tovarOrderId: 'order', fireOrderIn: 0 };
  const withAccount = buildCommitOrderInput({ ...card, fdAccountId: 'visa' }, context);
  expect(withAccount).toEqual({ fdAccountId: 'visa', ...context });
  const payment = { ccMetadata: { ccBin: '424242' } };
  expect(buildCommitOrderInput({ ...card, payment, ccExpiry: '07/29' }, context)).toEqual({
    ...card,
    ...context,
    ccBin: undefined,
    ccExpiryMonth: '07',
    ccExpiryYear: '29',
    payment: { ccMetadata: { ccBin: '424242', ccExpiryMonth: '07', ccExpiryYear: '29' } },
  });
});

const none = { cashApp: false, paypal: false, googlePay: false, applePay: false };
const checkout: CheckoutPayment = {
  checkoutPaymentMethodId: 'visa',
  checkoutPaymentMethod: {
    accountIdentifier: 'visa',
    credit: { cardType: 'VISA' },
  } as PaymentAccount,
  isPaymentProcessor: { firstData: true, orbital: false, braintree: false },
  isPaymentType: none,
  paymentValues: {
    ...initialPaymentState({ userDetailsName: 'Ann' }),
    cardNumber: '4242424242424242',
    cardType: CardTypes.VISA,
    expiry: '07/29',
    saveCard: false,
  },
  paymentFieldVariations: defaultPaymentFieldVariation,
  isOneTimePaymentFlowEnabled: false,
  isDelivery: true,
  tipAmount: 300,
  vehicleDescription: { value: 'a red van', hasError: false },
};
const head = { deliveryTipCents: 300, vehicleDescription: 'a red van' };

describe('every way to pay brings the tip and the car', () => {
  it.each([
    ['a stored card', {}, { firstDataInput: { accountIdentifier: 'visa' } }],
    ['cash', { checkoutPaymentMethodId: 'CASH' }, { cashPayment: true }],
    [
      'a stored card at the other processor',
      { isPaymentProcessor: { firstData: false, orbital: true, braintree: false } },
      { orbitalInput: { accountIdentifier: 'visa' } },
    ],
  ])('%s', (_name, changes, payment) => {
    const payload = buildCommitOrderPayloadWithAccount({ ...checkout, ...changes });
    expect(payload).toMatchObject({ ...head, payment });
  });

  const cashappDetails = {
    virtualCard: { cardNumber: '4000123412341234', expiryMonth: 7, expiryYear: 2031 },
    fdNonce: 'nonce',
  };
  it.each([
    [
      'a card for this order',
      {},
      { fdAccessToken: 'token', fdNonce: 'nonce' },
      { firstDataInput: { fdNonce: 'nonce', storePaymentMethod: false } },
    ],
    [
      'Cash App',
      { isPaymentType: { ...none, cashApp: true } },
      { cashappDetails },
      {
        cashAppInput: { fdAccessToken: '', fdNonce: 'nonce' },
        ccMetadata: { ccExpiryMonth: '07', ccLast4: '1234' },
      },
    ],
    [
      'a card that the app has encrypted',
      {
        checkoutPaymentMethod: null,
        isPaymentProcessor: { firstData: false, orbital: true, braintree: false },
        orbitalEncryptionResult: { cryptCard: 'secret', phase: 0 },
      },
      {},
      { orbitalInput: { encryptedPayload: { encryptedCardNum: 'secret', piePhaseId: '0' } } },
    ],
  ])('%s', (_name, changes, details, payment) => {
    const payload = buildCommitOrderPayloadWithoutAccount({ ...checkout, ...changes }, details);
    expect(payload).toMatchObject({ ...head, payment });
  });
});
