import type { ReactNode } from 'react';

/** Holds the guest's payment methods. Paying is still to come. */
export function PaymentProvider({ children }: { children: ReactNode }) {
  return children;
}
