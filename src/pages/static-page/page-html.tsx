import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { WebView } from '@/platform/web-view';
import type { StaticPage } from '@/remote/content/static-page-types';
import { openExternalLink } from '@/ruv/components/link-base';
import { Box } from '@/ruv/components/box';
import { primitive } from '@/ruv/themes/zu/primitives';
import { getSiteAddress, toContentLink } from '@/utils/routing/content-link';
import { useOwnPath } from '@/utils/routing/use-own-path';

import { StaticPageSkeleton } from './skeleton';
import { staticPageTheme } from './theme';

const FINISHED_LOADING = 'FINISHED_LOADING';

/** Long pages that some devices leave blank when their graphics draw them. */
const SOFTWARE_DRAWN_PATHS = [
  '/delivery-terms',
  '/offer-terms',
  '/terms-of-service',
  '/privacy-policy',
  '/text-terms',
  '/trademarks',
  '/about-zu',
  '/nutrition-explorer',
  '/terms',
  '/faq',
  '/accessibility',
  '/tamselprog',
];

/** Tells how high the page is, at once and whenever that changes: pictures come late. */
const REPORT_HEIGHT = `(function () {
  var page = document.querySelector('.static-page') || document.body;
  function post(text) { window.ReactNativeWebView.postMessage(String(text)); }
  function tell() { post(Math.ceil(page.getBoundingClientRect().height)); }
  new ResizeObserver(tell).observe(page);
  tell();
  post('${FINISHED_LOADING}');
})()`;

const createDocument = ({ pageHtml, pageCSS }: StaticPage, overrideCss: string) =>
  `<!doctype html><html><head>
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<meta http-equiv="Content-Security-Policy" content="default-src https: data: 'unsafe-inline'">
<style>
html, body { width: 100%; height: 100%; margin: 0; box-sizing: border-box; font-family: sans-serif; background: ${primitive.zu.$mayoEggWhite}; }
.static-page { display: flow-root; color: ${Styles.color.black}; background: ${staticPageTheme.backgroundColor}; }
${pageCSS?.code ?? ''}
${overrideCss}
</style></head><body><div class="static-page">${pageHtml?.code ?? ''}</div></body></html>`;

/** The app's own pages open in the app, pages from elsewhere in the view. */
function follow(address: string): boolean {
  const target = toContentLink(address);
  if (target?.startsWith('https:')) return true;
  if (target?.startsWith('/')) router.navigate(target);
  else if (target) openExternalLink(target);
  return false;
}

interface Props {
  page: StaticPage;
  overrideCss: string;
  /** Fills the place that it has and scrolls in it; otherwise it is as high as what it shows. */
  isFilling: boolean;
  isLoading: boolean;
  onLoad: () => void;
}

/** A page's own HTML. */
export function PageHtml({ page, overrideCss, isFilling, isLoading, onLoad }: Props) {
  const path = useOwnPath();
  const [height, setHeight] = useState(0);

  const receive = (text: string) => {
    if (text === FINISHED_LOADING) onLoad();
    else if (/^\d+$/.test(text)) setHeight(Number(text));
  };
  return (
    <Box flex={isFilling ? 1 : undefined} width="full" overflow={isFilling ? 'hidden' : undefined}>
      <WebView
        title={page.title ?? ''}
        html={createDocument(page, overrideCss)}
        baseUrl={getSiteAddress()}
        script={REPORT_HEIGHT}
        onMessage={receive}
        onFollow={follow}
        isScrollable={isFilling}
        // What is higher than the screen, Android doesn't draw at all in software.
        isDrawnInSoftware={isFilling && SOFTWARE_DRAWN_PATHS.includes(path)}
        // Fully opaque, a high view can crash Android's drawing.
        style={isFilling ? { flex: 1 } : { height: Math.max(height, 1), opacity: 0.99 }}
      />
      {/* Over the view, which is in its place already. */}
      {isLoading ? (
        <Box bg="token.background-default" style={styles.skeleton}>
          <StaticPageSkeleton />
        </Box>
      ) : null}
    </Box>
  );
}

const styles = StyleSheet.create({ skeleton: { position: 'absolute', top: 0, left: 0, right: 0 } });
