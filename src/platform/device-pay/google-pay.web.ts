import { hasWalletPages, openWalletPage } from '@/platform/wallet-page';

import { DISMISSED_MESSAGE, type GooglePayBridge } from './types';

/** In a browser the wallet's own page asks the guest. */
export const googlePay: GooglePayBridge = {
  isSupported: hasWalletPages,
  canMakePayments: () => Promise.resolve({ available: true, hasCards: true }),
  async makePaymentRequest({ total }) {
    const answer = await openWalletPage('google-pay', { total });
    if (!answer) throw new Error(DISMISSED_MESSAGE);
    return answer.get('payment') ?? '';
  },
};
