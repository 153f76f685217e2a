import { usePathname } from 'expo-router';

import { randomUUID } from '@/platform/random';
import type { MinimalCartEntry, MinimalCartPart } from '@/state/cart/cart-entry';
import {
  mapSelectedProductToMenuSelections,
  type MenuSelection,
} from '@/state/cart/minimal/menu-selections';
import {
  mapChildrenPriceToMenuSelectionsPrice,
  mapMenuSelectionsToICartEntry,
  mapMenuSelectionsToMinimalCartEntry,
} from '@/state/cart/minimal/minimal-entries';
import { useMinimalCart } from '@/state/cart/minimal/use-minimal-cart';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { useCartToasts } from '@/state/cart/operations/use-cart-toasts';
import { useFavoritesContext } from '@/state/favorites/context';
import { actions, selectors, store } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { mapImageResourceToSanityImage } from '@/state/menu/unified/images';
import type { MenuEntryDto } from '@/state/menu/unified/menu-entry';
import type { SlotsSelections } from '@/state/menu/unified/slot-selections';
import { useMenuQueryOptions } from '@/state/menu/use-menu-query-options';
import { useAppliedReward } from '@/state/order/use-applied-reward';
import { useRemoveAppliedOffer } from '@/state/order/use-remove-applied-offer';

import { useIsForFavorite } from '../frame/use-is-for-favorite';
import { useProductWizardFlow } from './flow/use-product-wizard-flow';
import { fillEmptySlots } from './slot-defaults';
import { computeTotalPrice } from './use-total-price';

/** Where the product has gone. A favourite leads on by itself, once it has the product. */
export type Destination = 'cart' | 'favorite';

/** Puts the offer that the guest wants to redeem on the line that brings it. */
function useOfferOnLine() {
  const removeAppliedOffer = useRemoveAppliedOffer();
  return ({ id, cartId }: MinimalCartEntry): void => {
    const offer = selectors.loyalty.selectSelectedOffer(store.getState());
    if (offer?._id !== id || !offer.loyaltyEngineId || !offer.type) return;
    const { loyaltyEngineId, type, isStackable } = offer;
    if (!isStackable) {
      for (const applied of selectors.loyalty.selectAppliedOffers(store.getState())) {
        if (!applied.isStackable) removeAppliedOffer(applied);
      }
    }
    store.dispatch(
      actions.loyalty.applyOffer({ id: loyaltyEngineId, type, cartId, isStackable, cmsId: id }),
    );
    store.dispatch(actions.loyalty.setSelectedOffer(null));
  };
}

/** Makes a line of what the product page has put together. */
function useBuildLine() {
  const url = usePathname();
  const isShownAsCart = useFlag(LaunchDarklyFlag.ENABLE_MINIMAL_CART_UI);
  const { indexedMenu: menu, indexedOffers, indexedRewards } = useUnifiedMenuContext();
  const { posServiceMode } = useMenuQueryOptions();
  const { offerId, rewardId } = useProductWizardFlow();
  const context = { menu, indexedOffers, posServiceMode, url };

  /** The cart shows it as it is, with its prices. */
  const buildPriced = (selections: MenuSelection[], quantity: number): MinimalCartPart => {
    const wanted = rewardId ? [{ id: rewardId, quantity, menuSelections: selections }] : selections;
    const [entry] = mapMenuSelectionsToICartEntry(wanted, { ...context, indexedRewards });
    return { ...entry!, menuSelections: mapChildrenPriceToMenuSelectionsPrice(entry!) };
  };

  return (product: MenuEntryDto, quantity: number, slotsSelections: SlotsSelections) => {
    const slots = fillEmptySlots(product, menu, slotsSelections, posServiceMode);
    const selections = mapSelectedProductToMenuSelections(product, quantity, slots);
    if (isShownAsCart) return buildPriced(selections, quantity);
    const [line] = mapMenuSelectionsToMinimalCartEntry(selections, { ...context, offerId });
    const amount = computeTotalPrice(menu, posServiceMode, product, slotsSelections);
    return { ...line!, price: { amount, currency: 'USD' } };
  };
}

/** Sends what the product page has put together to the cart, or to the favourite being edited. */
export function useAddToCart() {
  const isShownAsCart = useFlag(LaunchDarklyFlag.ENABLE_MINIMAL_CART_UI);
  const isUnstacking = useFlag(LaunchDarklyFlag.ENABLE_REWARD_UNSTACKING);
  const { cartIdEditing, rewardBenefitId, rewardId } = useProductWizardFlow();
  const { editFavoriteOneMenuAdapter } = useFavoritesContext();
  const isForFavorite = useIsForFavorite();
  const { addItemToMinimalCart, hydrateMinimalCart } = useMinimalCart();
  const { removeFromCart } = useCartOperations();
  const { tellAdded, tellUpdated, tellDelayed, tellRefused } = useCartToasts();
  const appliedReward = useAppliedReward();
  const putOfferOnLine = useOfferOnLine();
  const buildLine = useBuildLine();

  /** The line stays as it was until the gateway has built the new one. */
  const replaceLine = async (line: MinimalCartEntry) => {
    let isRefused = false;
    const isBuilt = await hydrateMinimalCart([line], {
      onRefused: () => {
        isRefused = true;
      },
    });
    if (isRefused) tellRefused(line);
    else if (isBuilt) tellUpdated(line);
    else tellDelayed(line);
  };

  return (
    product: MenuEntryDto,
    quantity: number,
    slotsSelections: SlotsSelections,
  ): Destination => {
    const built = buildLine(product, quantity, slotsSelections);
    if (isForFavorite) {
      const cartId = cartIdEditing || randomUUID();
      void editFavoriteOneMenuAdapter({ minimalCartEntries: [{ ...built, cartId }] });
      return 'favorite';
    }
    const line: MinimalCartEntry = cartIdEditing
      ? { ...built, cartId: cartIdEditing, isEdit: true }
      : { ...built, cartId: randomUUID() };
    // A reward's own picture shows points; the guest looks for what was chosen.
    const { image } = product;
    const shown = rewardId
      ? {
          ...line,
          image: mapImageResourceToSanityImage(image?.resource ?? '', image?.altText?.locale),
        }
      : line;

    if (isShownAsCart) {
      addItemToMinimalCart(line);
      if (cartIdEditing) tellUpdated(shown);
      else tellAdded(shown, true);
      return 'cart';
    }
    if (cartIdEditing) {
      void replaceLine(line);
    } else if (rewardBenefitId) {
      if (isUnstacking && appliedReward) removeFromCart(appliedReward);
      addItemToMinimalCart({ ...line, rewardBenefitId, rewardId });
    } else addItemToMinimalCart(line);
    putOfferOnLine(line);
    if (!cartIdEditing) {
      // Offers, rewards and the points in the header go by what the gateway has built.
      void hydrateMinimalCart();
      tellAdded(shown, true);
    }
    return 'cart';
  };
}
