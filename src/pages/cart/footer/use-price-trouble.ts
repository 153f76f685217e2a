import { DeliveryStatus } from '@/state/order/statuses';
import { useStoreContext } from '@/state/store';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { useCartContext } from '../context';
import { useWaitingLines } from '../lines/use-waiting-lines';

const NO_QUOTE: readonly unknown[] = [DeliveryStatus.QUOTE_ERROR, DeliveryStatus.QUOTE_UNAVAILABLE];

/**
 * When the order has no price because nobody answered, the way on is to ask again. What the
 * restaurant refuses is told in a dialog, and an address without courier is changed on the next page.
 */
export function usePriceTrouble() {
  const {
    priceOrderFailure,
    priceMutationError,
    isOrderPriceLoading,
    areMenuPricesMissing,
    isOrderPricingRetryInProgress,
    didOrderPricingRetryFail,
    shouldSkipPriceOrder,
    serverOrder,
    tryPricing,
    hydrateAgain,
  } = useCartContext();
  const { refetchPosData } = useStoreContext();
  const { waiting, isBeingBuilt } = useWaitingLines();
  const areLinesMissing = waiting.length > 0 && !isBeingBuilt;
  const isUnanswered =
    areMenuPricesMissing ||
    Boolean(priceMutationError) ||
    (priceOrderFailure &&
      !isOrderPricingRetryInProgress &&
      !didOrderPricingRetryFail &&
      !NO_QUOTE.includes(serverOrder?.delivery?.status));
  const isPriceMissing = isUnanswered && !isOrderPriceLoading && !shouldSkipPriceOrder;
  return {
    isBeingBuilt,
    isPriceMissing: !areLinesMissing && isPriceMissing,
    canAskAgain: areLinesMissing || isPriceMissing,
    askAgain: useStableCallback(() => {
      if (areLinesMissing) void hydrateAgain();
      else if (areMenuPricesMissing) void refetchPosData({ forceRefresh: true });
      else tryPricing({ isRepriceAttempt: true });
    }),
  };
}
