import { createLateProvider } from '@/utils/create-late-provider';
import { createStrictContext } from '@/utils/create-strict-context';

import { NOTHING_LOADED, type PageManagerValue } from './value';
import { useStaticPageRoutes } from './use-static-page-routes';

export const [PageManagerContext, usePageManagerContext] =
  createStrictContext<PageManagerValue>('PageManagerContext');

/** Knows the paths of the pages that the content service keeps. */
export const PageManagerProvider = createLateProvider(PageManagerContext, NOTHING_LOADED, () =>
  useStaticPageRoutes(),
);
