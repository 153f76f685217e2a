import type { CashAppVirtualCard } from '@/platform/cash-app/types';
import type { CreditCardValues } from '@/remote/card-processor/credit-card';
import { getNonce } from '@/remote/card-processor/get-nonce';
import { placement } from '@/state/order/placement/placement';
import { usePaymentContext } from '@/state/payment';
import type { CashAppDetails } from '@/state/payment/value';
import { useCognitoId } from '@/utils/cognito/use-cognito-id';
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
 * A card that no order has used yet. The next try needs no second one, also when the guest has left
 * the page since: the money is on it.
 */
let kept: { card: CashAppVirtualCard; total: number; guest: string | null } | undefined;

/** An order that never reached the gateway has left the money where it was. */
function forgetOnceUsed(): void {
  const stop = placement.subscribe(() => {
    const state = placement.getState();
    const what = 'outcome' in state ? state.outcome?.what : undefined;
    if (what !== 'placed' && what !== 'refused') return;
    kept = undefined;
    stop();
  });
}

/**
 * Pays one order with Cash App. Check the order before you ask: the money is on the card from then on.
 * Fails when something went wrong.
 */
export function useCashAppPayment(): (
  sums: CashAppSums,
) => Promise<CashAppDetails | CashAppRefusal> {
  const { getEncryptionDetails } = usePaymentContext();
  const guest = useCognitoId();

  return useStableCallback(async (sums: CashAppSums) => {
    const { total } = sums;
    const isOwn = kept?.total === total && kept.guest === guest;
    const card = isOwn && kept ? kept.card : await requestCashAppCard(sums);
    if (typeof card === 'string') return card;
    kept = { card, total, guest };
    const encryptionDetails = await getEncryptionDetails();
    const credit = toCard(card);
    const fdNonce = await getNonce({ credit, encryptionDetails, sendPostalCodeOnly: true });
    forgetOnceUsed();
    const { month, year } = credit.expiryDate;
    return {
      virtualCard: { ...card, expiryMonth: month, expiryYear: year },
      fdAccessToken: encryptionDetails.fdAccessToken,
      fdNonce,
    };
  });
}
