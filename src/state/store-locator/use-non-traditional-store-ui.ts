import { useState } from 'react';

import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import type { Store } from '@/state/store/record';

export interface NonTraditionalStoreUI {
  isNonTraditionalStore: boolean;
  /** How to get to a restaurant at an airport or in a stadium. */
  accessInstructions: string;
  enableNonTraditionalStoreUI: boolean;
  isDialogDrawerOpen: boolean;
  openDrawer: () => void;
  closeDrawer: () => void;
}

/** Whether guests should first read how to reach the restaurant; nothing while this is off. */
export function useNonTraditionalStoreUI({
  restaurant,
}: {
  restaurant: Store | null | undefined;
}): NonTraditionalStoreUI | undefined {
  const enableNonTraditionalStoreUI = useFlag(LaunchDarklyFlag.ENABLE_NON_TRADITIONAL_STORE_UI);
  const [isDialogDrawerOpen, setIsDialogDrawerOpen] = useState(false);
  if (!restaurant || !enableNonTraditionalStoreUI) return undefined;
  return {
    isNonTraditionalStore: restaurant.isNonTraditional ?? false,
    accessInstructions: restaurant.accessInstructions || '',
    enableNonTraditionalStoreUI,
    isDialogDrawerOpen,
    openDrawer: () => setIsDialogDrawerOpen(true),
    closeDrawer: () => setIsDialogDrawerOpen(false),
  };
}
