import { randomUUID } from '@/platform/random';
import { CartEntryType, type CartEntry } from '@/state/cart/cart-entry';
import { mapBackendToFrontend } from '@/state/cart/hydration/map-backend-to-frontend';
import type { GatewayLine } from '@/state/cart/hydration/merge';
import { getMenuObjectCartQuantity, MAX_CART_QUANTITY } from '@/state/cart/limits';
import { isDummyItem } from '@/state/cart/minimal/menu-selections';
import { selectors, store as appState } from '@/state/global-state';
import { convertModActionsToSelections } from '@/state/menu/documents/build-entries/convert-actions';
import { getSelectionsFromMenuData } from '@/state/menu/documents/build-entries/selections';
import { transformMenuObjectToCartItem } from '@/state/menu/documents/build-entries/transform-menu-object';
import type { MenuObject } from '@/state/menu/documents/menu-data';
import { useGetMenuObjectLazyQuery } from '@/state/menu/documents/use-menu-object';
import { maybeMapCartEntryToMenuObjectIdentifier } from '@/state/menu/menu-object-helpers';
import { isPicker, ItemAvailabilityStatus } from '@/state/menu/menu-object-types';
import { useRestaurantMenu } from '@/state/menu/restaurant-menu';
import { isCartEntryAvailableOneMenu } from '@/state/menu/unified/availability';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { enrichLegacyCartEntryFromMenu } from '@/state/menu/unified/images';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';
import { useMenuQueryOptions } from '@/state/menu/use-menu-query-options';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

const {
  AVAILABLE,
  CART_EXTRA,
  LIMITED_TIME_OFFER,
  MAX_CART_QUANTITY_MET,
  OUT_OF_MENU,
  UNAVAILABLE,
} = ItemAvailabilityStatus;

const NAMED_BY_MENU: readonly CartEntryType[] = [
  CartEntryType.item,
  CartEntryType.combo,
  CartEntryType.itemOptionModifier,
];

export interface MappedLine {
  cartEntry: CartEntry;
  /** The product, where it was fetched from the content service. */
  data: MenuObject | null;
  status: ItemAvailabilityStatus;
}

export type MapToFrontendCartEntry = (
  line: GatewayLine,
  reorderEntries?: readonly GatewayLine[],
) => Promise<MappedLine>;

/** A line of its own: under its old id it would replace the one from the last time. */
function toNewCartEntry(line: GatewayLine): CartEntry {
  const cartId = randomUUID();
  return { ...mapBackendToFrontend(line), cartId, lineId: cartId, reorder: true };
}

/** By itself it would leave the cart at once. */
export const comesOnlyWithOffer = ({ _id }: CartEntry): boolean =>
  selectors.loyalty.selectIncentivesIds(appState.getState()).has(_id);

/** Units of a product in the cart, with those that the gateway has yet to build. */
function countInCart(id: string): number {
  const state = appState.getState();
  const built = selectors.ordering.selectCartEntries(state).filter(({ _id }) => _id === id);
  const waiting = selectors.ordering.selectMinimalCartEntries(state).filter((one) => one.id === id);
  return [...built, ...waiting].reduce((sum, { quantity }) => sum + quantity, 0);
}

/** The gateway keeps a line's names in the language in which it was ordered. */
const renameByMenu = (entry: CartEntry, menu: IndexedMenu): CartEntry => {
  const isNamedByMenu = NAMED_BY_MENU.includes(entry.type) && !isDummyItem(entry);
  const inMenu = isNamedByMenu ? menu.find(entry.sanityId || entry._id) : undefined;
  return {
    ...entry,
    name: inMenu?.name?.locale ?? entry.name,
    children: entry.children.map((child) => renameByMenu(child, menu)),
  };
};

function useMapByUnifiedMenu(): MapToFrontendCartEntry {
  const { indexedMenu } = useUnifiedMenuContext();
  const { posServiceMode } = useMenuQueryOptions();
  const { getStatus } = useRestaurantMenu();

  return async (line) => {
    const pictured = enrichLegacyCartEntryFromMenu(toNewCartEntry(line), indexedMenu);
    const cartEntry = renameByMenu(pictured, indexedMenu);
    const verdict = (status: ItemAvailabilityStatus) => ({ cartEntry, data: null, status });
    if (cartEntry.isExtra) return verdict(CART_EXTRA);
    if (comesOnlyWithOffer(cartEntry)) return verdict(LIMITED_TIME_OFFER);
    const menuEntry = indexedMenu.find(cartEntry._id);
    if (!menuEntry) return verdict(OUT_OF_MENU);
    const limit = menuEntry.quantity?.max ?? MAX_CART_QUANTITY;
    if (countInCart(cartEntry._id) + cartEntry.quantity > limit) {
      return verdict(MAX_CART_QUANTITY_MET);
    }
    const status = getStatus(cartEntry);
    const isWhole = isCartEntryAvailableOneMenu(cartEntry, indexedMenu, posServiceMode);
    return verdict(status === AVAILABLE && !isWhole ? UNAVAILABLE : status);
  };
}

function useMapByDocuments(): MapToFrontendCartEntry {
  const getMenuObject = useGetMenuObjectLazyQuery();
  const { getStatus } = useRestaurantMenu();

  return async (line, reorderEntries = []) => {
    const cartEntry = toNewCartEntry(line);
    const id = maybeMapCartEntryToMenuObjectIdentifier(cartEntry);
    if (!id) return { cartEntry, data: null, status: UNAVAILABLE };
    const data = await getMenuObject(id).catch(() => undefined);
    if (!data) return { cartEntry, data: null, status: OUT_OF_MENU };
    if (comesOnlyWithOffer(cartEntry)) return { cartEntry, data, status: LIMITED_TIME_OFFER };

    const { maxCartQuantityMet } = getMenuObjectCartQuantity({
      menuObject: data,
      quantityToAdd: cartEntry.quantity,
      cartEntries: reorderEntries.map((entry) => ({
        _id: entry._id,
        cartId: entry.lineId,
        quantity: entry.quantity ?? 1,
      })),
    });
    if (reorderEntries.length > 0 && maxCartQuantityMet) {
      return { cartEntry, data, status: MAX_CART_QUANTITY_MET };
    }
    if (isPicker(data)) return { cartEntry, data, status: UNAVAILABLE };
    const status = getStatus(data, cartEntry.isExtra ? 'extra' : undefined);
    if (status !== AVAILABLE) return { cartEntry, data, status };

    const selections = getSelectionsFromMenuData({ data, selectionsEntry: cartEntry });
    const { mainEntry } = transformMenuObjectToCartItem(data, {
      quantity: cartEntry.quantity,
      modifierSelections: convertModActionsToSelections(selections.modifierSelections ?? []),
      comboSlotSelections: selections.comboSlotSelections,
      pathname: cartEntry.url,
      reorder: true,
      menuObjectSettings: 'menuObjectSettings' in data ? data.menuObjectSettings : undefined,
    });
    return { cartEntry: mainEntry ?? cartEntry, data, status: mainEntry ? AVAILABLE : UNAVAILABLE };
  };
}

/**
 * Looks a line of an earlier order up in the chosen restaurant's menu: what it would be in the cart
 * now, and whether it can be had.
 */
export function useMapToFrontendCartEntry(): MapToFrontendCartEntry {
  const byUnifiedMenu = useMapByUnifiedMenu();
  const byDocuments = useMapByDocuments();
  return useStableCallback(useEnableUnifiedMenu() ? byUnifiedMenu : byDocuments);
}
