import { analytics } from '@/platform/amplitude';
import { appVersion } from '@/platform/app-info';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { getDeviceIdAsync } from '@/utils/device-id';
import { getApiKey } from '@/utils/environment';
import { getServiceAddress } from '@/utils/environment/service-addresses';
import { logger } from '@/utils/logger';
import { startTrace } from '@/utils/performance/trace-lite';
import { TraceName } from '@/utils/performance/trace-names';

import { addEngagementPlugin } from './engagement-plugin';
import { getSignedInUserName, updateAmplitudeUserAttributes } from './identity';
import { shareSessionId } from './session-id';

const apiKey = getApiKey({ key: 'amplitude' });

async function startSdk() {
  const userName = getSignedInUserName() ?? undefined;
  const trace = startTrace(TraceName.APP_START_INIT_AMPLITUDE);
  try {
    const options = { appVersion, address: getServiceAddress('analytics') };
    await analytics.init(apiKey, userName, options).promise;
    if (userName) updateAmplitudeUserAttributes();
  } catch (error) {
    logger.error({ error, message: 'Error initializing Amplitude SDK' });
  } finally {
    void trace?.stop();
  }
}

function getSessionId(): string {
  let error: unknown;
  try {
    const id = analytics.getSessionId();
    if (id) return String(id);
  } catch (thrown) {
    error = thrown;
  }
  const id = Date.now();
  analytics.setSessionId(id);
  logger.warn({ message: 'Failed to get Amplitude SessionID. Generated one manually', error });
  return String(id);
}

async function initialize(): Promise<void> {
  try {
    await NativeAuthStorage.sync();
    await startSdk();
    shareSessionId(getSessionId());
    const deviceId = await getDeviceIdAsync();
    if (deviceId) analytics.setDeviceId(deviceId);
    addEngagementPlugin(analytics.add);
  } catch (error) {
    logger.error({ error, message: 'Unknown amplitude initialization error' });
  }
}

/** Started as soon as this module loads; never rejects. */
export const initializeAmplitudePromise: Promise<void> = initialize();
