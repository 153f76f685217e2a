import { useEffect } from 'react';

import { StaticMap } from '@/components/map/static-map';
import { StoreSanityOrderEta } from '@/components/store/sanity-order-eta';
import type { OrderFragment } from '@/generated/graphql-gateway';
import { openUrl } from '@/platform/open-url';
import { Box, HStack, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Spinner } from '@/ruv/components/spinner';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useFormatMessage } from '@/state/intl/format-message';
import type { ServiceMode } from '@/state/service-mode/modes';
import { useSmartAlertsContext } from '@/state/smart-alerts';
import { useStoreContext } from '@/state/store';
import { isIOS } from '@/utils/environment';
import { formatMoment } from '@/utils/intl/format-moment';
import { noop } from '@/utils/noop';
import { getUSState } from '@/utils/restaurant/geography';

import { StillWaiting } from './still-waiting';

const CardFrame = VStack.withConfig({
  width: 'full',
  bg: 'white',
  borderRadius: 'xl',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  overflow: 'hidden',
});
const PickUpTimeContainer = VStack.withConfig({ p: '$4', minHeight: '128px', gap: '$1' });
const PickUpWindowAlertContainer = HStack.withConfig({
  alignItems: 'center',
  gap: '$2',
  px: '$4',
  py: '$2',
  bg: primitive.zu.$errorLight,
});
const MapContainer = Box.withConfig({ width: 'full', height: '160px' });
const PressableStoreContainer = Pressable.withConfig({
  p: '$4',
  gap: '$1',
  borderTopWidth: 1,
  borderColor: 'token.border-color-default',
});

/**
 * An address that the phone's maps app opens. Maps apps show the label as it is written, but "&" and
 * "#", as in "5th & Main #4", would end it and the place with it.
 */
export function getMapUrl({ coordinates, label }: { coordinates: string; label: string }): string {
  const name = label.replaceAll(/\s*[&#]\s*/g, ' ');
  return isIOS() ? `maps://0,0?q=${name}@${coordinates}` : `geo:0,0?q=${coordinates}(${name})`;
}

/** When the order can be had, so large that it is read at arm's length. */
function PickUpTime({ date }: { date: Date }) {
  const formatMessage = useFormatMessage();
  const { store } = useStoreContext();
  const locale = formatMessage({ id: 'localeDateTime' });
  // Without a chosen restaurant, as on a new phone, the guest's own clock comes nearest.
  const timeZone = store.timezone || undefined;
  return (
    <PickUpTimeContainer>
      <Text testID="pickup-time-header">{formatMessage({ id: 'pickUpTime' })}</Text>
      <Header
        variant="headerOne"
        size="4xl"
        lineHeight="4xl"
        mb="$0"
        accessibilityLevel={3}
        testID="pickup-time-value"
      >
        {formatMoment(date, locale, { timeZone, hour: 'numeric', minute: 'numeric' })}
      </Header>
      <Text variant="copyTwo">
        {formatMoment(date, locale, { timeZone, month: 'long', day: 'numeric', year: 'numeric' })}
      </Text>
    </PickUpTimeContainer>
  );
}

/** Stands where the time will be. */
function BeingSent({ isLate }: { isLate: boolean }) {
  const formatMessage = useFormatMessage();
  if (isLate) return <StillWaiting />;
  return (
    <PickUpTimeContainer justifyContent="center" alignItems="center" testID="order-being-sent">
      <Spinner />
      <Text textAlign="center">{formatMessage({ id: 'orderIsBeingSent' })}</Text>
    </PickUpTimeContainer>
  );
}

type Cart = OrderFragment['cart'];

interface Props {
  storeAddress: Cart['storeAddress'];
  storeDetails: Cart['storeDetails'];
  /** When it can be picked up; nobody knows before the restaurant has the order. */
  orderDate?: Date;
  /** Of an order that is to be picked up: warns when its restaurant is about to close. */
  serverOrderServiceMode?: ServiceMode | null;
  /** The restaurant should have had the order by now. */
  isLate?: boolean;
}

/** When and where the order is picked up. */
export function MapCard({
  storeAddress,
  storeDetails,
  orderDate,
  serverOrderServiceMode,
  isLate = false,
}: Props) {
  const formatMessage = useFormatMessage();
  const { store } = useStoreContext();
  const { orderSmartAlert, setServerOrderServiceMode, setServerOrderStoreId } =
    useSmartAlertsContext();
  const { addressLine1 = '', city, state, zip } = storeAddress ?? {};
  const street = addressLine1 ?? '';
  const [zipCode = ''] = (zip ?? '').split('-');
  const town = `${city ?? ''} ${getUSState(state ?? '')}`.trim();

  const storeNumber = storeDetails?.storeNumber ?? null;
  useEffect(() => {
    setServerOrderServiceMode(serverOrderServiceMode ?? null);
    setServerOrderStoreId(serverOrderServiceMode ? storeNumber : null);
    return () => {
      setServerOrderServiceMode(null);
      setServerOrderStoreId(null);
    };
  }, [serverOrderServiceMode, storeNumber, setServerOrderServiceMode, setServerOrderStoreId]);

  const openMap = () => {
    logEvent(CustomEventNames.STORE_MAP_GET_DIRECTIONS, EventTypes.Other);
    const coordinates = `${storeDetails?.latitude ?? 0},${storeDetails?.longitude ?? 0}`;
    openUrl(getMapUrl({ coordinates, label: street })).catch(noop);
  };

  return (
    <CardFrame testID="order-restaurant">
      {orderDate ? <PickUpTime date={orderDate} /> : <BeingSent isLate={isLate} />}
      {orderDate && orderSmartAlert ? (
        <PickUpWindowAlertContainer role="alert">
          <Icon name="mi:warning" size="$4" aria-hidden />
          <Text bold size="xs" flex={1}>
            {orderSmartAlert.message}
          </Text>
        </PickUpWindowAlertContainer>
      ) : null}
      {storeDetails?.latitude && storeDetails.longitude ? (
        <MapContainer testID="restaurant-map">
          <StaticMap
            enablePointerEvents
            position={{ lat: storeDetails.latitude, lng: storeDetails.longitude }}
            title={street}
          />
        </MapContainer>
      ) : null}
      <PressableStoreContainer
        accessibilityHint={formatMessage({ id: 'viewOnMap' })}
        onPress={openMap}
      >
        <Header variant="headerThree" mb="$0">
          {street}
        </Header>
        <Text>{`${town}, ${zipCode}`}</Text>
        <HStack justifyContent="space-between" alignItems="center">
          <Text underline>{formatMessage({ id: 'directions' })}</Text>
          <Box>
            <StoreSanityOrderEta store={store} />
          </Box>
        </HStack>
      </PressableStoreContainer>
    </CardFrame>
  );
}
