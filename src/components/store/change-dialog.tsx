import { ConfirmDialog } from '@/components/dialog/confirm-dialog';
import { useFormatMessage } from '@/state/intl/format-message';
import { useStoreContext } from '@/state/store';

/** Asks before another restaurant takes over the cart. */
export function StoreChangeDialog() {
  const formatMessage = useFormatMessage();
  const { storeChangeQuestion, answerStoreChangeQuestion } = useStoreContext();
  const refuse = () => answerStoreChangeQuestion(false);
  return (
    <ConfirmDialog
      showDialog
      modalAppearanceEventMessage="Confirmation: Store change"
      heading={formatMessage({ id: 'changeStores' })}
      body={storeChangeQuestion?.message}
      onConfirm={() => answerStoreChangeQuestion(true)}
      onCancel={refuse}
      onDismiss={refuse}
    />
  );
}
