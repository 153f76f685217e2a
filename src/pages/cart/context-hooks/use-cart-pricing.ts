import { useState } from 'react';

import { useAuthContext } from '@/state/auth';
import { cartHasItemsOrCombos } from '@/state/cart/cart-entry';
import { useCart } from '@/state/cart/use-cart';
import { actions, useAppDispatch } from '@/state/global-state';
import { useRestaurantMenu } from '@/state/menu/restaurant-menu';
import { useIsMenuMissing } from '@/state/menu/restaurant-menu/use-is-menu-missing';
import { useOrderContext } from '@/state/order';
import type { OrderOptions } from '@/state/order/price-order-input';
import { forgetStoredOrderId } from '@/state/order/stored-order-id';
import { useCartTip } from '@/state/order/tips';
import { usePriceOrder } from '@/state/order/use-price-order';
import { isDelivery } from '@/state/service-mode/modes';
import { isPhoneNumberValidSimple } from '@/utils/form-validation/phone-number';
import { useDebouncedEffect } from '@/utils/hooks/use-debounced-effect';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { usePriceInput } from './use-price-input';
import { usePricedEntries } from './use-priced-entries';

/** A guest who taps three times changes the order once. */
const SETTLING_MS = 250;

/** Keeps the cart priced: one price for each change of a line or of the way to get the order. */
export function useCartPricing({ isHydrationPending }: { isHydrationPending: boolean }) {
  const dispatch = useAppDispatch();
  const { isAuthenticated } = useAuthContext();
  const { waitingCartEntries } = useCart();
  const { isStoreChangeHydrationInProgress, quoteId, deliveryAddress } = useOrderContext();
  const { arePricesSettled } = useRestaurantMenu();
  const areMenuPricesMissing = useIsMenuMissing() && !arePricesSettled;
  const tip = useCartTip();
  const { pricedEntries, requestedAmountCents, isCartTotalNegative } = usePricedEntries();
  const input = usePriceInput({ cartEntries: pricedEntries, requestedAmountCents });
  const { priceOrder, holdPrice, setIsRepricing, loading, ...pricing } = usePriceOrder({
    cartEntries: pricedEntries,
    updateTipAmount: tip.updateTipAmount,
  });

  const { serviceMode, orderPhoneNumber, isStoreOpenAndAvailable } = input;
  // No order goes out without a line that still waits to be built.
  const hasOrder =
    !isHydrationPending && waitingCartEntries.length === 0 && cartHasItemsOrCombos(pricedEntries);
  const isMenuSettled = arePricesSettled && !isStoreChangeHydrationInProgress;
  const isCartComplete = hasOrder && isMenuSettled;
  const isOrderComplete =
    isAuthenticated &&
    isStoreOpenAndAvailable &&
    serviceMode !== null &&
    !isCartTotalNegative &&
    // A delivery to nowhere never gets a quote, and its price would be waited for in vain.
    (!isDelivery(serviceMode) ||
      (Boolean(deliveryAddress.addressLine1) && isPhoneNumberValidSimple(orderPhoneNumber ?? '')));
  const isReady = isCartComplete && isOrderComplete;

  // With a new quote there may be a courier for the same address.
  const request = useMemoAll({ input, entries: pricedEntries, quoteId });
  const [pricedRequest, setPricedRequest] = useState<typeof request>();
  const isPriceDue = isReady && request !== pricedRequest;

  /** `isRepriceAttempt`: the guest has asked for it once more, after it had failed. */
  const tryPricing = useStableCallback(({ isRepriceAttempt = false } = {}): void => {
    if (!isReady || !serviceMode) return;
    setPricedRequest(request);
    forgetStoredOrderId();
    if (isRepriceAttempt) setIsRepricing();
    void priceOrder({ ...input, serviceMode });
    dispatch(actions.loyalty.setIsPricingRewardApplication(false));
  });
  /** For a press: `holdPrice` of what the guest sees, with what the press adds to it. */
  const holdCartPrice = useStableCallback((added?: Partial<OrderOptions>) =>
    isReady && serviceMode ? holdPrice({ ...input, ...added, serviceMode }) : async () => undefined,
  );
  useDebouncedEffect(
    () => {
      if (isPriceDue) tryPricing();
    },
    // The guest has only opened the cart, and isn't tapping.
    pricedRequest ? SETTLING_MS : 0,
    [isPriceDue, request],
  );

  return {
    ...tip,
    ...pricing,
    pricedEntries,
    requestedAmountCents,
    /** An offer takes off more than there is, and nobody is asked for a price. */
    isCartTotalNegative,
    tryPricing,
    holdCartPrice,
    /** Also while the guest may still go on changing something. */
    isOrderPriceLoading:
      loading || isPriceDue || (hasOrder && !isMenuSettled && !areMenuPricesMissing),
    /** The restaurant's own, without which the cart asks for none. */
    areMenuPricesMissing,
    /** Something is missing that the checkout will ask for, so the cart's own total has to do. */
    shouldSkipPriceOrder: isCartComplete && !isOrderComplete,
  };
}
