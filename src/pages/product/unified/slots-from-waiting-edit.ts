import { EntryTypeEnum } from '@/generated/graphql-gateway/enums';
import type { MinimalCartEntry } from '@/state/cart/cart-entry';
import type { MenuSelection } from '@/state/cart/minimal/menu-selections';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import { isItem, type MenuEntryDto } from '@/state/menu/unified/menu-entry';
import {
  DEFAULT_SLOT_KEY,
  type SlotSelection,
  type SlotsSelections,
} from '@/state/menu/unified/slot-selections';

import { canHold } from './slots-from-cart-entry';

/** Back into the groups that the modifiers come from, which the cart leaves out. */
function groupModifiers(
  menu: IndexedMenu,
  itemId: string,
  chosen: readonly MenuSelection[] = [],
): SlotSelection['modifiers'] {
  const modifiers: SlotSelection['modifiers'] = {};
  for (const { entryId: groupId } of menu.find(itemId)?.options?.entries ?? []) {
    const group = menu.get(groupId, { type: EntryTypeEnum.MODIFIER_GROUP });
    const ids = new Set(group.options?.entries?.map(({ entryId }) => entryId));
    const ofGroup = chosen.filter(({ id }) => ids.has(id));
    if (ofGroup.length === 0) continue;
    modifiers[groupId] = Object.fromEntries(ofGroup.map(({ id, quantity }) => [id, quantity]));
  }
  return modifiers;
}

/** What the guest last made of a line, which the gateway has yet to build. */
export function initializeSlotSelectionsFromWaitingEdit(
  product: MenuEntryDto,
  menu: IndexedMenu,
  { menuSelections = [] }: MinimalCartEntry,
): SlotsSelections {
  // An offer's line may have the product within it.
  const [first] = menuSelections;
  const chosen = first?.id === product.id ? (first.menuSelections ?? []) : menuSelections;
  if (isItem(product)) {
    const modifiers = groupModifiers(menu, product.id, chosen);
    return { [DEFAULT_SLOT_KEY]: { itemId: product.id, modifiers } };
  }
  return Object.fromEntries(
    (product.options?.entries ?? []).flatMap(({ entryId: slotId }, at) => {
      const item = chosen[at];
      if (!item || !canHold(menu.find(slotId), item.id)) return [];
      const modifiers = groupModifiers(menu, item.id, item.menuSelections);
      return [[slotId, { itemId: item.id, modifiers }]];
    }),
  );
}
