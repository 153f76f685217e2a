import { useEffect, useEffectEvent } from 'react';

import { primitive } from '@/ruv/themes/zu/primitives';

import { LeaveQuestions } from '../frame/leave-questions';
import { ProductStep } from '../frame/product-step';

import { useMissingChoice } from './cart/use-missing-choice';
import { useProductWizardContext } from './context';
import { ProductCustomization } from './customize/product-customization';
import { useProductWizardFlow } from './flow/use-product-wizard-flow';
import { ProductDetailHome } from './home/product-detail-home';
import { logCTAEvent } from './log-clicks';
import { ProductWizardStep } from './steps';

const { ProductCustomization: CUSTOMIZATION, ProductEditOrder } = ProductWizardStep;

/** The step of the open product that the route names, and what is asked before it is left. */
export function ProductDetail() {
  const wizard = useProductWizardContext();
  const flow = useProductWizardFlow();
  const { currentStep, slotKeyToCustomize, isLost, isSingleSlot } = flow;
  const isIncomplete = Boolean(useMissingChoice());

  const forgetStep = useEffectEvent(flow.goToHome);
  useEffect(() => {
    if (isLost) forgetStep();
  }, [isLost]);

  const isCustomization = currentStep === CUSTOMIZATION || currentStep === ProductEditOrder;
  return (
    <>
      <ProductStep
        place={[currentStep, currentStep && slotKeyToCustomize].join()}
        flowDirection={wizard.flowDirection}
        backgroundColor={primitive.$white}
        onBack={flow.goToPreviousStep}
      >
        {isCustomization ? <ProductCustomization /> : <ProductDetailHome />}
      </ProductStep>
      <LeaveQuestions
        page={wizard}
        isSlotOpen={isSingleSlot}
        isIncomplete={isIncomplete}
        onHide={() => wizard.handleCloseDialog(false)}
        onBack={flow.goToPreviousStep}
        onClose={flow.closeWizard}
        onAnswer={logCTAEvent}
      />
    </>
  );
}
