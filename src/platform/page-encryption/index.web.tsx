import { useEffect, useEffectEvent, useRef } from 'react';

import { buildPage, startLimit, takeMessage } from './page';
import type { SafetechEncryptionProps } from './types';

const TAKE_CARD = `<script>
addEventListener('message', function (event) {
  if (event.source === parent) encrypt(event.data.cardNumber, event.data.cvv);
});
</script></body>`;

/** The same in a browser: a frame that sees nothing of the app but the card. */
export function SafetechEncryption({
  settings,
  cardNumber,
  cvv,
  ...answers
}: SafetechEncryptionProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const onError = useEffectEvent(answers.onError);
  useEffect(() => startLimit(settings, (failure) => onError(failure)), [settings]);

  const onMessage = useEffectEvent(({ source, data }: MessageEvent) => {
    if (settings && source && source === frame.current?.contentWindow) {
      takeMessage(data, settings, answers);
    }
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => onMessage(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  if (!settings) return null;
  return (
    <iframe
      ref={frame}
      title="card encryption"
      aria-hidden
      hidden
      sandbox="allow-scripts"
      srcDoc={buildPage(settings, '(function (text) { parent.postMessage(text, "*"); })').replace(
        '</body>',
        TAKE_CARD,
      )}
      // A frame without an origin of its own can't be named as the target.
      onLoad={() => frame.current?.contentWindow?.postMessage({ cardNumber, cvv }, '*')}
    />
  );
}
