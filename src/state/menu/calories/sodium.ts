import type { MenuProduct } from '../documents/menu-data';
import { isItem } from '../menu-object-types';
import type { ComboSlotSelections } from '../selections';
import { collectComboSlotSelections } from './calories';

/** Milligrams. A product with more must carry a warning. */
const SODIUM_LIMIT = 2300;

export const isOverSodiumLimit = (milligrams: number): boolean => milligrams > SODIUM_LIMIT;

interface Chosen {
  selectedOpt: MenuProduct | null | undefined;
  comboSlotSelections: ComboSlotSelections;
}

export function computeSodium({ selectedOpt, comboSlotSelections }: Chosen): number {
  const item = selectedOpt && (isItem(selectedOpt) ? selectedOpt : selectedOpt.mainItem);
  return collectComboSlotSelections(comboSlotSelections).reduce(
    (sum, { option: { option }, quantity }) =>
      option && isItem(option)
        ? sum + (option.nutritionWithModifiers?.sodium ?? 0) * (quantity || 1)
        : sum,
    item?.nutritionWithModifiers?.sodium ?? 0,
  );
}

export const hasExcessSodium = (chosen: Chosen): boolean =>
  isOverSodiumLimit(computeSodium(chosen));
