import { useState } from 'react';

import { ConfirmDialog } from '@/components/dialog/confirm-dialog';
import { FavoriteIcon } from '@/components/store/favorite/favorite-icon';
import { toaster } from '@/components/toaster';
import { IconButton } from '@/ruv/components/icon-button';
import { frontendToBackendCartEntryMap } from '@/state/cart/gateway-input';
import { mapBackendToFrontend } from '@/state/cart/hydration/map-backend-to-frontend';
import type { GatewayLine } from '@/state/cart/hydration/merge';
import { useSavedFavorite } from '@/state/favorites/use-saved-favorite';
import { useFormatMessage } from '@/state/intl/format-message';
import { isOfferType } from '@/state/order/unavailable-entries';

import { reportAddedToFavorites } from './events';
import { SaveFavoriteOrder } from './save-favorite-order';

interface Props {
  order: {
    tovarOrderId: string;
    cart: { cartEntries?: readonly (GatewayLine | null)[] | null };
  };
}

const linesOf = ({ cart }: Props['order']) =>
  (cart.cartEntries ?? []).filter((line) => line !== null);

function OrderHeart({ order }: Props) {
  const formatMessage = useFormatMessage();
  const { favorite, save, remove, isBusy } = useSavedFavorite(order.tovarOrderId);
  const [question, setQuestion] = useState<'name' | 'removal'>();
  const close = () => setQuestion(undefined);
  const tell = (isDone: boolean, id: 'saveFavoriteOrderSucess' | 'removeFavoriteSucess') =>
    isDone
      ? toaster.positive(formatMessage({ id }))
      : toaster.negative(formatMessage({ id: 'itemFavoritedError' }));

  const add = async (name: string) => {
    close();
    const entries = linesOf(order).map((line) =>
      frontendToBackendCartEntryMap(mapBackendToFrontend(line)),
    );
    const isSaved = await save({ entries, name });
    tell(isSaved, 'saveFavoriteOrderSucess');
    if (isSaved) reportAddedToFavorites();
  };
  const drop = async () => {
    close();
    if (favorite) tell(Boolean(await remove(favorite._id)), 'removeFavoriteSucess');
  };

  return (
    <>
      <IconButton
        testID="favorite-order-button"
        minWidth="48px"
        minHeight="48px"
        aria-label={formatMessage({ id: favorite ? 'removeFavorite' : 'addFavorite' })}
        isDisabled={isBusy}
        icon={<FavoriteIcon isFavorite={Boolean(favorite)} loading={isBusy} />}
        onPress={() => setQuestion(favorite ? 'removal' : 'name')}
      />
      {question === 'name' ? (
        <SaveFavoriteOrder onSave={(name) => void add(name)} onDismiss={close} />
      ) : null}
      <ConfirmDialog
        showDialog={question === 'removal'}
        heading={formatMessage({ id: 'removeFavorite' })}
        body={formatMessage({ id: 'removeFavoriteConfirm' })}
        confirmLabel={formatMessage({ id: 'remove' })}
        modalAppearanceEventMessage="Delete Favorite Order"
        onConfirm={() => void drop()}
        onCancel={close}
        onDismiss={close}
      />
    </>
  );
}

/** The heart on an earlier order. One with an offer can't be had again as it was. */
export const FavoriteOrderButton = ({ order }: Props) =>
  linesOf(order).some(({ type }) => isOfferType(type ?? '')) ? null : <OrderHeart order={order} />;
