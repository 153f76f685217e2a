import { Dialog } from '@/components/dialog';
import { ScrollView } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import type { Store } from '@/state/store/record';

/** For those who run the restaurants: what the app knows about one of them. */
export function StoreDiagnosticsModal({
  store,
  onDismiss,
}: {
  store: Store;
  onDismiss: () => void;
}) {
  return (
    <Dialog
      showDialog
      showCloseButton
      modalAppearanceEventMessage="Store Diagnostics"
      heading="Store Diagnostics"
      onDismiss={onDismiss}
    >
      <ScrollView maxHeight="400px">
        <Text variant="copyTwo">{JSON.stringify(store, null, 2)}</Text>
      </ScrollView>
    </Dialog>
  );
}
