import { useServiceModeContext } from '@/state/service-mode';

import { getPosServiceMode } from './unified/availability';
import type { PosServiceMode } from './unified/menu-entry';

/** By which key the unified menu's prices and availability are read now. */
export function useMenuQueryOptions(): { posServiceMode: PosServiceMode } {
  const { serviceMode } = useServiceModeContext();
  const posServiceMode = getPosServiceMode(serviceMode);
  return { posServiceMode };
}
