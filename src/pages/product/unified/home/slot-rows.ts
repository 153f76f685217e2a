import { EntryTypeEnum } from '@/generated/graphql-gateway/enums';
import { isDummyItem } from '@/state/cart/minimal/menu-selections';
import { hasOptionEntries } from '@/state/menu/unified/availability';
import { isCustomizableEntry } from '@/state/menu/unified/classify';
import { getPriceWithin } from '@/state/menu/unified/combo-slots';
import { stringifySanityImage } from '@/state/menu/unified/images';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import {
  getEnglishName,
  isCombo,
  isItem,
  type MenuEntryDto,
  type PosServiceMode,
  type PriceDto,
} from '@/state/menu/unified/menu-entry';
import { mapModifier } from '@/state/menu/unified/modifiers';
import {
  DEFAULT_SLOT_KEY,
  type SlotSelection,
  type SlotsSelections,
} from '@/state/menu/unified/slot-selections';

import type { SlotRow } from '../../frame/product-rows';
import { computeMenuItemPrice } from '../item-price';
import { fillEmptySlots } from '../slot-defaults';

/** A modifier that was chosen, such as "Extra Pickles". */
export interface ProductSelection {
  name: string;
  /** How much of it; the most comes first. */
  multiplier: number;
}

interface Slot {
  slotKey: string;
  item: MenuEntryDto;
  /** What the item costs here, and what the slot's usual choice does. */
  price?: PriceDto | null;
  usualPrice?: PriceDto | null;
  modifiers?: SlotSelection['modifiers'];
  isCustomizable: boolean;
}

function getSlots(
  menu: IndexedMenu,
  posServiceMode: PosServiceMode,
  product: MenuEntryDto,
  slotsSelections: SlotsSelections,
): Slot[] {
  if (isItem(product)) {
    return [
      {
        slotKey: DEFAULT_SLOT_KEY,
        item: product,
        price: product.price,
        usualPrice: product.price,
        modifiers: slotsSelections[DEFAULT_SLOT_KEY]?.modifiers,
        isCustomizable: isCustomizableEntry(product, menu, posServiceMode),
      },
    ];
  }
  if (!isCombo(product)) return [];
  const filled = fillEmptySlots(product, menu, slotsSelections, posServiceMode);
  return (product.options?.entries ?? []).flatMap(({ entryId: slotKey }) => {
    const selection = filled[slotKey];
    if (!selection) return [];
    const { itemId, modifiers } = selection;
    const slot = menu.get(slotKey, { type: EntryTypeEnum.COMBO_SLOT });
    return {
      slotKey,
      item: menu.get(itemId, { type: EntryTypeEnum.ITEM }),
      price: getPriceWithin(product, menu, slotKey, itemId),
      usualPrice: getPriceWithin(product, menu, slotKey),
      modifiers,
      isCustomizable: isCustomizableEntry(slot, menu, posServiceMode),
    };
  });
}

/** "Extras oignons" has said already what it is of. */
const nameSelection = (prefix: string, groupName: string): string =>
  prefix.toLowerCase().includes(groupName.toLowerCase()) ? prefix : `${prefix} ${groupName}`;

/** All that is chosen on the item, the usual things too. */
export function getProductSelections(
  menu: IndexedMenu,
  posServiceMode: PosServiceMode,
  item: MenuEntryDto,
  modifiers: SlotSelection['modifiers'] = {},
): ProductSelection[] {
  if (!hasOptionEntries(item, posServiceMode)) return [];
  const groups = item.options?.entries ?? [];
  return Object.entries(modifiers).flatMap(([groupId, quantities]) => {
    const bounds = groups.find(({ entryId }) => entryId === groupId)?.quantity;
    const group = mapModifier(menu, groupId, groups.length, posServiceMode, bounds);
    return Object.keys(quantities).flatMap((id) => {
      const chosen = group?.multipliers.find((multiplier) => multiplier.id === id);
      if (!group || !chosen) return [];
      return {
        name: nameSelection(chosen.prefix, group.name),
        multiplier: chosen.multiplier,
      };
    });
  });
}

/** The parts of a meal, or the one item behind a picker, with what was chosen for each. */
export const createProductDetailListItemProps = (
  menu: IndexedMenu,
  posServiceMode: PosServiceMode,
  product: MenuEntryDto,
  slotsSelections: SlotsSelections,
): SlotRow[] =>
  getSlots(menu, posServiceMode, product, slotsSelections).flatMap(
    ({ slotKey, item, price, usualPrice, modifiers, isCustomizable }) => {
      if (isDummyItem(getEnglishName(item))) return [];
      const chosen = computeMenuItemPrice(menu, item, posServiceMode, price, modifiers);
      const difference = Math.abs(chosen - (usualPrice?.[posServiceMode] ?? 0));
      return {
        slotKey,
        isCustomizable,
        name: item.name?.locale ?? item.id,
        image: stringifySanityImage(item.image),
        price: difference || undefined,
        selections: getProductSelections(menu, posServiceMode, item, modifiers),
      };
    },
  );
