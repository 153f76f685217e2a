import { useEffect } from 'react';

import { onAppStateChange } from '@/platform/app-state';

/** Calls back with "active" when the app comes to the front, else with its other state. */
export function useUpdateOnAppStateChange(callback: (state: string) => void): void {
  useEffect(() => onAppStateChange(callback), [callback]);
}
