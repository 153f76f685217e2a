import { useEffect } from 'react';

import { GetStaticPageQuery, GetStaticPageRoutesQuery } from '@/remote/content/static-page-queries';
import type { StaticPageRoute } from '@/remote/content/static-page-types';
import { useLazySanityQuery } from '@/remote/content/use-sanity-query';
import type { LazyQueryHookOptions } from '@/remote/graphql/query-hooks';
import { withLazySimpleCache } from '@/remote/with-simple-cache';
import { updateStaticRoutes } from '@/state/amplitude/page-views';
import { useErrorContext } from '@/state/errors';
import { useLocale } from '@/state/intl';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import type { PageManagerValue } from './value';

type RoutesAnswer = { allStaticPages: StaticPageRoute[] };

const useCachedRoutes = withLazySimpleCache(
  (options?: LazyQueryHookOptions<RoutesAnswer, Record<string, never>>) =>
    useLazySanityQuery(GetStaticPageRoutesQuery, options),
);
const NO_ROUTES: readonly StaticPageRoute[] = [];

function useStaticPageRoutes() {
  const { language } = useLocale();
  const [run, { data, loading, called }] = useCachedRoutes();
  const routes = data?.allStaticPages ?? NO_ROUTES;

  useEffect(() => void run(), [run, language]);
  useEffect(() => updateStaticRoutes(routes), [routes]);

  const loadRoutes = useStableCallback(() => {
    if (!called) void run({ allowFromCache: true });
  });
  return { routes, routesLoading: loading, loadRoutes, loadRoutesHasBeenCalled: called };
}

function useStaticPage() {
  const { setSanityDataRef } = useErrorContext();
  const [run, { data, loading }] = useLazySanityQuery(GetStaticPageQuery);
  const currentPage = data?.StaticPage ?? undefined;

  useEffect(() => {
    if (currentPage) setSanityDataRef({ ...currentPage });
  }, [currentPage, setSanityDataRef]);

  const retrieveStaticPageById = useStableCallback((id: string) => void run({ variables: { id } }));
  return { currentPage, currentPageLoading: loading, retrieveStaticPageById };
}

export const usePageManager = (): PageManagerValue =>
  useMemoAll({ ...useStaticPageRoutes(), ...useStaticPage() });
