import { CloseQuestion, UnsavedChangesQuestion } from '../frame/questions';

import { useMissingChoice } from './cart/use-missing-choice';
import { useProductWizardContext } from './context';
import { useProductWizardFlow } from './flow/use-product-wizard-flow';
import { logCTAEvent } from './log-clicks';

/** Asks before the choices of several steps are lost. */
export function CloseConfirmationDialog() {
  const { showCloseDialog, handleCloseDialog } = useProductWizardContext();
  const { isSingleSlot, closeWizard } = useProductWizardFlow();
  const hide = () => handleCloseDialog(false);
  return (
    <CloseQuestion
      showDialog={showCloseDialog && !isSingleSlot}
      onAnswer={logCTAEvent}
      onConfirm={() => {
        hide();
        closeWizard();
      }}
      onCancel={hide}
      onDismiss={hide}
    />
  );
}

/** Asks what becomes of the changes in one part, and leads back to the product. */
export function UnsavedChangesDialog() {
  const { showCloseDialog, handleCloseDialog, clearSnapshot, restoreSnapshot } =
    useProductWizardContext();
  const { isSingleSlot, goToPreviousStep } = useProductWizardFlow();
  const isIncomplete = Boolean(useMissingChoice());
  const hide = () => handleCloseDialog(false);
  /** Without a snapshot there is nothing left to ask about. */
  const leave = (settle: () => void) => () => {
    hide();
    settle();
    goToPreviousStep();
  };
  return (
    <UnsavedChangesQuestion
      showDialog={showCloseDialog && isSingleSlot}
      onAnswer={logCTAEvent}
      // What has to be chosen first is on the page's button.
      onConfirm={isIncomplete ? hide : leave(clearSnapshot)}
      onCancel={leave(restoreSnapshot)}
      onDismiss={hide}
    />
  );
}
