import { useEffect, useEffectEvent, useState } from 'react';

import { useHardwareBack } from '@/platform/hardware-back';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useAppTakeoverPdp } from '@/state/app-takeover';
import { useMaybePlayAudioOnceOnMount } from '@/state/app-takeover/play-audio';

import { SlideInView } from '../frame/slide-in-view';
import { productDetailFlowContainerStyles } from '../frame/step-frame';

import { useProductWizardContext } from './context';
import { ProductCustomization } from './customize/product-customization';
import { CloseConfirmationDialog, UnsavedChangesDialog } from './dialogs';
import { useProductWizardFlow } from './flow/use-product-wizard-flow';
import { ProductHome } from './home/product-home';
import { ProductWizardStep } from './steps';

const { ProductCustomization: CUSTOMIZATION, ProductEditOrder } = ProductWizardStep;

/** The step of the open product that the route names. */
export function ProductDetail() {
  const { flowDirection } = useProductWizardContext();
  const { currentStep, slotKeyToCustomize, id, isLost, goToHome, goToPreviousStep } =
    useProductWizardFlow();
  const { backgroundColor, audio } = useAppTakeoverPdp(id);
  useHardwareBack(goToPreviousStep);

  const forgetStep = useEffectEvent(goToHome);
  useEffect(() => {
    if (isLost) forgetStep();
  }, [isLost]);

  useMaybePlayAudioOnceOnMount(audio);

  const place = [currentStep, currentStep && slotKeyToCustomize].join();
  const [firstPlace] = useState(place);
  const [hasMoved, setHasMoved] = useState(false);
  if (!hasMoved && place !== firstPlace) setHasMoved(true);

  const isCustomization = currentStep === CUSTOMIZATION || currentStep === ProductEditOrder;
  return (
    <>
      <SlideInView
        key={place}
        direction={hasMoved ? flowDirection : undefined}
        style={[
          productDetailFlowContainerStyles,
          { backgroundColor: backgroundColor ?? primitive.$white },
        ]}
      >
        {isCustomization ? <ProductCustomization /> : <ProductHome />}
      </SlideInView>
      <CloseConfirmationDialog />
      <UnsavedChangesDialog />
    </>
  );
}
