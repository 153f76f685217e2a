import { useEffect, useState } from 'react';

import { getSanityGraphqlQueryUrl, getSanityGroqQueryUrl } from '@/remote/content/endpoints';
import { useLocale } from '@/state/intl';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { sanityDataset } from '@/utils/environment';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { appStateInfo, onQuietTimeEnd } from '@/utils/network/app-state-info';
import {
  addNetworkStatusListener,
  staticConnectionStatus,
  UI_RESPONSE_TIME_TO_REACHABILITY_FAILED,
} from '@/utils/network/connection-status';

function getSanityEndpoints(region: string | undefined, sanityProjectId: string) {
  const name = region ? `${sanityDataset()}_${region}` : sanityDataset();
  const dataset = { sanityDataset: name.toLowerCase(), sanityProjectId, useCdn: true };
  return { graphql: getSanityGraphqlQueryUrl(dataset), groq: getSanityGroqQueryUrl(dataset) };
}

/**
 * The connection as the screens show it: calmer than it is, since a short gap is nothing that a
 * guest should read about.
 */
export function useNetwork() {
  const { region } = useLocale();
  const sanityProjectId = useFlag(LaunchDarklyFlag.SANITY_PROJECT_ID);
  const { graphql, groq } = getSanityEndpoints(region, String(sanityProjectId));
  const sanityEndpoints = useMemoAll({ graphql, groq });
  const [isInternetReachable, setIsInternetReachable] = useState(true);
  const [isNetworkConnected, setIsNetworkConnected] = useState(true);

  useEffect(() => {
    let unreachableTimer: ReturnType<typeof setTimeout> | undefined;

    const readStatus = () => {
      const status = staticConnectionStatus.current;
      if (status.isConnected) setIsNetworkConnected(true);
      else if (!appStateInfo.wasRecentlyBackgrounded) setIsNetworkConnected(false);

      if (status.isInternetReachable) {
        setIsInternetReachable(true);
        clearTimeout(unreachableTimer);
        unreachableTimer = undefined;
      } else {
        unreachableTimer ??= setTimeout(() => {
          unreachableTimer = undefined;
          if (!appStateInfo.wasRecentlyBackgrounded) setIsInternetReachable(false);
        }, UI_RESPONSE_TIME_TO_REACHABILITY_FAILED);
      }
    };

    readStatus();
    const removeListener = addNetworkStatusListener(readStatus);
    // What was passed over in the quiet time may still be so.
    const removeQuietListener = onQuietTimeEnd(readStatus);
    return () => {
      clearTimeout(unreachableTimer);
      removeListener();
      removeQuietListener();
    };
  }, []);

  return useMemoAll({ sanityEndpoints, isInternetReachable, isNetworkConnected });
}
