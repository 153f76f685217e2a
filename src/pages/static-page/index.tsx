import { Redirect, router, useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent, type ReactNode } from 'react';

import { CardModal } from '@/components/card-modal';
import { LoyaltyLoader } from '@/components/loaders/loading-animation';
import { openExternalLink } from '@/ruv/components/link-base';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useLocale } from '@/state/intl';
import { usePageManagerContext } from '@/state/page-manager';
import { PROD_DEFAULT_LANGUAGE } from '@/utils/intl/locales';
import { logger } from '@/utils/logger';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';
import { goBackOrHome } from '@/utils/routing/go-back-or-home';
import { routes as appRoutes } from '@/utils/routing/routes';
import { useOwnPath } from '@/utils/routing/use-own-path';

import { RenderCurrentStaticPage } from './current-page';
import { findRoute, followRedirects, trimSlashes, type RouteMatch } from './find-route';
import { LoadFailure } from './load-failure';
import { StaticPageSkeleton } from './skeleton';
import { useStaticPage } from './use-static-page';

const Frame = ({ title, children }: { title?: string | null; children: ReactNode }) => (
  <CardModal
    isFullScreen
    alwaysShowHeader
    invertHeaderColor
    noDesktopWebMaxWidth
    helmetTitle={title ?? undefined}
  >
    {children}
  </CardModal>
);

/** Notes the path that leads nowhere, and goes home. */
export function NotFound() {
  const attemptedPathname = useOwnPath();
  useRumPageView('not-found', 'Not Found');
  const leave = useEffectEvent(() => {
    logEvent(CustomEventNames.PAGE_NOT_FOUND, EventTypes.Other, { path: attemptedPathname });
    logger.warn({ message: '404 - Not Found, redirecting to home', attemptedPathname });
    router.dismissTo(appRoutes.base);
  });
  useEffect(() => leave(), []);
  return null;
}

/** Leaves the page that was only a way to somewhere else. */
function Forward({ target }: { target: string }) {
  const isOutside = !target.startsWith('/');
  useEffect(() => {
    if (!isOutside) return;
    openExternalLink(target);
    goBackOrHome();
  }, [isOutside, target]);
  return isOutside ? null : <Redirect href={target} />;
}

function LoadedPage({ match }: { match: RouteMatch }) {
  const { page, hasFailed, retry } = useStaticPage(match);
  const { localeTitle, title } = match.route;
  return (
    <Frame title={localeTitle?.locale ?? title}>
      {hasFailed ? <LoadFailure onRetry={retry} /> : null}
      {page ? <RenderCurrentStaticPage currentPage={page} /> : null}
      {page || hasFailed ? null : <StaticPageSkeleton />}
    </Frame>
  );
}

function StaticPage() {
  const path = trimSlashes(useOwnPath()).toLowerCase();
  const { lang } = useLocalSearchParams<{ lang?: string }>();
  const { region } = useLocale();
  const { routes } = usePageManagerContext();
  const match = findRoute(routes, path, PROD_DEFAULT_LANGUAGE[region], lang);
  if (!match) return <NotFound />;
  const target = followRedirects(routes, match.route);
  return target ? <Forward target={target} /> : <LoadedPage match={match} />;
}

/** Finds the page of the content service that a path means, and shows it. */
export function StaticPageContainer() {
  const { hasRoutes, routesLoading, loadRoutes } = usePageManagerContext();
  if (hasRoutes) return <StaticPage />;
  return <Frame>{routesLoading ? <LoyaltyLoader /> : <LoadFailure onRetry={loadRoutes} />}</Frame>;
}
