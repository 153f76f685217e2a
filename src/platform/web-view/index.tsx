import { useEffect, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';

import { openUrl } from '@/platform/open-url';

import type { WebViewProps } from './types';
import { useSecondLife } from './use-second-life';

const isOwn = (address: string) => address.startsWith('about:') || address.startsWith('data:');

/** Links that no page stands behind: the phone's mail or telephone follows them. */
const isForOtherApp = (address: string) => /^(mailto|tel):/.test(address);

/** What a page from elsewhere may have opened outside the app. */
const isForSystem = (address: string) => /^https?:/.test(address) || isForOtherApp(address);

/** Shows a web page within the app. */
export function WebView({
  title,
  style,
  isScrollable = true,
  isPrivate = false,
  isDrawnInSoftware = false,
  script,
  laterScript,
  onMessage,
  ...page
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  const { life, onRenderProcessGone } = useSecondLife();
  useEffect(() => {
    if (laterScript) view.current?.injectJavaScript(`${laterScript}; true;`);
  }, [laterScript]);
  const { html, uri } = page;
  const mayLoad = (address: string) => {
    if (isOwn(address) || address === uri) return true;
    if (html === undefined) {
      if (isForOtherApp(address)) openUrl(address).catch(() => undefined);
      return address.startsWith('https:');
    }
    return address === page.baseUrl || page.onFollow(address);
  };
  return (
    <NativeWebView
      key={life}
      ref={view}
      accessibilityLabel={title}
      style={style}
      source={
        html === undefined
          ? { uri: page.uri, headers: page.referrer ? { Referer: page.referrer } : undefined }
          : { html, baseUrl: page.baseUrl }
      }
      // The view would hand every other address to the system unasked.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => isTopFrame === false || mayLoad(url)}
      // A link that asks for a window of its own comes here only.
      onOpenWindow={({ nativeEvent: { targetUrl } }) => {
        const isForOutside = html === undefined ? isForSystem(targetUrl) : page.onFollow(targetUrl);
        if (isForOutside) openUrl(targetUrl).catch(() => undefined);
      }}
      injectedJavaScript={script ? `${script}; ${laterScript ?? ''}; true;` : undefined}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onRenderProcessGone={onRenderProcessGone}
      incognito={isPrivate}
      domStorageEnabled={!isPrivate}
      scrollEnabled={isScrollable}
      // With it, a finger on the view scrolls nothing else: not the list that a whole page stands in.
      nestedScrollEnabled={isScrollable}
      allowsBackForwardNavigationGestures={false}
      androidLayerType={isDrawnInSoftware ? 'software' : 'none'}
    />
  );
}
