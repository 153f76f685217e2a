import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';

import { getPosVendorFromStore } from './pos-vendors';

/** The key under which the chosen restaurant's till finds its codes. */
export function usePosVendor(): { vendor: string | null } {
  const { store } = useStoreContext();
  const { serviceMode } = useServiceModeContext();
  return { vendor: getPosVendorFromStore(store, serviceMode) };
}
