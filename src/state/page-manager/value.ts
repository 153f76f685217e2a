import type { StaticPage, StaticPageRoute } from '@/remote/content/static-page-types';
import { noop } from '@/utils/noop';

export interface PageManagerValue {
  routes: readonly StaticPageRoute[];
  routesLoading: boolean;
  /** Asks for the routes unless they have been asked for. */
  loadRoutes: () => void;
  loadRoutesHasBeenCalled: boolean;
  /** The page that was retrieved last, for whoever asked. */
  currentPage: StaticPage | undefined;
  currentPageLoading: boolean;
  retrieveStaticPageById: (id: string) => void;
}

export const NOTHING_LOADED: PageManagerValue = {
  routes: [],
  routesLoading: false,
  loadRoutes: noop,
  loadRoutesHasBeenCalled: false,
  currentPage: undefined,
  currentPageLoading: false,
  retrieveStaticPageById: noop,
};
