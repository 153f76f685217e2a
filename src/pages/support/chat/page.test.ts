import { bootJS, html, type BootParameters } from './page';

const PARAMETERS: BootParameters = {
  appId: 'app',
  cognitoId: 'guest-1',
  forterDeviceId: 'phone',
  forterToken: '',
  language: 'en',
  stage: 'prod',
  welcomeMessage: 'Hi "Ro\\bin"\n</script>\u2028!',
  isoCountryCode: 'USA',
  tovarOrderId: '";alert(1)//',
  topic: '',
  platform: 'android',
  appVersion: '8.0.0',
};

test('the chat gets every text unchanged, and none can add a script', () => {
  const boot = jest.fn();
  const script = bootJS(PARAMETERS);
  expect(script).not.toContain('</script>');
  const run = new Function('window', 'document', 'navigator', script.replace(/^/, 'return '));
  const page = { getElementById: (id: string) => id };
  expect(run({ Pypestream: { boot } }, page, { userAgent: 'phone' })).toBe(true);
  const [config, place] = boot.mock.calls[0];
  expect(place).toBe('pypestream-interface');
  expect(config.initialMessages.welcomeMessage).toBe(PARAMETERS.welcomeMessage);
  const attributes = JSON.parse(config.passthrough) as { attribute: string; value: unknown }[];
  expect(attributes.map(({ attribute }) => attribute)).toEqual([
    ...['stage', 'forterDeviceId', 'forterToken', 'isoCountryCode', 'isRN', 'userAgent'],
    ...['tovarOrderId', 'topic', 'platform', 'appVersion'],
  ]);
  expect(attributes[6]!.value).toBe(PARAMETERS.tovarOrderId);
  // Without the vendor's script there is nothing to start.
  expect(run({}, page, {})).toBe(true);
});

test('only pages of the chat itself can ask for a sign-in', () => {
  const document = html({ scriptUrl: 'https://chat.example/a.js', domain: 'chat.example' });
  const script = document.split('<script>')[1]!.split('</script>')[0]!;
  const told: string[] = [];
  let hear: (event: { data: string; origin: string }) => void = () => {};
  new Function('window', 'addEventListener', script)(
    { ReactNativeWebView: { postMessage: (text: string) => told.push(text) } },
    (_: string, listener: typeof hear) => {
      hear = listener;
    },
  );
  const data = 'REDIRECT_TO_LOGIN';
  for (const origin of ['https://evilchat.example', 'null', 'https://chat.example.evil.example']) {
    hear({ data, origin });
  }
  expect(told).toEqual([]);
  hear({ data, origin: 'https://app.chat.example' });
  expect(told).toEqual([data]);
});
