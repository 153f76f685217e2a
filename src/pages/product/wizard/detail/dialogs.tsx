import { ConfirmDialog } from '@/components/dialog/confirm-dialog';
import { useFormatMessage } from '@/state/intl/format-message';

import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { ProductWizardStep } from '../steps';

import { BodyComponent } from './body-component';

const isSlotOpen = (step: ProductWizardStep) => step === ProductWizardStep.ProductCustomization;

/** Asks before the choices of several steps are lost. */
export function CloseConfirmationDialog() {
  const formatMessage = useFormatMessage();
  const { showCloseDialog, setShowCloseDialog, restoreSlotsSelectionSnapshot } =
    useProductWizardContext();
  const { currentFlowStep, closeWizard } = useProductWizardFlow();
  const hide = () => setShowCloseDialog(false);
  return (
    <ConfirmDialog
      showDialog={showCloseDialog && !isSlotOpen(currentFlowStep.step)}
      modalAppearanceEventMessage="Product Detail Close Dialog"
      bodyComponent={
        <BodyComponent
          heading={formatMessage({ id: 'productDetailCloseHeading' })}
          content={formatMessage({ id: 'productDetailCloseContent' })}
        />
      }
      confirmLabel={formatMessage({ id: 'leaveNow' })}
      cancelLabel={formatMessage({ id: 'continueCustomizing' })}
      onConfirm={() => {
        restoreSlotsSelectionSnapshot();
        hide();
        closeWizard();
      }}
      onCancel={hide}
      onDismiss={hide}
    />
  );
}

/** Asks what becomes of the changes in one slot. Either answer leads back to the product. */
export function UnsavedChangesDialog() {
  const formatMessage = useFormatMessage();
  const {
    showCloseDialog,
    setShowCloseDialog,
    clearSlotsSelectionSnapshot,
    restoreSlotsSelectionSnapshot,
  } = useProductWizardContext();
  const { currentFlowStep, goToPreviousStep } = useProductWizardFlow();
  const hide = () => setShowCloseDialog(false);
  /** Without a snapshot there is nothing left to ask about. */
  const leave = (settle: () => void) => () => {
    hide();
    settle();
    goToPreviousStep();
  };
  return (
    <ConfirmDialog
      showDialog={showCloseDialog && isSlotOpen(currentFlowStep.step)}
      modalAppearanceEventMessage="Confirmation: Product Wizard - Discard Unsaved Changes"
      bodyComponent={
        <BodyComponent
          heading={formatMessage({ id: 'unsavedChangesModalHeader' })}
          content={formatMessage({ id: 'unsavedChangesModalDescription' })}
        />
      }
      confirmLabel={formatMessage({ id: 'saveChanges' })}
      cancelLabel={formatMessage({ id: 'leaveWithoutSaving' })}
      onConfirm={leave(clearSlotsSelectionSnapshot)}
      onCancel={leave(restoreSlotsSelectionSnapshot)}
      onDismiss={hide}
    />
  );
}
