import { useEffect } from 'react';

import { primitive } from '@/ruv/themes/zu/primitives';
import { maybePlayAudioOnce } from '@/state/app-takeover/play-audio';

import { LeaveQuestions } from '../frame/leave-questions';
import { ProductStep } from '../frame/product-step';
import { useProductTakeover } from '../frame/use-product-takeover';

import { useMissingModifier } from './call-to-action/use-missing-modifier';
import { useProductWizardContext } from './context';
import { ProductCustomization } from './customize/product-customization';
import { useProductWizardFlow } from './flow/use-product-wizard-flow';
import { ProductHome } from './home/product-home';
import { isCustomization, ProductWizardStep } from './steps';

export const getBackgroundColorByStep = (step: ProductWizardStep): string =>
  step === ProductWizardStep.ProductHome || step === ProductWizardStep.PickerReview
    ? primitive.zu.$mayoEggWhite
    : primitive.$white;

/** The step of the open product that the route names, and what is asked before it is left. */
export function ProductDetail() {
  const wizard = useProductWizardContext();
  const { currentFlowStep, goToPreviousStep, closeWizard } = useProductWizardFlow();
  const isIncomplete = Boolean(useMissingModifier());
  const { step, slotKey, pickerAspectKey } = currentFlowStep;
  const stepAudio = useProductTakeover().additionalAudioSteps?.[step];
  useEffect(() => maybePlayAudioOnce(stepAudio), [stepAudio, step]);
  return (
    <>
      <ProductStep
        place={[step, slotKey, pickerAspectKey].join()}
        flowDirection={wizard.flowDirection}
        backgroundColor={getBackgroundColorByStep(step)}
        onBack={goToPreviousStep}
      >
        {isCustomization(step) ? <ProductCustomization /> : <ProductHome />}
      </ProductStep>
      <LeaveQuestions
        page={wizard}
        isSlotOpen={step === ProductWizardStep.ProductCustomization}
        isIncomplete={isIncomplete}
        onHide={() => wizard.setShowCloseDialog(false)}
        onBack={goToPreviousStep}
        onClose={closeWizard}
      />
    </>
  );
}
