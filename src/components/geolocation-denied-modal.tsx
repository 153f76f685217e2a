import { Dialog } from '@/components/dialog';
import { openSettingsPage } from '@/platform/settings-page';
import { useFormatMessage } from '@/state/intl/format-message';
import { fullBrandName } from '@/utils/environment';

/** The phone's location services are off: only its settings can change that. */
export function GeolocationDeniedModal({
  isOpen,
  dismissModal,
}: {
  isOpen: boolean;
  dismissModal: () => void;
}) {
  const formatMessage = useFormatMessage();
  if (!isOpen) return null;
  return (
    <Dialog
      showDialog
      showCloseButton
      modalAppearanceEventMessage="Location services are off"
      heading={formatMessage({ id: 'enableLocationServices' })}
      body={formatMessage({ id: 'updateDeviceLocationSettings' }, { brand: fullBrandName() })}
      confirmButtonLabel={formatMessage({ id: 'deviceSettings' })}
      confirmDialog={() => {
        dismissModal();
        openSettingsPage();
      }}
      onDismiss={dismissModal}
    />
  );
}
