import { primitive } from '@/ruv/themes/zu/primitives';
import { ClickEventComponentNames } from '@/state/amplitude/event-names';

import { ProductHeaderBar } from '../frame/header-bar';

import { useProductWizardContext } from './context';
import { useProductWizardFlow } from './flow/use-product-wizard-flow';
import { logHeaderClick } from './log-clicks';
import { ProductWizardStep } from './steps';

/** The bar of the current step. A single part is left by the way back alone. */
export function ProductDetailHeader({
  title,
  comboSlotType,
}: {
  title: string;
  /** Names for analytics what is chosen on the step. */
  comboSlotType?: string;
}) {
  const { editedEntry, handleCloseDialog } = useProductWizardContext();
  const { currentStep, isSingleSlot, goToPreviousStep } = useProductWizardFlow();
  const isHome = currentStep === ProductWizardStep.ProductHome;
  const { PRODUCT_DETAIL_BACK_NAVIGATION, PRODUCT_DETAIL_CLOSE } = ClickEventComponentNames;
  const goBack = () => {
    logHeaderClick(PRODUCT_DETAIL_BACK_NAVIGATION, currentStep, comboSlotType);
    goToPreviousStep();
  };
  const close = () => {
    logHeaderClick(PRODUCT_DETAIL_CLOSE, currentStep, comboSlotType);
    if (isHome || editedEntry) goToPreviousStep();
    else handleCloseDialog(true);
  };
  return (
    <ProductHeaderBar
      title={title}
      backgroundColor={isHome ? primitive.zu.$mayoEggWhite : primitive.$white}
      onBack={isHome ? undefined : goBack}
      onClose={isSingleSlot ? undefined : close}
    />
  );
}
