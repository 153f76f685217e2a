import { CloseConfirmationDialog, UnsavedChangesDialog } from './questions';
import type { ProductPage } from './use-product-page';

interface Props {
  page: ProductPage;
  /** One part's own page is open, which leads back to the product. */
  isSlotOpen: boolean;
  /** Something has still to be chosen there. */
  isIncomplete: boolean;
  onHide: () => void;
  onBack: () => void;
  onClose: () => void;
  /** Hears the words of the answer before it is followed. */
  onAnswer?: (label: string) => void;
}

/** Asks before the choices of several steps are lost, and what becomes of the changes in one part. */
export function LeaveQuestions({
  page,
  isSlotOpen,
  isIncomplete,
  onHide,
  onBack,
  onClose,
  onAnswer,
}: Props) {
  const { showCloseDialog, clearSlotsSelectionSnapshot, restoreSlotsSelectionSnapshot } = page;
  /** Without a snapshot there is nothing left to ask about. */
  const leave = (settle: () => void, go: () => void) => () => {
    onHide();
    settle();
    go();
  };
  const shared = { onAnswer, onDismiss: onHide };
  return (
    <>
      <CloseConfirmationDialog
        {...shared}
        showDialog={showCloseDialog && !isSlotOpen}
        onConfirm={leave(restoreSlotsSelectionSnapshot, onClose)}
        onCancel={onHide}
      />
      <UnsavedChangesDialog
        {...shared}
        showDialog={showCloseDialog && isSlotOpen}
        // What has to be chosen first is on the page's button.
        onConfirm={isIncomplete ? onHide : leave(clearSlotsSelectionSnapshot, onBack)}
        onCancel={leave(restoreSlotsSelectionSnapshot, onBack)}
      />
    </>
  );
}
