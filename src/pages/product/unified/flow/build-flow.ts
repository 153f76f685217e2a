import { EntryTypeEnum } from '@/generated/graphql-gateway/enums';
import {
  ComboSlotType,
  getComboSlotType,
  isCustomizableEntry,
} from '@/state/menu/unified/classify';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import {
  isCombo,
  isItem,
  isPicker,
  isPickerAspect,
  type MenuEntryDto,
  type PosServiceMode,
} from '@/state/menu/unified/menu-entry';
import { getFirstDefaultId } from '@/state/menu/unified/products';
import { DEFAULT_SLOT_KEY } from '@/state/menu/unified/slot-selections';

import { ProductWizardStep } from '../steps';

/** One page of the way through a picker. */
export interface FlowStep {
  step: ProductWizardStep;
  pickerAspectKey?: string;
  slotKey?: string;
}

/** The chosen option's id by aspect. */
export type PickerSelections = Readonly<Record<string, string>>;

/** The aspects that the guest is asked for, and the product behind them. */
export function findPickerPath(
  menu: IndexedMenu,
  picker: MenuEntryDto,
  pickerSelections: PickerSelections,
): { aspectIds: string[]; product: MenuEntryDto } {
  const aspectIds: string[] = [];
  let next = menu.get(getFirstDefaultId(picker));
  while (isPickerAspect(next)) {
    aspectIds.push(next.id);
    const optionId = pickerSelections[next.id] ?? getFirstDefaultId(next);
    const option = menu.get(optionId, { type: EntryTypeEnum.ASPECT_OPTION });
    next = menu.get(getFirstDefaultId(option));
  }
  return { aspectIds, product: next };
}

const STEP_BY_SLOT = {
  [ComboSlotType.SIDES]: ProductWizardStep.PickerCustomizationSides,
  [ComboSlotType.DRINKS]: ProductWizardStep.PickerCustomizationDrinks,
  [ComboSlotType.PICKER_ASPECT]: ProductWizardStep.PickerCustomization,
};

function getCustomizations(
  menu: IndexedMenu,
  product: MenuEntryDto,
  posServiceMode: PosServiceMode,
): FlowStep[] {
  const isCustomizable = (entry: MenuEntryDto) => isCustomizableEntry(entry, menu, posServiceMode);
  if (isItem(product)) {
    return isCustomizable(product)
      ? [{ step: ProductWizardStep.PickerCustomization, slotKey: DEFAULT_SLOT_KEY }]
      : [];
  }
  if (!isCombo(product)) return [];
  return (product.options?.entries ?? [])
    .filter(({ entryId }) => isCustomizable(menu.get(entryId, { type: EntryTypeEnum.COMBO_SLOT })))
    .map(({ entryId }) => ({
      step: STEP_BY_SLOT[getComboSlotType(menu, entryId)],
      slotKey: entryId,
    }));
}

/** The pages of a picker in their order. An item or a combo has only its own page, which is none. */
export function buildFlow(
  menuObject: MenuEntryDto,
  menu: IndexedMenu,
  pickerSelections: PickerSelections,
  posServiceMode: PosServiceMode,
): FlowStep[] {
  if (!isPicker(menuObject)) return [];
  const { aspectIds, product } = findPickerPath(menu, menuObject, pickerSelections);
  const between = [
    ...aspectIds.slice(1).map((pickerAspectKey) => ({
      step: ProductWizardStep.PickerSelection,
      pickerAspectKey,
    })),
    ...getCustomizations(menu, product, posServiceMode),
  ];
  // What is chosen on the first page alone needs no review.
  if (between.length === 0) return [];
  return [
    { step: ProductWizardStep.ProductHome, pickerAspectKey: aspectIds[0] },
    ...between,
    { step: ProductWizardStep.PickerReview },
  ];
}
