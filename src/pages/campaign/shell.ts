import type { RefObject } from 'react';

import { escapeAttribute, quote } from '@/platform/web-view/page-text';
import type { HostDocumentHandle } from '@/platform/web-view/types';

/** A colour is a name or a number; anything else could end the style that it stands in. */
const toStyleValue = (color: string): string => color.replace(/[^#\w(),.% -]/g, '');

/** Scheme, host and port of an address; empty when it is none. */
export function getValidDomainOrigin(address: string): string {
  try {
    const { protocol, host } = new URL(address);
    return host ? `${protocol}//${host}` : '';
  } catch {
    return '';
  }
}

/**
 * Carries messages between the app and the campaign's page. Every frame within the page reaches the
 * phone's bridge, so what has passed here begins with a word that only the app knows.
 */
export const generateMessageRelayScript = (address: string, secret: string): string =>
  `(function () {
  var origin = ${quote(getValidDomainOrigin(address))};
  addEventListener('message', function (event) {
    var text = event.data;
    if (typeof text !== 'string') return;
    if (text.indexOf('APP::') === 0 && event.source === window) {
      document.getElementById('embedded-campaign').contentWindow.postMessage(text, origin);
    }
    if (text.indexOf('CAMPAIGN::') === 0 && event.origin === origin) {
      window.ReactNativeWebView.postMessage(${quote(secret)} + text);
    }
  });
})();`;

/**
 * An address may have a query of its own. What is no address of the web is not shown: a script would
 * run as the shell, which in a browser is the app.
 */
const toSource = (address: string, query: string): string =>
  /^https?:/.test(getValidDomainOrigin(address))
    ? address + (address.includes('?') ? query.replace('?', '&') : query)
    : '';

interface Shell {
  title: string;
  address: string;
  /** Begins with "?", or is empty. */
  query: string;
  backgroundColor: string;
  secret: string;
}

/** The document of ours that holds the campaign's page. The page can't lead it elsewhere unasked. */
export const createShell = ({ title, address, query, backgroundColor, secret }: Shell): string =>
  `<!doctype html><html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, height=device-height, initial-scale=1, maximum-scale=1, user-scalable=no, viewport-fit=cover">
<style>
html, body, iframe { display: flex; flex: 1; width: 100%; height: 100%; }
body { margin: 0; background: ${toStyleValue(backgroundColor)}; }
iframe { border: 0; }
</style></head><body>
<iframe id="embedded-campaign" title="${escapeAttribute(title)}" src="${escapeAttribute(toSource(address, query))}" frameborder="0"
  allow="autoplay; fullscreen; clipboard-write"
  sandbox="allow-scripts allow-same-origin allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-top-navigation-by-user-activation"></iframe>
<script>${generateMessageRelayScript(address, secret)}</script>
</body></html>`;

/** Says something to the campaign's page; nobody hears it while there is none. */
export function postMessageToIframe(
  handle: RefObject<HostDocumentHandle | null>,
  message: string,
): void {
  handle.current?.run(`window.postMessage(${quote(message)}, '*')`);
}
