import { Dialog } from '@/components/dialog';
import { openSettingsPage } from '@/platform/settings-page';
import { ActionButton } from '@/ruv/components/action-button';
import { AlertDialog } from '@/ruv/components/alert-dialog';
import { OverlayTitle } from '@/ruv/components/overlay-part';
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
  const heading = formatMessage({ id: 'enableLocationServices' });
  const body = formatMessage({ id: 'updateDeviceLocationSettings' }, { brand: fullBrandName() });
  return (
    <Dialog
      showDialog
      showCloseButton
      testID="geolocation-denied-modal"
      modalAppearanceEventMessage="Previously Denied Location Services Modal"
      heading={heading}
      headingComponent={
        <OverlayTitle
          variant="headerTwoLook"
          textAlign="center"
          role="heading"
          aria-label={`${heading}: ${body}`}
          testID="geolocation-denied-heading"
        >
          {heading}
        </OverlayTitle>
      }
      body={body}
      bodyComponent={<AlertDialog.Body testID="geolocation-denied-body">{body}</AlertDialog.Body>}
      actions={
        <ActionButton
          fullWidth
          testID="geolocation-denied-open-settings"
          onPress={() => openSettingsPage()}
        >
          {formatMessage({ id: 'deviceSettings' })}
        </ActionButton>
      }
      onDismiss={dismissModal}
    />
  );
}
