import type { StoreLocatorAction, StoreSummary } from '@/state/store-locator/stores-state';
import type { Coordinates } from '@/utils/geolocation/device';
import { noop } from '@/utils/noop';

/** What the finder asks of a map. */
export interface MapHandle {
  mapIsReady: boolean;
  focus: (target: {
    focusReason: StoreLocatorAction;
    restaurant?: StoreSummary;
    coordinates?: Coordinates;
  }) => void;
}

/** The finder has no map yet; nothing waits for it. */
export const NO_MAP: MapHandle = { mapIsReady: true, focus: noop };
