import { useEffect, useState } from 'react';

import { CheckoutErrorsModal } from '@/components/cart/checkout-errors-modal';
import { ActionButton } from '@/ruv/components/action-button';
import { useCart } from '@/state/cart/use-cart';
import { useIsSignUpAfterCartEnabled } from '@/state/experiments/use-is-sign-up-after-cart-enabled';
import { selectors, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useOrderContext } from '@/state/order';
import { useGetPaymentErrors, type CheckoutChecks } from '@/state/order/payment-errors';
import { useServiceModeContext } from '@/state/service-mode';
import { useFormatMoney } from '@/state/ui/money';
import {
  LogUserErrorSeverity,
  useLogUserErrorMessage,
} from '@/utils/logger/log-user-error-message';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';
import { useTraceLoading } from '@/utils/performance/use-trace-loading';
import { routes } from '@/utils/routing/routes';

import { useCartContext } from '../context';
import { logCartContinue } from '../events';
import { CheckOutStickyFooter } from './check-out-sticky-footer';
import { CartPriceTooLow, SignUpToContinueDisclaimer } from './pieces';
import { SignUpToContinueActionLink } from './sign-up-to-continue-action-link';
import { usePriceTrouble } from './use-price-trouble';

interface Props {
  /** Something in the cart, as an offer that doesn't hold, is in the way. */
  disabled?: boolean;
  offerIsValid: boolean;
  /** What else the guest has to put right first. */
  checks: CheckoutChecks;
  /** Where the button leads. */
  to: string;
  /** Runs on the way there. */
  onContinue?: () => void;
  /** Runs when the button shows the errors instead. */
  onRefused?: () => void;
  /** The errors show by themselves once this turns true. */
  isFailed: boolean;
  /** After a failed price the guest may ask for one more. */
  canRetry: boolean;
  onErrorsClose?: () => void;
}

function useOrderSums() {
  const { serverOrder, shouldSkipPriceOrder } = useCartContext();
  const { calculateCartTotal } = useCart();
  const { isDelivery } = useServiceModeContext();
  const isSignUpFirst = useIsSignUpAfterCartEnabled();
  const minimum = Number(useFlag(LaunchDarklyFlag.OVERRIDE_CHECKOUT_DELIVERY_MINIMUM));
  const ownTotal = calculateCartTotal();
  const isOwn = isSignUpFirst || shouldSkipPriceOrder;
  const subtotal = isOwn ? ownTotal : serverOrder?.cart.subTotalCents;
  return {
    isSignUpFirst,
    minimum,
    ownTotal,
    isTooLow: isDelivery && typeof subtotal === 'number' && subtotal < minimum,
    orderTotal: isOwn ? ownTotal : (serverOrder?.cart.totalCents ?? 0),
  };
}

/** The foot of both carts: the total, and the way on or what is in it. */
export function ContinueFooter({
  disabled = false,
  offerIsValid,
  checks,
  to,
  onContinue,
  onRefused,
  isFailed,
  canRetry,
  onErrorsClose,
}: Props) {
  const formatMessage = useFormatMessage();
  const { formatCurrencyForLocale } = useFormatMoney();
  const {
    isOrderPriceLoading,
    isOrderPricingRetryInProgress,
    didOrderPricingRetryFail,
    shouldSkipPriceOrder,
    tryPricing,
  } = useCartContext();
  const { alertOrderDeliveryMinimum, deliveryAddress } = useOrderContext();
  const { isDelivery } = useServiceModeContext();
  const areOffersLoading = useAppSelector(selectors.loyalty.selectOffersLoading);
  const { isSignUpFirst, minimum, ownTotal, isTooLow, orderTotal } = useOrderSums();
  const { isBeingBuilt, isPriceMissing, canAskAgain, askAgain } = usePriceTrouble();
  const { getErrorMessages } = useGetPaymentErrors({ cartPriceTooLow: isTooLow });
  const [isErrorsOpen, setIsErrorsOpen] = useState(false);
  const [hasRetried, setHasRetried] = useState(false);

  const isLoading =
    (isOrderPriceLoading && !shouldSkipPriceOrder) || areOffersLoading || isBeingBuilt;
  const checkoutErrors = getErrorMessages(
    didOrderPricingRetryFail
      ? { unableToProcessOrderError: hasRetried, pricedAndAvailableError: !hasRetried }
      : { invalidOfferError: !offerIsValid, ...checks },
  );
  const hasErrors = checkoutErrors.length > 0;

  useRumPageView('payment', 'Payment');
  useTraceLoading({ name: 'Continue', isLoading });
  // Right after a start it gives a promise, which is nothing to clean up with. A line may leave the
  // cart while it is open.
  useEffect(
    () => void alertOrderDeliveryMinimum(),
    [alertOrderDeliveryMinimum, ownTotal, minimum, isDelivery],
  );

  const [wasFailed, setWasFailed] = useState(false);
  if (isFailed !== wasFailed) {
    setWasFailed(isFailed);
    if (isFailed) setIsErrorsOpen(true);
  }

  const minimumText = formatMessage(
    { id: 'deliveryMinumumNotReached' },
    { min: formatCurrencyForLocale(minimum) },
  );
  const showsMinimum = isTooLow && !isLoading;
  useLogUserErrorMessage({
    message: minimumText,
    severity: LogUserErrorSeverity.Recoverable,
    logWhenTrue: showsMinimum,
  });

  const press = () => {
    logCartContinue();
    if (hasErrors) {
      onRefused?.();
      setIsErrorsOpen(true);
    } else onContinue?.();
  };
  const closeErrors = () => {
    setIsErrorsOpen(false);
    onErrorsClose?.();
  };
  const retry = () => {
    setHasRetried(true);
    tryPricing({ isRepriceAttempt: true });
    setIsErrorsOpen(false);
  };

  const loadingText = formatMessage({
    id: isOrderPricingRetryInProgress ? 'thisMayTakeAFewSeconds' : 'loadingYourOrder',
  });
  const continueButton = (
    <ActionButton
      fullWidth
      testID="cart-continue"
      isLoading={isLoading}
      isLoadingText={loadingText}
      noLogOnLongLoading
      disabled={disabled || isTooLow || (hasErrors && (!offerIsValid || shouldSkipPriceOrder))}
      to={hasErrors ? undefined : to}
      onPress={press}
    >
      {formatMessage({ id: 'continue' })}
    </ActionButton>
  );
  // A link may ask for a delivery before the guest has said where to.
  const isAddressMissing = isDelivery && !deliveryAddress.addressLine1;
  const addressButton = (
    <ActionButton
      fullWidth
      testID="cart-continue"
      to={`${routes.deliveryAddress}?redirectUrl=${routes.cart}`}
    >
      {formatMessage({ id: 'continue' })}
    </ActionButton>
  );
  const askAgainButton = (
    <>
      {isPriceMissing ? (
        <CartPriceTooLow>{formatMessage({ id: 'cartNotPriced' })}</CartPriceTooLow>
      ) : null}
      <ActionButton fullWidth testID="cart-ask-again" onPress={askAgain}>
        {formatMessage({ id: 'tryAgain' })}
      </ActionButton>
    </>
  );
  const signUp = (
    <>
      <SignUpToContinueDisclaimer>
        {formatMessage({ id: 'signUpToContinueDisclaimer' })}
      </SignUpToContinueDisclaimer>
      <SignUpToContinueActionLink />
    </>
  );
  const pricedWayOn = canAskAgain ? askAgainButton : continueButton;
  const wayOn = isAddressMissing ? addressButton : pricedWayOn;
  const isRetryOffered = didOrderPricingRetryFail && !hasRetried && canRetry;

  return (
    <>
      <CheckOutStickyFooter
        priceTooLowCmp={showsMinimum ? <CartPriceTooLow>{minimumText}</CartPriceTooLow> : null}
        CTAButton={isSignUpFirst ? signUp : wayOn}
        isLoading={isLoading}
        orderTotal={orderTotal}
        hasTotal={!canAskAgain}
      />
      {isErrorsOpen ? (
        <CheckoutErrorsModal
          checkoutErrors={checkoutErrors}
          onClose={closeErrors}
          {...(isRetryOffered
            ? {
                heading: formatMessage({ id: 'oopsSomethingWentWrong' }),
                ctaText: formatMessage({ id: 'tryAgain' }),
                onCtaPress: retry,
              }
            : undefined)}
        />
      ) : null}
    </>
  );
}
