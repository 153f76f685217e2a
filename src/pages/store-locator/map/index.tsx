import { useEffect, useEffectEvent, useMemo, useState, type ReactElement, type Ref } from 'react';

import { Box } from '@/ruv/components/box';
import { useIsDesktopBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { logButtonClick } from '@/state/amplitude/clicks';
import { useGeolocation } from '@/state/geolocation';
import { useFormatMessage } from '@/state/intl/format-message';
import {
  FocusedBy,
  StoreLocatorActionType,
  type StoreSummary,
} from '@/state/store-locator/stores-state';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import type { MapHandle } from '../map-handle';
import type { PendingActions } from '../pending-actions';
import type { Highlight } from '../use-highlight-store';

import { MapButtons } from './map-buttons';
import { useMap, type MapCenter } from './use-map';
import { useMapFocus } from './use-map-focus';
import { useMarkerGenerator } from './use-marker-generator';

export const MapContainer = Box.withConfig({ width: 'full', height: 'full' });

/** What a map lies on. */
export function StoreLocatorMap({ map }: { map: ReactElement }) {
  return (
    <Box
      testID="store-locator-map"
      bg="white"
      flexGrow={1}
      flexShrink={1}
      justifyContent="center"
      alignItems="center"
    >
      {map}
    </Box>
  );
}

export interface LocatorMapProps {
  ref: Ref<MapHandle>;
  /** Every restaurant that the finder knows. */
  stores: readonly StoreSummary[];
  storesFavs?: readonly StoreSummary[] | null;
  activeStore: StoreSummary | null;
  restaurantFocused: StoreSummary | null;
  closestStore: StoreSummary | null;
  actions: PendingActions;
  searchingNearby: boolean;
  onMarkerPress: (highlight: Highlight) => void;
  onCenterToUserLocation: () => void;
  onPressSearchThisArea: (center: MapCenter) => void;
}

/** The restaurants where they are. */
export function MapView({
  ref,
  stores,
  storesFavs,
  activeStore,
  restaurantFocused,
  closestStore,
  actions,
  searchingNearby,
  onMarkerPress,
  onCenterToUserLocation,
  onPressSearchThisArea,
}: LocatorMapProps) {
  const formatMessage = useFormatMessage();
  const isDesktop = useIsDesktopBreakpoint();
  const geolocation = useGeolocation();
  const [hasPanned, setHasPanned] = useState(false);

  const pressMarker = useStableCallback((restaurant: StoreSummary) => {
    if (!restaurant._id) return;
    actions.start(StoreLocatorActionType.USER_SELECTION);
    onMarkerPress({ restaurant, focusedBy: FocusedBy.MAP });
    setHasPanned(false);
    if (restaurant._id === activeStore?._id) return;
    logButtonClick({
      attributes: {
        StoreId: restaurant._id,
        Name: 'Store Selected',
        name: 'Store Selected',
        component: 'Store Locator Map Marker',
      },
    });
  });
  const generateMarkers = useMarkerGenerator({
    stores,
    favoritesStores: storesFavs,
    restaurantFocused,
    selectedStoreId: activeStore?._id,
    onPress: pressMarker,
  });
  const found = useMemo(
    () => (stores.length > 0 ? generateMarkers() : []),
    [stores.length, generateMarkers],
  );
  // While a search has nothing yet, what it found last is better than an empty map.
  const [markers, setMarkers] = useState(found);
  if (found.length > 0 && found !== markers) setMarkers(found);

  const map = useMap({
    markers,
    label: formatMessage({ id: 'restaurantMap' }),
    onPan: () => setHasPanned(true),
  });
  useMapFocus(ref, { ...map, ...geolocation, activeStore, restaurantFocused, closestStore });

  const searchThisArea = async () => {
    setHasPanned(false);
    const center = await map.getCurrentCenter();
    if (center) onPressSearchThisArea(center);
  };
  const locateMe = () => {
    onCenterToUserLocation();
    logButtonClick({ attributes: { Name: 'Locate me', name: 'Locate me', component: 'button' } });
  };

  const forgetPlaces = useEffectEvent(() => {
    const { isPermissionGranted, manualCoordinates, manualAddress } = geolocation;
    // Without the permission, the address that was searched is all that is known of the guest.
    if (isPermissionGranted || (manualCoordinates && !manualAddress)) {
      geolocation.resetCoordinatesManual();
    }
    geolocation.setSearchThisAreaCoordinates(null);
  });
  useEffect(() => () => forgetPlaces(), []);

  return (
    <MapContainer>
      <StoreLocatorMap map={map.mapComponent} />
      <Box position="absolute" bottom="$0" left="$0" right="$0" pointerEvents="box-none">
        <MapButtons
          hasPanned={hasPanned}
          isDesktop={isDesktop}
          searchingNearby={searchingNearby}
          onPressSearchThisArea={() => void searchThisArea()}
          onCenterToUserLocation={locateMe}
        />
      </Box>
    </MapContainer>
  );
}
