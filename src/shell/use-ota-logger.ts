import { useEffect, useEffectEvent } from 'react';

import { appVersion, binaryRuntimeAppVersionWithBuildNumber } from '@/platform/app-info';
import { useUpdateState, type UpdateState } from '@/platform/ota-updates';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';
import { noop } from '@/utils/noop';

type VersionInfo = Record<string, unknown>;

let hasLogged = false;

/** Only the first call of a start counts. */
export async function logUpdate({ current, isUpdateAvailable }: UpdateState): Promise<void> {
  await WebLocalStorage.sync();
  if (hasLogged) return;
  hasLogged = true;

  const { manifest: _manifest, ...running } = current;
  const currentVersionInfo: VersionInfo = { ...running, appVersion };
  const stored = WebLocalStorage.getItem<VersionInfo>(StorageKeys.LAST_VERSION_INFO);
  WebLocalStorage.setItem(StorageKeys.LAST_VERSION_INFO, currentVersionInfo);

  const versions = { currentVersionInfo, appVersion, binaryRuntimeAppVersionWithBuildNumber };
  // The first run on this device has nothing to compare with.
  const isSame =
    !stored ||
    !isUpdateAvailable ||
    stored.updateId === current.updateId ||
    current.isEmbeddedLaunch ||
    stored.appVersion === appVersion;
  if (isSame) {
    logger.info({ message: '[OTA] No updates found', isOtaLog: true, otaMetadata: versions });
    return;
  }
  const oldVersionInfo = { ...stored, createdAt: new Date(String(stored.createdAt)) };
  logger.info({
    message: '[OTA] Update applied!',
    isOtaLog: true,
    otaMetadata: { ...versions, oldVersionInfo },
  });
}

/** Records, once a start, whether this run is the first of a new over-the-air update. */
export function useOtaLogger(): void {
  const state = useUpdateState();
  const { isUpdateAvailable, lastCheckSinceStart, current } = state;
  const log = useEffectEvent(() => {
    if (lastCheckSinceStart) logUpdate(state).catch(noop);
  });
  useEffect(() => log(), [current.updateId, isUpdateAvailable, lastCheckSinceStart]);
}
