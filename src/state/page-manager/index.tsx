import { createContext, lazy, Suspense, useContext, useDeferredValue, useState } from 'react';
import type { ReactNode } from 'react';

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

const NOTHING_LOADED: PageManagerValue = {
  routes: [],
  routesLoading: false,
  loadRoutes: noop,
  loadRoutesHasBeenCalled: false,
  currentPage: undefined,
  currentPageLoading: false,
  retrieveStaticPageById: noop,
};

const PageManagerContext = createContext(NOTHING_LOADED);
export const usePageManagerContext = (): PageManagerValue => useContext(PageManagerContext);

const PageLoader = lazy(() => import('./page-loader'));

/** Knows the pages that the content service keeps, and holds the one that is being read. */
export function PageManagerProvider({ children }: { children: ReactNode }) {
  const [value, setValue] = useState(NOTHING_LOADED);
  // No first screen needs one of these pages.
  const isScreenShown = useDeferredValue(true, false);
  return (
    <PageManagerContext.Provider value={value}>
      {children}
      {isScreenShown ? (
        <Suspense>
          <PageLoader onChange={setValue} />
        </Suspense>
      ) : null}
    </PageManagerContext.Provider>
  );
}
