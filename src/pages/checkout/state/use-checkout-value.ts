import { useState } from 'react';

import { useRewards } from '@/features/payment/prepaid/reload-amount';
import { useCartContext } from '@/pages/cart/context';
import { usePriceTrouble } from '@/pages/cart/footer/use-price-trouble';
import { useAuthContext } from '@/state/auth';
import { useCart } from '@/state/cart/use-cart';
import { selectors, useAppSelector } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { isBusy } from '@/state/order/placement/machine';
import { usePlacementState } from '@/state/order/placement/placement';
import { getTotals } from '@/state/order/totals';
import { useLoyaltyDiscounts } from '@/state/order/use-loyalty-discounts';
import { usePaymentContext } from '@/state/payment';
import {
  DEFAULT_BILLING_COUNTRY,
  getPaymentMethodId,
  kindOf,
  type ChosenKind,
} from '@/state/payment/payment-kinds';
import { useServiceModeContext } from '@/state/service-mode';
import { useIsVehicleDescriptionEnabled } from '@/state/service-mode/use-is-vehicle-description-enabled';
import { useStoreContext } from '@/state/store';
import { useDistance } from '@/state/store/use-distance';
import { useMemoAll } from '@/utils/hooks/use-memo-all';

import { usePaymentDialogs } from '../payment-selector/use-payment-dialogs';

import { initialCheckoutState, type CheckoutState } from './context';

/** How the order is to be paid. */
function useChosenPayment() {
  const { checkoutPaymentMethod, isFirstData, isOrbital } = usePaymentContext();
  const kind = kindOf(checkoutPaymentMethod);
  const isPaymentType = useMemoAll<ChosenKind>(kind ? { [kind]: true } : {});
  const isPaymentProcessor = useMemoAll({
    firstData: isFirstData,
    orbital: isOrbital,
    braintree: kind === 'paypal' || kind === 'venmo',
  });
  return { isPaymentType, isPaymentProcessor };
}

/** The cart gets ready before it asks for its price, which this page waits for from the start. */
function useIsPricePending(): boolean {
  const { serverOrder, shouldSkipPriceOrder, isOrderPriceLoading } = useCartContext();
  const { canAskAgain, isBeingBuilt } = usePriceTrouble();
  const isUnpriced = !serverOrder && !shouldSkipPriceOrder && !canAskAgain;
  // Until a line is built, there is only the price from before, perhaps of another restaurant.
  return isOrderPriceLoading || isBeingBuilt || isUnpriced;
}

export type ChosenTip = Pick<CheckoutState, 'tipAmount' | 'tipSelection'>;

/** What the checkout knows beside the cart and the payment, which its parts ask themselves. */
export function useCheckoutValue(chosenTip?: ChosenTip) {
  const [ownState, setCheckoutState] = useState(initialCheckoutState);
  const state = { ...ownState, ...chosenTip };
  const { user } = useAuthContext();
  const { store } = useStoreContext();
  const { isDelivery: isDeliveryOrder } = useServiceModeContext();
  const isGiftCardOn = useFlag(LaunchDarklyFlag.ENABLE_GIFT_CARD);
  const isVehicleDescriptionEnabled = useIsVehicleDescriptionEnabled();
  const distanceToStore = useDistance({
    restaurant: store,
    shouldUseUserCoordinatesIfAvailable: true,
  });
  const dialogs = usePaymentDialogs();
  const chosenPayment = useChosenPayment();
  const { serverOrder } = useCartContext();
  const isPricePending = useIsPricePending();
  const totals = useMemoAll(
    getTotals({
      serverOrder,
      discounts: useLoyaltyDiscounts(serverOrder),
      isDeliveryOrder,
      tipAmount: state.tipAmount,
    }),
  );

  const placed = usePlacementState();
  const { hasItemsOrCombos } = useCart();
  const lastPlaced = useAppSelector(({ orderDetails }) => orderDetails.serverOrder?.tovarOrderId);
  // The confirmation is about to open: what shows until then is no order to be placed.
  const isPlaced =
    !hasItemsOrCombos &&
    placed.at === 'rest' &&
    // A press may have found that an earlier order was placed.
    (placed.outcome?.what === 'placed' ||
      (lastPlaced !== undefined && lastPlaced === serverOrder?.tovarOrderId));
  const isSubmittingOrder = isBusy(placed) || isPlaced;

  const payment = usePaymentContext();
  const isLoadingPaymentMethods = payment.loading || payment.savingPaymentMethods;
  const isPaymentBeingJudged = useAppSelector(selectors.loyalty.selectIsPaymentBeingJudged);
  const prepaidCard = payment.getPrepaidPaymentMethod();
  const { reloadAmount } = useRewards({
    user,
    prepaidCard,
    // A gift card that has just paid holds less, and needn't be loaded for that order again.
    serverOrder: isSubmittingOrder ? null : serverOrder,
    tipAmount: totals.tipAmount,
  });
  const isGiftCardChosen =
    prepaidCard !== null && getPaymentMethodId(prepaidCard) === payment.checkoutPaymentMethodId;

  return useMemoAll({
    ...state,
    setCheckoutState,
    ...dialogs,
    ...chosenPayment,
    totals,
    billingCountry: user?.details?.isoCountryCode ?? DEFAULT_BILLING_COUNTRY,
    distanceToStore,
    isDeliveryOrder,
    isVehicleDescriptionEnabled,
    reloadAmount,
    /** The gift card is to pay, and doesn't hold enough. */
    showReloadPaymentMethods: Boolean(isGiftCardOn) && isGiftCardChosen && reloadAmount > 0,
    isLoadingPaymentMethods,
    isPricePending,
    isSubmittingOrder,
    /** Nothing is left to be ordered, as when another restaurant sells none of it but the ketchup. */
    isNothingToOrder: !hasItemsOrCombos && !isSubmittingOrder,
    /** Something is under way that the order can't be placed without, or beside. */
    isCheckoutLoading:
      isPricePending || isLoadingPaymentMethods || isPaymentBeingJudged || isSubmittingOrder,
  });
}

export type CheckoutValue = ReturnType<typeof useCheckoutValue>;
