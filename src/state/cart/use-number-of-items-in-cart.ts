import { useAppSelector } from '@/state/global-state';

import { countMeals } from './wanted-lines';

/** The units that the cart's buttons show, without the rest of the cart. */
export const useNumberOfItemsInCart = (): number =>
  useAppSelector(({ ordering }) => countMeals(ordering.cart));
