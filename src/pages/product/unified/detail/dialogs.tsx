import { CloseQuestion, UnsavedChangesQuestion } from '../../frame/questions';
import { useMissingModifier } from '../call-to-action/use-missing-modifier';
import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { ProductWizardStep } from '../steps';

const isSlotOpen = (step: ProductWizardStep) => step === ProductWizardStep.ProductCustomization;

/** Asks before the choices of several steps are lost. */
export function CloseConfirmationDialog() {
  const { showCloseDialog, setShowCloseDialog, restoreSlotsSelectionSnapshot } =
    useProductWizardContext();
  const { currentFlowStep, closeWizard } = useProductWizardFlow();
  const hide = () => setShowCloseDialog(false);
  return (
    <CloseQuestion
      showDialog={showCloseDialog && !isSlotOpen(currentFlowStep.step)}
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

/** Asks what becomes of the changes in one slot, and leads back to the product. */
export function UnsavedChangesDialog() {
  const {
    showCloseDialog,
    setShowCloseDialog,
    clearSlotsSelectionSnapshot,
    restoreSlotsSelectionSnapshot,
  } = useProductWizardContext();
  const { currentFlowStep, goToPreviousStep } = useProductWizardFlow();
  const isIncomplete = Boolean(useMissingModifier());
  const hide = () => setShowCloseDialog(false);
  /** Without a snapshot there is nothing left to ask about. */
  const leave = (settle: () => void) => () => {
    hide();
    settle();
    goToPreviousStep();
  };
  return (
    <UnsavedChangesQuestion
      showDialog={showCloseDialog && isSlotOpen(currentFlowStep.step)}
      // What has to be chosen first is on the page's button.
      onConfirm={isIncomplete ? hide : leave(clearSlotsSelectionSnapshot)}
      onCancel={leave(restoreSlotsSelectionSnapshot)}
      onDismiss={hide}
    />
  );
}
