import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CardModal, useGetModalDismiss } from '@/components/card-modal';
import { useErrorModal } from '@/components/error-modal';
import { LoyaltyLoader } from '@/components/loaders/loading-animation';
import { StaticMap } from '@/components/map/static-map';
import { CloseButton } from '@/components/modal/close-button';
import { Picture } from '@/components/picture';
import { NonTraditionalStoreDialogDrawer } from '@/components/store/actions/non-traditional-store-dialog-drawer';
import { useSelectStore } from '@/components/store/actions/use-select-store';
import { Helmet } from '@/platform/document-head';
import type { MapPoint } from '@/platform/map/types';
import { ActionButton } from '@/ruv/components/action-button';
import { Box, VStack } from '@/ruv/components/box';
import { Link } from '@/ruv/components/link';
import { Header, Text } from '@/ruv/components/text';
import { useGeolocation } from '@/state/geolocation';
import { useFormatMessage } from '@/state/intl/format-message';
import { useOrderContext } from '@/state/order';
import { ServiceMode } from '@/state/service-mode/modes';
import { useStoreAvailabilityFns } from '@/state/service-mode/use-store-availability-fns';
import { useNonTraditionalStoreUI } from '@/state/store-locator/use-non-traditional-store-ui';
import { getUSState } from '@/utils/restaurant/geography';
import { routes } from '@/utils/routing/routes';
import { useRoute } from '@/utils/routing/use-route';

import { DirectionsLink } from './directions-link';
import { Amenities, GREY, Hours, Separator, WaysToOrder } from './sections';
import { getStoreSEOSlug } from './store-slug';
import { useGetStoreDetails, type StoreDetails } from './use-get-store-details';

const PICTURE_HEIGHT = 250;

const toAddressLine = ({ physicalAddress }: StoreDetails): string => {
  const { city, stateProvince, postalCode } = physicalAddress ?? {};
  const place = [city, getUSState(stateProvince ?? '')].filter(Boolean).join(' ');
  return `${place}, ${(postalCode ?? '').split('-')[0]}`;
};

function PageHeader({ store, mapPosition }: { store: StoreDetails; mapPosition: MapPoint }) {
  const formatMessage = useFormatMessage();
  const { top } = useSafeAreaInsets();
  const dismiss = useGetModalDismiss();
  return (
    <Box minHeight={`${PICTURE_HEIGHT + top}px`} bg="token.background-pattern">
      {store.picture?.asset ? (
        <Picture
          image={store.picture}
          alt={store.name ?? ''}
          width="full"
          height={`${PICTURE_HEIGHT + top}px`}
        />
      ) : (
        <Box height={`${PICTURE_HEIGHT + top}px`}>
          <StaticMap
            position={mapPosition}
            title={store.name || store.physicalAddress?.address1 || ''}
          />
        </Box>
      )}
      <Box position="absolute" top="16px" right="16px" bg="white" borderRadius={20}>
        <CloseButton
          aria-label={formatMessage({ id: 'closeRestaurantInfoAccessibilityLabel' })}
          onClick={dismiss}
        />
      </Box>
    </Box>
  );
}

function OrderHere({ store }: { store: StoreDetails }) {
  const formatMessage = useFormatMessage();
  const selectStore = useSelectStore();
  const { fetchingPosData, reorder } = useOrderContext();
  const ui = useNonTraditionalStoreUI({ restaurant: store });
  const select = () =>
    void selectStore({ newStore: store, requestedServiceMode: ServiceMode.DRIVE_THRU });
  return (
    <>
      <ActionButton
        fullWidth
        testID="store-modal-order-here"
        isLoading={fetchingPosData || reorder.reordering}
        disabled={fetchingPosData}
        onPress={() => (ui?.isNonTraditionalStore ? ui.openDrawer() : select())}
      >
        {formatMessage({ id: 'orderHere' })}
      </ActionButton>
      {ui ? (
        <NonTraditionalStoreDialogDrawer
          isOpen={ui.isDialogDrawerOpen}
          accessInstructions={ui.accessInstructions}
          onCancel={ui.closeDrawer}
          onConfirm={() => {
            select();
            ui.closeDrawer();
          }}
        />
      ) : null}
    </>
  );
}

/** Where a restaurant is, when it is open and what it offers. */
export function StoreInfoModal({ store }: { store: StoreDetails }) {
  const formatMessage = useFormatMessage();
  const { activeCoordinates } = useGeolocation();
  const { isStoreAvailableForPickup } = useStoreAvailabilityFns();
  const [mapPosition] = useState({ lat: store.latitude ?? 0, lng: store.longitude ?? 0 });
  const phone = store.phoneNumber;
  return (
    <CardModal
      scrollView
      standardPadding
      analyticsEvent="Store Details"
      _headerOverride={<PageHeader store={store} mapPosition={mapPosition} />}
      footer={isStoreAvailableForPickup(store) ? <OrderHere store={store} /> : undefined}
    >
      <Helmet canonical={`${routes.store}/${getStoreSEOSlug(store)}`} />
      <VStack testID="store-info-modal" pt="$4">
        <Header
          variant="headerTwo"
          accessibilityLevel={1}
          nativeID="modal-heading"
          textTransform="capitalize"
        >
          {store.physicalAddress?.address1?.toLowerCase()}
        </Header>
        <VStack space="$1">
          <DirectionsLink activeCoordinates={activeCoordinates} mapPosition={mapPosition} />
          <Text color={GREY}>{toAddressLine(store)}</Text>
          {phone ? (
            <Link
              alignSelf="flex-start"
              href={`tel:${phone}`}
              aria-label={`${formatMessage({ id: 'phoneNumber' })} ${phone}`}
              _text={{ color: GREY }}
            >
              {phone}
            </Link>
          ) : null}
        </VStack>
        <Separator />
        <WaysToOrder store={store} />
        <Amenities amenities={store.amenities} />
        <Hours store={store} />
      </VStack>
    </CardModal>
  );
}

/** The route's screen: loads the restaurant that the link names. */
export function StoreDetailsByIdPage() {
  const { params } = useRoute<{ id: string }>();
  const { restaurant, error, isUnknown } = useGetStoreDetails(params.id ?? '');
  const dismiss = useGetModalDismiss();
  const [ErrorDialog] = useErrorModal({
    init: true,
    modalAppearanceEventMessage: 'Error: Fetching Restaurant Info Failure',
    onDismiss: dismiss,
    onConfirm: dismiss,
  });
  if (restaurant) return <StoreInfoModal store={restaurant} />;
  if (error || isUnknown) return <ErrorDialog />;
  return (
    <CardModal>
      <LoyaltyLoader />
    </CardModal>
  );
}
