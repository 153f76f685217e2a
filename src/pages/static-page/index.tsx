import { Redirect, router, useGlobalSearchParams, usePathname, type Href } from 'expo-router';
import { useEffect, useEffectEvent, type ReactNode } from 'react';

import { CardModal } from '@/components/card-modal';
import { LayoutContainer } from '@/components/layout-container';
import { LoyaltyLoader } from '@/components/loaders/loading-animation';
import { AnchorContextProvider } from '@/components/rich-text/anchors';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useLocale } from '@/state/intl';
import { usePageManagerContext } from '@/state/page-manager';
import { PROD_DEFAULT_LANGUAGE } from '@/utils/intl/locales';
import { logger } from '@/utils/logger';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';
import { routes as appRoutes } from '@/utils/routing/routes';

import { findRoute, trimSlashes } from './find-route';
import { usePage } from './use-page';
import { WidgetList } from './widget-list';

const Frame = ({ children }: { children: ReactNode }) => (
  <CardModal isFullScreen alwaysShowHeader invertHeaderColor noDesktopWebMaxWidth>
    {children}
  </CardModal>
);

/** Notes the path that leads nowhere, and goes home. */
function NotFound() {
  const attemptedPathname = usePathname();
  useRumPageView('not-found', 'Not Found');
  const leave = useEffectEvent(() => {
    logEvent(CustomEventNames.PAGE_NOT_FOUND, EventTypes.Other, { path: attemptedPathname });
    logger.warn({ message: '404 - Not Found, redirecting to home', attemptedPathname });
    router.dismissTo(appRoutes.base);
  });
  useEffect(() => leave(), []);
  return null;
}

function StaticPage() {
  const pathname = usePathname();
  const { lang } = useGlobalSearchParams<{ lang?: string }>();
  const { region } = useLocale();
  const { routes } = usePageManagerContext();
  const path = trimSlashes(pathname).toLowerCase();
  const match = findRoute(routes, path, PROD_DEFAULT_LANGUAGE[region], lang);
  const page = usePage(match);

  if (!match) return <NotFound />;
  if (page?.redirectUrl?.locale) return <Redirect href={page.redirectUrl.locale as Href} />;
  return (
    <Frame>
      {page ? (
        <AnchorContextProvider>
          <LayoutContainer>
            <WidgetList page={page} />
          </LayoutContainer>
        </AnchorContextProvider>
      ) : (
        <LoyaltyLoader />
      )}
    </Frame>
  );
}

/** Finds the page of the content service that a path means, and shows it. */
export function StaticPageContainer() {
  const { loadRoutes, loadRoutesHasBeenCalled, routesLoading } = usePageManagerContext();
  useEffect(() => {
    if (!loadRoutesHasBeenCalled) loadRoutes();
  }, [loadRoutes, loadRoutesHasBeenCalled]);

  if (loadRoutesHasBeenCalled && !routesLoading) return <StaticPage />;
  return (
    <Frame>
      <LoyaltyLoader />
    </Frame>
  );
}
