import { createContext, useContext, type ReactNode } from 'react';

/** Where a page of the content service lives, by language. */
export interface StaticPageRoute {
  path?: { current?: string | null } | null;
  localePath?: Partial<Record<string, { current?: string | null } | null>> | null;
}

interface PageManagerValue {
  routes: readonly StaticPageRoute[];
  routesLoading: boolean;
}

const PageManagerContext = createContext<PageManagerValue>({ routes: [], routesLoading: false });
export const usePageManager = (): PageManagerValue => useContext(PageManagerContext);

/** Holds the paths of the content service's pages. The pages are still to come. */
export function PageManagerProvider({ children }: { children: ReactNode }) {
  return children;
}
