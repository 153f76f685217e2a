import { useFavoritesContext } from '@/state/favorites/context';
import { useMainMenuContext } from '@/state/menu/documents/main-menu-context';
import { stringToBool } from '@/utils/routing/string-to-bool';
import { useRoute } from '@/utils/routing/use-route';

type Params = Record<'cartIdEditing' | 'isFavorite' | 'menuObjectType' | 'rewardBenefitId', string>;

/**
 * Whether the product goes to the favourite being edited. A line of the cart stays in the cart, and
 * what an offer or a reward gives can only be had with an order.
 */
export function useIsForFavorite(): boolean {
  const { params } = useRoute<Params>();
  const { tempFavorite } = useFavoritesContext();
  const { isOffer } = useMainMenuContext();
  if (tempFavorite === null) return false;
  if (params.cartIdEditing) return stringToBool(params.isFavorite);
  // The unified menu's offers have addresses of their own, the older menu marks what one gives.
  const isOffered = isOffer || params.menuObjectType === 'offer';
  return !isOffered && !params.rewardBenefitId;
}
