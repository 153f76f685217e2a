import { Dialog } from '@/components/dialog';
import { ScrollView } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useUIContext } from '@/state/ui';

/** For those who run the restaurants: what the app knows about one of them. */
export function StoreDiagnosticsModal() {
  const { storeDiagnostics } = useUIContext();
  const { store, closeModal } = storeDiagnostics;
  if (!store) return null;
  return (
    <Dialog
      showDialog
      showCloseButton
      modalAppearanceEventMessage="Store Diagnostics"
      heading="Store Diagnostics"
      onDismiss={closeModal}
    >
      <ScrollView maxHeight={400}>
        <Text variant="copyTwo">{JSON.stringify(store, null, 2)}</Text>
      </ScrollView>
    </Dialog>
  );
}
