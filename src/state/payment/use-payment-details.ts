import { useState } from 'react';

import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { isRecord, readStored, StorageKeys, WebLocalStorage } from '@/utils/local-storage';

import type { PaymentDetails } from './value';

const NO_DETAILS: PaymentDetails = {};

/** Only the form is kept, without what could pay: no number, no code, no nonce. */
const toStoredDetails = ({ state }: PaymentDetails): PaymentDetails =>
  state ? { state: { ...state, cardNumber: '', cvv: '', isCardNumberValid: false } } : NO_DETAILS;

const store = (details: PaymentDetails) =>
  void WebLocalStorage.setItem(StorageKeys.PAYMENT, toStoredDetails(details));

/** What pays the order when no stored method does. */
export function usePaymentDetails() {
  const [paymentDetails, setDetails] = useState<PaymentDetails>(() =>
    readStored<PaymentDetails>(StorageKeys.PAYMENT, isRecord, NO_DETAILS),
  );
  const storePaymentDetails = useStableCallback((details: PaymentDetails) => {
    setDetails(details);
    store(details);
  });
  const clearPaymentDetails = useStableCallback(() => {
    if (paymentDetails !== NO_DETAILS) storePaymentDetails(NO_DETAILS);
  });
  return { paymentDetails, storePaymentDetails, clearPaymentDetails };
}
