import { usePathname } from 'expo-router';
import { useEffect } from 'react';

import type { CartEntry } from '@/state/cart/cart-entry';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { selectors, useAppSelector } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyContext } from '@/state/loyalty';
import { useLoyaltyOfferAvailabilityEvaluation } from '@/state/loyalty/availability/use-offer-availability';
import type { AppliedOffer } from '@/state/loyalty/incentives';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';
import { routes } from '@/utils/routing/routes';

import { uniteLines } from './unavailable-entries';
import { useFindUnsoldLines } from './use-find-unsold-lines';
import { useRemoveAppliedOffer } from './use-remove-applied-offer';
import { useUnifiedMenuCheck } from './use-unified-menu-check';

interface Cart {
  cartEntries: readonly CartEntry[];
  appliedOffers: readonly AppliedOffer[];
  isStoreChangeHydrationInProgress: boolean;
  loyaltyUserId: string | undefined;
}

interface Unavailable {
  lines: CartEntry[];
  /** Their lines are among them. */
  offers: AppliedOffer[];
}

/** In the menu a guest may have changed what an offer on the cart asks for. */
function useOfferEvaluation({
  cartEntries,
  appliedOffers,
  isStoreChangeHydrationInProgress,
  loyaltyUserId,
}: Cart): void {
  const { evaluateLoyaltyUserOffers } = useLoyaltyContext();
  const appliedRewards = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewards);
  const isInMenu = usePathname().startsWith(routes.menu);
  const isWanted =
    isInMenu &&
    !isStoreChangeHydrationInProgress &&
    cartEntries.length > 0 &&
    appliedOffers.length > 0;

  const evaluate = useStableCallback((id: string) =>
    evaluateLoyaltyUserOffers(id, appliedOffers, cartEntries, appliedRewards),
  );
  useEffect(() => {
    if (isWanted && loyaltyUserId) void evaluate(loyaltyUserId);
  }, [isWanted, loyaltyUserId, cartEntries, appliedOffers, evaluate]);
}

/** Finds what the chosen restaurant can't make, and takes it off the cart with the guest's yes. */
export function useCartAvailabilityCheck(cart: Cart): void {
  useOfferEvaluation(cart);
  const { cartEntries, appliedOffers, isStoreChangeHydrationInProgress } = cart;
  const isOn = useFlag(LaunchDarklyFlag.ENABLE_CART_HYDRATION_ON_STORE_CHANGE);
  const { store, askAboutStoreChange } = useStoreContext();
  const { serviceMode } = useServiceModeContext();
  const { removeAllFromCart } = useCartOperations();
  const removeAppliedOffer = useRemoveAppliedOffer();
  const { isOfferUnavailable, findCmsOfferByCmsId } = useLoyaltyOfferAvailabilityEvaluation();
  const findUnsoldLines = useFindUnsoldLines();
  const checkUnifiedMenu = useUnifiedMenuCheck();
  const isReady = store.isOneMenu ? checkUnifiedMenu !== undefined : Boolean(store._id);

  const findUnavailable = useStableCallback(async (): Promise<Unavailable> => {
    if (!store.isOneMenu) {
      return { lines: await findUnsoldLines(cartEntries, store, serviceMode), offers: [] };
    }
    const offers = appliedOffers.filter(({ cmsId }) => {
      const offer = findCmsOfferByCmsId(cmsId);
      return offer && isOfferUnavailable(offer);
    });
    const withLostOffer = new Set(offers.map(({ cartId }) => cartId));
    const lines = uniteLines(
      checkUnifiedMenu?.(cartEntries) ?? [],
      cartEntries.filter(({ cartId }) => withLostOffer.has(cartId)),
    );
    return { lines, offers };
  });

  const remove = useStableCallback(({ lines, offers }: Unavailable): void => {
    // Each takes its line along, unless that stands for another discount, too.
    offers.forEach(removeAppliedOffer);
    const withOffer = new Set(offers.map(({ cartId }) => cartId));
    removeAllFromCart(lines.filter(({ cartId }) => !withOffer.has(cartId)));
  });

  useEffect(() => {
    const isWanted = isOn && isReady && !isStoreChangeHydrationInProgress && cartEntries.length > 0;
    if (!isWanted) return undefined;
    let isOutdated = false;
    const check = async () => {
      const unavailable = await findUnavailable();
      // Another restaurant, or another cart, is checked by itself.
      if (isOutdated || unavailable.lines.length === 0) return;
      if (await askAboutStoreChange(unavailable.lines)) remove(unavailable);
    };
    check().catch((error: unknown) =>
      logger.warn({ error, message: 'The cart could not be checked at the restaurant' }),
    );
    return () => {
      isOutdated = true;
    };
  }, [
    isOn,
    isReady,
    isStoreChangeHydrationInProgress,
    cartEntries,
    appliedOffers,
    store.number,
    serviceMode,
    findUnavailable,
    askAboutStoreChange,
    remove,
  ]);
}
