import { useRestaurantMenu } from '@/state/menu/restaurant-menu';

import type { CartEntry } from './cart-entry';

/** Puts the chosen restaurant's prices on lines; prices that still hold leave a line as it is. */
export function useRepriceCartEntries(): (entries: CartEntry[]) => CartEntry[] {
  const { reprice } = useRestaurantMenu();
  return (entries) => reprice?.(entries) ?? entries;
}
