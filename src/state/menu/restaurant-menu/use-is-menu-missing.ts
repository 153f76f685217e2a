import { useStoreContext } from '@/state/store';

import { useRestaurantMenu } from '.';

/** The chosen restaurant's menu hasn't come, and comes no more unless it is asked for again. */
export function useIsMenuMissing(): boolean {
  const { isLoaded, isLoading } = useRestaurantMenu();
  const { isPosDataLoading } = useStoreContext();
  return !isLoaded && !isLoading && !isPosDataLoading;
}
