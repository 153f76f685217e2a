import { useState } from 'react';

import { AnchorContextProvider } from '@/components/rich-text/anchors';
import type { StaticPage } from '@/remote/content/static-page-types';
import { Box } from '@/ruv/components/box';

import { PageHtml } from './page-html';
import { PageRow } from './page-row';
import { WidgetList } from './widget-list';
import { FixedCallToActionWidget } from './widgets/fixed-call-to-action';

const NONE: [] = [];

interface Props {
  currentPage: StaticPage;
  /** Comes after the page's own style sheet. */
  currentPageOverrideCss?: string;
}

/**
 * A page as guests read it: its own HTML first, then its widgets. A call to action that stays in
 * sight leaves room for the HTML alone.
 */
export function RenderCurrentStaticPage({ currentPage, currentPageOverrideCss = '' }: Props) {
  const { widgets, pageHtml } = currentPage;
  const callToAction = widgets?.find((widget) => widget._type === 'fixedCallToActionWidget');
  const isBox = !widgets || callToAction !== undefined;
  const [hasLoaded, setHasLoaded] = useState(false);
  const isLoading = Boolean(pageHtml?.code) && !hasLoaded;
  const html = pageHtml?.code ? (
    <PageHtml
      page={currentPage}
      overrideCss={currentPageOverrideCss}
      isFilling={isBox}
      isLoading={isLoading}
      onLoad={() => setHasLoaded(true)}
    />
  ) : null;

  if (isBox) {
    return (
      <Box flex={1}>
        {html}
        {callToAction ? <FixedCallToActionWidget {...callToAction} /> : null}
      </Box>
    );
  }
  return (
    <AnchorContextProvider>
      <WidgetList
        // Until the HTML has its height, they would stand where they can't stay.
        widgets={isLoading ? NONE : widgets}
        header={html}
        renderWidget={(widget) => <PageRow widget={widget} page={currentPage} />}
      />
    </AnchorContextProvider>
  );
}
