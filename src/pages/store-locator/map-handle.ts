import type { StoreLocatorAction, StoreSummary } from '@/state/store-locator/stores-state';
import type { Coordinates } from '@/utils/geolocation/device';

export interface MapFocusRequest {
  focusReason: StoreLocatorAction;
  restaurant?: StoreSummary;
  coordinates?: Coordinates;
}

/** What the finder asks of its map. */
export interface MapHandle {
  mapIsReady: boolean;
  focus: (request: MapFocusRequest) => void;
}
