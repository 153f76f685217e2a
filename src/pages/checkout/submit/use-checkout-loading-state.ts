import { useCheckoutContext } from '../state/context';

/** What the checkout waits for. */
export function useCheckoutLoadingState() {
  const { isOrderPriceLoading, isSubmittingOrder, isLoadingPaymentMethods, isCheckoutLoading } =
    useCheckoutContext();
  return { isOrderPriceLoading, isSubmittingOrder, isLoadingPaymentMethods, isCheckoutLoading };
}
