import { useFormatMessage } from '@/state/intl/format-message';

import { CtaButton } from '../../frame/cta-button';
import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';

/** Keeps what was changed in a slot, and goes back to the product. */
export function UpdateItemCta() {
  const formatMessage = useFormatMessage();
  const { slotsSelections, clearSlotsSelectionSnapshot } = useProductWizardContext();
  const { currentFlowStep, goToPreviousStep } = useProductWizardFlow();
  return (
    <CtaButton
      testID="product-customization-action-button"
      label={formatMessage({ id: 'updateItem' })}
      disabled={!slotsSelections[currentFlowStep.slotKey]}
      onPress={() => {
        clearSlotsSelectionSnapshot();
        goToPreviousStep();
      }}
    />
  );
}
