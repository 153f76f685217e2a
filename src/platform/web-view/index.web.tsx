import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';

import type { WebViewProps } from './types';

type Message = { text?: unknown; address?: unknown } | null;

/** What the phone's web view gives to its pages: a way to talk to the app, and ears for links. */
const createPrelude = (script: string, baseUrl: string) => `<script>
window.ReactNativeWebView = {
  postMessage: function (text) { parent.postMessage({ text: text }, '*'); }
};
addEventListener('message', function (event) {
  if (event.source === parent && event.data && event.data.run) (0, eval)(event.data.run);
});
addEventListener('click', function (event) {
  var link = event.target.closest('a[href]');
  if (!link) return;
  event.preventDefault();
  var href = link.getAttribute('href');
  if (href[0] === '#') {
    var place = document.getElementById(href.slice(1));
    if (place) place.scrollIntoView();
    return;
  }
  parent.postMessage({ address: new URL(href, ${JSON.stringify(baseUrl)}).href }, '*');
});
addEventListener('DOMContentLoaded', function () { ${script} });
</script>`;

const DOCTYPE = '<!doctype html>';
const FRAME = { border: 0, width: '100%', height: '100%', display: 'block' } as const;

/** The same in a browser: a frame. A document of ours has no origin there, so no way into the app. */
export function WebView({
  title,
  style,
  isScrollable = true,
  script = '',
  laterScript,
  onMessage,
  ...page
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [followed, setFollowed] = useState<string | undefined>(undefined);

  const receive = useEffectEvent(({ source, data }: MessageEvent<Message>) => {
    if (!source || source !== frame.current?.contentWindow) return;
    if (typeof data?.text === 'string') onMessage?.(data.text);
    const address = data?.address;
    if (typeof address !== 'string' || page.html === undefined) return;
    if (page.onFollow(address)) setFollowed(address);
  });
  useEffect(() => {
    const listen = (event: MessageEvent<Message>) => receive(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  useEffect(() => {
    // The frame has no origin that could be named.
    if (laterScript) frame.current?.contentWindow?.postMessage({ run: laterScript }, '*');
  }, [laterScript]);

  const uri = followed ?? page.uri;
  return (
    <View style={style}>
      {uri === undefined ? (
        <iframe
          ref={frame}
          title={title}
          style={FRAME}
          scrolling={isScrollable ? 'auto' : 'no'}
          sandbox="allow-scripts"
          srcDoc={page.html?.replace(
            DOCTYPE,
            (start) => start + createPrelude(script, page.baseUrl ?? ''),
          )}
        />
      ) : (
        <iframe
          key={uri}
          title={title}
          style={FRAME}
          sandbox="allow-scripts allow-same-origin allow-forms allow-popups allow-presentation"
          allow="autoplay; fullscreen; encrypted-media"
          src={uri}
        />
      )}
    </View>
  );
}
