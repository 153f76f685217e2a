import type { StaticPageRoute } from '@/remote/content/static-page-types';
import { noop } from '@/utils/noop';

export interface PageManagerValue {
  /** Empty until the list has come. */
  routes: readonly StaticPageRoute[];
  /** Only a list that has come can tell that a path leads nowhere. */
  hasRoutes: boolean;
  routesLoading: boolean;
  /** Asks once more. */
  loadRoutes: () => void;
}

export const NOTHING_LOADED: PageManagerValue = {
  routes: [],
  hasRoutes: false,
  routesLoading: true,
  loadRoutes: noop,
};
