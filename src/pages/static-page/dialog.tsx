import { memo } from 'react';

import { Dialog } from '@/components/dialog';
import { LoadingIndicator } from '@/components/loaders/loading-indicator';
import { AnchorContextProvider } from '@/components/rich-text/anchors';
import { Box } from '@/ruv/components/box';
import { useLocale } from '@/state/intl';
import { usePageManagerContext } from '@/state/page-manager';
import { useUIContext } from '@/state/ui';
import { PROD_DEFAULT_LANGUAGE } from '@/utils/intl/locales';

import { findRoute, trimSlashes } from './find-route';
import { usePage } from './use-page';
import { WidgetList } from './widget-list';

/** Shows a page over the current screen, so that a guest can read it without leaving a form. */
export const DialogStaticPage = memo(function DialogStaticPage() {
  const { dialogStaticPageState, setDialogStaticPageState } = useUIContext();
  const { region } = useLocale();
  const { routes } = usePageManagerContext();
  const { isOpen, page: path } = dialogStaticPageState;
  const match = findRoute(routes, trimSlashes(path), PROD_DEFAULT_LANGUAGE[region]);
  // A closed dialog must not hold the app in its page's language.
  const page = usePage(match, { isRead: isOpen });
  const title = page ? (match?.route.localeTitle?.locale ?? page.title) : undefined;

  return (
    <AnchorContextProvider>
      <Dialog
        showDialog={isOpen}
        onDismiss={() => setDialogStaticPageState({ isOpen: false, page: path })}
        heading={title}
        aria-label={title ?? undefined}
        showCloseButton
        closeButtonLabelId="okay"
        bodyComponent={
          page ? (
            <WidgetList page={page} />
          ) : (
            <Box height="200px">
              <LoadingIndicator />
            </Box>
          )
        }
      />
    </AnchorContextProvider>
  );
});
