import { useState } from 'react';

import { ConfirmDialog } from '@/components/dialog/confirm-dialog';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { updateAmplitudeUserAttributes } from '@/state/amplitude/identity';
import { logTOVAREvent } from '@/state/amplitude/log-event';
import { useAuthContext } from '@/state/auth';
import { useFavoriteStores } from '@/state/favorites/use-favorite-stores';
import { useFormatMessage } from '@/state/intl/format-message';

/** Whether a guest may be without any favourite. */
const ALLOW_REMOVE_LAST_FAVORITE_STORE: boolean = true;

/** One restaurant's favourite mark, and the dialogs that its change may bring. */
export function useFavoriteStore(storeId: string, storeNumber: string) {
  const formatMessage = useFormatMessage();
  const { isAuthenticated, openSignInModal, updateUserFavStores } = useAuthContext();
  const { validFavStores } = useFavoriteStores();
  const [isSignInNeeded, setIsSignInNeeded] = useState(false);
  const [favStoreLoading, setFavStoreLoading] = useState(false);
  const [hasErrorRemovingLastFavStore, setHasErrorRemovingLastFavStore] = useState(false);
  const isFavorite = validFavStores.some((favorite) => favorite.storeId === storeId);

  const toggleFavorite = async (): Promise<void> => {
    if (!isAuthenticated) {
      setIsSignInNeeded(true);
      return;
    }
    if (isFavorite && validFavStores.length === 1 && !ALLOW_REMOVE_LAST_FAVORITE_STORE) {
      setHasErrorRemovingLastFavStore(true);
      return;
    }
    const others = validFavStores.filter((favorite) => favorite.storeId !== storeId);
    const changed = isFavorite || !storeId ? others : [{ storeId, storeNumber }, ...others];
    setFavStoreLoading(true);
    await updateUserFavStores(changed);
    updateAmplitudeUserAttributes({
      favoriteStores: JSON.stringify(changed.map((favorite) => favorite.storeNumber)),
    });
    logTOVAREvent(
      {
        name: CustomEventNames.STORE_FAVORITE_BUTTON_CLICKED,
        type: EventTypes.Other,
        attributes: { storeId, status: isFavorite ? 'unfavorited' : 'favorited' },
      },
      { skipLoggingToBraze: true },
    );
    setFavStoreLoading(false);
  };

  const closeSignInDialog = () => setIsSignInNeeded(false);
  const errorFavoriteStoreDialog = isSignInNeeded ? (
    <ConfirmDialog
      showDialog
      isErrorModal
      modalAppearanceEventMessage="Error: Sign In to Set Favorite Stores"
      heading={formatMessage({ id: 'errorDialogFavoriteStoreTitle' })}
      body={formatMessage({ id: 'errorDialogFavoriteStoreMessage' })}
      confirmLabel={formatMessage({ id: 'signUp' })}
      onConfirm={() => {
        closeSignInDialog();
        openSignInModal();
      }}
      onCancel={closeSignInDialog}
      onDismiss={closeSignInDialog}
    />
  ) : undefined;

  return {
    isFavorite,
    toggleFavorite,
    favStoreLoading,
    errorFavoriteStoreDialog,
    hasErrorRemovingLastFavStore,
    onDismissErrorRemovingLastFavStoreModal: () => setHasErrorRemovingLastFavStore(false),
  };
}
