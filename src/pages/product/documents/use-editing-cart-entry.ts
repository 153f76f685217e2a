import { useIsEditCartEnabled } from '@/pages/cart/lines/use-is-edit-cart-enabled';
import type { CartEntry } from '@/state/cart/cart-entry';
import { useFavoritesContext } from '@/state/favorites/context';
import { selectors, useAppSelector } from '@/state/global-state';

import { useProductRoute } from './flow/use-product-wizard-flow';

/** The line that the page was opened to change, of a favourite or of the cart. */
export function useEditingCartEntry(isOffer: boolean): CartEntry | undefined {
  const { isEdit, isFavorite, cartIdEditing } = useProductRoute();
  const { tempFavorite, currentCartEntry } = useFavoritesContext();
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const isEditable = useIsEditCartEnabled({ cartHasIncentive: isOffer });
  if (isFavorite && tempFavorite) return currentCartEntry;
  return isEditable && isEdit
    ? cartEntries.find(({ cartId }) => cartId === cartIdEditing)
    : undefined;
}
