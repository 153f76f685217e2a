import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

/** The one switch between the unified menu and the menu fetched from the content service. */
export const useEnableUnifiedMenu = (): boolean => useFlag(LaunchDarklyFlag.ENABLE_UNIFIED_MENU);
