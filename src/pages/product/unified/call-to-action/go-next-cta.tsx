import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { isCombo, type MenuEntryDto } from '@/state/menu/unified/menu-entry';

import { CtaButton } from '../../frame/cta-button';
import { useProductWizardContext, type ProductWizard } from '../context';
import type { FlowStep } from '../flow/build-flow';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { isCustomization, ProductWizardStep } from '../steps';

/** Whether the current step still waits for the guest's choice. */
function isChoiceMissing(
  { step, pickerAspectKey, slotKey }: Required<FlowStep>,
  { pickerSelections, slotsSelections }: ProductWizard,
): boolean {
  if (step === ProductWizardStep.ProductHome) return Object.keys(pickerSelections).length === 0;
  if (step === ProductWizardStep.PickerSelection) return !pickerSelections[pickerAspectKey];
  return isCustomization(step) && slotKey !== '' && !slotsSelections[slotKey];
}

function getLabelId({ step }: FlowStep, selectedProduct: MenuEntryDto) {
  switch (step) {
    case ProductWizardStep.PickerCustomizationSides:
      return 'nextSelectYourSide';
    case ProductWizardStep.PickerCustomizationDrinks:
      return 'nextSelectYourDrink';
    case ProductWizardStep.PickerReview:
      return isCombo(selectedProduct) ? 'nextReviewYourMeal' : 'nextReviewYourSelection';
    default:
      return 'nextCustomize';
  }
}

/** Leads through a picker, and says to what. */
export function GoNextCta({ nextFlowStep }: { nextFlowStep: FlowStep }) {
  const formatMessage = useFormatMessage();
  const wizard = useProductWizardContext();
  const { currentFlowStep, goToNextStep } = useProductWizardFlow();
  const id = getLabelId(nextFlowStep, wizard.selectedProduct) satisfies MessageId;
  return (
    <CtaButton
      testID="product-customization-action-button"
      label={formatMessage({ id })}
      disabled={isChoiceMissing(currentFlowStep, wizard)}
      onPress={goToNextStep}
    />
  );
}
