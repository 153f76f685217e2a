import { Dialog } from '@/components/dialog';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { useFormatMessage } from '@/state/intl/format-message';

interface Props {
  isSaving: boolean;
  onSave: () => void;
  onDiscard: () => void;
  onDismiss: () => void;
}

/** Asks what shall become of changes that aren't saved; it stays until the guest has said so. */
export function SaveFavoriteOrderUnsaved({ isSaving, onSave, onDiscard, onDismiss }: Props) {
  const formatMessage = useFormatMessage();
  return (
    <Dialog
      showDialog
      heading={formatMessage({ id: 'saveFavoriteOrderUnsaved' })}
      body={formatMessage({ id: 'saveFavoriteOrderUnsavedBody' })}
      modalAppearanceEventMessage="Save Favorite Order"
      actions={
        <VStack width="full" gap="$3">
          <ActionButton fullWidth isLoading={isSaving} onPress={onSave}>
            {formatMessage({ id: 'saveChanges' })}
          </ActionButton>
          <ActionButton fullWidth onPress={onDiscard}>
            {formatMessage({ id: 'discardChanges' })}
          </ActionButton>
          <ActionButton fullWidth variant={ActionButtonVariants.OUTLINE} onPress={onDismiss}>
            {formatMessage({ id: 'cancel' })}
          </ActionButton>
        </VStack>
      }
    />
  );
}
