import { useEffect, useState } from 'react';

import { useHardwareBack } from '@/platform/hardware-back';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useAppTakeoverPdp } from '@/state/app-takeover';
import { maybePlayAudioOnce, useMaybePlayAudioOnceOnMount } from '@/state/app-takeover/play-audio';

import { SlideInView } from '../../frame/slide-in-view';
import { productDetailFlowContainerStyles } from '../../frame/step-frame';
import { useProductWizardContext } from '../context';
import { ProductCustomization } from '../customize/product-customization';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { ProductHome } from '../home/product-home';
import { isCustomization, ProductWizardStep } from '../steps';

import { CloseConfirmationDialog, UnsavedChangesDialog } from './dialogs';

export const getBackgroundColorByStep = (step: ProductWizardStep): string =>
  step === ProductWizardStep.ProductHome || step === ProductWizardStep.PickerReview
    ? primitive.zu.$mayoEggWhite
    : primitive.$white;

/** The step of the open product that the route names. */
export function ProductDetail() {
  const { flowDirection } = useProductWizardContext();
  const { currentFlowStep, id, goToPreviousStep } = useProductWizardFlow();
  const { backgroundColor, audio, additionalAudioSteps } = useAppTakeoverPdp(id);
  const { step, slotKey, pickerAspectKey } = currentFlowStep;
  useHardwareBack(goToPreviousStep);

  useMaybePlayAudioOnceOnMount(audio);
  const stepAudio = additionalAudioSteps?.[step];
  useEffect(() => maybePlayAudioOnce(stepAudio), [stepAudio, step]);

  const place = [step, slotKey, pickerAspectKey].join();
  const [firstPlace] = useState(place);
  const [hasMoved, setHasMoved] = useState(false);
  if (!hasMoved && place !== firstPlace) setHasMoved(true);

  return (
    <>
      <SlideInView
        key={place}
        direction={hasMoved ? flowDirection : undefined}
        style={[
          productDetailFlowContainerStyles,
          { backgroundColor: backgroundColor ?? getBackgroundColorByStep(step) },
        ]}
      >
        {isCustomization(step) ? <ProductCustomization /> : <ProductHome />}
      </SlideInView>
      <CloseConfirmationDialog />
      <UnsavedChangesDialog />
    </>
  );
}
