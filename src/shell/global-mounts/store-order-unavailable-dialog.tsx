import { Dialog } from '@/components/dialog';
import { useFormatMessage } from '@/state/intl/format-message';
import { useUIContext } from '@/state/ui';

/** The restaurant has closed meanwhile. */
export function StoreOrderUnavailableDialog() {
  const formatMessage = useFormatMessage();
  const { setIsStoreOrderUnavailableDialogOpen } = useUIContext();
  const close = () => setIsStoreOrderUnavailableDialogOpen(false);
  return (
    <Dialog
      showDialog
      isErrorModal
      modalAppearanceEventMessage="Ordering is unavailable"
      heading={formatMessage({ id: 'storeClosed' })}
      body={formatMessage({ id: 'cannotPlaceOrder' })}
      confirmButtonLabel={formatMessage({ id: 'ok' })}
      confirmDialog={close}
      onDismiss={close}
    />
  );
}
