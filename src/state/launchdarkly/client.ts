import { FlagClient } from '@/platform/launchdarkly';
import { createDeferred } from '@/utils/deferred';
import { getApiKey } from '@/utils/environment';
import { getServiceAddress } from '@/utils/environment/service-addresses';

import type { FlagContext } from './static-flags';

const WAIT_FOR_LD_TIMEOUT_SECONDS = 5;
const CHANGE_LISTENER_ID = 'CHANGE_LISTENER_ID';
const PRIVATE_ATTRIBUTES = ['email', 'name', 'firstName', 'lastName'];

export const ldClient = { current: new FlagClient() };

/** Resolved once the client is configured; a client that couldn't be has no flags to wait for. */
export const isLaunchDarklyReadyDeferred = createDeferred();

/** Whoever waits for the client learns here that it won't come, and goes on without. */
export const hasConfigurationFailed = createDeferred<'failed'>();

export async function configurePlatformClient(context: FlagContext): Promise<void> {
  ldClient.current.close();
  await ldClient.current.configure(
    {
      mobileKey: getApiKey({ key: 'launchDarklyMobileKey' }),
      privateAttributes: PRIVATE_ATTRIBUTES,
      streaming: true,
      address: getServiceAddress('flags'),
      eventsAddress: getServiceAddress('flagsEvents'),
    },
    context,
    WAIT_FOR_LD_TIMEOUT_SECONDS,
  );
  isLaunchDarklyReadyDeferred.resolve();
}

export function addLDChangeListener(callback: () => void): () => void {
  void isLaunchDarklyReadyDeferred.promise.then(() =>
    ldClient.current.registerAllFlagsListener(CHANGE_LISTENER_ID, callback),
  );
  return () => {
    void isLaunchDarklyReadyDeferred.promise.then(() =>
      ldClient.current.unregisterAllFlagsListener(CHANGE_LISTENER_ID),
    );
  };
}
