import { useEffect } from 'react';

import { useLocale } from '@/state/intl';
import { usePageManagerContext } from '@/state/page-manager';

import type { RouteMatch } from './find-route';

/**
 * Loads the page and gives it once it is there. An app in a language that the page doesn't have
 * goes over to the page's.
 */
export function usePage(
  { route, language: pageLanguage }: Partial<RouteMatch> = {},
  { isRead = true } = {},
) {
  const { currentPage, currentPageLoading, retrieveStaticPageById } = usePageManagerContext();
  const { language, region, setCurrentLocale } = useLocale();

  useEffect(() => {
    if (!isRead || !route || !pageLanguage) return;
    const isInLanguage = pageLanguage === language || route.localePath?.[language]?.current;
    if (!isInLanguage) setCurrentLocale(pageLanguage, region);
    retrieveStaticPageById(route._id);
  }, [isRead, route, pageLanguage, language, region, setCurrentLocale, retrieveStaticPageById]);

  return currentPage?._id === route?._id && !currentPageLoading ? currentPage : undefined;
}
