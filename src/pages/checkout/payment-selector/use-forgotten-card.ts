import { useEffect, useRef } from 'react';

import { useCartContext } from '@/pages/cart/context';
import { usePaymentContext } from '@/state/payment';

/** A card that was typed for one order is forgotten with it, and when the order becomes another. */
export function useForgottenCard(): void {
  const serviceMode = useCartContext().serverOrder?.cart.serviceMode;
  const { clearPaymentDetails } = usePaymentContext();
  const knownMode = useRef(serviceMode);
  useEffect(() => {
    clearPaymentDetails();
    return clearPaymentDetails;
  }, [clearPaymentDetails]);
  useEffect(() => {
    // An order that is being priced has no mode, which is no other mode.
    if (!serviceMode) return;
    if (knownMode.current && knownMode.current !== serviceMode) clearPaymentDetails();
    knownMode.current = serviceMode;
  }, [serviceMode, clearPaymentDetails]);
}
