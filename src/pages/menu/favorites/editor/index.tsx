import { useRouter } from 'expo-router';
import { useEffect, useState } from 'react';

import { CardModal } from '@/components/card-modal';
import { ConfirmDialog } from '@/components/dialog/confirm-dialog';
import { FavoriteInput } from '@/components/favorites/favorite-input';
import { LoyaltyLoader } from '@/components/loaders/loading-animation';
import { toaster } from '@/components/toaster';
import { useGetUserFavoriteQuery, useUpdateFavoriteMutation } from '@/generated/graphql-gateway';
import { useHardwareBack } from '@/platform/hardware-back';
import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { frontendToBackendCartEntryMap } from '@/state/cart/gateway-input';
import { mapBackendToFrontend } from '@/state/cart/hydration/map-backend-to-frontend';
import { useFavoritesContext } from '@/state/favorites/context';
import type { FavoriteDraft } from '@/state/favorites/draft';
import { useDeleteFavorite } from '@/state/favorites/use-saved-favorite';
import { useFormatMessage } from '@/state/intl/format-message';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';
import { routes } from '@/utils/routing/routes';
import { useRoute } from '@/utils/routing/use-route';

import { withMenuEmptyState } from '../../tab/with-menu-empty-state';
import { useReorderableLines } from '../use-reorderable-lines';

import { FavoriteEntry } from './favorite-entry';
import { SaveFavoriteOrderUnsaved } from './save-favorite-order-unsaved';

/** Begins with the favourite of the route; one that has unsaved changes keeps them. */
function useFavoriteOfRoute(favoriteId: string) {
  const { tempFavorite, setCurrentEditingFavorite } = useFavoritesContext();
  const { data, error, refetch } = useGetUserFavoriteQuery({ variables: { favoriteId } });
  const favorite = data?.userFavorite;
  useEffect(() => {
    if (favorite) setCurrentEditingFavorite(favorite);
  }, [favorite, setCurrentEditingFavorite]);
  return {
    draft: tempFavorite?.favoriteId === favoriteId ? tempFavorite : undefined,
    // It may be gone by now: then the answer has none.
    hasError: !favorite && (error !== undefined || data !== undefined),
    refetch,
  };
}

/** Sends what the guest has made of the favourite. */
function useSaveDraft() {
  const [updateFavorite, { loading }] = useUpdateFavoriteMutation();
  const save = async ({ favoriteId, ref, name, entries }: FavoriteDraft): Promise<boolean> => {
    const input = {
      ref,
      name: (name ?? '').trim(),
      entries: entries.map((line) => frontendToBackendCartEntryMap(mapBackendToFrontend(line))),
    };
    try {
      const { data } = await updateFavorite({ variables: { favoriteId, input } });
      return Boolean(data?.updateFavorite);
    } catch {
      return false;
    }
  };
  return { save, isSaving: loading };
}

const FavoriteEditorPage = withMenuEmptyState(function FavoriteEditorPage() {
  useRumPageView('favorite-editor', 'Favorite Editor');
  const formatMessage = useFormatMessage();
  const router = useRouter();
  const { params } = useRoute<Record<'favoriteId', string>>();
  const { favoriteId = '' } = params;
  const { isPendingSave, cancelEditing, editName, editEntry, removeEntry } = useFavoritesContext();
  const { draft, hasError, refetch } = useFavoriteOfRoute(favoriteId);
  const keepReorderable = useReorderableLines();
  const { save, isSaving } = useSaveDraft();
  const { remove } = useDeleteFavorite();
  const [question, setQuestion] = useState<'unsaved' | 'removal'>();
  const [nameError, setNameError] = useState('');

  const leave = () => {
    // The product page that the guest came back from may lie beneath.
    router.dismissTo(routes.favorites);
    cancelEditing();
  };
  const close = () => (isPendingSave ? setQuestion('unsaved') : leave());
  useHardwareBack(close);
  const fail = () => toaster.negative(formatMessage({ id: 'itemFavoritedError' }));

  const update = async () => {
    if (!draft) return;
    setNameError('');
    logEvent(CustomEventNames.EDIT_FAVORITE, EventTypes.UserContent, { 'Favorite Id': favoriteId });
    if (!draft.name?.trim()) {
      setQuestion(undefined);
      return setNameError(formatMessage({ id: 'saveFavoriteOrderNameError' }));
    }
    if (await save(draft)) return leave();
    setQuestion(undefined);
    fail();
  };
  const removeAll = async () => {
    setQuestion(undefined);
    if (!(await remove(favoriteId))) return fail();
    toaster.positive(formatMessage({ id: 'removeFavoriteOrderSucess' }));
    leave();
  };

  return (
    <CardModal
      headerText={formatMessage({ id: 'editFavorite' })}
      scrollView
      standardPadding
      onDismiss={close}
      footer={
        draft ? (
          <ActionButton fullWidth isLoading={isSaving} onPress={() => void update()}>
            {formatMessage({ id: 'update' })}
          </ActionButton>
        ) : null
      }
    >
      {draft ? (
        <VStack gap="$4" py="$4">
          <FavoriteInput
            favoriteName={draft.name}
            errorMessage={nameError}
            setErrorMessage={setNameError}
            onChange={editName}
          />
          {keepReorderable(draft.entries).map((line) => (
            <FavoriteEntry
              key={line.lineId}
              entry={line}
              handleEditItem={editEntry}
              handleRemoveItem={(lineId) =>
                draft.entries.length > 1 ? removeEntry(lineId) : setQuestion('removal')
              }
            />
          ))}
          <ActionButton
            fullWidth
            size={ActionButtonSizes.SMALL}
            variant={ActionButtonVariants.OUTLINE}
            startIcon={<Icon variant="add" aria-hidden />}
            onPress={() => router.dismissTo(routes.menu)}
          >
            {formatMessage({ id: 'addItems' })}
          </ActionButton>
        </VStack>
      ) : null}
      {!draft && hasError ? (
        <VStack gap="$4" py="$8">
          <Text textAlign="center">{formatMessage({ id: 'favoritesFailed' })}</Text>
          <ActionButton fullWidth onPress={() => void refetch().catch(() => undefined)}>
            {formatMessage({ id: 'refresh' })}
          </ActionButton>
        </VStack>
      ) : null}
      {!draft && !hasError ? <LoyaltyLoader /> : null}
      {question === 'unsaved' ? (
        <SaveFavoriteOrderUnsaved
          isSaving={isSaving}
          onSave={() => void update()}
          onDiscard={leave}
          onDismiss={() => setQuestion(undefined)}
        />
      ) : null}
      <ConfirmDialog
        showDialog={question === 'removal'}
        heading={formatMessage({ id: 'favoriteRemoveAllModalHeader' })}
        body={formatMessage({ id: 'favoriteRemoveAllModalBody' })}
        confirmLabel={formatMessage({ id: 'deleteButtonText' })}
        modalAppearanceEventMessage="Remove Favorite"
        onConfirm={() => void removeAll()}
        onCancel={() => setQuestion(undefined)}
        onDismiss={() => setQuestion(undefined)}
      />
    </CardModal>
  );
});

/** Where a favourite gets another name or other products. */
export const FavoriteEditor = () => <FavoriteEditorPage />;
