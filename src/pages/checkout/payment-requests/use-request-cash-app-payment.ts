import { useCashAppPayment } from '@/features/payment/wallets/use-cash-app-payment';
import { paymentErrorType } from '@/state/payment/payment-kinds';
import { logger } from '@/utils/logger';

import type { RequestOutcome } from './outcome';

/** Both in cents. */
export function useRequestCashAppPayment({ total, tax }: { total: number; tax: number }) {
  const payWithCashApp = useCashAppPayment();

  return async (): Promise<RequestOutcome> => {
    try {
      const cashappDetails = await payWithCashApp({ total, tax });
      return cashappDetails ? { cashappDetails } : 'left';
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
