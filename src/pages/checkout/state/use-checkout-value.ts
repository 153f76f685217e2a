import { useState } from 'react';

import { useRewards } from '@/features/payment/prepaid/reload-amount';
import { useCartContext } from '@/pages/cart/context';
import { usePriceTrouble } from '@/pages/cart/footer/use-price-trouble';
import { useAuthContext } from '@/state/auth';
import { useCart } from '@/state/cart/use-cart';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { isBusy } from '@/state/order/placement/machine';
import { usePlacementState } from '@/state/order/placement/placement';
import { useOrderDiscounts } from '@/state/order/use-order-discounts';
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
import { getTotals } from './totals';

/** How the order is to be paid. */
function useChosenPayment() {
  const payment = usePaymentContext();
  const { checkoutPaymentMethod, checkoutPaymentMethodId } = payment;
  const kind = kindOf(checkoutPaymentMethod);
  const isPaymentType = useMemoAll<ChosenKind>(kind ? { [kind]: true } : {});
  const isPaymentProcessor = useMemoAll({
    firstData: payment.isFirstData,
    orbital: payment.isOrbital,
    braintree: kind === 'paypal' || kind === 'venmo',
  });
  return {
    paymentMethods: payment.paymentMethods,
    checkoutPaymentMethodId,
    checkoutPaymentMethod,
    isPaymentType,
    isPaymentProcessor,
    paymentValues: payment.paymentDetails.state,
    orbitalEncryptionResult: payment.encryptionResult,
    canUseApplePay: payment.canUseApplePay,
    canUseGooglePay: payment.canUseGooglePay,
    isLoadingPaymentMethods: payment.loading || payment.savingPaymentMethods,
  };
}

/** The order in progress as the cart has had it priced. */
function usePricedOrder() {
  const cart = useCartContext();
  const { canAskAgain } = usePriceTrouble();
  // The cart gets ready before it asks for its price.
  const isPriceComing = !cart.serverOrder && !cart.shouldSkipPriceOrder && !canAskAgain;
  const serverOrder = cart.serverOrder ?? null;
  return {
    serverOrder,
    cart: serverOrder?.cart,
    serviceMode: serverOrder?.cart.serviceMode ?? null,
    isOrderPriceLoading: cart.isOrderPriceLoading || isPriceComing,
    isOrderPricingRetryInProgress: cart.isOrderPricingRetryInProgress,
    isPricedAndAvailable: cart.pricedAndAvailable,
    selectedDonationCartEntry: cart.selectedDonationCartEntry,
    vehicleDescription: cart.vehicleDescription,
    setVehicleDescription: cart.setVehicleDescription,
    tryPricing: cart.tryPricing,
  };
}

export type ChosenTip = Pick<CheckoutState, 'tipAmount' | 'tipSelection'>;

/** All that the checkout knows. */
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
  const payment = useChosenPayment();
  const order = usePricedOrder();
  const { serverOrder } = order;
  const totals = useMemoAll(
    getTotals({
      serverOrder,
      discounts: useOrderDiscounts(serverOrder),
      isDeliveryOrder,
      tipAmount: state.tipAmount,
    }),
  );

  const placed = usePlacementState();
  const { isCartEmpty } = useCart();
  // The confirmation is about to open: what shows until then is no order to be placed.
  const isPlaced =
    isCartEmpty &&
    placed.at === 'rest' &&
    placed.ended !== undefined &&
    placed.ended === serverOrder?.tovarOrderId;
  const isSubmittingOrder = isBusy(placed) || isPlaced;

  const prepaidCard = usePaymentContext().getPrepaidPaymentMethod();
  const { reloadAmount } = useRewards({
    user,
    prepaidCard,
    // A gift card that has just paid holds less, and needn't be loaded for that order again.
    serverOrder: isSubmittingOrder ? null : serverOrder,
    tipAmount: totals.tipAmount,
  });
  const isGiftCardChosen =
    prepaidCard !== null && getPaymentMethodId(prepaidCard) === payment.checkoutPaymentMethodId;

  const { isOrderPriceLoading } = order;
  const { isLoadingPaymentMethods } = payment;

  return useMemoAll({
    ...state,
    setCheckoutState,
    ...dialogs,
    ...payment,
    ...order,
    totals,
    billingCountry: user?.details?.isoCountryCode ?? DEFAULT_BILLING_COUNTRY,
    distanceToStore,
    isDeliveryOrder,
    isVehicleDescriptionEnabled,
    reloadAmount,
    /** The gift card is to pay, and doesn't hold enough. */
    showReloadPaymentMethods: Boolean(isGiftCardOn) && isGiftCardChosen && reloadAmount > 0,
    isSubmittingOrder,
    /** Nothing is left to be ordered, as when another restaurant sells none of it. */
    isNothingToOrder: isCartEmpty && !isSubmittingOrder,
    /** Something is under way that the order can't be placed without, or beside. */
    isCheckoutLoading: isOrderPriceLoading || isLoadingPaymentMethods || isSubmittingOrder,
  });
}

export type CheckoutValue = ReturnType<typeof useCheckoutValue>;
