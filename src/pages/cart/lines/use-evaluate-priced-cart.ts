import { useEffect } from 'react';

import { useCart } from '@/state/cart/use-cart';
import { selectors, useAppSelector } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyUser } from '@/state/loyalty/use-loyalty-user';
import { usePaymentContext } from '@/state/payment';
import { mapPaymentMethodToLoyaltyPaymentMethods } from '@/state/payment/payment-kinds';
import { logger } from '@/utils/logger';

import { useCartContext } from '../context';
import { useLoyaltyCartEntriesEvaluation } from './use-loyalty-cart-entries-evaluation';
import { useOfferSubtotal } from './use-offer-subtotal';

/** After each price the loyalty engine says whether offers and rewards still hold. */
export function useEvaluatePricedCart(): void {
  const { checkoutPaymentMethod } = usePaymentContext();
  const { priceOrderSuccess, priceMutationError, isOrderPriceLoading } = useCartContext();
  const { cartEntries } = useCart();
  const { loyaltyUser } = useLoyaltyUser();
  const evaluate = useLoyaltyCartEntriesEvaluation();
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  const appliedRewards = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewards);
  const isUnstacking = useFlag(LaunchDarklyFlag.ENABLE_REWARD_UNSTACKING);
  const isCooldownOn = useFlag(LaunchDarklyFlag.ENABLE_REWARD_COOLDOWN);

  const loyaltyId = loyaltyUser?.id;
  const paymentMethod = mapPaymentMethodToLoyaltyPaymentMethods(checkoutPaymentMethod);
  const subtotal = useOfferSubtotal();
  // The old price says nothing about a cart that has changed since.
  const isPriced = priceOrderSuccess && !priceMutationError && !isOrderPriceLoading;

  useEffect(() => {
    if (!isPriced || !loyaltyId) return;
    evaluate(loyaltyId, cartEntries, subtotal, paymentMethod).catch((error: unknown) =>
      logger.warn({ error, message: 'The offers and rewards in the cart could not be evaluated' }),
    );
  }, [
    isPriced,
    loyaltyId,
    cartEntries,
    subtotal,
    paymentMethod,
    appliedOffers,
    appliedRewards,
    isUnstacking,
    isCooldownOn,
    evaluate,
  ]);
}
