import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import {
  isOfferEntry,
  type MenuEntryDto,
  type PosServiceMode,
} from '@/state/menu/unified/menu-entry';
import { getEntryPriceOrZero } from '@/state/menu/unified/products';

import { MinimalCartEntryType, type MinimalCartPart } from '../cart-entry';

interface MenuContext {
  menu: IndexedMenu;
  posServiceMode: PosServiceMode;
}

/** The price at which one of the entry's options, a slot or a group, lists the id. */
function findListedPrice(
  id: string,
  entry: MenuEntryDto,
  { menu, posServiceMode }: MenuContext,
): number | undefined {
  for (const { entryId } of entry.options?.entries ?? []) {
    const listed = menu.get(entryId).options?.entries?.find((option) => option.entryId === id);
    if (listed) return getEntryPriceOrZero(listed, posServiceMode);
  }
  return undefined;
}

/** What an item adds to the price of the combo in which it was chosen. */
export const findComboSlotPrice = (
  item: MenuEntryDto,
  combo: MenuEntryDto,
  context: MenuContext,
): number => (isOfferEntry(combo) ? 0 : (findListedPrice(item.id, combo, context) ?? 0));

export function findModifierPrice(
  modifier: MenuEntryDto,
  parent: MenuEntryDto,
  context: MenuContext,
): number {
  const { posServiceMode } = context;
  const group = parent.options?.entries?.find(({ entryId }) => modifier.id.includes(entryId));
  return (
    (group && getEntryPriceOrZero(group, posServiceMode)) ||
    (findListedPrice(modifier.id, parent, context) ?? getEntryPriceOrZero(modifier, posServiceMode))
  );
}

/** Parts are counted by their own quantity alone, not by that of what they are in. */
export const calculateEntryTotalPrice = ({
  price,
  quantity,
  children,
}: Pick<MinimalCartPart, 'price' | 'children'> & { quantity?: number }): number =>
  (price?.amount ?? 0) * (quantity ?? 1) +
  (children ?? []).reduce((total, child) => total + calculateEntryTotalPrice(child), 0);

/** What a discount on the whole order is taken of. */
export const calculateCartSubTotal = (entries: readonly MinimalCartPart[]): number =>
  entries
    .filter(({ type }) => type !== MinimalCartEntryType.donation)
    .reduce((total, entry) => total + calculateEntryTotalPrice(entry), 0);
