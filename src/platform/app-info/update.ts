import {
  manifest,
  runtimeVersion as installedRuntimeVersion,
  updateId as runningUpdateId,
} from 'expo-updates';

/** The over-the-air update that is running, if any. */
export const updateId: string | undefined = runningUpdateId ?? undefined;
export const updateManifest: unknown = manifest;
export const runtimeVersion: string | undefined = installedRuntimeVersion ?? undefined;
