import { routes } from '@/utils/routing/routes';

import { useCartContext } from '../context';
import { ContinueFooter } from './continue-footer';

const NO_CHECKS = {};

/** The foot of the newer checkout's cart. The order's details are asked for on the next page. */
export function Payment({ disabled, offerIsValid }: { disabled: boolean; offerIsValid: boolean }) {
  const { priceOrderFailure, didOrderPricingRetryFail, isPricingFailureRecoverable } =
    useCartContext();
  return (
    <ContinueFooter
      disabled={disabled}
      offerIsValid={offerIsValid}
      checks={NO_CHECKS}
      to={routes.cartCheckout}
      isFailed={priceOrderFailure && didOrderPricingRetryFail}
      canRetry={isPricingFailureRecoverable}
    />
  );
}
