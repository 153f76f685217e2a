import { analytics } from '@/platform/amplitude';
import { appVersion } from '@/platform/app-info';
import { crashReporter } from '@/platform/crash-reporter';
import { Header, setHeaders } from '@/remote/graphql/headers';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { addContext } from '@/utils/datadog';
import { getDeviceIdAsync } from '@/utils/device-id';
import { getApiKey } from '@/utils/environment';
import { getServiceAddress } from '@/utils/environment/service-addresses';
import { logger } from '@/utils/logger';
import { startTrace } from '@/utils/performance/trace-lite';
import { TraceName } from '@/utils/performance/trace-names';

import { getSignedInUserName, updateAmplitudeUserAttributes } from './identity';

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

/** One session id for analytics, logs, crash reports and every request of this run. */
async function initialize(): Promise<void> {
  try {
    await NativeAuthStorage.sync();
    await startSdk();
    const sessionId = getSessionId();
    addContext('amplitudeSession', sessionId);
    crashReporter.setAttributes({ amplitudeSession: sessionId });
    setHeaders(Header.SESSION_ID, sessionId);
    const deviceId = await getDeviceIdAsync();
    if (deviceId) analytics.setDeviceId(deviceId);
  } catch (error) {
    logger.error({ error, message: 'Unknown amplitude initialization error' });
  }
}

/** Started as soon as this module loads; never rejects. */
export const initializeAmplitudePromise: Promise<void> = initialize();
