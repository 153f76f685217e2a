import { useState } from 'react';

import { ConfirmDialog } from '@/components/dialog/confirm-dialog';
import { toaster } from '@/components/toaster';
import { updateAmplitudeUserAttributes } from '@/state/amplitude/identity';
import { logFavoriteStore } from '@/state/amplitude/store-events';
import { useAuthContext } from '@/state/auth';
import { useFavoriteStores, type FavoriteStore } from '@/state/favorites/use-favorite-stores';
import { useFormatMessage } from '@/state/intl/format-message';

/** Whether a guest may be without any favourite. */
const ALLOW_REMOVE_LAST_FAVORITE_STORE: boolean = true;

/** What the guest has marked while it is being saved: the guest's record learns of it afterwards. */
let unsaved: readonly FavoriteStore[] | undefined;

/** One restaurant's favourite mark, and the dialogs that its change may bring. */
export function useFavoriteStore(storeId: string, storeNumber: string) {
  const formatMessage = useFormatMessage();
  const { isAuthenticated, user, openSignInModal, updateUserFavStores } = useAuthContext();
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
    if (!user?.details) {
      // The gateway takes the whole list: what isn't known of it yet would be lost.
      toaster.negative(formatMessage({ id: 'updateInfoError' }));
      return;
    }
    if (isFavorite && validFavStores.length === 1 && !ALLOW_REMOVE_LAST_FAVORITE_STORE) {
      setHasErrorRemovingLastFavStore(true);
      return;
    }
    const others = (unsaved ?? validFavStores).filter((favorite) => favorite.storeId !== storeId);
    const changed = isFavorite || !storeId ? others : [{ storeId, storeNumber }, ...others];
    setFavStoreLoading(true);
    unsaved = changed;
    await updateUserFavStores(changed);
    if (unsaved === changed) unsaved = undefined;
    updateAmplitudeUserAttributes({
      favoriteStores: JSON.stringify(changed.map((favorite) => favorite.storeNumber)),
    });
    logFavoriteStore(storeId, !isFavorite);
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
