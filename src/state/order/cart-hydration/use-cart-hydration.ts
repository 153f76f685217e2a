import { useRouter } from 'expo-router';
import { useState } from 'react';

import { toaster } from '@/state/ui/toaster';
import { useRehydrateCartMutation, type UserOrderFragment } from '@/generated/graphql-gateway';
import { useGetComboLazyQuery } from '@/generated/sanity-graphql';
import {
  CartEntryType,
  MinimalCartEntryType,
  type CartEntry,
  type MinimalCartEntry,
} from '@/state/cart/cart-entry';
import { frontendToBackendCartEntryMap } from '@/state/cart/gateway-input';
import type { GatewayLine } from '@/state/cart/hydration/merge';
import { rehydrateEntries } from '@/state/cart/hydration/rehydrate';
import { isOfferCombo, mapLegacyEntriesForHydration } from '@/state/cart/hydration/sanitize';
import { mapLegacyToMinimalCartEntries } from '@/state/cart/minimal/minimal-entries';
import { useMinimalCart } from '@/state/cart/minimal/use-minimal-cart';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { actions, selectors, store as appState } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { DISCOUNT_OFFER_CART_ID } from '@/state/loyalty/incentives';
import { isDiscountLoyaltyOffer } from '@/state/loyalty/offers/lookups';
import type { LoyaltyOffer } from '@/state/loyalty/offers/types';
import { useServiceModeContext } from '@/state/service-mode';
import type { ServiceMode } from '@/state/service-mode/modes';
import type { Store } from '@/state/store/record';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { blockContentToPlainText } from '@/utils/intl/content-locale';
import { logger } from '@/utils/logger';
import { routes } from '@/utils/routing/routes';

import { mapBackendToFrontend } from './map-backend-to-frontend';
import { chooseRebuild, fitsAsItIs } from './store-facts';

interface StoreChange {
  /** The restaurant before the change. */
  store: Store;
  newStore: Store;
  requestedServiceMode?: ServiceMode | null;
}

/** The content of the offer that the cart carries, if it is one that takes money off the order. */
function findAppliedDiscount(): LoyaltyOffer | undefined {
  const state = appState.getState();
  const [applied] = selectors.loyalty.selectAppliedOffers(state);
  const offer = selectors.loyalty
    .selectCmsOffers(state)
    .find(({ _id }) => applied && _id === applied.cmsId);
  return isDiscountLoyaltyOffer(offer) ? (offer as LoyaltyOffer) : undefined;
}

const toDiscountLine = (offer: LoyaltyOffer): MinimalCartEntry => ({
  cartId: DISCOUNT_OFFER_CART_ID,
  id: offer._id,
  name: blockContentToPlainText(offer.name?.localeRaw),
  quantity: 1,
  type: MinimalCartEntryType.discount,
  children: [],
  url: '',
});

/** Builds the cart anew for another restaurant, and past orders for the chosen one. */
export function useCartHydration() {
  const formatMessage = useFormatMessage();
  const router = useRouter();
  const { serviceMode } = useServiceModeContext();
  const { removeAllFromCart, removeFromCart } = useCartOperations();
  const { hydrateMinimalCart, emptyMinimalCart } = useMinimalCart();
  const [rehydrateCart] = useRehydrateCartMutation();
  const [fetchCombo] = useGetComboLazyQuery();
  const [isStoreChangeHydrationInProgress, setIsInProgress] = useState(false);

  const removeOffer = (cartId: string) => {
    removeFromCart({ cartId });
    toaster.viewAvailableOffersToast(
      formatMessage({ id: 'viewAvailableOffersToast' }),
      formatMessage({ id: 'viewAvailableOffersToastLink' }),
    );
  };

  const rehydrate = (
    cartEntries: readonly CartEntry[],
    store: Parameters<typeof rehydrateEntries>[0]['store'],
    newStore: Store,
    mode: ServiceMode,
  ) =>
    rehydrateEntries({
      cartEntries,
      store,
      newStore,
      serviceMode: mode,
      rehydrateCart,
      fetchCombo,
      cmsOffers: selectors.loyalty.selectCmsOffers(appState.getState()),
    });

  const rebuildFromDocuments = async (
    cartEntries: readonly CartEntry[],
    { store, newStore, requestedServiceMode }: StoreChange,
  ) => {
    const offer = cartEntries.find(isOfferCombo);
    if (offer) removeOffer(offer.cartId);
    const others = cartEntries.filter((entry) => !isOfferCombo(entry));
    // A line that still came from the restaurant before would change the cart under what is rebuilt.
    appState.dispatch(actions.ordering.forgetRequests());
    const mode = requestedServiceMode ?? serviceMode;
    if (mode) {
      const rebuilt = await rehydrate(others, store, newStore, mode);
      if (rebuilt.length > 0) appState.dispatch(actions.ordering.repriceCartEntries(rebuilt));
    }
    appState.dispatch(actions.ordering.removeCartEntries([DISCOUNT_OFFER_CART_ID]));
  };

  /** The built lines take the places of those that are there. */
  const rebuildFromUnifiedMenu = async (
    cartEntries: readonly CartEntry[],
    waiting: readonly MinimalCartEntry[],
    storeId: string,
  ) => {
    const appliedOffers = selectors.loyalty.selectAppliedOffers(appState.getState());
    const edits = mapLegacyToMinimalCartEntries(
      mapLegacyEntriesForHydration(cartEntries, appliedOffers),
    ).map((entry) => ({ ...entry, isEdit: true }));
    const discount = findAppliedDiscount();
    await hydrateMinimalCart(
      [...edits, ...waiting, ...(discount ? [toDiscountLine(discount)] : [])],
      {
        storeId,
      },
    );
  };

  const buildWaitingLines = async (newStore: Store) => {
    const waiting = selectors.ordering.selectMinimalCartEntries(appState.getState());
    const isUnified = Boolean(newStore.isOneMenu);
    const offer = isUnified ? undefined : waiting.find(({ referenceId }) => referenceId);
    if (offer) removeOffer(offer.cartId);
    const hasDiscount = !isUnified && Boolean(findAppliedDiscount());
    const lines = waiting.filter(
      (line) => line !== offer && !(hasDiscount && line.cartId === DISCOUNT_OFFER_CART_ID),
    );
    await hydrateMinimalCart(lines, {
      storeId: newStore.number ?? '',
      fetchSanityData: !isUnified,
    });
  };

  const rebuildCart = async (change: StoreChange) => {
    const { store, newStore, requestedServiceMode } = change;
    const { cartEntries, minimalCartEntries } = appState.getState().ordering.cart;
    const rebuild = chooseRebuild(
      cartEntries,
      { store, serviceMode },
      { store: newStore, serviceMode: requestedServiceMode },
    );
    if (rebuild === 'from the unified menu') {
      return rebuildFromUnifiedMenu(cartEntries, minimalCartEntries, newStore.number ?? '');
    }
    if (rebuild === 'from documents') await rebuildFromDocuments(cartEntries, change);
    return buildWaitingLines(newStore);
  };

  const prepareCartEntries = useStableCallback(async (change: StoreChange): Promise<void> => {
    setIsInProgress(true);
    try {
      await rebuildCart(change);
    } catch (error) {
      const cartEntries = selectors.ordering.selectCartEntries(appState.getState());
      logger.error({
        message: 'Cart Hydration/Rehydration failed at store change',
        storeId: change.store.number,
        newStoreId: change.newStore.number,
        cartEntries: JSON.stringify(cartEntries),
        error: JSON.stringify(error),
      });
      removeAllFromCart(cartEntries);
      emptyMinimalCart();
      if (router.canDismiss()) router.dismissAll();
      router.replace(routes.menu);
    } finally {
      setIsInProgress(false);
    }
  });

  /** The lines of a past order as the chosen restaurant understands them. */
  const prepareReorderCartEntries = useStableCallback(
    async ({
      order,
      newStore,
    }: {
      order: UserOrderFragment;
      newStore: Store;
    }): Promise<GatewayLine[]> => {
      const { cart } = order;
      const lines = (cart.cartEntries ?? []) as GatewayLine[];
      const store = {
        number: String(cart.storeId ?? ''),
        pos: cart.posVendor ? { vendor: cart.posVendor } : null,
        phoneNumber: '',
        physicalAddress: {},
      } as Store;
      const isKept =
        lines.length === 0 ||
        Boolean(newStore.isOneMenu) ||
        lines.some(({ type }) => type === CartEntryType.offerCombo) ||
        fitsAsItIs(
          lines,
          { store, serviceMode: cart.serviceMode },
          { store: newStore, serviceMode },
        );
      if (isKept || !serviceMode) return lines;
      try {
        const entries = lines.map((line) => mapBackendToFrontend(line));
        const rebuilt = await rehydrate(entries, store, newStore, serviceMode);
        return rebuilt.map(frontendToBackendCartEntryMap) as unknown as GatewayLine[];
      } catch (error) {
        logger.error({
          message: 'Reorderable Cart Entries Hydration/Rehydration failed',
          storeId: store.number,
          newStoreId: newStore.number,
          cartEntries: JSON.stringify(lines),
          error: JSON.stringify(error),
        });
        return lines;
      }
    },
  );

  return { prepareCartEntries, prepareReorderCartEntries, isStoreChangeHydrationInProgress };
}
