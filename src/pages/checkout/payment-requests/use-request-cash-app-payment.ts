import { useCashAppPayment } from '@/features/payment/wallets/use-cash-app-payment';
import { paymentErrorType } from '@/state/payment/payment-kinds';
import { logger } from '@/utils/logger';

import type { RequestOutcome } from './outcome';

/** Both in cents. */
export function useRequestCashAppPayment({ total, tax }: { total: number; tax: number }) {
  const payWithCashApp = useCashAppPayment();

  return async (): Promise<RequestOutcome> => {
    try {
      const answer = await payWithCashApp({ total, tax });
      // The guest has declined, and knows it.
      if (answer === 'declined') return 'left';
      if (answer === 'unanswered') return { failure: paymentErrorType.cashAppDeclined };
      return { cashappDetails: answer };
    } catch (error) {
      logger.error({
        message:
          '[useRequestCashAppPayment][requestPayment]: Error occurred while requesting Cash App payment.',
        error,
      });
      return { failure: paymentErrorType.cashAppGeneric };
    }
  };
}
