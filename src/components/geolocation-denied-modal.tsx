import { Dialog } from '@/components/dialog';
import { openSettingsPage } from '@/platform/settings-page';
import { useFormatMessage } from '@/state/intl/format-message';
import { fullBrandName } from '@/utils/environment';

/** The guest has refused the location, or the phone has it off: only its settings change that. */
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
      testID="geolocation-denied-modal"
      modalAppearanceEventMessage="Previously Denied Location Services Modal"
      heading={formatMessage({ id: 'enableLocationServices' })}
      body={formatMessage({ id: 'updateDeviceLocationSettings' }, { brand: fullBrandName() })}
      confirmButtonLabel={formatMessage({ id: 'deviceSettings' })}
      confirmDialog={openSettingsPage}
      onDismiss={dismissModal}
    />
  );
}
