import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';

import type { HostDocumentProps } from './types';
import { useSecondLife } from './use-second-life';

/**
 * The view loads what a link names if the app is too busy to refuse it in time, and what the app says
 * to its own document isn't for that one. Ours has no address on the web.
 */
const onlyInOurs = (script: string): string =>
  `if (location.protocol !== 'https:' && location.protocol !== 'http:') { ${script} } true;`;

/** Shows a document of ours with a page from elsewhere in it. */
export function HostDocument({
  title,
  testID,
  style,
  html,
  handle,
  isDebuggable,
  onLoadEnd,
  onMessage,
  onFollow,
}: HostDocumentProps) {
  const view = useRef<WebView>(null);
  const { life, onRenderProcessGone } = useSecondLife();
  useImperativeHandle(
    handle,
    () => ({ run: (script) => view.current?.injectJavaScript(onlyInOurs(script)) }),
    [],
  );
  return (
    <WebView
      key={life}
      ref={view}
      accessibilityLabel={title}
      testID={testID}
      style={style}
      source={{ html, baseUrl: 'about:blank' }}
      // The view would hand every other address to the system unasked.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        if (isTopFrame === false || url.startsWith('about:')) return true;
        onFollow(url);
        return false;
      }}
      onOpenWindow={({ nativeEvent }) => onFollow(nativeEvent.targetUrl)}
      onLoadEnd={onLoadEnd}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      onRenderProcessGone={onRenderProcessGone}
      scalesPageToFit={false}
      scrollEnabled={false}
      bounces={false}
      overScrollMode="never"
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      webviewDebuggingEnabled={isDebuggable}
    />
  );
}
