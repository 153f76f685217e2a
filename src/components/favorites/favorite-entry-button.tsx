import { FavoriteIcon } from '@/components/store/favorite/favorite-icon';
import { toaster } from '@/components/toaster';
import { IconButton } from '@/ruv/components/icon-button';
import type { CartEntry } from '@/state/cart/cart-entry';
import { frontendToBackendCartEntryMap } from '@/state/cart/gateway-input';
import { mapBackendToFrontend } from '@/state/cart/hydration/map-backend-to-frontend';
import type { GatewayLine } from '@/state/cart/hydration/merge';
import { useSavedFavorite } from '@/state/favorites/use-saved-favorite';
import { useFormatMessage } from '@/state/intl/format-message';
import { getCartEntryRef } from '@/state/menu/menu-utils';
import { isOfferType } from '@/state/order/unavailable-entries';
import { hapticImpact, HapticsImpactStyle } from '@/utils/haptics';

import { reportFavoriteLine, reportHeart } from './events';

interface Props {
  cartEntry: CartEntry;
  disabled?: boolean;
}

function EntryHeart({ cartEntry, disabled = false }: Props) {
  const formatMessage = useFormatMessage();
  const { favorite, save, remove, isBusy } = useSavedFavorite(getCartEntryRef(cartEntry));

  const add = async () => {
    hapticImpact({ style: HapticsImpactStyle.Light });
    const entries = [frontendToBackendCartEntryMap(cartEntry)];
    if (!(await save({ entries, name: cartEntry.name }))) {
      return toaster.negative(formatMessage({ id: 'itemFavoritedError' }));
    }
    reportFavoriteLine(cartEntry);
    toaster.positive(formatMessage({ id: 'itemFavorited' }));
  };
  const drop = async (favoriteId: string) => {
    const removed = await remove(favoriteId);
    if (!removed) return toaster.negative(formatMessage({ id: 'itemFavoritedError' }));
    const lines = (removed.entries ?? []) as GatewayLine[];
    reportHeart(
      lines.map((line) => mapBackendToFrontend(line)),
      'Unfavorite',
    );
    toaster.positive(formatMessage({ id: 'removeFavoriteSucess' }));
  };

  return (
    <IconButton
      testID="favorite-entry-button"
      minWidth="48px"
      minHeight="48px"
      aria-label={`${formatMessage({ id: favorite ? 'removeFavorite' : 'addFavorite' })} ${cartEntry.name}`}
      isDisabled={disabled || isBusy}
      icon={<FavoriteIcon isFavorite={Boolean(favorite)} disabled={disabled} loading={isBusy} />}
      onPress={() => void (favorite ? drop(favorite._id) : add())}
    />
  );
}

/** The heart on a line of the cart or of an earlier order. What an offer brought has none. */
export const FavoriteEntryButton = (props: Props) =>
  isOfferType(props.cartEntry.type) ? null : <EntryHeart {...props} />;
