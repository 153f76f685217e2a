import { useEffect } from 'react';

import { useStaticNutritionPageQuery } from '@/generated/sanity-graphql';
import { GetStaticPageQuery } from '@/remote/content/static-page-queries';
import type { StaticPage } from '@/remote/content/static-page-types';
import { useSanityQuery } from '@/remote/content/use-sanity-query';
import { useErrorContext } from '@/state/errors';
import { useLocale } from '@/state/intl';
import { noop } from '@/utils/noop';
import { routes } from '@/utils/routing/routes';

import { trimSlashes, type RouteMatch } from './find-route';

const NUTRITION_PATH = trimSlashes(routes.nutritionExplorer);

/** An app in a language that the page doesn't have goes over to the page's. */
function usePageLanguage({ route, language: pageLanguage }: Partial<RouteMatch>) {
  const { language, region, setCurrentLocale } = useLocale();
  useEffect(() => {
    if (!route || !pageLanguage) return;
    const isInLanguage = pageLanguage === language || route.localePath?.[language]?.current;
    if (!isInLanguage) setCurrentLocale(pageLanguage, region);
  }, [route, pageLanguage, language, region, setCurrentLocale]);
}

/** Loads a page for one reader: another one beside it has a page of its own. */
export function useStaticPage(match: RouteMatch | undefined) {
  const { setSanityDataRef } = useErrorContext();
  usePageLanguage(match ?? {});

  const id = match?.route._id ?? '';
  const isNutrition = match?.route.path?.current === NUTRITION_PATH;
  const options = { variables: { id }, notifyOnNetworkStatusChange: true };
  const usual = useSanityQuery(GetStaticPageQuery, { ...options, skip: !id || isNutrition });
  // It holds the whole menu, which would take the cache apart for nothing.
  const nutrition = useStaticNutritionPageQuery({
    ...options,
    fetchPolicy: 'no-cache',
    skip: !isNutrition,
  });
  const { data, loading, error, refetch } = isNutrition ? nutrition : usual;
  const page = data?.StaticPage as StaticPage | null | undefined;

  useEffect(() => {
    if (page) setSanityDataRef({ ...page });
  }, [page, setSanityDataRef]);

  return {
    page: page ?? undefined,
    hasFailed: !page && !loading && Boolean(error ?? data),
    retry: () => void refetch().catch(noop),
  };
}
