import { ComboUIPattern, isCombo, isPicker } from '../../menu-object-types';
import type { MenuCombo, MenuData, MenuPicker } from '../menu-data';
import { computeSelectedOption, type PickerSelections } from '../pickers';

/** How a picker asks: all aspects in turn, all at once, or the last one like a modifier. */
export enum PickerUiPattern {
  SERIES = 'series',
  PARALLEL = 'parallel',
  SERIES_WITH_LAST_AS_MODIFIER = 'seriesWithLastAsModifier',
}

/** What comes in steps of its own isn't on the product's first page. */
export function calculateTotalStepsForCombo({ uiPattern, options, mainItem }: MenuCombo): number {
  if (uiPattern !== ComboUIPattern.series) return 0;
  const slots = options?.length ?? 0;
  return mainItem?.options?.length ? slots : Math.max(0, slots - 1);
}

export function calculateTotalStepsForPicker(
  picker: MenuPicker,
  pickerSelections: PickerSelections,
): number {
  const aspects = picker.pickerAspects?.length ?? 0;
  const ofProduct = calculateTotalSteps(computeSelectedOption(pickerSelections, picker), {});
  switch (picker.uiPattern) {
    case PickerUiPattern.SERIES:
      return aspects + ofProduct;
    case PickerUiPattern.PARALLEL:
      return ofProduct;
    case PickerUiPattern.SERIES_WITH_LAST_AS_MODIFIER:
      return aspects - 1 + ofProduct;
    default:
      return 0;
  }
}

export function calculateTotalSteps(
  menuObject: MenuData | null | undefined,
  pickerSelections: PickerSelections,
): number {
  if (!menuObject) return 0;
  if (isCombo(menuObject)) return calculateTotalStepsForCombo(menuObject);
  return isPicker(menuObject) ? calculateTotalStepsForPicker(menuObject, pickerSelections) : 0;
}
