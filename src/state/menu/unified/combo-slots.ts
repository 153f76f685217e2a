import { EntryTypeEnum } from '@/generated/graphql-gateway/enums';

import type { IndexedMenu } from './indexed-menu';
import { isOfferEntry, isSlotOption, type MenuEntryDto, type PriceDto } from './menu-entry';
import { getFirstDefaultId } from './products';

const getSlot = (menu: IndexedMenu, slotId: string) =>
  menu.get(slotId, { type: EntryTypeEnum.COMBO_SLOT });

export const getComboSlotDefaultItem = (menu: IndexedMenu, slotId: string): MenuEntryDto =>
  menu.get(getFirstDefaultId(getSlot(menu, slotId)), { type: EntryTypeEnum.ITEM });

/** What an item costs in this slot; of the slot's first item when this one isn't in it. */
export function getComboSlotItemPrice(
  menu: IndexedMenu,
  slotId: string,
  itemId?: string | null,
): PriceDto | undefined {
  const references = getSlot(menu, slotId).options?.entries ?? [];
  const reference = references.find(({ entryId }) => entryId === itemId) ?? references[0];
  return reference?.price ?? menu.find(reference?.entryId)?.price ?? undefined;
}

const INCLUDED: PriceDto = { pickup: 0, delivery: 0 };

/** The same within a meal. An offer has its own price, whatever is chosen in it. */
export const getPriceWithin = (
  combo: MenuEntryDto,
  ...slotItem: Parameters<typeof getComboSlotItemPrice>
): PriceDto | undefined => (isOfferEntry(combo) ? INCLUDED : getComboSlotItemPrice(...slotItem));

export function getSlotOptionByItemId(
  menu: IndexedMenu,
  slotId: string,
  itemId: string,
): MenuEntryDto {
  for (const { entryId } of getSlot(menu, slotId).options?.entries ?? []) {
    const option = menu.find(entryId);
    if (option && isSlotOption(option) && option.options?.entries?.[0]?.entryId === itemId) {
      return option;
    }
  }
  throw new Error(`Slot option for item ${itemId} not found in combo slot ${slotId}`);
}
