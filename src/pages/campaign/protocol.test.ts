import { appMessages, readCampaignMessage } from './messages';
import { createShell, postMessageToIframe } from './shell';

test.each([
  ['INITIATE_LOGIN', 'initiateLogin', []],
  ['INITIATE_LOGIN ', undefined, []],
  [
    'SHARE::https://a.example/b.png::MESSAGE::Lunch?',
    'share',
    ['https://a.example/b.png', 'Lunch?'],
  ],
  ['SHARE::https://a.example/b.png::MESSAGE::', 'share', ['https://a.example/b.png', '']],
  ['SHARE::https://a.example:81/b.png::MESSAGE::', undefined, []],
  ['DOWNLOAD::a::MESSAGE::b::MESSAGE::c', 'download', ['a::MESSAGE::b', 'c']],
  ['SET_ORIENTATION::', 'setOrientation', [undefined]],
  ['SET_ORIENTATION::landscape', undefined, []],
  ['CUSTOM_EVENT::Goal::PAYLOAD::{}', 'postEvent', ['Goal', '{}']],
  ['SET_LOCAL_STORAGE::a\nb', undefined, []],
  ['REQUEST_CAMERA_ACCESS::BOTH::FRONT', 'requestCameraAccess', ['BOTH::FRONT', undefined]],
  ['REQUEST_CAMERA_ACCESS::BACK::OPTIONS::{}', 'requestCameraAccess', ['BACK', '::OPTIONS::{}']],
])('reads %j', (text, name, values) => {
  expect(readCampaignMessage(`CAMPAIGN::${text}`)).toEqual(name && { name, values });
});

/** Runs the shell's script in a window of our own. */
function openShell(address = 'https://game.example/play?level=1') {
  const html = createShell({
    title: '"Match" day',
    address,
    query: '?a="><script>',
    backgroundColor: 'red;}</style><script>',
    secret: 'secret',
  });
  const [, script = ''] = /<script>([^]*)<\/script>/.exec(html) ?? [];
  const told: string[] = [];
  const posted: [string, string][] = [];
  type Listener = (event: { data: unknown; origin?: string; source?: unknown }) => void;
  let listener: Listener = () => {};
  const view = {
    ReactNativeWebView: { postMessage: (text: string) => told.push(text) },
    postMessage: (data: string) => listener({ data, source: view }),
  };
  const page = { postMessage: (text: string, origin: string) => posted.push([text, origin]) };
  new Function('window', 'document', 'addEventListener', script)(
    view,
    { getElementById: () => ({ contentWindow: page }) },
    (_: string, given: Listener) => {
      listener = given;
    },
  );
  const run = (code: string) => new Function('window', code)(view);
  return { html, told, posted, hear: (event: Parameters<Listener>[0]) => listener(event), run };
}

test('the shell hands on what the campaign’s own page says, and nobody else', () => {
  const { html, told, hear } = openShell();
  expect(html.match(/<script>/g)).toHaveLength(1);
  expect(html).toContain('src="https://game.example/play?level=1&amp;a=');
  const data = 'CAMPAIGN::REQUEST_USER';
  for (const origin of ['null', 'https://ads.example', 'https://game.example.evil.example']) {
    hear({ data, origin });
  }
  hear({ data: { data }, origin: 'https://game.example' });
  expect(told).toEqual([]);
  hear({ data, origin: 'https://game.example' });
  expect(told).toEqual([`secret${data}`]);
});

test('the shell runs no script that stands in place of the page’s address', () => {
  expect(openShell('javascript://game.example/%0aalert(1)').html).toContain('src=""');
});

test('the page gets every text unchanged, and only from the app', () => {
  const { posted, run, hear } = openShell();
  const message = appMessages.localStorage(`it's "\\n"\n</script>\u2028`);
  postMessageToIframe({ current: { run } }, message);
  expect(posted).toEqual([[message, 'https://game.example']]);
  hear({ data: 'APP::USER::forged', source: {} });
  expect(posted).toHaveLength(1);
  postMessageToIframe({ current: null }, message);
});
