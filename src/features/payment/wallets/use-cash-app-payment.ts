import { useRef } from 'react';

import type { CashAppVirtualCard } from '@/platform/cash-app/types';
import type { CreditCardValues } from '@/remote/card-processor/credit-card';
import { getNonce } from '@/remote/card-processor/get-nonce';
import { usePaymentContext } from '@/state/payment';
import type { CashAppDetails } from '@/state/payment/value';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { requestCashAppCard, type CashAppRefusal, type CashAppSums } from './request-cash-app-card';

const toCard = ({ cardNumber, cvc, expiryMonth, expiryYear }: CashAppVirtualCard) =>
  ({
    billingAddress: {
      unitNumber: null,
      locality: null,
      region: null,
      streetAddress: null,
      postalCode: '',
      country: 'USA',
    },
    cardNumber,
    cardType: 'VISA',
    expiryDate: { month: String(expiryMonth).padStart(2, '0'), year: String(expiryYear) },
    nameOnCard: '',
    securityCode: cvc,
  }) satisfies CreditCardValues;

/**
 * Pays one order with Cash App. Check the order before you ask: the money is on the card from then on.
 * Fails when something went wrong.
 */
export function useCashAppPayment(): (
  sums: CashAppSums,
) => Promise<CashAppDetails | CashAppRefusal> {
  const { getEncryptionDetails } = usePaymentContext();
  /** A card that could not be handed on yet. The next try needs no second one. */
  const kept = useRef<{ card: CashAppVirtualCard; total: number } | undefined>(undefined);

  return useStableCallback(async (sums: CashAppSums) => {
    const card =
      kept.current?.total === sums.total ? kept.current.card : await requestCashAppCard(sums);
    if (typeof card === 'string') return card;
    kept.current = { card, total: sums.total };
    const encryptionDetails = await getEncryptionDetails();
    const credit = toCard(card);
    const fdNonce = await getNonce({ credit, encryptionDetails, sendPostalCodeOnly: true });
    kept.current = undefined;
    const { month, year } = credit.expiryDate;
    return {
      virtualCard: { ...card, expiryMonth: month, expiryYear: year },
      fdAccessToken: encryptionDetails.fdAccessToken,
      fdNonce,
    };
  });
}
