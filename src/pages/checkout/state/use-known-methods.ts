import { useEffect, useRef } from 'react';

import { usePaymentContext } from '@/state/payment';

/** The guest's cards may have failed to load when the app started: who wants to pay asks once more. */
export function useKnownMethods(): void {
  const { paymentProcessor, loading, getPaymentMethods } = usePaymentContext();
  const hasAsked = useRef(false);
  const isUnknown = !paymentProcessor && !loading;
  useEffect(() => {
    if (!isUnknown || hasAsked.current) return;
    hasAsked.current = true;
    void getPaymentMethods();
  }, [isUnknown, getPaymentMethods]);
}
