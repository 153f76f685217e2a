import { useApolloClient } from '@apollo/client/react';
import { useRouter } from 'expo-router';
import { useEffect, useState } from 'react';

import { HydrateCartDocument, type FavoriteFragment } from '@/generated/graphql-gateway';
import { useAuthContext } from '@/state/auth';
import type { CartEntry, MinimalCartEntry, MinimalCartPart } from '@/state/cart/cart-entry';
import { remappedCartForBackEnd } from '@/state/cart/gateway-input';
import { hydrateAndReturnEntries } from '@/state/cart/hydration/hydrate';
import { mapBackendToFrontend } from '@/state/cart/hydration/map-backend-to-frontend';
import type { GatewayLine } from '@/state/cart/hydration/merge';
import { useFormatMessage } from '@/state/intl/format-message';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { toaster } from '@/state/ui/toaster';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { routes } from '@/utils/routing/routes';

import { start, type FavoritesContextValue } from './context';
import { removeEntry, upsertEntry, type FavoriteDraft } from './draft';

interface Editing {
  tempFavorite: FavoriteDraft | null;
  isPendingSave: boolean;
  currentCartEntry?: CartEntry;
}
const NOTHING: Editing = { tempFavorite: null, isPendingSave: false };

const editorOf = ({ favoriteId }: Pick<FavoriteFragment, 'favoriteId'>) =>
  `${routes.favorites}/${favoriteId}/edit`;

export function useEditedFavorite(): FavoritesContextValue {
  const router = useRouter();
  const client = useApolloClient();
  const { isAuthenticated } = useAuthContext();
  const { store } = useStoreContext();
  const { serviceMode } = useServiceModeContext();
  const formatMessage = useFormatMessage();
  const [editing, setEditing] = useState(NOTHING);
  const [isTakingProduct, setIsTakingProduct] = useState(false);

  // It goes with its guest.
  if (!isAuthenticated && editing !== NOTHING) setEditing(NOTHING);

  const change = (edit: (draft: FavoriteDraft) => FavoriteDraft) =>
    setEditing((held) =>
      held.tempFavorite
        ? { ...held, tempFavorite: edit(held.tempFavorite), isPendingSave: true }
        : held,
    );

  const editFavorite = useStableCallback(
    ({ cartEntries }: { cartEntries: readonly CartEntry[] }) => {
      const { tempFavorite } = editing;
      if (!tempFavorite || cartEntries.length === 0) return;
      for (const line of remappedCartForBackEnd(cartEntries)) {
        change((draft) => upsertEntry(draft, line as GatewayLine));
      }
      // Back to the editor beneath the product page, or to a new one when the guest came by the menu.
      router.dismissTo(editorOf(tempFavorite));
    },
  );

  const editFavoriteOneMenuAdapter = useStableCallback(
    async ({ minimalCartEntries }: { minimalCartEntries: readonly MinimalCartPart[] }) => {
      if (!store.number || !serviceMode || isTakingProduct) return;
      setIsTakingProduct(true);
      const cartEntries = await hydrateAndReturnEntries({
        cartEntries: minimalCartEntries as readonly MinimalCartEntry[],
        storeId: store.number,
        serviceMode,
        hydrateCart: ({ variables }) =>
          client.mutate({ mutation: HydrateCartDocument, variables, fetchPolicy: 'no-cache' }),
      });
      setIsTakingProduct(false);
      if (cartEntries?.length) editFavorite({ cartEntries });
      else toaster.negative(formatMessage({ id: 'itemFavoritedError' }));
    },
  );

  const value: FavoritesContextValue = useMemoAll({
    ...editing,
    isTakingProduct,
    editFavorite,
    editFavoriteOneMenuAdapter,
    cancelEditing: useStableCallback(() => setEditing(NOTHING)),
    setCurrentEditingFavorite: useStableCallback((favorite: FavoriteFragment) =>
      setEditing((held) =>
        held.tempFavorite?.favoriteId === favorite.favoriteId
          ? held
          : {
              ...NOTHING,
              tempFavorite: { ...favorite, entries: (favorite.entries ?? []) as GatewayLine[] },
            },
      ),
    ),
    editName: useStableCallback((name: string) => change((draft) => ({ ...draft, name }))),
    removeEntry: useStableCallback((lineId: string) =>
      change((draft) => removeEntry(draft, lineId)),
    ),
    editEntry: useStableCallback((line: GatewayLine) => {
      const currentCartEntry = { ...mapBackendToFrontend(line), cartId: line.lineId };
      setEditing((held) => ({ ...held, currentCartEntry }));
      const product = `${routes.menu}/${(line.type ?? '').toLowerCase()}/${line.sanityId}`;
      const query = `isEdit=true&cartIdEditing=${line.lineId}&isFavorite=true`;
      router.push(`${product}?${query}`);
    }),
  });
  useEffect(() => start(value), [value]);
  return value;
}
