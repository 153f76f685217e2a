/*
 * Tests the settings table by itself and the environment module as it behaves over several starts
 * of the app. The mocks serve the build's settings and the stored pick from objects at the top of
 * the file; startWith fills these and then loads a fresh copy of the module. Each test then checks
 * what that one start makes of them.
 */
import { getDynamicAppConfig } from './get-dynamic-app-config';

const picked = { current: null as string | null };
const runningConfig: Record<string, unknown> = {};
const embeddedConfig: Record<string, unknown> = {};

jest.mock('@/platform/app-info', () => ({
  appVersion: '8.0.0',
  // A getter reads the object only when the module asks for it, by which time startWith has filled
  // it.
  get runningConfig() {
    return runningConfig;
  },
  get embeddedConfig() {
    return embeddedConfig;
  },
}));
jest.mock('@/platform/sync-storage', () => ({
  createSyncStorage: () => ({
    getItem: () => picked.current,
    setItem: (_key: string, value: string) => {
      picked.current = value;
    },
  }),
}));

/** The module reads the build and the pick once, as at the start of the app. */
function startWith({
  running = {},
  embedded = {},
  pick = null,
}: {
  running?: Record<string, unknown>;
  embedded?: Record<string, unknown>;
  pick?: string | null;
}): typeof import('.') {
  // The mocks hold on to these two objects, so they are emptied and refilled in place; a key left
  // over from an earlier start would otherwise show up in the next one.
  for (const config of [runningConfig, embeddedConfig]) {
    for (const key of Object.keys(config)) delete config[key];
  }
  Object.assign(runningConfig, running);
  Object.assign(embeddedConfig, embedded);
  picked.current = pick;
  let started!: typeof import('.');
  // A registry of its own makes the module's top-level code run again, and with it the reading of
  // the pick. requireActual applies to the module itself; its imports still get the mocks.
  jest.isolateModules(() => {
    started = jest.requireActual('.');
  });
  return started;
}

const caProd = getDynamicAppConfig('CA', 'prod');

test('the table gives each region and environment its own values, with their fallbacks', () => {
  const usDev = getDynamicAppConfig('US', 'dev');
  const usQa = getDynamicAppConfig('US', 'qa');
  const usProd = getDynamicAppConfig('US', 'prod');
  const caStaging = getDynamicAppConfig('CA', 'staging');

  // Only prod is listed for analytics, prod and qa together for links.
  expect(usQa.apiKeys.amplitude).toBe(usDev.apiKeys.amplitude);
  expect(usQa.apiKeys.amplitude).not.toBe(usProd.apiKeys.amplitude);
  expect(usQa.apiKeys.branch).toBe(usProd.apiKeys.branch);
  expect(usQa.google.paymentsEnvironment).toBe('prod');

  expect(caStaging.google.paymentsGateway).toBe('adyen');
  expect(caStaging.forter.siteId).not.toBe(caProd.forter.siteId);
  // No key of its own outside prod and qa: both regions share the default one.
  expect(caStaging.apiKeys.braze).toBe(usDev.apiKeys.braze);
  expect(caStaging.braze.androidKey).toBe(usDev.braze.androidKey);

  // Only the US-prod entry is overridden: branch changes while its sibling keys stay, country is
  // replaced, and qa keeps the table's values.
  const deployment = { 'US-prod': { apiKeys: { branch: 'own' }, country: 'XX' } };
  const own = getDynamicAppConfig('US', 'prod', deployment);
  expect(own.apiKeys).toEqual({ ...usProd.apiKeys, branch: 'own' });
  expect(own.country).toBe('XX');
  expect(getDynamicAppConfig('US', 'qa', deployment)).toEqual(usQa);
});

test('a setting comes from the running update, else from the package, else from the default', () => {
  const { getConfigValue, env, isUS } = startWith({
    running: { ...getDynamicAppConfig('US', 'qa'), revisionId: '' },
    embedded: { ...caProd, minDevLogLevel: 'warn' },
  });
  expect(env()).toBe('qa');
  expect(isUS).toBe(true);
  expect(getConfigValue({ key: 'minDevLogLevel' })).toBe('warn');
  // The empty text in the running update hides the package's value, but then counts as not set, so
  // the default is used.
  expect(getConfigValue({ key: 'revisionId', defaultValue: 'none' })).toBe('none');
  // The US has false here, and that is not passed over in favour of the package's true for CA.
  expect(getConfigValue({ key: 'enableNumericPhoneValidation' })).toBeFalsy();
});

test('an internal build runs in the environment that was picked, from the next start on', () => {
  const running = { ...getDynamicAppConfig('CA', 'dev'), allowEnvPicker: true, revisionId: 'abc' };
  const first = startWith({ running });
  expect(first.shouldShowEnvPickerAtStart()).toBe(true);
  first.setPickedEnvConfig({ buildRegion: 'US', env: 'prod' });
  // The pick is stored, but this start has already loaded its settings.
  expect(first.env()).toBe('dev');

  // startWith overwrites the stored pick, so the one just saved is handed back in.
  const next = startWith({ running, pick: picked.current });
  expect(next.shouldShowEnvPickerAtStart()).toBe(false);
  expect([next.env(), next.region, next.isProduction]).toEqual(['prod', 'US', true]);
  expect(next.getBakedInEnvConfig()).toEqual({ env: 'dev', buildRegion: 'CA' });
  // The table has no build-only settings: they stay the build's.
  expect(next.getCurrentCommitHash()).toBe('abc');

  // A pick without a region takes the build's own, here CA.
  const onlyEnv = startWith({ running, pick: '{"env":"qa"}' });
  expect([onlyEnv.env(), onlyEnv.region]).toEqual(['qa', 'CA']);
  expect(startWith({ running, pick: 'no JSON' }).env()).toBe('dev');
  const release = startWith({
    running: { ...running, allowEnvPicker: false },
    pick: '{"env":"qa"}',
  });
  // Without allowEnvPicker no storage is created, so the stored pick is not read.
  expect(release.env()).toBe('dev');
});

test('a missing service key is reported once, also when the logger comes later', () => {
  const { getApiKey, setApiKeyLogger } = startWith({ running: getDynamicAppConfig('US', 'dev') });
  const reports: { message: string }[] = [];
  expect(getApiKey({ key: 'bringg', defaultValue: 'spare' })).toBe('spare');
  setApiKeyLogger((report) => reports.push(report));
  expect(getApiKey({ key: 'bringg' })).toBe('');
  expect(getApiKey({ key: 'launchDarklyMobileKey' })).toMatch(/^mob-[0-9a-f-]{36}$/);
  // The one report carries the fallback "spare", so it stems from the first call, made before the
  // logger was set. The second call for the same key adds none, nor does the key that has a value.
  expect(reports).toEqual([
    expect.objectContaining({
      message: 'Missing API key in get-dynamic-app-config. API Key: bringg, Fallback: "spare".',
      appVersionCode: '8.0.0',
      stage: 'dev',
      reason: 'front end configuration missing an API key',
    }),
  ]);
});
