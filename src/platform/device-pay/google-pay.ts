import type { GooglePayBridge } from './types';

/** This build has no Google Pay of its own: its SDK comes with the phone's services. */
export const googlePay: GooglePayBridge = {
  isSupported: () => false,
  canMakePayments: () => Promise.resolve(undefined),
  makePaymentRequest: () => Promise.reject(new Error('Google Pay is not available')),
};
