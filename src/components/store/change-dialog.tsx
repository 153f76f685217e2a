import { ConfirmDialog } from '@/components/dialog/confirm-dialog';
import { useFormatMessage } from '@/state/intl/format-message';

/** Asks before another restaurant takes over the cart. */
export function StoreChangeDialog({ answer }: { answer: (isAgreed: boolean) => void }) {
  const formatMessage = useFormatMessage();
  return (
    <ConfirmDialog
      showDialog
      modalAppearanceEventMessage="Confirmation: Store change"
      heading={formatMessage({ id: 'changeStores' })}
      body={formatMessage({ id: 'changeStoreMessage' })}
      onConfirm={() => answer(true)}
      onCancel={() => answer(false)}
      onDismiss={() => answer(false)}
    />
  );
}
