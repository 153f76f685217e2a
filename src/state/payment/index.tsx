import { createLateProvider } from '@/utils/create-late-provider';
import { createStrictContext } from '@/utils/create-strict-context';

import { NOTHING_LOADED } from './nothing-loaded';
import type { PaymentContextValue } from './use-payment';
import { usePayment } from './use-payment';

export type { PaymentContextValue };

export const [PaymentContext, usePaymentContext] =
  createStrictContext<PaymentContextValue>('PaymentContext');

/** Knows how the guest can pay, and how the order in progress is to be paid. */
export const PaymentProvider = createLateProvider(PaymentContext, NOTHING_LOADED, () =>
  usePayment(),
);
