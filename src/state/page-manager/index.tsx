import { createContext, lazy, Suspense, useContext, useDeferredValue, useState } from 'react';
import type { ReactNode } from 'react';

import { NOTHING_LOADED, type PageManagerValue } from './value';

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
