import { isItem, type MenuEntryDto } from '@/state/menu/unified/menu-entry';
import type { SlotSelection, SlotsSelections } from '@/state/menu/unified/slot-selections';

import { CartEntryType, type CartEntry } from '../cart-entry';

/** A product, a modifier, an offer or a reward of the unified menu, with what was chosen in it. */
export interface MenuSelection {
  id: string;
  quantity: number;
  menuSelections?: MenuSelection[];
  /** `amount` in integer cents. */
  price?: { amount: number; currency: string };
}

/** The content id of a line. */
export const getCartEntryId = ({
  _id,
  sanityId,
}: {
  _id?: string | null;
  sanityId?: string | null;
}): string => (sanityId?.trim() ? sanityId : (_id ?? ''));

/** The gateway names what is within something else as "parent$child". */
export function getHydratedEntityId(id: string, parentId: string): string {
  const prefix = `${parentId}$`;
  return id.startsWith(prefix) ? id : prefix + id;
}

/** Placeholders within combos, which are nothing to eat. */
const DUMMY_ITEM_NAMES = ['combo sides', 'combo item', 'mix n match', "mix n' match"];

export function isDummyItem(item: string | { name?: string | null } | null | undefined): boolean {
  const name = typeof item === 'string' ? item : item?.name;
  return DUMMY_ITEM_NAMES.includes(name?.trim().toLowerCase() ?? '');
}

export const mapModifiersToMenuSelections = (
  modifiers: SlotSelection['modifiers'],
): MenuSelection[] =>
  Object.values(modifiers).flatMap((group) =>
    Object.entries(group).map(([id, quantity]) => ({ id, quantity })),
  );

export const mapSlotsSelectionsToMenuSelections = (
  slotsSelections: SlotsSelections,
  isItemProduct: boolean,
): MenuSelection[] =>
  Object.values(slotsSelections).flatMap((slot) => {
    if (!slot) return [];
    const menuSelections = mapModifiersToMenuSelections(slot.modifiers);
    return isItemProduct ? menuSelections : { id: slot.itemId, quantity: 1, menuSelections };
  });

/** What the product page has put together. */
export const mapSelectedProductToMenuSelections = (
  product: MenuEntryDto,
  quantity: number,
  slotsSelections: SlotsSelections,
): MenuSelection[] => [
  {
    id: product.id,
    quantity,
    menuSelections: mapSlotsSelectionsToMenuSelections(slotsSelections, isItem(product)),
  },
];

/** Slots, groups and placeholders have no place in the unified menu: what is in them stays. */
const isOnlyWrapping = (entry: CartEntry): boolean =>
  entry.type === CartEntryType.itemOption ||
  entry.type === CartEntryType.comboSlot ||
  Boolean(entry.isDummyItem) ||
  isDummyItem(entry);

export const mapLegacyToMenuSelections = (
  entries: readonly CartEntry[] | null | undefined,
): MenuSelection[] =>
  (entries ?? []).flatMap((entry) => {
    const menuSelections = mapLegacyToMenuSelections(entry.children);
    return isOnlyWrapping(entry)
      ? menuSelections
      : { id: getCartEntryId(entry), quantity: entry.quantity, menuSelections };
  });
