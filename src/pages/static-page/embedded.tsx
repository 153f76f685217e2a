import { Box, Center } from '@/ruv/components/box';
import { useLocale } from '@/state/intl';
import { usePageManagerContext } from '@/state/page-manager';

import { NotFound } from '.';
import { RenderCurrentStaticPage } from './current-page';
import { LoadFailure } from './load-failure';
import { StaticPageSkeleton } from './skeleton';
import { useStaticPage } from './use-static-page';

interface Props {
  /** The page's path in the guest's language. */
  pathname: string;
  /** Fits the page to the screen that it stands in. */
  currentPageOverrideCss?: string;
}

/** A page as a part of another screen. */
export function StaticPageEmbedded({ pathname, currentPageOverrideCss }: Props) {
  const { language } = useLocale();
  const { routes, hasRoutes, routesLoading, loadRoutes } = usePageManagerContext();
  const path = pathname.replace('/', '');
  const route = routes.find(({ localePath }) => localePath?.[language]?.current === path);
  const { page, hasFailed, retry } = useStaticPage(route && { route, language });

  if (hasRoutes && !route) return <NotFound />;
  if (hasFailed) return <LoadFailure onRetry={retry} />;
  if (!hasRoutes && !routesLoading) return <LoadFailure onRetry={loadRoutes} />;
  if (!page) {
    return (
      <Center flex={1} width="full">
        <StaticPageSkeleton />
      </Center>
    );
  }
  return (
    <Box flex={1}>
      <RenderCurrentStaticPage currentPage={page} currentPageOverrideCss={currentPageOverrideCss} />
    </Box>
  );
}
