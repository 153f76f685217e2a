import { appVersion } from '@/platform/app-info';
import { randomUUID } from '@/platform/random';

import { getConfigValue, type AppConfig } from './get-config-value';

export * from './get-config-value';

export enum TOVAREnv {
  DEV = 'dev',
  PROD = 'prod',
  QA = 'qa',
  STAGING = 'staging',
}

export enum Region {
  US = 'US',
  CA = 'CA',
}

export enum GraphQLEnv {
  DEV = 'dev',
  PROD = 'prod',
  QA = 'qa',
  SANDBOX = 'sandbox',
  STAGING = 'staging',
  TEST = 'test',
  LOCAL = 'local',
}

export enum TOVARExpandedPlatform {
  IOS = 'iOS',
  ANDROID = 'Android',
  WEB = 'Web',
}

export enum TOVARBrand {
  ZU = 'zu',
}

export enum TOVARFullBrandName {
  Velkaro = 'Velkaro',
}

export enum TOVARAppUriScheme {
  Velkaro = 'velkaro://',
}

export enum TOVARPlatform {
  APP = 'app',
  KIOSK = 'kiosk',
  WEB = 'web',
}
export { TOVARPlatform as Platform };

const FULL_BRAND_NAMES: Record<string, TOVARFullBrandName> = {
  [TOVARBrand.ZU]: TOVARFullBrandName.Velkaro,
};
const APP_URI_SCHEMES: Record<string, TOVARAppUriScheme> = {
  [TOVARBrand.ZU]: TOVARAppUriScheme.Velkaro,
};

export const brand = (): string => getConfigValue({ key: 'brand', defaultValue: TOVARBrand.ZU });
export const env = (): string => getConfigValue({ key: 'env', defaultValue: TOVAREnv.DEV });
export const platform = (): TOVARPlatform => TOVARPlatform.APP;
export const graphqlEnv = (): string => env();
export const graphqlGatewayEnv = (): string => env();
/** Callers append "_" and the lower-case region to name the content dataset. */
export const sanityDataset = (): string => `${env()}_${brand()}`;
/** Sent as the stage of sign-up requests, so that each stage writes its own welcome e-mail. */
export const welcomeEmailDomain = (): string =>
  process.env.EXPO_PUBLIC_WELCOME_EMAIL_DOMAIN || env();

export const region: string = getConfigValue({ key: 'buildRegion', defaultValue: Region.US });
export const regionEnum = region.toUpperCase() as Region;
export const isUS: boolean = region === Region.US;
export const isCA: boolean = region === Region.CA;

/** One id for each start of the app, in log records, events and crash reports. */
export const appStartId: string = randomUUID();

export const isProduction: boolean = env() === TOVAREnv.PROD;

/** This is the Android app, also when it runs in a browser for its tests. */
export const isAndroid: boolean = true;
export const isNative: boolean = true;
export const isWeb: boolean = false;
export const isIos: boolean = false;
export const isLocalDev: boolean = false;
export const isTest: boolean = false;
export const isIOS = (): boolean => false;
export const isNativeIOS = (): boolean => false;
export const isMobile = (): boolean => true;

export const minDevLogLevel = () => getConfigValue({ key: 'minDevLogLevel' });
export const minimumSignupAge = () => getConfigValue({ key: 'minimumSignupAge' });
export const enableNumericPhoneValidation = () =>
  getConfigValue({ key: 'enableNumericPhoneValidation' });
export const getCurrentCommitHash = (): string =>
  getConfigValue({ key: 'revisionId', defaultValue: env() });
export const accountDeletionFormUrl = (): string =>
  getConfigValue({ key: 'accountDeletionFormUrl', defaultValue: '' });
export const googleServiceWebClientId = getConfigValue({ key: 'googleServiceWebClientId' });

export const fullBrandName = () => FULL_BRAND_NAMES[brand()];
export const appUriScheme = () => APP_URI_SCHEMES[brand()];

/** What is told when a service key is missing; the logger, which stands higher, takes it. */
export interface MissingKeyReport {
  message: string;
  appVersionCode: string;
  brand: string;
  platform: string;
  stage: string;
  reason: string;
}

let pendingReports: MissingKeyReport[] = [];
let apiKeyLogger = (report: MissingKeyReport): void => void pendingReports.push(report);

export function setApiKeyLogger(sink: (report: MissingKeyReport) => void): void {
  apiKeyLogger = sink;
  const missed = pendingReports;
  pendingReports = [];
  missed.forEach(sink);
}

const reportedKeys = new Set<string>();

/** A service key of this build; a missing one gives the fallback and is reported once a run. */
export function getApiKey({
  key,
  defaultValue = '',
  disallowEnvPickerValue,
}: {
  key: keyof AppConfig['apiKeys'];
  defaultValue?: string;
  disallowEnvPickerValue?: boolean;
}): string {
  const keys = getConfigValue({ key: 'apiKeys', defaultValue: {}, disallowEnvPickerValue });
  const value = (keys as Record<string, string | undefined>)[key];
  if (value) return value;
  if (!reportedKeys.has(key)) {
    reportedKeys.add(key);
    const fallback = defaultValue === '' ? 'None' : `"${defaultValue}"`;
    apiKeyLogger({
      message: `Missing API key in get-dynamic-app-config. API Key: ${key}, Fallback: ${fallback}.`,
      appVersionCode: appVersion,
      brand: brand(),
      platform: platform(),
      stage: env(),
      reason: 'front end configuration missing an API key',
    });
  }
  return defaultValue;
}
