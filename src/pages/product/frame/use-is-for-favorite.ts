import { useFavoritesContext } from '@/state/favorites/context';
import { stringToBool } from '@/utils/routing/string-to-bool';
import { useRoute } from '@/utils/routing/use-route';

/** Whether the product goes to the favourite being edited. A line of the cart stays in the cart. */
export function useIsForFavorite(): boolean {
  const { params } = useRoute<Record<'cartIdEditing' | 'isFavorite', string>>();
  const { tempFavorite } = useFavoritesContext();
  const isLineOfCart = Boolean(params.cartIdEditing) && !stringToBool(params.isFavorite);
  return tempFavorite !== null && !isLineOfCart;
}
