import type { ApplePayBridge } from './types';

const nothing = { remove: () => {} };

/** Lives on other phones than those that this app is made for. */
export const applePay: ApplePayBridge = {
  isSupported: () => false,
  canMakePayments: () => Promise.resolve(undefined),
  addPaymentAuthorizationListener: () => nothing,
  addPaymentAuthorizationClosedListener: () => nothing,
  makePaymentRequest: () => {},
};
