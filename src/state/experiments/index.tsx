import { useCallback, useEffect, useRef, useState, type ReactNode } from 'react';

import { analytics } from '@/platform/amplitude';
import {
  createExperimentClient,
  type Variant,
  type Variants,
} from '@/platform/amplitude-experiment';
import { EventTypes } from '@/state/amplitude/event-names';
import { getSignedInUserName } from '@/state/amplitude/identity';
import { logEvent } from '@/state/amplitude/log-event';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { useCognitoId } from '@/utils/cognito/use-cognito-id';
import { createStrictContext } from '@/utils/create-strict-context';
import { getDeviceIdAsync } from '@/utils/device-id';
import { getApiKey } from '@/utils/environment';
import { getServiceAddress } from '@/utils/environment/service-addresses';
import { deepEqual } from '@/utils/equality';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';
import { noop } from '@/utils/noop';

import { RunningExperiments } from './running-experiments';

export { RunningExperiments };

const client = createExperimentClient({
  deploymentKey: getApiKey({ key: 'amplitudeExperiments' }),
  address: getServiceAddress('experiments'),
  getUser: async () => {
    const device_id = await getDeviceIdAsync();
    // The first fetch runs while the app still loads what it knows of the guest.
    await NativeAuthStorage.sync().catch(noop);
    const userName = getSignedInUserName();
    return userName ? { device_id, user_id: userName } : { device_id };
  },
});

analytics.onIdentityChange(() => void client.fetch());

/** Started as soon as this module loads: start-up waits for it, within limits. */
export const experimentsFetchPromise: Promise<void> = client.fetch();

interface VariantOptions {
  skipExposureLogging?: boolean;
}

interface ExperimentsValue {
  isLoading: boolean;
  getVariantValue: (key: string) => Variant | undefined;
  logExposure: (key: string, source?: string) => void;
  /** Whether the guest is in that variant; asking counts as seeing it, unless told otherwise. */
  variant: (key: string, value: string, options?: VariantOptions) => boolean;
}

export const [ExperimentsContext, useExperiments] =
  createStrictContext<ExperimentsValue>('ExperimentsContext');

export function ExperimentsProvider({ children }: { children: ReactNode }) {
  'use no memo';
  const [isLoading, setIsLoading] = useState(true);
  const [variants, setVariants] = useState<Variants>(() => client.all());
  const exposures = useRef(new Set<string>());
  const isFirstFetch = useRef(true);
  const previousId = useRef<string | null>(null);
  const cognitoId = useCognitoId();

  useEffect(() => {
    const before = previousId.current;
    previousId.current = cognitoId;
    if (before && !cognitoId) {
      client.clear();
      exposures.current.clear();
      setIsLoading(false);
      return;
    }
    if (!isFirstFetch.current && (!cognitoId || cognitoId === before)) return;
    const fetched = isFirstFetch.current ? experimentsFetchPromise : client.fetch();
    isFirstFetch.current = false;
    setIsLoading(true);
    fetched
      .then(() => {
        const fresh = client.all();
        setVariants((held) => (deepEqual(held, fresh) ? held : fresh));
        // Testers read them on the diagnostics page.
        WebLocalStorage.setItem(StorageKeys.AMPLITUDE_VARIANTS, fresh);
      })
      .catch((error: unknown) =>
        logger.error({ error, message: 'Amplitude experiments init failure' }),
      )
      .finally(() => setIsLoading(false));
  }, [cognitoId]);

  const getVariantValue = useCallback((key: string) => variants[key], [variants]);

  const logExposure = useCallback(
    (key: string, source = 'Manual') => {
      const value = variants[key]?.value;
      if (!value || exposures.current.has(key + value)) return;
      exposures.current.add(key + value);
      logEvent('$exposure', EventTypes.Other, { flag_key: key, variant: value });
      logger.info(
        `[Experiment] ${source} Logging exposure for "${key}", variant value: "${value}"`,
      );
    },
    [variants],
  );

  const variant = useCallback(
    (key: string, value: string, { skipExposureLogging = false }: VariantOptions = {}) => {
      if (!skipExposureLogging) logExposure(key, 'Auto');
      return variants[key]?.value === value;
    },
    [variants, logExposure],
  );

  const value = useMemoAll({ isLoading, getVariantValue, logExposure, variant });
  return <ExperimentsContext.Provider value={value}>{children}</ExperimentsContext.Provider>;
}

/** The cart can be swiped away, unless the guest is among those for whom it can't. */
export function useGetCartGestureEnabledExperiment(skipExposureLogging = false): boolean {
  const { variant } = useExperiments();
  const isInTreatment = variant(RunningExperiments.DisableCartBackGesture, 'treatment', {
    skipExposureLogging,
  });
  return !isInTreatment;
}
