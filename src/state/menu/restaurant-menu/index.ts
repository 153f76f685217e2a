import { useEnableUnifiedMenu } from '../use-enable-unified-menu';
import { useDocumentsRestaurantMenu } from './documents';
import type { RestaurantMenu } from './types';
import { useUnifiedRestaurantMenu } from './unified';

/**
 * The chosen restaurant's menu, in whichever generation. It is the same object while nothing of it
 * changes. This is the one place that picks: its readers don't ask which menu it is.
 */
export function useRestaurantMenu(): RestaurantMenu {
  const unified = useUnifiedRestaurantMenu();
  const documents = useDocumentsRestaurantMenu();
  return useEnableUnifiedMenu() ? unified : documents;
}
