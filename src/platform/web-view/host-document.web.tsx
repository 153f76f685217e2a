import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import type { HostDocumentProps } from './types';

const DOCTYPE = '<!doctype html>';

/** What the phone's web view gives to its pages; here the page within doesn't get it. */
const BRIDGE = `<script>
window.ReactNativeWebView = {
  postMessage: function (text) { parent.postMessage({ text: text }, '*'); }
};
</script>`;

const FRAME = { border: 0, width: '100%', height: '100%', display: 'block' } as const;

type HostWindow = Window & { eval: (script: string) => void };

/**
 * The same in a browser: a frame. It shares the app's origin, or the page within would have none and
 * could not be told from others. Links that leave the page open beside the app by themselves.
 */
export function HostDocument({
  title,
  testID,
  style,
  html,
  handle,
  onLoadEnd,
  onMessage,
}: HostDocumentProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(
    handle,
    () => ({ run: (script) => (frame.current?.contentWindow as HostWindow | null)?.eval(script) }),
    [],
  );

  const receive = useEffectEvent(({ source, data }: MessageEvent<{ text?: unknown } | null>) => {
    if (!source || source !== frame.current?.contentWindow) return;
    if (typeof data?.text === 'string') onMessage(data.text);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  return (
    <View style={style} testID={testID}>
      <iframe
        ref={frame}
        title={title}
        style={FRAME}
        sandbox="allow-scripts allow-same-origin allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox"
        allow="autoplay; fullscreen; clipboard-write"
        srcDoc={html.replace(DOCTYPE, (start) => start + BRIDGE)}
        onLoad={onLoadEnd}
      />
    </View>
  );
}
