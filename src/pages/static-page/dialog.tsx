import { router } from 'expo-router';
import { memo, type ReactElement } from 'react';

import { Dialog } from '@/components/dialog';
import { LoadingIndicator } from '@/components/loaders/loading-indicator';
import { AnchorContextProvider } from '@/components/rich-text/anchors';
import { InAppLinkContext } from '@/components/rich-text/link';
import type { StaticPage, StaticPageWidget } from '@/remote/content/static-page-types';
import { Box } from '@/ruv/components/box';
import { useLocale } from '@/state/intl';
import { usePageManagerContext } from '@/state/page-manager';
import { useUIContext } from '@/state/ui';
import { PROD_DEFAULT_LANGUAGE } from '@/utils/intl/locales';

import { findRoute, trimSlashes } from './find-route';
import { LoadFailure } from './load-failure';
import { useStaticPage } from './use-static-page';
import { WidgetList } from './widget-list';
import { AnchorLinksWidget, AnchorWidget } from './widgets/anchors';
import { ImageWidget } from './widgets/image';
import { TextWidget } from './widgets/text';

/** What there is room for beside a form: texts, pictures and the way to them. */
function renderWidget(widget: StaticPageWidget, page: StaticPage): ReactElement | null {
  switch (widget._type) {
    case 'anchorWidget':
      return <AnchorWidget id={widget.anchorName?.locale ?? ''} />;
    case 'anchorLinksWidget':
      return <AnchorLinksWidget widgets={page.widgets ?? []} />;
    case 'imageWidget':
      return <ImageWidget {...widget} />;
    case 'localeBlockTextWidget':
      return <TextWidget widget={widget} pageSlug={page.path?.current} />;
    default:
      return null;
  }
}

/** Shows a page over the current screen, so that a guest can read it without leaving a form. */
export const DialogStaticPage = memo(function DialogStaticPage() {
  const { dialogStaticPageState, setDialogStaticPageState } = useUIContext();
  const { region } = useLocale();
  const { routes, routesLoading, loadRoutes } = usePageManagerContext();
  const { isOpen, page: path } = dialogStaticPageState;
  const match = findRoute(routes, trimSlashes(path), PROD_DEFAULT_LANGUAGE[region]);
  // A closed dialog must not hold the app in its page's language.
  const { page, hasFailed, retry } = useStaticPage(isOpen ? match : undefined);
  const title = match?.route.localeTitle?.locale ?? match?.route.title;

  const openPath = (target: string) => {
    const [targetPath = ''] = target.split(/[?#]/);
    const isPage = findRoute(routes, trimSlashes(targetPath)) !== undefined;
    setDialogStaticPageState({ isOpen: isPage, page: isPage ? targetPath : path });
    if (!isPage) router.navigate(target);
  };

  const getBody = () => {
    if (page) {
      return (
        <WidgetList
          widgets={page.widgets ?? []}
          renderWidget={(widget) => renderWidget(widget, page)}
        />
      );
    }
    if (hasFailed) return <LoadFailure onRetry={retry} />;
    if (!match && !routesLoading) return <LoadFailure onRetry={loadRoutes} />;
    return (
      <Box height="200px">
        <LoadingIndicator />
      </Box>
    );
  };
  return (
    <AnchorContextProvider key={path}>
      <InAppLinkContext value={openPath}>
        <Dialog
          showDialog={isOpen}
          onDismiss={() => setDialogStaticPageState({ isOpen: false, page: path })}
          heading={title}
          aria-label={title ?? undefined}
          modalAppearanceEventMessage={title ?? undefined}
          showCloseButton
          closeButtonLabelId="okay"
          bodyComponent={getBody()}
        />
      </InAppLinkContext>
    </AnchorContextProvider>
  );
});
