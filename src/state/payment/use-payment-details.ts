import { useState } from 'react';

import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import {
  hasFields,
  isText,
  orNone,
  readStored,
  StorageKeys,
  WebLocalStorage,
} from '@/utils/local-storage';

import type { PaymentValues } from './card-values';
import type { PaymentDetails } from './value';

const NO_DETAILS: PaymentDetails = {};

const isForm = hasFields<PaymentValues>({
  nameOnCard: isText,
  cardNumber: isText,
  cardType: orNone(isText),
  cvv: isText,
  expiry: isText,
  billingStreetAddress: isText,
  billingApt: isText,
  billingCity: isText,
  billingState: isText,
  billingZip: isText,
  billingCountry: orNone(isText),
});
const isStoredDetails = hasFields<PaymentDetails>({ state: orNone(isForm) });

/** Only the form is kept, without what could pay: no number, no code, no nonce. */
const toStoredDetails = ({ state }: PaymentDetails): PaymentDetails =>
  state ? { state: { ...state, cardNumber: '', cvv: '', isCardNumberValid: false } } : NO_DETAILS;

const store = (details: PaymentDetails) =>
  void WebLocalStorage.setItem(StorageKeys.PAYMENT, toStoredDetails(details));

/** What pays the order when no stored method does. */
export function usePaymentDetails() {
  const [paymentDetails, setDetails] = useState<PaymentDetails>(() =>
    readStored(StorageKeys.PAYMENT, isStoredDetails, NO_DETAILS),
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
