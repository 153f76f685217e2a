import type { ReactNode } from 'react';

import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

/** The one switch between the unified menu and the menu fetched from the content service. */
export const useEnableUnifiedMenu = (): boolean => useFlag(LaunchDarklyFlag.ENABLE_UNIFIED_MENU);

/** Holds the unified menu of the chosen restaurant. The menu is still to come. */
export function UnifiedMenuProvider({ children }: { children: ReactNode }) {
  return children;
}

/** Holds the main menu, its options and prices. The menu is still to come. */
export function MenuProvider({ children }: { children: ReactNode }) {
  return children;
}
