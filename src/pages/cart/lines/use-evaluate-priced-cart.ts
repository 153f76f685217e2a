import { useEffect, useRef } from 'react';

import { useCart } from '@/state/cart/use-cart';
import { actions, selectors, store, useAppSelector } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyUser } from '@/state/loyalty/use-loyalty-user';
import { usePaymentContext } from '@/state/payment';
import { mapPaymentMethodToLoyaltyPaymentMethods } from '@/state/payment/payment-kinds';
import { logger } from '@/utils/logger';
import { settledWithin } from '@/utils/network/settled-within';

import { useCartContext } from '../context';
import { useLoyaltyCartEntriesEvaluation } from './use-loyalty-cart-entries-evaluation';
import { useOfferSubtotal } from './use-offer-subtotal';

/** An order doesn't wait for an engine that can't be reached now. */
const VERDICT_WAIT_MS = 3000;

/** Nothing is paid before it is known whether the offers go with the way of paying. */
async function holdPayment(verdict: Promise<void>): Promise<void> {
  store.dispatch(actions.loyalty.countPaymentQuestion(1));
  await settledWithin(VERDICT_WAIT_MS, verdict);
  store.dispatch(actions.loyalty.countPaymentQuestion(-1));
}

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

  // Whoever takes a line out of the cart also takes out what was said of its offers.
  const judged = useRef<{ method: typeof paymentMethod; offers: typeof appliedOffers }>(undefined);
  useEffect(() => {
    if (!isPriced || !loyaltyId) return undefined;
    let isNewest = true;
    const verdict = evaluate(loyaltyId, cartEntries, subtotal, paymentMethod);
    verdict.then(
      () => {
        // What is said of a cart that has changed since is dropped.
        if (isNewest) judged.current = { method: paymentMethod, offers: appliedOffers };
      },
      (error: unknown) =>
        logger.warn({
          error,
          message: 'The offers and rewards in the cart could not be evaluated',
        }),
    );
    const isJudged =
      paymentMethod === judged.current?.method && appliedOffers === judged.current?.offers;
    // A gift card, of which the engine isn't told, is never refused.
    if (paymentMethod && !isJudged && appliedOffers.length > 0) {
      void holdPayment(verdict);
    }
    return () => {
      isNewest = false;
    };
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
