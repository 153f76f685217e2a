import { Dialog } from '@/components/dialog';
import { ActionButton } from '@/ruv/components/action-button';
import { useFormatMessage } from '@/state/intl/format-message';

/** The guest's last favourite restaurant stays. */
export function ErrorRemovingLastFavoriteStoreModal({ onDismiss }: { onDismiss: () => void }) {
  const formatMessage = useFormatMessage();
  return (
    <Dialog
      showDialog
      isErrorModal
      modalAppearanceEventMessage="Cannot Remove Last Favorite Store Modal"
      heading={formatMessage({ id: 'cannotRemoveStoreFromFavoritesHeader' })}
      body={formatMessage({ id: 'cannotRemoveStoreFromFavorites' })}
      actions={
        <ActionButton fullWidth onPress={() => onDismiss()}>
          {formatMessage({ id: 'okayButtonText' })}
        </ActionButton>
      }
      onDismiss={onDismiss}
    />
  );
}
