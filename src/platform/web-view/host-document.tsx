import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';

import type { HostDocumentProps } from './types';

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
  useImperativeHandle(
    handle,
    () => ({ run: (script) => view.current?.injectJavaScript(`${script}; true;`) }),
    [],
  );
  return (
    <WebView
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
