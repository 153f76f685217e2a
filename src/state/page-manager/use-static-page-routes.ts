import { useEffect } from 'react';

import { GetStaticPageRoutesQuery } from '@/remote/content/static-page-queries';
import type { StaticPageRoute } from '@/remote/content/static-page-types';
import { useLazySanityQuery } from '@/remote/content/use-sanity-query';
import type { LazyQueryHookOptions } from '@/remote/graphql/query-hooks';
import { withLazySimpleCache } from '@/remote/with-simple-cache';
import { updateStaticRoutes } from '@/state/amplitude/page-views';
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

export function useStaticPageRoutes(): PageManagerValue {
  const { language } = useLocale();
  const [run, { data, loading, called }] = useCachedRoutes();
  const routes = data?.allStaticPages ?? NO_ROUTES;

  useEffect(() => void run(), [run, language]);
  useEffect(() => updateStaticRoutes(routes), [routes]);

  const loadRoutes = useStableCallback(() => void run());
  return useMemoAll({
    routes,
    hasRoutes: data !== undefined,
    routesLoading: loading || !called,
    loadRoutes,
  });
}
