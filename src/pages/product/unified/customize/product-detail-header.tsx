import { primitive } from '@/ruv/themes/zu/primitives';

import { ProductHeaderBar } from '../../frame/header-bar';
import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { ProductWizardStep } from '../steps';

/** The bar of the current step. A single slot is left by the way back alone. */
export function ProductDetailHeader({ title }: { title: string }) {
  const { setShowCloseDialog } = useProductWizardContext();
  const { cartIdEditing, currentFlowStep, goToPreviousStep } = useProductWizardFlow();
  const { step } = currentFlowStep;
  const isHome = step === ProductWizardStep.ProductHome;
  const close = () => {
    if (isHome || cartIdEditing) goToPreviousStep();
    else setShowCloseDialog(true);
  };
  return (
    <ProductHeaderBar
      title={title}
      backgroundColor={isHome ? primitive.zu.$mayoEggWhite : primitive.$white}
      onBack={isHome ? undefined : goToPreviousStep}
      onClose={step === ProductWizardStep.ProductCustomization ? undefined : close}
    />
  );
}
