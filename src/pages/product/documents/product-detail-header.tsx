import { primitive } from '@/ruv/themes/zu/primitives';

import { ProductHeaderBar } from '../frame/header-bar';

import { useProductWizardContext } from './context';
import { useProductWizardFlow } from './flow/use-product-wizard-flow';
import { ProductWizardStep } from './steps';

/** The bar of the current step. A single part is left by the way back alone. */
export function ProductDetailHeader({ title }: { title: string }) {
  const { editedEntry, handleCloseDialog } = useProductWizardContext();
  const { currentStep, isSingleSlot, goToPreviousStep } = useProductWizardFlow();
  const isHome = currentStep === ProductWizardStep.ProductHome;
  const close = () => {
    if (isHome || editedEntry) goToPreviousStep();
    else handleCloseDialog(true);
  };
  return (
    <ProductHeaderBar
      title={title}
      backgroundColor={isHome ? primitive.zu.$mayoEggWhite : primitive.$white}
      onBack={isHome ? undefined : goToPreviousStep}
      onClose={isSingleSlot ? undefined : close}
    />
  );
}
