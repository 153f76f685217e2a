import { useIsFocused, useRouter } from 'expo-router';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';

import { ProductCardListSkeleton } from '@/components/cart/product-list-item/product-card-list-skeleton';
import { CenteredRowContainer } from '@/components/centered-row-container';
import { ConfirmDialog } from '@/components/dialog/confirm-dialog';
import { ViziraInHandSvg } from '@/components/drawings';
import { toaster } from '@/components/toaster';
import { useGetUserReorderFavoritesQuery } from '@/generated/graphql-gateway';
import { ActionButton } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { useAuthContext } from '@/state/auth';
import type { GatewayLine } from '@/state/cart/hydration/merge';
import { useFavoritesContext } from '@/state/favorites/context';
import { useDeleteFavorite } from '@/state/favorites/use-saved-favorite';
import { useFormatMessage } from '@/state/intl/format-message';
import { routes } from '@/utils/routing/routes';

import { EmptyState } from '../recent-items/empty-state';
import { useAddToCartRecentItem } from '../recent-items/use-add-to-cart-recent-item';
import { ROOM_FOR_VIEW_CART } from '../tab/floating-view-cart-fab';
import { withMenuEmptyState } from '../tab/with-menu-empty-state';
import { FavoriteCard } from './favorite-card';
import { useReorderableLines } from './use-reorderable-lines';

function LoggedOutEmptyState() {
  const formatMessage = useFormatMessage();
  const { openSignInModal } = useAuthContext();
  return (
    <EmptyState
      picture={<ViziraInHandSvg />}
      heading={formatMessage({ id: 'unauthenticatedFavoritesHeader' })}
      text={formatMessage({ id: 'unauthenticatedFavoritesSubtext' })}
      action={
        <ActionButton fullWidth onPress={() => openSignInModal()}>
          {formatMessage({ id: 'logIn' })}
        </ActionButton>
      }
    />
  );
}

function NoFavoritesEmptyState() {
  const formatMessage = useFormatMessage();
  return (
    <EmptyState
      picture={<ViziraInHandSvg />}
      heading={formatMessage({ id: 'noFavoritesHeader' })}
      text={formatMessage({ id: 'noFavoritesSubheader' })}
    />
  );
}

function ErrorState({ onRefresh }: { onRefresh: () => void }) {
  const formatMessage = useFormatMessage();
  return (
    <EmptyState
      picture={<ViziraInHandSvg />}
      heading={formatMessage({ id: 'favoritesFailed' })}
      action={
        <ActionButton fullWidth onPress={onRefresh}>
          {formatMessage({ id: 'refresh' })}
        </ActionButton>
      }
    />
  );
}

/** What the guest wants again and again. */
export const FavoritesCardList = withMenuEmptyState(function FavoritesCardList() {
  const formatMessage = useFormatMessage();
  const router = useRouter();
  const isFocused = useIsFocused();
  const { isAuthenticated } = useAuthContext();
  const { cancelEditing } = useFavoritesContext();
  const { data, loading, error, refetch } = useGetUserReorderFavoritesQuery({
    fetchPolicy: 'cache-and-network',
    skip: !isAuthenticated,
  });
  const keepReorderable = useReorderableLines();
  const { remove } = useDeleteFavorite();
  const { addToCart, switchCartMethodDialog } = useAddToCartRecentItem();
  const [removedId, setRemovedId] = useState<string>();

  // Whoever is back here has left the editor. It lies over this page while it is open.
  useEffect(() => {
    if (isFocused) cancelEditing();
  }, [isFocused, cancelEditing]);

  const confirmRemoval = async () => {
    setRemovedId(undefined);
    const isRemoved = removedId && (await remove(removedId));
    if (isRemoved) toaster.positive(formatMessage({ id: 'removeFavoriteSucess' }));
    else toaster.negative(formatMessage({ id: 'itemFavoritedError' }));
  };

  if (!isAuthenticated) return <LoggedOutEmptyState />;
  if (!data && loading) {
    return (
      <CenteredRowContainer>
        <ProductCardListSkeleton hasFooter />
        <ProductCardListSkeleton hasFooter />
      </CenteredRowContainer>
    );
  }
  if (!data && error) return <ErrorState onRefresh={() => void refetch().catch(() => undefined)} />;
  const favorites = (data?.userFavorites?.favorites ?? []).filter(
    ({ entries }) => keepReorderable((entries ?? []) as GatewayLine[]).length > 0,
  );
  if (favorites.length === 0) return <NoFavoritesEmptyState />;
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={ROOM_FOR_VIEW_CART}>
      <CenteredRowContainer>
        <VStack gap="$4" p="$4">
          {favorites.map((favorite) => (
            <FavoriteCard
              key={favorite.favoriteId}
              favorite={favorite}
              onAdd={(entry) => void addToCart(entry, 'favorites')}
              onEditFavorite={(id) => router.navigate(`${routes.favorites}/${id}/edit`)}
              onRemoveFavorite={setRemovedId}
            />
          ))}
        </VStack>
      </CenteredRowContainer>
      <ConfirmDialog
        showDialog={removedId !== undefined}
        heading={formatMessage({ id: 'removeFavorite' })}
        body={formatMessage({ id: 'removeFavoriteConfirm' })}
        confirmLabel={formatMessage({ id: 'remove' })}
        modalAppearanceEventMessage="Remove Favorite"
        onConfirm={() => void confirmRemoval()}
        onCancel={() => setRemovedId(undefined)}
        onDismiss={() => setRemovedId(undefined)}
      />
      {switchCartMethodDialog}
    </ScrollView>
  );
});
