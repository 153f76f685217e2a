import { useState } from 'react';

import { Dialog } from '@/components/dialog';
import { useKeyboardHeight } from '@/platform/keyboard/height';
import { ActionButton } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

import { FavoriteInput } from './favorite-input';

interface Props {
  onSave: (name: string) => void;
  onDismiss: () => void;
}

/** Asks what to call an order that becomes a favourite. */
export function SaveFavoriteOrder({ onSave, onDismiss }: Props) {
  const formatMessage = useFormatMessage();
  const keyboardHeight = useKeyboardHeight();
  const [name, setName] = useState('');
  const [error, setError] = useState('');
  const save = () => {
    if (name.trim()) onSave(name.trim());
    else setError(formatMessage({ id: 'saveFavoriteOrderNameError' }));
  };
  return (
    <Dialog
      showDialog
      showCloseButton
      onDismiss={onDismiss}
      heading={formatMessage({ id: 'nameYourFavorite' })}
      modalAppearanceEventMessage="Save Favorite Order"
      maxHeight="full"
      marginBottom={`${keyboardHeight}px`}
      actions={
        <ActionButton fullWidth testID="save-favorite-order" onPress={save}>
          {formatMessage({ id: 'saveFavoriteOrderButton' })}
        </ActionButton>
      }
    >
      <VStack gap="$3">
        <Text textAlign="center">{formatMessage({ id: 'saveFavoriteOrderText' })}</Text>
        <FavoriteInput
          favoriteName={name}
          onChange={setName}
          errorMessage={error}
          setErrorMessage={setError}
        />
      </VStack>
    </Dialog>
  );
}
