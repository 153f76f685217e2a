import { useState, type RefObject } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { CardModal } from '@/components/card-modal';
import { StoreChangeDisclaimer } from '@/components/store/change-disclaimer';
import { Box, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { useIsLowHeightDevice } from '@/ruv/hooks/use-breakpoints';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useGeolocation } from '@/state/geolocation';
import { useFormatMessage } from '@/state/intl/format-message';
import { OrderLocatorTab } from '@/state/launchdarkly/flag-variations';
import type { StoreSummary } from '@/state/store-locator/stores-state';
import type { Coordinates } from '@/utils/geolocation/device';

import { ClearStoreSmButton } from './clear-store-sm-button';
import { ListView, type ListViewProps } from './list-view';
import { MapView } from './map';
import type { MapHandle } from './map-handle';
import { SearchBar } from './search-bar';

/** On a low phone the map gives way, so that the first restaurant shows with its order button. */
const WHOLE_CARD = '280px';

interface Props extends ListViewProps {
  mapRef: RefObject<MapHandle | null>;
  allStores: readonly StoreSummary[];
  activeStore: StoreSummary | null;
  closestStore: StoreSummary | null;
  searchingNearby: boolean;
  onSearchThisArea: (center: Coordinates) => void;
  onResetUserCoords: () => void;
  onResetManualSearch: () => void;
  onAddressSelected: (address: string, placeId: string) => void;
  onDismissCallback: () => void;
}

/** A magnifying glass that is crossed out. */
function CancelSearchIcon() {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" aria-hidden>
      <Path
        d="M10 3.5a6.5 6.5 0 1 1 0 13 6.5 6.5 0 0 1 0-13Zm4.8 11.3 5.7 5.7M7.8 7.8l4.4 4.4m0-4.4-4.4 4.4"
        stroke={primitive.zu.$mayoEggWhite}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Svg>
  );
}

/** The map over the lists, and the search over both. */
export function StoreLocatorView({
  mapRef,
  allStores,
  activeStore,
  closestStore,
  searchingNearby,
  onSearchThisArea,
  onResetUserCoords,
  onResetManualSearch,
  onAddressSelected,
  onDismissCallback,
  ...list
}: Props) {
  const formatMessage = useFormatMessage();
  const isLow = useIsLowHeightDevice();
  const { isPermissionGranted } = useGeolocation();
  const { isInSupportForm = false, locatorTabs, currentTabIndex, onTabChange } = list;
  const [toggled, setToggled] = useState<boolean>();
  // Whoever opens this page first of all may still be found, and then needs no search.
  const isSearchOpen = toggled ?? !isPermissionGranted;

  const toggleSearch = () => {
    const isNearby = locatorTabs[currentTabIndex] === OrderLocatorTab.NEARBY;
    if (!isSearchOpen && !isNearby) onTabChange(OrderLocatorTab.NEARBY);
    setToggled(!isSearchOpen);
  };

  return (
    <CardModal
      invertHeaderColor
      headerText={formatMessage({ id: 'selectLocation' })}
      alwaysHideHeader={isInSupportForm}
      modalContainerStyle={styles.container}
      customHeaderLeft={
        <Pressable
          testID="search-store-sm-button"
          aria-label={formatMessage({ id: 'searchLocation' })}
          aria-expanded={isSearchOpen}
          hitSlop={15}
          onPress={toggleSearch}
        >
          {isSearchOpen ? (
            <CancelSearchIcon />
          ) : (
            <Icon variant="search" color="token.text-button-reversed" aria-hidden />
          )}
        </Pressable>
      }
      onDismiss={onDismissCallback}
    >
      <VStack flex={1} testID="store-locator-wrapper">
        {isSearchOpen || isInSupportForm ? (
          <Box width="full" height="$12" zIndex={Styles.zIndex.top}>
            <SearchBar
              // It stays open under the guest's hands.
              onFocus={() => setToggled(true)}
              onAddressSelected={(address, placeId) => {
                if (address) onAddressSelected(address, placeId);
                else onResetManualSearch();
              }}
            />
          </Box>
        ) : null}
        <StoreChangeDisclaimer m="$2" />
        <VStack flex={1}>
          <ClearStoreSmButton />
          <Box flexGrow={isLow ? 1 : 1.5} flexShrink={1} flexBasis="0px">
            <MapView
              ref={mapRef}
              stores={allStores}
              storesFavs={list.storesByTab[OrderLocatorTab.FAVORITE]}
              activeStore={activeStore}
              closestStore={closestStore}
              restaurantFocused={list.restaurantFocused}
              actions={list.actions}
              searchingNearby={searchingNearby}
              onMarkerPress={list.onRestaurantHighlight}
              onCenterToUserLocation={() => {
                if (isPermissionGranted) onResetUserCoords();
              }}
              onPressSearchThisArea={(center) => {
                onTabChange(OrderLocatorTab.NEARBY);
                onSearchThisArea(center);
              }}
            />
          </Box>
          <Box flexGrow={1} flexShrink={1} flexBasis="0px" minHeight={WHOLE_CARD}>
            <ListView {...list} />
          </Box>
        </VStack>
      </VStack>
    </CardModal>
  );
}

const styles = StyleSheet.create({
  /** The map reaches up to the header, the list down to the edge. */
  container: { borderTopLeftRadius: 0, borderTopRightRadius: 0, backgroundColor: 'white' },
});
