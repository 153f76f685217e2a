import { selectors, useAppSelector } from '@/state/global-state';

/** The cart as the whole app knows it. */
export function useCart() {
  const entries = useAppSelector(selectors.ordering.selectCartEntries);
  const numberOfItemsInCart = entries.reduce((count, { quantity }) => count + (quantity ?? 1), 0);
  return { numberOfItemsInCart };
}
