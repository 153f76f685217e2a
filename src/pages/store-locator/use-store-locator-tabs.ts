import { useState } from 'react';

import { logNavigationClick } from '@/state/amplitude/clicks';
import { useAuthContext } from '@/state/auth';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { OrderLocatorTab } from '@/state/launchdarkly/flag-variations';
import type { StoreLocatorState } from '@/state/store-locator/stores-state';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

const { NEARBY, RECENT, FAVORITE, DELIVERY } = OrderLocatorTab;
const BUILT_IN_ORDER = [NEARBY, RECENT, FAVORITE, DELIVERY];

type Errors = Pick<StoreLocatorState, 'errorNearby' | 'errorFavs' | 'errorRecent'>;

/** Which lists there are, in which order, and which one shows. */
export function useStoreLocatorTabs({ errorNearby, errorFavs, errorRecent }: Errors) {
  const { isAuthenticated } = useAuthContext();
  const order = useFlag(LaunchDarklyFlag.ORDER_LOCATOR_TABS) as
    Record<string, OrderLocatorTab> | null | undefined;
  const wanted = order ? Object.values(order) : BUILT_IN_ORDER;
  const locatorTabs = isAuthenticated
    ? wanted
    : [NEARBY, ...wanted.filter((tab) => tab !== NEARBY)];

  // What the guest has opened; a tab that went away gives its place to the first.
  const [openTab, setOpenTab] = useState<OrderLocatorTab>();
  const currentTabIndex = Math.max(0, openTab ? locatorTabs.indexOf(openTab) : 0);
  const currentTabKey = locatorTabs[currentTabIndex] ?? NEARBY;

  const handleTabChange = useStableCallback((tab: OrderLocatorTab) => {
    logNavigationClick('Store Locator Tab', { Tab: tab });
    setOpenTab(tab);
  });

  const errors: Partial<Record<OrderLocatorTab, unknown>> = {
    [NEARBY]: errorNearby,
    [FAVORITE]: errorFavs,
    [RECENT]: errorRecent,
  };
  return {
    locatorTabs,
    currentTabIndex,
    currentTabKey,
    currentTabHasError: Boolean(errors[currentTabKey]),
    handleTabChange,
  };
}
