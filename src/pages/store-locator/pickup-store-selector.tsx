import { router } from 'expo-router';
import { useEffect, useReducer, useRef, useState } from 'react';

import { useScrollViewFullHeight } from '@/components/common/scroll-hooks';
import { useErrorModal } from '@/components/error-modal';
import { useAuthContext } from '@/state/auth';
import { useGeolocation } from '@/state/geolocation';
import { useFormatMessage } from '@/state/intl/format-message';
import { OrderLocatorTab } from '@/state/launchdarkly/flag-variations';
import { checkForOSPrompts, OsPrompts } from '@/state/os-prompts';
import {
  initialState,
  mapStoresResponse,
  reducer,
  searchNearbySuccess,
} from '@/state/store-locator/stores-state';
import {
  useSearching,
  useSearchRestaurants,
  useSortStores,
} from '@/state/store-locator/use-search-restaurants';
import { isValidPosition, type Coordinates } from '@/utils/geolocation/device';
import { useEffectOnUpdates } from '@/utils/hooks/use-effect-on-updates';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { emitEvent, EventName } from '@/utils/performance/event-bus';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';
import { routes } from '@/utils/routing/routes';

import type { MapHandle } from './map-handle';
import { PendingActions } from './pending-actions';
import type { StoreListHandle } from './store-list';
import { StoreLocatorView } from './store-locator-view';
import { useHighlightStore } from './use-highlight-store';
import { useStoreLists, sortStoresByTab } from './use-store-lists';
import { useStoreLocatorHandlers } from './use-store-locator-handlers';
import { useStoreLocatorInit } from './use-store-locator-init';
import { useStoreLocatorTabs } from './use-store-locator-tabs';

const FIRST_COUNT = 10;
/** The tab may have to change first, and the card to open. */
const SCROLL_AFTER_MS = 100;

export interface PickupStoreSelectorProps {
  /** A guest names the restaurant that a support request is about. */
  isInSupportForm?: boolean;
  /** Takes the picked restaurant; nothing is ordered there. */
  onSelectStore?: (storeId: string) => void;
  onDismissInSupportForm?: () => void;
}

function useStoreSearches() {
  const { isAuthenticated, user } = useAuthContext();
  const { activeCoordinates } = useGeolocation();
  const sortStores = useSortStores();
  const [state, storeLocatorDispatch] = useReducer(reducer, initialState);
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Fetching Restaurants Error',
  });
  const formatMessage = useFormatMessage();
  const isFailureTold = useRef(false);
  const search = useSearchRestaurants({
    storeLocatorDispatch,
    onNearbyError: (error) => {
      // The finder tries again by itself; the guest knows by then.
      if (isFailureTold.current) return;
      isFailureTold.current = true;
      openErrorDialog({ error, message: formatMessage({ id: 'errorRetrievingRestaurants' }) });
    },
  });
  const { searchFavRestaurants, searchRecentRestaurants } = search;

  const onSearchAllStores = useStableCallback((location?: Coordinates | null) => {
    const place = location ?? activeCoordinates;
    if (isValidPosition(place)) {
      search.searchNearbyRestaurants({ location: place, first: FIRST_COUNT });
    }
    searchFavRestaurants(place);
    searchRecentRestaurants(place, FIRST_COUNT);
  });

  /** Only what has failed: the guest may be busy with the rest. */
  const onSearchAgain = () => {
    if (state.errorNearby && isValidPosition(activeCoordinates)) {
      search.searchNearbyRestaurants({ location: activeCoordinates, first: FIRST_COUNT });
    }
    if (state.errorFavs) searchFavRestaurants(activeCoordinates);
    if (state.errorRecent) searchRecentRestaurants(activeCoordinates, FIRST_COUNT);
  };

  const lastPlace = useRef<Coordinates>(null);
  const fetchAndSortNearbyRestaurantsAsync = useStableCallback(async (location: Coordinates) => {
    lastPlace.current = location;
    const found = await search.searchNearbyRestaurantsAsync({ location, first: FIRST_COUNT });
    // The guest has gone on to another place, and the map with them.
    if (lastPlace.current !== location) return [];
    // Nobody knows what is there: the failure has been told, and the finder asks again.
    if (!found) return [];
    const stores = sortStores(found);
    storeLocatorDispatch(searchNearbySuccess(stores));
    return mapStoresResponse(stores);
  });

  /** A guest who looks somewhere else hears each time that it has failed. */
  const searchForGuestAsync = (location: Coordinates) => {
    isFailureTold.current = false;
    return fetchAndSortNearbyRestaurantsAsync(location);
  };

  // Favourites and recent restaurants are the guest's own, wherever the guest may be.
  useEffectOnUpdates(() => {
    searchFavRestaurants(activeCoordinates);
    searchRecentRestaurants(activeCoordinates, FIRST_COUNT);
  }, [isAuthenticated, user?.cognitoId]);

  const isSearching = state.searchingNearby || state.searchingFavs || state.searchingRecent;
  const failure = state.errorNearby ?? state.errorFavs ?? state.errorRecent;

  return {
    state,
    hasFailed: !isSearching && Boolean(failure),
    ErrorDialog,
    onSearchAllStores,
    onSearchAgain,
    fetchAndSortNearbyRestaurantsAsync,
    searchForGuestAsync,
    onFavoriteClick: () => searchFavRestaurants(activeCoordinates),
  };
}

/** Where a guest finds a restaurant for pickup. */
export function PickupStoreSelector({
  isInSupportForm = false,
  onSelectStore,
  onDismissInSupportForm,
}: PickupStoreSelectorProps) {
  const { setSearchThisAreaCoordinates } = useGeolocation();
  const [actions] = useState(() => new PendingActions());
  const mapRef = useRef<MapHandle | null>(null);
  const flatListRef = useRef<StoreListHandle | null>(null);
  const searches = useStoreSearches();
  const { state, onSearchAllStores, fetchAndSortNearbyRestaurantsAsync } = searches;
  const lists = useStoreLists(state);
  const tabs = useStoreLocatorTabs(state);
  const searching = useSearching(state);
  const scrollSoon = (scroll: (list: StoreListHandle) => void) =>
    void setTimeout(() => flatListRef.current && scroll(flatListRef.current), SCROLL_AFTER_MS);
  const { handleOnRestaurantHighLight, ...focus } = useHighlightStore({
    ...state,
    // With the chosen restaurant, however far it is.
    storesNearby: lists.listsByTab[OrderLocatorTab.NEARBY],
    actions,
    mapRef,
    onTabChange: tabs.handleTabChange,
    onScrollToRestaurant: (id) => scrollSoon((list) => list.scrollToRestaurant(id)),
    onScrollToTop: () => scrollSoon((list) => list.scrollToTop()),
  });
  useStoreLocatorInit({
    mapRef,
    actions,
    activeStore: lists.activeStore,
    nearbyStore: lists.closestStore,
    onRestaurantHighlight: handleOnRestaurantHighLight,
    onSearchAllStores,
    onSearchNearbyAsync: fetchAndSortNearbyRestaurantsAsync,
    hasFailed: searches.hasFailed,
    onSearchAgain: searches.onSearchAgain,
    restaurantFocused: focus.focusedRestaurant,
  });
  const handlers = useStoreLocatorHandlers({
    actions,
    mapRef,
    cachedStoresNearby: lists.cachedStoresNearby,
    highlightStore: handleOnRestaurantHighLight,
    fetchAndSortNearbyRestaurantsAsync: searches.searchForGuestAsync,
  });

  useScrollViewFullHeight();
  useRumPageView('store-locator', 'Store Locator');
  useEffect(() => void checkForOSPrompts(`/OS/${OsPrompts.location}`), []);
  useEffect(
    () => () => {
      emitEvent(EventName.STORE_LOCATOR_UNMOUNT);
      setSearchThisAreaCoordinates(null);
    },
    [setSearchThisAreaCoordinates],
  );

  const onDismiss = () => {
    // There it lies over the form, whose route stays.
    if (isInSupportForm) onDismissInSupportForm?.();
    else if (router.canDismiss()) router.dismiss();
    else router.replace(routes.base);
  };

  return (
    <>
      <StoreLocatorView
        actions={actions}
        activeStore={lists.activeStore}
        allStores={lists.allStores}
        closestStore={lists.closestStore}
        currentTabHasError={tabs.currentTabHasError}
        currentTabIndex={tabs.currentTabIndex}
        flatListRef={flatListRef}
        isInSupportForm={isInSupportForm}
        locatorTabs={tabs.locatorTabs}
        mapRef={mapRef}
        restaurantFocused={focus.focusedRestaurant}
        searchingNearby={searching.isSearchingNearby}
        storesById={lists.storesById}
        storesByTab={sortStoresByTab(lists.listsByTab, focus)}
        tabSearchStatusMap={{
          [OrderLocatorTab.NEARBY]: searching.isSearchingNearby,
          [OrderLocatorTab.RECENT]: searching.isSearchingRecent,
          [OrderLocatorTab.FAVORITE]: searching.isSearchingFavorites,
          [OrderLocatorTab.DELIVERY]: false,
        }}
        onAddressSelected={handlers.handleAddressSelected}
        onDismissCallback={onDismiss}
        onFavoriteClick={searches.onFavoriteClick}
        onResetManualSearch={handlers.handleResetManualSearch}
        onResetUserCoords={handlers.handleResetUserCoords}
        onRestaurantHighlight={handleOnRestaurantHighLight}
        onSearchThisArea={handlers.handleSearchThisArea}
        onSelectStore={onSelectStore}
        onTabChange={tabs.handleTabChange}
      />
      <searches.ErrorDialog />
    </>
  );
}
