import { useImperativeHandle, useRef, type Ref } from 'react';
import { FlatList } from 'react-native';

import { LoadingIndicator } from '@/components/loaders/loading-indicator';
import { StoreCard } from '@/components/store/card';
import { logButtonClick } from '@/state/amplitude/clicks';
import { useGeolocation } from '@/state/geolocation';
import { useFormatMessage } from '@/state/intl/format-message';
import type { OrderLocatorTab } from '@/state/launchdarkly/flag-variations';
import type { Store } from '@/state/store/record';
import {
  FocusedBy,
  mapStoreResponse,
  StoreLocatorActionType,
  type StoreSummary,
} from '@/state/store-locator/stores-state';

import { StoreLocatorEmptyStates } from './empty-states';
import type { PendingActions } from './pending-actions';
import type { Highlight } from './use-highlight-store';

export interface StoreListHandle {
  scrollToTop: () => void;
  /** Puts that restaurant in the middle. */
  scrollToRestaurant: (storeId: string) => void;
}

export interface StoreListProps {
  ref?: Ref<StoreListHandle>;
  tab: OrderLocatorTab;
  restaurants: readonly StoreSummary[];
  storesById: Readonly<Record<string, Store>>;
  isSearching: boolean;
  currentTabHasError: boolean;
  restaurantFocused: StoreSummary | null;
  onRestaurantHighlight: (highlight: Highlight) => void;
  actions: PendingActions;
  onSelectStore?: (storeId: string) => void;
  isInSupportForm?: boolean;
  onFavoriteClick?: () => void;
}

/** The restaurants of one tab. */
export function StoreList({
  ref,
  tab,
  restaurants,
  storesById,
  isSearching,
  currentTabHasError,
  restaurantFocused,
  onRestaurantHighlight,
  actions,
  onSelectStore,
  isInSupportForm,
  onFavoriteClick,
}: StoreListProps) {
  const formatMessage = useFormatMessage();
  const { isPermissionGranted, coordinatesAvailable } = useGeolocation();
  const list = useRef<FlatList<StoreSummary>>(null);

  useImperativeHandle(ref, () => ({
    scrollToTop: () => list.current?.scrollToOffset({ offset: 0, animated: true }),
    scrollToRestaurant: (storeId) => {
      const index = restaurants.findIndex(({ _id }) => _id === storeId);
      if (index >= 0) list.current?.scrollToIndex({ index, animated: true, viewPosition: 0.5 });
    },
  }));

  if (isSearching) return <LoadingIndicator ariaLabel={formatMessage({ id: 'locationSearch' })} />;
  if (restaurants.length === 0) {
    return (
      <StoreLocatorEmptyStates
        tab={tab}
        locationPermissionsGranted={isPermissionGranted}
        coordinatesAvailable={coordinatesAvailable}
        currentTabError={currentTabHasError}
      />
    );
  }

  const onCardPress = ({ restaurant }: { restaurant: Store }) => {
    actions.start(StoreLocatorActionType.USER_SELECTION);
    onRestaurantHighlight({
      restaurant: mapStoreResponse(restaurant),
      focusedBy: FocusedBy.LIST,
    });
    if (!restaurant._id) return;
    logButtonClick({
      attributes: {
        StoreId: restaurant._id,
        Name: 'Store Selected',
        name: 'Store Selected',
        component: 'button',
      },
    });
  };

  return (
    <FlatList
      ref={list}
      data={restaurants}
      keyExtractor={({ _id }, index) => _id || `${index}_restaurant`}
      extraData={restaurantFocused}
      onScrollToIndexFailed={({ index, averageItemLength }) =>
        list.current?.scrollToOffset({ offset: index * averageItemLength, animated: true })
      }
      renderItem={({ item: { _id } }) => {
        const restaurant = _id ? storesById[_id] : undefined;
        return restaurant ? (
          <StoreCard
            restaurant={restaurant}
            isSelected={_id === restaurantFocused?._id}
            isInSupportForm={isInSupportForm}
            onCardPress={onCardPress}
            onSelectStore={onSelectStore}
            onFavoriteClick={onFavoriteClick}
          />
        ) : null;
      }}
    />
  );
}
