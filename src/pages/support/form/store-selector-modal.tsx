import { Modal } from '@/components/modal';
import { PickupStoreSelector } from '@/pages/store-locator/pickup-store-selector';
import { Box } from '@/ruv/components/box';
import { useFormatMessage } from '@/state/intl/format-message';

interface Props {
  onDismiss: () => void;
  /** Gets the id of the restaurant's document. */
  onStoreSelect: (storeId: string) => void;
}

/** Where a guest points out the restaurant that a message is about. */
export function StoreSelectorModal({ onDismiss, onStoreSelect }: Props) {
  const formatMessage = useFormatMessage();
  return (
    <Modal
      withScroll={false}
      header={formatMessage({ id: 'selectLocation' })}
      amplitudeEventData={{ modalAppearanceEventMessage: 'Store Locator Modal' }}
      onDismiss={onDismiss}
      body={
        <Box width="full" height="full" testID="support-form-v2-store-selector-refresh">
          <PickupStoreSelector
            isInSupportForm
            onSelectStore={(storeId) => {
              onStoreSelect(storeId);
              onDismiss();
            }}
            onDismissInSupportForm={onDismiss}
          />
        </Box>
      }
    />
  );
}
