import * as Updates from 'expo-updates';

export interface UpdateState {
  /** Fields of the running update, such as `updateId`, `isEmbeddedLaunch` and `createdAt`. */
  current: Record<string, unknown>;
  isUpdateAvailable: boolean;
  lastCheckSinceStart: Date | undefined;
}

export function useUpdateState(): UpdateState {
  const { currentlyRunning, isUpdateAvailable, lastCheckForUpdateTimeSinceRestart } =
    Updates.useUpdates();
  return {
    current: { ...currentlyRunning },
    isUpdateAvailable,
    lastCheckSinceStart: lastCheckForUpdateTimeSinceRestart,
  };
}
