import { embeddedConfig, runningConfig } from '@/platform/app-info';
import { createSyncStorage, type SyncStorage } from '@/platform/sync-storage';
import { StorageKeys } from '@/utils/local-storage/constants';
import { parseStringifiedJSON } from '@/utils/parse-stringified-json';

import {
  getDynamicAppConfig,
  type DeploymentSettings,
  type DynamicAppConfig,
} from './get-dynamic-app-config';

/** Settings that only the build gives, beside the table of its region and environment. */
interface BuildOnlyConfig {
  allowEnvPicker: boolean;
  minDevLogLevel: string;
  revisionId: string;
  disableDevTraceLogging: boolean;
  serviceAddresses: Record<string, string>;
  deploymentSettings: DeploymentSettings;
}

export type AppConfig = DynamicAppConfig & BuildOnlyConfig;

interface Query<Key extends keyof AppConfig, Default> {
  key: Key;
  defaultValue?: Default;
  /** Reads the build's own value also in an internal build that picked another environment. */
  disallowEnvPickerValue?: boolean;
}

interface PickedEnv {
  buildRegion?: string;
  env?: string;
}

let pickedConfig: Record<string, unknown> | undefined;

/**
 * The only reader of build settings. A setting that is empty, zero or false counts as not set and
 * gives the default.
 */
export function getConfigValue<Key extends keyof AppConfig>(
  query: Query<Key, never> & { defaultValue?: undefined },
): AppConfig[Key] | undefined;
export function getConfigValue<Key extends keyof AppConfig, Default>(
  query: Query<Key, Default> & { defaultValue: Default },
): NonNullable<AppConfig[Key]> | Default;
export function getConfigValue<Key extends keyof AppConfig, Default>({
  key,
  defaultValue,
  disallowEnvPickerValue = false,
}: Query<Key, Default>) {
  const picked = disallowEnvPickerValue ? undefined : pickedConfig?.[key];
  const value = picked ?? runningConfig[key] ?? embeddedConfig[key];
  return (value || defaultValue) as AppConfig[Key] | Default | undefined;
}

/** The build's whole record, for those who have to know what a build was made with. */
export const getConfigValues = (): Record<string, unknown> =>
  Object.keys(runningConfig).length > 0 ? runningConfig : embeddedConfig;

export const allowEnvPicker: boolean = Boolean(
  getConfigValue({ key: 'allowEnvPicker', disallowEnvPickerValue: true }),
);

/** Holds the environment that a tester picked; it must be known before any module loads. */
export const envPickerStorage: SyncStorage | undefined = allowEnvPicker
  ? createSyncStorage('environment-picker')
  : undefined;

export function getBakedInEnvConfig() {
  return {
    env: getConfigValue({ key: 'env', disallowEnvPickerValue: true }),
    buildRegion: getConfigValue({ key: 'buildRegion', disallowEnvPickerValue: true }),
  };
}

function loadPickedConfig(): Record<string, unknown> | undefined {
  const pick = parseStringifiedJSON<PickedEnv | undefined>({
    value: envPickerStorage?.getItem(StorageKeys.INTERNAL_BUILD_ONLY_ENV_PICKER_CONFIG),
    defaultValue: undefined,
  });
  if (!pick) return undefined;
  const baked = getBakedInEnvConfig();
  return getDynamicAppConfig(
    pick.buildRegion ?? baked.buildRegion ?? 'US',
    pick.env ?? baked.env ?? 'dev',
    getConfigValue({ key: 'deploymentSettings', defaultValue: {} }),
  );
}

pickedConfig = loadPickedConfig();
const wasEnvPickedAtStart = pickedConfig !== undefined;

export function shouldShowEnvPickerAtStart(): boolean {
  return allowEnvPicker && !wasEnvPickedAtStart;
}

/** Takes effect at the next start. */
export function setPickedEnvConfig({ buildRegion, env }: { buildRegion: string; env: string }) {
  envPickerStorage?.setItem(
    StorageKeys.INTERNAL_BUILD_ONLY_ENV_PICKER_CONFIG,
    JSON.stringify({ buildRegion, env }),
  );
}
