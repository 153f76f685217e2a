import { usePaymentContext } from '@/state/payment';
import { isOfKind } from '@/state/payment/payment-kinds';

/** What the guest's account holds, as far as it is known. */
export function useStoredMethods() {
  const { paymentMethods, loading, haveAccountsFailed } = usePaymentContext();
  return {
    // A card that was typed in for one order isn't the account's.
    methods: paymentMethods.filter((method) => !isOfKind(method, 'oneTimeCard')),
    // Also while a card is being deleted, or it would look as if nothing had happened.
    isLoading: loading,
    haveFailed: haveAccountsFailed,
  };
}
