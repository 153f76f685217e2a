/**
 * Every build is made for one region and one environment; this table holds what differs between
 * them. It also runs in Expo's configuration loader, so it imports nothing of the app.
 */
import { sampleUuid, sampleValue } from './sample-value';

/**
 * Values by region or environment name, with an optional default. A name that isn't listed reads
 * as undefined, so the lookups below test the result.
 */
type Table<T> = { default?: T } & Record<string, T | undefined>;

/**
 * Only null and undefined count as missing. An empty text, false or 0 is a value of its own: a CA
 * entry of '' stays '' and does not give way to the default.
 */
const hasValue = <T>(value: T | null | undefined): value is T =>
  value !== null && value !== undefined;

/** A deployment's own values, keyed by region and environment ("US-prod"); they win. */
export type DeploymentSettings = Record<string, Record<string, unknown>>;

/**
 * Derived from what buildTable returns, so a setting added there is typed for its readers without
 * a second list to maintain.
 */
export type DynamicAppConfig = ReturnType<typeof buildTable>;

/**
 * Gives the settings of one region and environment, as a new object at each call. The deployment's
 * entry is found by exact text: 'US' and 'prod' look up "US-prod", and when there is no such entry
 * the table's values stay unchanged.
 */
export function getDynamicAppConfig(
  buildRegion: string,
  env: string,
  deployment: DeploymentSettings = {},
): DynamicAppConfig {
  const table = buildTable(buildRegion, env);
  // The cast skips type checks, since merge works on loose records. A deployment's value must
  // already have the type that the table gives to its key.
  return merge(table, deployment[`${buildRegion}-${env}`] ?? {}) as DynamicAppConfig;
}

/**
 * Lays one record over another without changing either. { a: { x: 1, y: 2 } } with { a: { y: 3 } }
 * gives { a: { x: 1, y: 3 } }, where a plain spread would lose x. Keys that only the second record
 * has are added.
 */
function merge(base: Record<string, unknown>, over: Record<string, unknown>) {
  const merged: Record<string, unknown> = { ...base };
  for (const [key, value] of Object.entries(over)) {
    const before = merged[key];
    // Goes deeper only where both sides are records. Anything else replaces the earlier value
    // whole, including null, or undefined under a listed key.
    merged[key] = isRecord(before) && isRecord(value) ? merge(before, value) : value;
  }
  return merged;
}

/**
 * Lists are no records here: merge would otherwise combine them by index into a plain object,
 * where now a deployment's list replaces the table's.
 */
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Builds the whole table for one region and environment. The helpers at the top close over both
 * arguments and pick one value from a small table. Those tables are ordinary literals, so the
 * values for other regions and environments are worked out as well and then dropped.
 */
function buildTable(buildRegion: string, env: string) {
  // The region's own entry, else the default, else undefined. An entry may itself come from byEnv:
  // for US and dev, the US entry of apiKeys.braze is undefined because it lists only prodOrQa, so
  // the shared default is used.
  const byRegion = <T>(table: Table<T>): T | undefined =>
    hasValue(table[buildRegion]) ? table[buildRegion] : table.default;

  // Tries the exact name, then prodOrQa for those two environments, then the default. For qa, a
  // table of prod and default gives the default, while one of prodOrQa and default gives prodOrQa.
  const byEnv = <T>(table: Table<T>): T | undefined => {
    const exact = table[env];
    if (hasValue(exact)) return exact;
    const isProdOrQa = env === 'prod' || env === 'qa';
    // A prodOrQa that is undefined gives way to the default, which brazeKeys relies on for a
    // region other than US and CA.
    return isProdOrQa && table.prodOrQa ? table.prodOrQa : table.default;
  };

  // Makes a value from each environment's own name. There is no default, so a fifth name for env
  // gives undefined.
  const perEnv = <T>(value: (env: string) => T): T | undefined =>
    byEnv({ dev: value('dev'), qa: value('qa'), staging: value('staging'), prod: value('prod') });
  // Sets prod apart from the rest: qa gets the value made with 'other', just like dev and staging.
  const prodOrOther = <T>(value: (kind: string) => T): T | undefined =>
    byEnv({ prod: value('prod'), default: value('other') });
  // Here qa shares the value made with 'prod', and other environments get the one made with
  // 'test'. The Apple merchant id of a qa build therefore ends in ".prod". Choosing between this
  // helper and prodOrOther decides on which side qa falls.
  const prodOrQaOrOther = <T>(value: (kind: string) => T): T | undefined =>
    byEnv({ prodOrQa: value('prod'), default: value('test') });

  const mapsKey = (place: string) => `map-${sampleValue(`maps-${place}`, 35)}`;
  // The region matters only in prod and qa; elsewhere both regions share one key per platform.
  const brazeKeys = (platform: string) =>
    byEnv({
      prodOrQa: byRegion({
        US: sampleUuid(`braze-${platform}-us`),
        CA: sampleUuid(`braze-${platform}-ca`),
      }),
      default: sampleUuid(`braze-${platform}-test`),
    });

  // A setting that is the same everywhere stands as a plain value; the others go through the
  // helpers, often region first and environment within. A pair that isn't listed gives undefined,
  // as appleWebClientId does for CA and staging. An empty text marks what a region doesn't have.
  // At the top level getConfigValue treats such a text as not set and gives the caller's default,
  // but inside a group such as orbital it reaches the reader as it is.
  return {
    brand: 'zu',
    env,
    buildRegion,
    apiKeys: {
      amplitude: byRegion({
        US: prodOrOther((kind) => sampleValue(`amplitude-us-${kind}`, 32, 'hex')),
        CA: prodOrOther((kind) => sampleValue(`amplitude-ca-${kind}`, 32, 'hex')),
      }),
      amplitudeExperiments: byRegion({
        US: prodOrOther((kind) => `client-${sampleValue(`experiments-us-${kind}`, 32)}`),
        CA: prodOrOther((kind) => `client-${sampleValue(`experiments-ca-${kind}`, 32)}`),
      }),
      branch: byRegion({
        US: prodOrQaOrOther((kind) => `key_${kind}_${sampleValue(`branch-us-${kind}`, 32)}`),
        CA: prodOrQaOrOther((kind) => `key_${kind}_${sampleValue(`branch-ca-${kind}`, 32)}`),
      }),
      braze: byRegion({
        US: byEnv({ prodOrQa: sampleUuid('braze-us') }),
        CA: byEnv({ prodOrQa: sampleUuid('braze-ca') }),
        default: sampleUuid('braze-test'),
      }),
      bringg: '',
      googleMaps: mapsKey('native'),
      googleMapsWeb: prodOrOther((kind) => mapsKey(`web-${kind}`)),
      googleMapsIOS: prodOrOther((kind) => mapsKey(`ios-${kind}`)),
      googleMapsAndroid: prodOrOther((kind) => mapsKey(`android-${kind}`)),
      launchDarkly: perEnv((kind) => sampleValue(`flags-client-${kind}`, 24, 'hex')),
      launchDarklyMobileKey: perEnv((kind) => `mob-${sampleUuid(`flags-mobile-${kind}`)}`),
    },
    apple: {
      merchantId: byRegion({
        US: prodOrQaOrOther((kind) => `merchant.com.velkaro.us.${kind}`),
        CA: prodOrQaOrOther((kind) => `merchant.com.velkaro.ca.${kind}`),
      }),
      prepaidMerchantId: byRegion({
        US: prodOrQaOrOther((kind) => `merchant.com.velkaro.us.prepaid.${kind}`),
        CA: '',
      }),
      migrationMerchantId: byRegion({
        US: '',
        CA: prodOrQaOrOther((kind) => `merchant.com.velkaro.ca.migration.${kind}`),
      }),
      paymentsNetworks: ['AmEx', 'MasterCard', 'Visa', 'Discover'],
    },
    appleWebClientId: byRegion({
      US: perEnv((kind) => ({
        client_id: `com.velkaro.us.signin.${kind}`,
        redirect_uri: `https://${kind}.velkaro.example/signin`,
      })),
      CA: byEnv(
        Object.fromEntries(
          ['dev', 'qa', 'prod'].map((kind) => [
            kind,
            {
              client_id: `com.velkaro.ca.signin.${kind}`,
              redirect_uri: `https://${kind}.ca.velkaro.example/signin`,
            },
          ]),
        ),
      ),
    }),
    appStoreUrl: byRegion({
      US: 'https://apps.example/us/app/velkaro',
      CA: 'https://apps.example/ca/app/velkaro',
    }),
    playStoreUrl: byRegion({
      US: 'https://play.example/store/apps/details?id=com.velkaro.app',
      CA: 'https://play.example/store/apps/details?id=com.velkaro.app.ca',
    }),
    androidIntentFilterUltimateHost: byRegion({
      US: 'www.velkaro.example',
      CA: 'www.velkaro.ca.example',
    }),
    iosAppDomain: byRegion({ US: 'app.velkaro.example', CA: 'app.velkaro.ca.example' }),
    associatedDomains: byRegion({
      US: linkHosts('velkaro.example', 19),
      CA: linkHosts('velkaro.ca.example', 9),
    }),
    branchDomains: byRegion({
      US: branchHosts('velkaro'),
      CA: branchHosts('velkaro-ca'),
    }),
    aws: {
      gqlApiUrl: perEnv((kind) => `https://api.${kind}.velkaro.example/graphql`),
      gqlGatewayApiUrl: perEnv((kind) => `https://gateway.${kind}.velkaro.example/graphql`),
      userPoolId: perEnv((kind) => `us-east-1_${sampleValue(`pool-${kind}`, 9)}`),
      userPoolClientId: perEnv((kind) => sampleValue(`pool-client-${kind}`, 26)),
      region: 'us-east-1',
    },
    braze: {
      iOSKey: brazeKeys('ios'),
      androidKey: brazeKeys('android'),
      sdkEndpoint: 'sdk.marketing.example',
      initUrl: 'https://rest.marketing.example/api/v3',
    },
    bringg: { region: '6' },
    bundleIdentifiers: byRegion({
      US: {
        ios: bundleIds('com.velkaro.us', ['dev', 'staging', 'qa', 'prod', 'prod-internal']),
        android: bundleIds('com.velkaro.app', ['dev', 'staging', 'qa', 'prod']),
      },
      CA: {
        ios: bundleIds('com.velkaro.ca', ['dev', 'qa', 'prod', 'prod-internal']),
        android: bundleIds('com.velkaro.app.ca', ['dev', 'qa', 'prod']),
      },
    }),
    country: byRegion({ US: 'US', CA: 'CA' }),
    datadog: {
      nativeAppClientToken: `pub${sampleValue('logs-native', 32, 'hex')}`,
      nativeAppRumApplicationId: sampleUuid('rum-native'),
      webClientToken: `pub${sampleValue('logs-web', 32, 'hex')}`,
      webRumApplicationId: sampleUuid('rum-web'),
    },
    enableNumericPhoneValidation: byRegion({ US: false, CA: true }),
    firstData: {
      baseUrl: byRegion({
        US: prodOrQaOrOther((kind) => `https://${kind}.card-processor.example`),
        CA: '',
      }),
      braintreeAuthorizationKey: byRegion({
        US: byEnv({
          prodOrQa: `production_${sampleValue('wallet-prod-a', 8)}_${sampleValue('wallet-prod-b', 16)}`,
          default: `sandbox_${sampleValue('wallet-test-a', 8)}_${sampleValue('wallet-test-b', 16)}`,
        }),
        CA: '',
      }),
      braintreeBillingAgreementDescription: byRegion({ US: 'For payments to Velkaro', CA: '' }),
      cashAppMerchantId: byRegion({
        US: prodOrQaOrOther((kind) => sampleValue(`cash-app-${kind}`, 64, 'hex')),
        CA: '',
      }),
    },
    firebaseCloudMessagingSenderId: byRegion({
      US: sampleValue('push-us', 12, 'digits'),
      CA: sampleValue('push-ca', 12, 'digits'),
    }),
    forter: {
      siteId: byRegion({
        US: prodOrQaOrOther((kind) => sampleValue(`fraud-us-${kind}`, 12, 'hex')),
        CA: byEnv({
          prodOrQa: sampleValue('fraud-ca-prod', 12, 'hex'),
          staging: sampleValue('fraud-ca-staging', 12, 'hex'),
          dev: sampleValue('fraud-ca-dev', 12, 'hex'),
        }),
      }),
    },
    google: {
      paymentsEnvironment: byEnv({ prodOrQa: 'prod', default: 'test' }),
      paymentsGateway: byRegion({
        US: 'firstdata',
        CA: byEnv({ prodOrQa: 'chase', staging: 'adyen', dev: 'orbital' }),
      }),
      paymentsGatewayMerchantId: {
        ca: prodOrQaOrOther((kind) => sampleValue(`google-pay-ca-${kind}`, 12, 'digits')),
        us: prodOrQaOrOther((kind) => sampleValue(`google-pay-us-${kind}`, 12, 'digits')),
      },
      paymentsNetworks: ['AMEX', 'MASTERCARD', 'VISA', 'DISCOVER', 'JCB'],
      prepaidPaymentsGateway: byRegion({ US: 'firstdata', CA: '' }),
      prepaidPaymentsGatewayMerchantId: {
        ca: '',
        us: prodOrQaOrOther((kind) => sampleValue(`google-prepaid-us-${kind}`, 12, 'digits')),
      },
    },
    googleTagManager: {
      containerId: byRegion({
        US: prodOrOther((kind) => `GTM-${sampleValue(`tags-us-${kind}`, 7).toUpperCase()}`),
        CA: prodOrOther((kind) => `GTM-${sampleValue(`tags-ca-${kind}`, 7).toUpperCase()}`),
      }),
    },
    googleServiceWebClientId: byRegion({
      US: prodOrOther((kind) => `${sampleValue(`google-us-${kind}`, 32)}.apps.example`),
      CA: prodOrOther((kind) => `${sampleValue(`google-ca-${kind}`, 32)}.apps.example`),
    }),
    iosBackgroundModes: byRegion({
      US: ['location', 'fetch', 'remote-notification'],
      CA: [],
    }),
    pypestream: {
      scriptUrl: prodOrOther((kind) => `https://${kind}.support-chat.example/launcher.js`),
      appId: prodOrOther((kind) => sampleUuid(`support-chat-${kind}`)),
      /** Only pages of this domain may ask for a sign-in. */
      domain: 'support-chat.example',
    },
    restaurants: {
      displayEnv: byEnv({ prodOrQa: 'prod', default: 'dev' }),
      validMobileOrderingEnvs: byEnv({ prodOrQa: ['alpha', 'beta', 'live'], default: ['dev'] }),
    },
    /** The retail partner's offers as each of the content service's data sets names them. */
    marquellOfferIds: ['prod', 'test'].map((dataset) => ({
      QUARTERLY_FREE_GRANDEL: sampleUuid(`partner-offer-quarterly-${dataset}`),
      DAILY_TWENTY_FIVE_PERCENT_OFF: sampleUuid(`partner-offer-daily-${dataset}`),
      MARQUELL_NEW_HALLOWEEN25_OFFER: sampleUuid(`partner-offer-halloween-${dataset}`),
    })),
    /** The retail partner's page about its membership, for when the content names none. */
    marquellPlusUrl: `https://marquell.example/plus/program?benefitName=${sampleValue('partner-benefit', 12)}&programId=${sampleUuid('partner-programme')}`,
    minimumSignupAge: byRegion({ US: 16, CA: 14 }),
    orbital: {
      baseUrl: byRegion({
        US: '',
        CA: prodOrQaOrOther((kind) => `https://${kind}.page-encryption.example`),
      }),
      subscriberId: byRegion({ US: '', CA: sampleValue('orbital', 12, 'digits') }),
      pieFormat: byRegion({ US: '', CA: '04' }),
      mode: byRegion({ US: '', CA: 'FPE' }),
    },
    /** Where guests ask the privacy service to delete their account. */
    accountDeletionFormUrl: byRegion({
      US: 'https://privacy.example/us/delete-account',
      CA: 'https://privacy.example/ca/delete-account',
    }),
    projectId: byRegion({ US: sampleUuid('project-us'), CA: sampleUuid('project-ca') }),
    /** Project of the content service; the flag "sanity-project-id" may name another. */
    contentProjectId: sampleValue('content-project', 8),
    /** Where the menu is edited; testers copy links into it. */
    contentStudioUrl: byRegion({
      US: perEnv((kind) => `https://studio.${kind}.velkaro.example`),
      CA: perEnv((kind) => `https://studio.${kind}.velkaro.ca.example`),
    }),
    timeFormat: byRegion({ US: 'hh:mm aaaa', CA: '' }),
  };
}

/**
 * The bare domain counts as the first host, so a count of 3 gives d, link1.d and link2.d for the
 * domain d, and 19 ends at link18.
 */
function linkHosts(domain: string, count: number): string[] {
  return Array.from({ length: count }, (_, at) => (at === 0 ? domain : `link${at}.${domain}`));
}

/**
 * Four hosts per name: live and test, each with its alternate. The empty first ending yields the
 * plain name.
 */
function branchHosts(name: string): string[] {
  return ['', '-alternate', '.test', '-alternate.test'].map(
    (end) => `${name}${end}.branch.example`,
  );
}

/**
 * Maps each listed environment to its app id. Only the exact name 'prod' gets the bare base: with
 * base a.b, 'dev' gives a.b.dev and 'prod-internal' gives a.b.prod-internal. An environment left
 * out of the list has no entry, as with staging in CA.
 */
function bundleIds(base: string, environments: string[]): Record<string, string> {
  return Object.fromEntries(
    environments.map((name) => [name, name === 'prod' ? base : `${base}.${name}`]),
  );
}
