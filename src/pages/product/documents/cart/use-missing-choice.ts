import { isCombo, isItem } from '@/state/menu/menu-utils';

import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { getPickerAspectExclusions } from '../selections';
import { DEFAULT_SLOT_KEY, ProductWizardStep } from '../steps';

import { getMissingChoice } from './missing-choice';

const { ProductHome, ProductReview } = ProductWizardStep;

/** What the step on screen still asks for, where it shows the modifiers to choose from. */
export function useMissingChoice() {
  const { menuObject, userSelections } = useProductWizardContext();
  const { currentStep, slotKeyToCustomize } = useProductWizardFlow();
  const isItemPage = currentStep === ProductHome && isItem(menuObject);
  const slotKey = isItemPage ? DEFAULT_SLOT_KEY : slotKeyToCustomize;
  if (currentStep === ProductReview || (currentStep === ProductHome && !isItemPage)) {
    return undefined;
  }
  return getMissingChoice(
    userSelections.comboSlot[slotKey]?.selectedItem,
    userSelections.modifiers[slotKey],
    { exclusions: getPickerAspectExclusions(menuObject), isInMeal: isCombo(menuObject) },
  );
}
