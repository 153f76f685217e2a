import { useEffect, useEffectEvent, useState, type RefObject } from 'react';

import { OrderLocatorTab } from '@/state/launchdarkly/flag-variations';
import {
  FocusedBy,
  StoreLocatorAction,
  StoreLocatorActionType,
  type StoreLocatorState,
  type StoreSummary,
} from '@/state/store-locator/stores-state';
import type { Coordinates } from '@/utils/geolocation/device';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import type { MapHandle } from './map-handle';
import type { PendingActions } from './pending-actions';

const FOCUS_REASONS: Record<StoreLocatorActionType, StoreLocatorAction> = {
  [StoreLocatorActionType.INITIAL_LOAD]: StoreLocatorAction.isInitial,
  [StoreLocatorActionType.LOCATION_RESET]: StoreLocatorAction.isReset,
  [StoreLocatorActionType.MANUAL_SEARCH]: StoreLocatorAction.isManualSearch,
  [StoreLocatorActionType.AREA_SEARCH]: StoreLocatorAction.isSearching,
  [StoreLocatorActionType.USER_SELECTION]: StoreLocatorAction.isUserSelection,
};

export interface Highlight {
  restaurant: StoreSummary | null | undefined;
  focusedBy?: FocusedBy;
  coords?: Coordinates;
}

export interface Focus {
  focusedRestaurant: StoreSummary | null;
  focusedBy: FocusedBy;
  /** Where it was looked for. */
  coords?: Coordinates;
}

interface Options extends Pick<StoreLocatorState, 'storesNearby' | 'storesRecent' | 'storesFavs'> {
  onTabChange: (tab: OrderLocatorTab) => void;
  onScrollToRestaurant: (id: string) => void;
  onScrollToTop: () => void;
  mapRef: RefObject<MapHandle | null>;
  actions: PendingActions;
}

/** One restaurant stands out at a time; list, tab and map follow it. */
export function useHighlightStore({
  storesNearby,
  storesRecent,
  storesFavs,
  onTabChange,
  onScrollToRestaurant,
  onScrollToTop,
  mapRef,
  actions,
}: Options) {
  const [focus, setFocus] = useState<Focus>({
    focusedRestaurant: null,
    focusedBy: FocusedBy.GLOBAL,
  });

  const tabOf = ({ _id, isFavorite }: StoreSummary): OrderLocatorTab => {
    const isIn = (stores?: readonly StoreSummary[]) => stores?.some((store) => store._id === _id);
    if (isIn(storesNearby)) return OrderLocatorTab.NEARBY;
    if (isFavorite || isIn(storesFavs)) return OrderLocatorTab.FAVORITE;
    return isIn(storesRecent) ? OrderLocatorTab.RECENT : OrderLocatorTab.NEARBY;
  };

  const moveMap = (restaurant: StoreSummary, coordinates?: Coordinates) => {
    // Without a map they go on waiting for one.
    const pending = mapRef.current ? actions.take() : undefined;
    if (!pending) return;
    mapRef.current?.focus({
      focusReason: FOCUS_REASONS[pending],
      coordinates,
      restaurant: pending === StoreLocatorActionType.USER_SELECTION ? restaurant : undefined,
    });
  };

  // After the update, as the lists and the map may have got the restaurant with the same one.
  const showFocused = useEffectEvent(() => {
    const { focusedRestaurant, focusedBy, coords } = focus;
    if (!focusedRestaurant) return;
    moveMap(focusedRestaurant, coords);
    if (focusedBy !== FocusedBy.LIST) {
      onTabChange(tabOf(focusedRestaurant));
      onScrollToTop();
    } else if (focusedRestaurant._id) onScrollToRestaurant(focusedRestaurant._id);
  });
  useEffect(() => showFocused(), [focus]);

  const handleOnRestaurantHighLight = useStableCallback(
    ({ restaurant, focusedBy = FocusedBy.GLOBAL, coords }: Highlight) => {
      if (restaurant) setFocus({ focusedRestaurant: restaurant, focusedBy, coords });
    },
  );

  return { ...focus, handleOnRestaurantHighLight };
}
