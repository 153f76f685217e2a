import { applicationId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import { requireOptionalNativeModule } from 'expo';

import { runtimeVersion as installedRuntimeVersion } from './update';

interface AppConfigRecord {
  extra?: Record<string, unknown>;
  version?: string;
  android?: { package?: string };
}

const running = (Constants.expoConfig ?? {}) as AppConfigRecord;

/** An over-the-air update brings its own record; the package keeps the one that it was built with. */
function readInstalled(): AppConfigRecord {
  const manifest = requireOptionalNativeModule<{ manifest?: unknown }>(
    'ExponentConstants',
  )?.manifest;
  if (typeof manifest !== 'string') return (manifest as AppConfigRecord | undefined) ?? running;
  try {
    return JSON.parse(manifest) as AppConfigRecord;
  } catch {
    return running;
  }
}

/** The build's settings, as delivered with the running over-the-air update. */
export const runningConfig: Record<string, unknown> = running.extra ?? {};

/** The settings inside the installed package; an update may lack one that it has. */
export const embeddedConfig: Record<string, unknown> = readInstalled().extra ?? {};

/** The version of the installed package, whatever update it runs. */
export const appVersion: string = nativeApplicationVersion ?? running.version ?? '0.0.0';

/** The name under which the system and the maps service know the app. */
export const androidPackage: string = applicationId ?? running.android?.package ?? '';

/** Updates are made for one runtime version and run in no other. */
export const runtimeVersion: string = installedRuntimeVersion ?? appVersion;

export const binaryRuntimeAppVersionWithBuildNumber = `${runtimeVersion}.${nativeBuildVersion ?? 1}`;
