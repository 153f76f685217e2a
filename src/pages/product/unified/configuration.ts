import type { CartEntry, MinimalCartEntry } from '@/state/cart/cart-entry';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import { isCombo, type MenuEntryDto, type PosServiceMode } from '@/state/menu/unified/menu-entry';
import type { ModifierQuantities, SlotsSelections } from '@/state/menu/unified/slot-selections';
import { logger } from '@/utils/logger';

import { buildFlow, findPickerPath, type FlowStep, type PickerSelections } from './flow/build-flow';
import { computeSelectedProduct, findEditedProduct, isSold } from './selected-product';
import { initializeSlotModifiers, initializeSlotSelections } from './slot-defaults';
import { initializeSlotSelectionsFromCartEntry } from './slots-from-cart-entry';
import { initializeSlotSelectionsFromWaitingEdit } from './slots-from-waiting-edit';

/** What the page was opened with. */
export interface Opened {
  menu: IndexedMenu;
  /** An item, a combo or a picker. */
  menuObject: MenuEntryDto;
  posServiceMode: PosServiceMode;
}

/** What the guest has put together so far. */
export interface Configuration {
  /** The item or combo that all else is about. */
  selectedProduct: MenuEntryDto;
  pickerSelections: PickerSelections;
  /** An empty slot is one that the guest has yet to choose for. */
  slotsSelections: SlotsSelections;
  /** The pages of a picker; empty for what has one page. */
  flow: FlowStep[];
}

export const getInitialSlots = (
  { menu, menuObject, posServiceMode }: Opened,
  product: MenuEntryDto,
): SlotsSelections => initializeSlotSelections(product, menu, isCombo(menuObject), posServiceMode);

function start(
  opened: Opened,
  editingCartEntry?: CartEntry,
  /** A change of that line which the cart doesn't show yet. */
  waitingEdit?: MinimalCartEntry,
): Configuration | undefined {
  const { menu, menuObject, posServiceMode } = opened;
  const isInCart = findEditedProduct(menu, menuObject, editingCartEntry) !== undefined;
  if (!isInCart && !isSold(menu, menuObject, posServiceMode)) return undefined;
  const selectedProduct = computeSelectedProduct(menu, menuObject, posServiceMode, {
    editingCartEntry,
  });
  const getSlots = () => {
    if (!editingCartEntry) return getInitialSlots(opened, selectedProduct);
    return waitingEdit
      ? initializeSlotSelectionsFromWaitingEdit(selectedProduct, menu, waitingEdit)
      : initializeSlotSelectionsFromCartEntry(selectedProduct, menu, editingCartEntry);
  };
  return {
    selectedProduct,
    pickerSelections: {},
    slotsSelections: getSlots(),
    flow: buildFlow(menuObject, menu, {}, posServiceMode),
  };
}

/** Nothing when the restaurant doesn't sell it in this way of service, or its menu lacks a part. */
export function startConfiguration(...given: Parameters<typeof start>): Configuration | undefined {
  try {
    return start(...given);
  } catch (error) {
    logger.error({ message: 'Error opening a product of the menu', error });
    return undefined;
  }
}

/** Another product begins anew; the same one keeps what is chosen on it. */
export function chooseAspectOption(
  opened: Opened,
  held: Configuration,
  aspectId: string,
  optionId: string,
): Configuration {
  const { menu, menuObject, posServiceMode } = opened;
  const pickerSelections = { ...held.pickerSelections, [aspectId]: optionId };
  const { aspectIds } = findPickerPath(menu, menuObject, pickerSelections);
  // A size that was chosen further on still holds when the guest comes back to the flavour.
  const pickerAspectKey = aspectIds.findLast((id) => id in pickerSelections) ?? aspectId;
  const selectedProduct = computeSelectedProduct(menu, menuObject, posServiceMode, {
    pickerSelections,
    pickerAspectKey,
  });
  const chosen = {
    ...held,
    pickerSelections,
    flow: buildFlow(menuObject, menu, pickerSelections, posServiceMode),
  };
  if (selectedProduct.id === held.selectedProduct.id) return chosen;
  return { ...chosen, selectedProduct, slotsSelections: getInitialSlots(opened, selectedProduct) };
}

const withSlots = (held: Configuration, changes: SlotsSelections): Configuration => ({
  ...held,
  slotsSelections: { ...held.slotsSelections, ...changes },
});

/** The same item once more keeps what is chosen on it. */
export function chooseSlotItem(
  { menu, menuObject, posServiceMode }: Opened,
  held: Configuration,
  slotKey: string,
  itemId: string,
): Configuration {
  if (held.slotsSelections[slotKey]?.itemId === itemId) return held;
  const isOpenedAsCombo = isCombo(menuObject);
  const modifiers = initializeSlotModifiers(menu, itemId, posServiceMode, isOpenedAsCombo);
  return withSlots(held, { [slotKey]: { itemId, modifiers } });
}

export function chooseModifiers(
  held: Configuration,
  slotKey: string,
  itemId: string,
  groupId: string,
  quantities: ModifierQuantities,
): Configuration {
  const modifiers = { ...held.slotsSelections[slotKey]?.modifiers, [groupId]: quantities };
  return withSlots(held, { [slotKey]: { itemId, modifiers } });
}

export function emptySlot(held: Configuration, slotKey: string): Configuration {
  const { [slotKey]: _emptied, ...slotsSelections } = held.slotsSelections;
  return { ...held, slotsSelections };
}
