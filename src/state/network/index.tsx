import { useEffect, useLayoutEffect, type ReactNode } from 'react';

import { ContentServiceContext } from '@/remote/content/content-service-context';
import { forgetReadContent } from '@/remote/graphql/cache';
import { registerRequestContext } from '@/remote/graphql/request-context';
import { useLocale } from '@/state/intl';
import { staticLDContextUserAttrs, staticLDFlags } from '@/state/launchdarkly/static-flags';
import { createStrictContext } from '@/utils/create-strict-context';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { startConnectionTracking } from '@/utils/network/connection-status';
import { usePassiveTimer } from '@/utils/network/use-passive-timer';

import { useNetwork } from './use-network';

export { useSanityGqlEndpoint } from '@/remote/content/content-service-context';
export { useNetwork };

type NetworkContextValue = ReturnType<typeof useNetwork> & ReturnType<typeof usePassiveTimer>;

registerRequestContext({
  getFlag: (key) => staticLDFlags.current[key],
  getFlagContext: () => staticLDContextUserAttrs.current,
});

export const [NetworkContext, useNetworkContext] =
  createStrictContext<NetworkContextValue>('NetworkContext');
export default NetworkContext.Consumer;

/** Watches the connection for the app's life and tells the screens of it. */
export function NetworkProvider({ children }: { children: ReactNode }) {
  const { language, region } = useLocale();
  const value = useMemoAll({ ...useNetwork(), ...usePassiveTimer() });
  const contentService = useMemoAll({ endpoints: value.sanityEndpoints, language, region });
  useEffect(startConnectionTracking, []);
  // Before the effects of the screens below, which ask in the new language.
  useLayoutEffect(forgetReadContent, [language]);
  return (
    <NetworkContext.Provider value={value}>
      <ContentServiceContext.Provider value={contentService}>
        {children}
      </ContentServiceContext.Provider>
    </NetworkContext.Provider>
  );
}
