import { clamp } from '@/utils/interpolate';

import type { ComboSlotSelection, ComboSlotSelections, ModifierSelection } from '../selections';
import type { MenuCombo, MenuComboSlot } from './menu-data';

/** What a guest has chosen beyond a slot's maximum isn't part of the meal: it is sold by itself. */

export type CountedSelection = ComboSlotSelection & {
  /** The units beyond the maximum. */
  excludedAmount: number;
};

/** Counts in the order of choosing. */
export function assignInclusionComboSlotSelections(
  selections: readonly ComboSlotSelection[] | null | undefined,
  maxAmount: number | null | undefined,
): CountedSelection[] {
  let included = 0;
  return (selections ?? []).map((selection) => {
    const { quantity } = selection;
    // Without a maximum there is nothing beyond it.
    const beyond = included + quantity - (maxAmount ?? Infinity);
    const excludedAmount = clamp(0, quantity)(beyond);
    included += quantity - excludedAmount;
    return { ...selection, excludedAmount };
  });
}

export interface CountedSlot {
  id: string;
  data: ComboSlotSelections[string]['data'] | undefined;
  selections: CountedSelection[];
}

export const partitionComboSlots = (
  slots: readonly (MenuComboSlot | null)[] | null | undefined,
  comboSlotSelections: ComboSlotSelections,
): CountedSlot[] =>
  (slots ?? []).flatMap((slot) => {
    if (!slot) return [];
    const chosen = comboSlotSelections[slot._id];
    const selections = assignInclusionComboSlotSelections(chosen?.selections, slot.maxAmount);
    return { id: slot._id, data: chosen?.data, selections };
  });

export interface PrunedItem {
  item: NonNullable<ComboSlotSelection['option']['option']> & { quantity: number };
  modifierSelections: ModifierSelection[];
}

export function partitionModalState(
  combo: Pick<MenuCombo, 'options'>,
  comboSlotSelections: ComboSlotSelections,
  modifierSelections: readonly ModifierSelection[] = [],
): { includedComboSlotSelections: ComboSlotSelections; prunedItems: PrunedItem[] } {
  const includedComboSlotSelections: ComboSlotSelections = {};
  const prunedItems: PrunedItem[] = [];
  for (const { id, data, selections } of partitionComboSlots(combo.options, comboSlotSelections)) {
    const ofSlot = modifierSelections.filter(({ comboSlotId }) => comboSlotId === id);
    const kept: ComboSlotSelection[] = [];
    for (const { excludedAmount, ...selection } of selections) {
      const item = selection.option.option;
      const quantity = selection.quantity - excludedAmount;
      if (excludedAmount > 0 && item) {
        prunedItems.push({
          item: { ...item, quantity: excludedAmount },
          modifierSelections: ofSlot,
        });
      }
      if (quantity > 0) kept.push({ ...selection, quantity });
    }
    if (data && kept.length > 0) includedComboSlotSelections[id] = { data, selections: kept };
  }
  return { includedComboSlotSelections, prunedItems };
}
