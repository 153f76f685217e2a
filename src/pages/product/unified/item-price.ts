import { EntryTypeEnum } from '@/generated/graphql-gateway/enums';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import {
  isItem,
  type MenuEntryDto,
  type PosServiceMode,
  type PriceDto,
} from '@/state/menu/unified/menu-entry';
import { getModifierMultiplierPrice } from '@/state/menu/unified/modifiers';
import { getEntryPriceOrZero } from '@/state/menu/unified/products';
import type { SlotSelection } from '@/state/menu/unified/slot-selections';

/** Cents for one item with what is chosen on it. */
export function computeMenuItemPrice(
  menu: IndexedMenu,
  item: MenuEntryDto,
  posServiceMode: PosServiceMode,
  /** What it costs at its place in a meal. */
  override?: PriceDto | null,
  modifiers: SlotSelection['modifiers'] = {},
): number {
  if (!isItem(item)) throw new Error(`Entry ${item.id} is not an item`);
  let price = getEntryPriceOrZero(item, posServiceMode, override);
  for (const [groupId, quantities] of Object.entries(modifiers)) {
    const group = menu.get(groupId, { type: EntryTypeEnum.MODIFIER_GROUP });
    for (const [modifierId, quantity] of Object.entries(quantities)) {
      price += getModifierMultiplierPrice(group, modifierId, posServiceMode) * quantity;
    }
  }
  return price;
}
