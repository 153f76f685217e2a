import { useEffect } from 'react';

import { fraudCheck } from '@/platform/fraud';
import { withForterHeaders } from '@/remote/graphql/links/forter';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { getDeviceIdAsync } from '@/utils/device-id';
import { getConfigValue } from '@/utils/environment';
import { logger } from '@/utils/logger';

async function introduceDevice(siteId: string): Promise<void> {
  try {
    const deviceId = await getDeviceIdAsync();
    // Requests name the device even when the check itself can't be reached.
    withForterHeaders.setDeviceId(deviceId);
    await fraudCheck.start(siteId, deviceId);
    logger.debug('Forter SDK is initialised');
  } catch (error) {
    logger.error({ error, message: `Failed to initialize Forter SDK: ${String(error)}` });
  }
}

/** Payments and sign-ups are checked for fraud by the device that they come from. */
export function useForter(): void {
  const isOn = useFlag(LaunchDarklyFlag.ENABLE_FORTER_FRAUD);
  const siteId = getConfigValue({ key: 'forter', defaultValue: undefined })?.siteId ?? '';
  useEffect(() => {
    withForterHeaders.setEnabled(isOn);
    if (isOn) void introduceDevice(siteId);
  }, [isOn, siteId]);
}
