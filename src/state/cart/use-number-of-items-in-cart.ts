import { useAppSelector } from '@/state/global-state';

import { countMeals } from './wanted-lines';

/** The units that the cart's buttons show, for who needs nothing else of the cart. */
export const useNumberOfItemsInCart = (): number =>
  useAppSelector(({ ordering }) => countMeals(ordering.cart));
