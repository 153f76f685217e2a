import { logButtonClick } from '@/state/amplitude/clicks';
import { ClickEventComponentNames } from '@/state/amplitude/event-names';
import { useFormatMessage } from '@/state/intl/format-message';
import type { MenuItem } from '@/state/menu/documents/menu-data';
import { getItemOptions, getModifiers } from '@/state/menu/documents/modifiers';
import { isCombo } from '@/state/menu/menu-utils';

import { CtaButton } from '../../frame/cta-button';
import { CtaFooter } from '../../frame/cta-footer';
import { MissingModifierSelectionCta } from '../../frame/missing-modifier-selection-cta';
import { useProductWizardContext } from '../context';
import type { FlowStep } from '../flow/build-flow';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { logMainButtonClick } from '../log-clicks';
import { asPicker, getAspects } from '../picker-choices';
import type { SlotModifiers } from '../selections';
import {
  COMBO_SLOT_TYPE_NAMES,
  ComboSlotType,
  getComboSlotType,
  ProductWizardStep,
  transformProductWizardStepToEventAttr,
} from '../steps';

import { ProductAddToCartCta } from './product-add-to-cart-cta';
import { ItemUnavailableMessage, useProductAvailability } from './item-unavailable-message';
import { useMissingChoice } from './use-missing-choice';

const { ProductEditOrder, ProductHome, ProductReview } = ProductWizardStep;

/** Whether the guest has yet to say which one, of a picker's aspect or of a slot's items. */
function useIsAnswerMissing(): boolean {
  const { menuObject, editedEntry, answered, userSelections } = useProductWizardContext();
  const { currentStep, slotKeyToCustomize } = useProductWizardFlow();
  const [firstAspect] = getAspects(asPicker(menuObject));
  if (!firstAspect || editedEntry || currentStep === ProductReview) return false;
  if (currentStep === ProductHome) return !answered.includes(firstAspect._id);
  const slot = userSelections.comboSlot[slotKeyToCustomize];
  const hasOneAnswer = slot && (slot.comboSlot?.options?.length ?? 0) <= 1;
  return !hasOneAnswer && !answered.includes(slotKeyToCustomize);
}

function logUpdatedItem(item: MenuItem, chosen: SlotModifiers = {}): void {
  const modifierSelections = getItemOptions(item).flatMap((option) => {
    const [first] = Object.keys(chosen[option._key ?? ''] ?? {});
    const modifier = getModifiers(option).find(({ _key }) => _key === first);
    return modifier ? (modifier.name?.locale ?? '') : [];
  });
  const { name, _id: Id } = item;
  const component = ClickEventComponentNames.PRODUCT_UPDATE_ITEM;
  logButtonClick({
    attributes: { component, name: name?.locale ?? '', Id, modifierSelections },
  });
}

const getStepButtonId = (step: ProductWizardStep): string =>
  step === ProductEditOrder ? 'product-confirm-edit-order-changes' : 'customization-submit-button';

/** Keeps what was changed in one part, and goes back to the product. */
function UpdateItemCta() {
  const formatMessage = useFormatMessage();
  const { clearSlotsSelectionSnapshot, userSelections } = useProductWizardContext();
  const { currentStep, goToPreviousStep, slotKeyToCustomize } = useProductWizardFlow();
  const item = userSelections.comboSlot[slotKeyToCustomize]?.selectedItem;
  return (
    <CtaButton
      testID={getStepButtonId(currentStep)}
      label={formatMessage({ id: 'updateItem' })}
      onPress={() => {
        if (item) logUpdatedItem(item, userSelections.modifiers[slotKeyToCustomize]);
        clearSlotsSelectionSnapshot();
        goToPreviousStep();
      }}
    />
  );
}

/** Leads through a picker, and says to what. */
function ProductPickerCta({ nextFlowStep }: { nextFlowStep: FlowStep }) {
  const formatMessage = useFormatMessage();
  const { selectedProduct, userSelections } = useProductWizardContext();
  const { currentStep, slotKeyToCustomize, goToNextStep } = useProductWizardFlow();
  const { selectedItem } = userSelections.comboSlot[slotKeyToCustomize] ?? {};
  const shownKind = getComboSlotType(selectedItem);
  const getLabelId = () => {
    if (nextFlowStep.currentStep === ProductReview) {
      return isCombo(selectedProduct) ? 'nextReviewYourMeal' : 'nextReviewYourSelection';
    }
    const slot = userSelections.comboSlot[nextFlowStep.slotKeyToCustomize];
    const kind = slot?.comboSlot ? getComboSlotType(slot.selectedItem) : undefined;
    if (!kind) return 'nextCustomize';
    return kind === ComboSlotType.SIDES ? 'nextSelectYourSide' : 'nextSelectYourDrink';
  };
  return (
    <CtaButton
      testID="customization-submit-button"
      label={formatMessage({ id: getLabelId() })}
      disabled={useIsAnswerMissing()}
      eventAttributes={{
        currentStep: transformProductWizardStepToEventAttr(currentStep),
        comboSlotType: shownKind ? COMBO_SLOT_TYPE_NAMES[shownKind] : '',
        Item: selectedItem?.name?.locale ?? '',
      }}
      onPress={() => {
        logMainButtonClick('Update Picker');
        goToNextStep();
      }}
    />
  );
}

function CurrentCta() {
  const { currentStep, isSingleSlot, nextFlowStep } = useProductWizardFlow();
  const missing = useMissingChoice();
  const isAnswerMissing = useIsAnswerMissing();
  const { isItemAvailableForDaypart } = useProductAvailability();
  const missingChoice =
    missing && !isAnswerMissing ? (
      <MissingModifierSelectionCta
        testID={isSingleSlot || nextFlowStep ? getStepButtonId(currentStep) : undefined}
        name={missing.option.name?.locale ?? ''}
        min={missing.wanted}
        max={missing.wanted}
        remaining={missing.remaining}
      />
    ) : undefined;
  if (isSingleSlot) return missingChoice ?? <UpdateItemCta />;
  if (nextFlowStep) return missingChoice ?? <ProductPickerCta nextFlowStep={nextFlowStep} />;
  return isItemAvailableForDaypart ? (
    <ProductAddToCartCta isChoiceMissing={isAnswerMissing} missingChoice={missingChoice} />
  ) : (
    <ItemUnavailableMessage />
  );
}

/** The one thing to do next, always in reach of a thumb. */
export const ProductCta = () => (
  <CtaFooter>
    <CurrentCta />
  </CtaFooter>
);
