import { useRef, useState } from 'react';

import { useRehydrateCartMutation, type UserOrderFragment } from '@/generated/graphql-gateway';
import { AFTER_PRESS } from '@/remote/graphql/request-limits';
import {
  CartEntryType,
  MinimalCartEntryType,
  type CartEntry,
  type MinimalCartEntry,
} from '@/state/cart/cart-entry';
import { frontendToBackendCartEntryMap } from '@/state/cart/gateway-input';
import { adaptToUnifiedMenu } from '@/state/cart/hydration/adapt-to-unified-menu';
import { mapBackendToFrontend } from '@/state/cart/hydration/map-backend-to-frontend';
import type { GatewayLine } from '@/state/cart/hydration/merge';
import { rehydrateEntries } from '@/state/cart/hydration/rehydrate';
import { isOfferCombo } from '@/state/cart/hydration/sanitize';
import { useFetchCombo } from '@/state/cart/hydration/use-fetch-combo';
import { useMinimalCart } from '@/state/cart/minimal/use-minimal-cart';
import { readCartEntries, splitLinesIntoUnits } from '@/state/cart/operations/lines';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { useCartToasts } from '@/state/cart/operations/use-cart-toasts';
import { actions, selectors, store as appState } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { DISCOUNT_OFFER_CART_ID } from '@/state/loyalty/incentives';
import { isDiscountLoyaltyOffer } from '@/state/loyalty/offers/lookups';
import type { LoyaltyOffer } from '@/state/loyalty/offers/types';
import { getCartEntryRef, getComparableRef } from '@/state/menu/menu-object-helpers';
import { useServiceModeContext } from '@/state/service-mode';
import type { ServiceMode } from '@/state/service-mode/modes';
import type { Store } from '@/state/store/record';
import { toaster } from '@/state/ui/toaster';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { blockContentToPlainText } from '@/utils/intl/content-locale';
import { logger } from '@/utils/logger';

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

/** How each line is made, by its id. It stays the same until the guest changes the line. */
const readRefs = (lines: readonly CartEntry[]): ReadonlyMap<string, string> =>
  new Map(lines.map((entry) => [entry.cartId, getComparableRef(getCartEntryRef(entry))]));

/** Builds the cart anew for another restaurant, and past orders for the chosen one. */
export function useCartHydration() {
  const formatMessage = useFormatMessage();
  const { serviceMode } = useServiceModeContext();
  const { removeFromCart } = useCartOperations();
  const { tellRefused } = useCartToasts();
  const { hydrateMinimalCart } = useMinimalCart();
  // The cart has no price until that is over.
  const [rehydrateCart] = useRehydrateCartMutation({ context: AFTER_PRESS });
  const fetchCombo = useFetchCombo();
  const [isStoreChangeHydrationInProgress, setIsInProgress] = useState(false);
  const latestRun = useRef(Promise.resolve());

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

  const rebuildFromDocuments = async ({ store, newStore, requestedServiceMode }: StoreChange) => {
    const offer = readCartEntries().find(isOfferCombo);
    if (offer) removeOffer(offer.cartId);
    const mode = requestedServiceMode ?? serviceMode;
    if (!mode) return;
    // An opened cart would do so meanwhile, and some units would miss their new codes.
    splitLinesIntoUnits();
    const before = readCartEntries().filter((entry) => !isOfferCombo(entry));
    const rebuilt = await rehydrate(before, store, newStore, mode);
    // What the guest has changed meanwhile was changed at the new restaurant.
    const [asked, now] = [readRefs(before), readRefs(readCartEntries())];
    const unchanged = rebuilt.filter(({ cartId }) => asked.get(cartId) === now.get(cartId));
    appState.dispatch(actions.ordering.replaceCartEntries(unchanged));
  };

  /** The built lines take the places of those that are there. */
  const rebuildFromUnifiedMenu = async (
    cartEntries: readonly CartEntry[],
    waiting: readonly MinimalCartEntry[],
    storeId: string,
  ) => {
    const appliedOffers = selectors.loyalty.selectAppliedOffers(appState.getState());
    const edits = adaptToUnifiedMenu(cartEntries, appliedOffers);
    const discount = findAppliedDiscount();
    await hydrateMinimalCart(
      [...edits, ...waiting, ...(discount ? [toDiscountLine(discount)] : [])],
      {
        storeId,
        // What stood in the cart stays there, and the cart asks about what can't be sold.
        onRefused: (line) => {
          if (!line.isEdit) tellRefused(line);
        },
      },
    );
  };

  const buildWaitingLines = async (newStore: Store) => {
    const state = appState.getState();
    const waiting = selectors.ordering.selectMinimalCartEntries(state);
    const isUnified = Boolean(newStore.isOneMenu);
    const withOffer = new Set(
      selectors.loyalty.selectAppliedOffers(state).map(({ cartId }) => cartId),
    );
    const offer = isUnified ? undefined : waiting.find(({ cartId }) => withOffer.has(cartId));
    if (offer) removeOffer(offer.cartId);
    await hydrateMinimalCart(
      waiting.filter((line) => line !== offer),
      { storeId: newStore.number ?? '', isOlderMenu: !isUnified },
    );
  };

  const rebuildCart = async (change: StoreChange): Promise<void> => {
    const { store, newStore, requestedServiceMode } = change;
    // Restaurants with the older menu have no line for a discount.
    if (!newStore.isOneMenu) {
      appState.dispatch(actions.ordering.removeCartEntries([DISCOUNT_OFFER_CART_ID]));
    }
    const { cartEntries, minimalCartEntries } = appState.getState().ordering.cart;
    const rebuild = chooseRebuild(
      cartEntries,
      { store, serviceMode },
      { store: newStore, serviceMode: requestedServiceMode },
    );
    if (rebuild === 'from the unified menu') {
      return rebuildFromUnifiedMenu(cartEntries, minimalCartEntries, newStore.number ?? '');
    }
    // Side by side, so that no line still arrives with the old restaurant's codes.
    await Promise.all([
      buildWaitingLines(newStore),
      rebuild === 'from documents' ? rebuildFromDocuments(change) : undefined,
    ]);
  };

  /** When it fails, the lines stay as they are, and the cart asks about those that can't be sold. */
  const carryOut = async (change: StoreChange): Promise<void> => {
    try {
      await rebuildCart(change);
    } catch (error) {
      logger.error({
        message: 'Cart Hydration/Rehydration failed at store change',
        storeId: change.store.number,
        newStoreId: change.newStore.number,
        cartEntries: JSON.stringify(readCartEntries()),
        error: JSON.stringify(error),
      });
    }
  };

  /** One change after the other: the next one goes on with the lines that this one has built. */
  const prepareCartEntries = useStableCallback(async (change: StoreChange): Promise<void> => {
    setIsInProgress(true);
    const run = latestRun.current.then(() => carryOut(change));
    latestRun.current = run;
    await run;
    if (latestRun.current === run) setIsInProgress(false);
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
