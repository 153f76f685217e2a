import { useEffect } from 'react';

import {
  useFeatureAppHomePageQuery,
  type FeatureAppHomePageQuery,
} from '@/generated/sanity-graphql';
import { withSimpleCache } from '@/remote/with-simple-cache';
import { useAuthContext } from '@/state/auth';
import { useErrorContext } from '@/state/errors';
import { noop } from '@/utils/noop';
import { routes } from '@/utils/routing/routes';
import { useRoute } from '@/utils/routing/use-route';

import { HERO_FALLBACK } from './page-parts';
import {
  useFeatureHomePageComponents,
  useRefetchFailedOnFocus,
} from './use-feature-home-page-components';

const useFeatureHomePageQuery = withSimpleCache(useFeatureAppHomePageQuery);

/** What the home page consists of, which differs for guests who are signed in. */
export function processFeatureHomePage(
  data: FeatureAppHomePageQuery | undefined,
  isAuthenticated: boolean,
) {
  const page = data?.FeatureHomePage;
  return (isAuthenticated ? page?.authenticated : page?.unauthenticated) ?? null;
}

const NO_PARTS: [] = [];

/** The home page as far as it has arrived, with its parts in their order. */
export function useFeatureHomePage() {
  const { isAuthenticated, isSessionLoading } = useAuthContext();
  const { setSanityDataRef } = useErrorContext();
  const { pathname } = useRoute();
  // Until the session is read nobody counts as signed in. The guest's record may come later.
  const isGuestUnknown = isSessionLoading && !isAuthenticated;
  const answer = useFeatureHomePageQuery({
    variables: {
      featureHomePageId: 'feature-home-page-singleton',
      isUserAuthenticated: isAuthenticated,
    },
    skip: isGuestUnknown,
  });
  useRefetchFailedOnFocus(answer);

  const page = processFeatureHomePage(answer.data, isAuthenticated);
  const {
    featureHomePageComponents: parts,
    featureHomePageComponentsLoading,
    hasHeroFailed,
    refetchHeroes,
  } = useFeatureHomePageComponents(page?.components ?? NO_PARTS);
  const isPagePending = isGuestUnknown || (answer.loading && !page);
  // An answer without a page leaves the guest with nothing to press, too.
  const hasPageFailed = !page && !isPagePending;
  const hasFailed = hasPageFailed || hasHeroFailed;

  useEffect(() => {
    if (pathname === routes.base && page) setSanityDataRef({ ...page });
  }, [pathname, page, setSanityDataRef]);

  return {
    featureHomePageLoading: isPagePending || featureHomePageComponentsLoading,
    featureHomePage: { ...page, components: hasFailed ? [HERO_FALLBACK, ...parts] : parts },
    retry: () => void (hasPageFailed ? answer.refetch() : refetchHeroes()).catch(noop),
  };
}
