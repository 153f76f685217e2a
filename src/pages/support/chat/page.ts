import { escapeAttribute, quote } from '@/platform/web-view/page-text';

export const PYPESTREAM_SCRIPT_ID = 'pypestream-script';
export const PYPESTREAM_INTERFACE_ID = 'pypestream-interface';
export const REDIRECT_TO_LOGIN = 'REDIRECT_TO_LOGIN';
export const PYPESTREAM_MOUNTED = 'PYPESTREAM_MOUNTED';

/** The page in which the chat's widget runs. Only the vendor's own pages may ask for a sign-in. */
export const html = ({ scriptUrl, domain }: { scriptUrl: string; domain: string }): string =>
  `<!doctype html><html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, minimum-scale=1, maximum-scale=1, viewport-fit=cover">
<title>Pypestream</title></head><body style="margin: 0">
<main id="${PYPESTREAM_INTERFACE_ID}"></main>
<script id="${PYPESTREAM_SCRIPT_ID}" src="${escapeAttribute(scriptUrl)}"></script>
<script>
(function () {
  var domain = ${quote(domain)};
  function tell(text) { window.ReactNativeWebView.postMessage(text); }
  addEventListener('message', function (event) {
    if (event.data !== '${REDIRECT_TO_LOGIN}') return;
    var host = '';
    try { host = new URL(event.origin).hostname; } catch (error) { return; }
    if (host === domain || host.endsWith('.' + domain)) tell('${REDIRECT_TO_LOGIN}');
  });
  if (window.Pypestream) window.Pypestream('onMount', function () { tell('${PYPESTREAM_MOUNTED}'); });
})();
</script></body></html>`;

export interface BootParameters {
  appId: string;
  /** Who writes; empty for a guest. */
  cognitoId: string;
  forterDeviceId: string;
  forterToken: string;
  language: string;
  stage: string;
  welcomeMessage: string;
  isoCountryCode: string;
  tovarOrderId: string;
  topic: string;
  platform: string;
  appVersion: string;
}

/** What the people who answer see beside the chat. */
function describe(parameters: BootParameters): string {
  const texts: [attribute: string, value: string, label?: string][] = [
    ['stage', parameters.stage],
    ['forterDeviceId', parameters.forterDeviceId],
    ['forterToken', parameters.forterToken],
    ['isoCountryCode', parameters.isoCountryCode],
    ['tovarOrderId', parameters.tovarOrderId, 'orderId'],
    ['topic', parameters.topic],
    ['platform', parameters.platform],
    ['appVersion', parameters.appVersion],
  ];
  const row = (attribute: string, value: string, label = attribute) =>
    `{attribute: ${quote(attribute)}, label: ${quote(label)}, value: ${value}, visible: "wpm"}`;
  const rows = texts.map(([attribute, value, label]) => row(attribute, quote(value), label));
  rows.splice(4, 0, row('isRN', 'true'), row('userAgent', 'navigator.userAgent'));
  return `[${rows.join(', ')}]`;
}

export const bootJS = (parameters: BootParameters): string => `(function () {
  if (!window.Pypestream) return true;
  window.Pypestream.boot({
    APP_ID: ${quote(parameters.appId)},
    disableWidgetSlideInOutAnimation: true,
    initialMessages: {
      isPersistent: true,
      showNextThinkingBubble: true,
      welcomeMessage: ${quote(parameters.welcomeMessage)}
    },
    language: ${quote(parameters.language)},
    passthrough: JSON.stringify(${describe(parameters)}),
    play_chime: false,
    token: ${quote(parameters.cognitoId)},
    withInlineAppLoader: false
  }, document.getElementById('${PYPESTREAM_INTERFACE_ID}'));
  return true;
})()`;

export const shutdownJS = (): string =>
  `(function () { if (window.Pypestream) window.Pypestream.shutdown(); return true; })()`;
