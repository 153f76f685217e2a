import { WarningMessage } from '@/components/checkout/warning-message';
import { StoreLocationMap } from '@/components/map/store-location-map';
import { Box, VStack } from '@/ruv/components/box';
import { Span, Text } from '@/ruv/components/text';
import { useSmartAlertsContext } from '@/state/smart-alerts';

import { useCheckoutContext } from '../state/context';
import { ChangeButton, Widget, WidgetText } from '../widget';

import { ChangeStoreConfirmationDialog } from './change-store-confirmation-dialog';
import { useStoreLocatorWithMap } from './use-store-locator-with-map';

const MapArea = Box.withConfig({
  height: '160px',
  borderTopRadius: 'xl',
  overflow: 'hidden',
  bg: 'white',
});

/** Where the order goes. */
export function StoreLocatorWithMapWidget() {
  const { isCheckoutLoading } = useCheckoutContext();
  const { restaurantCoordinates, deliveryMarkers, isDelivery, ...place } = useStoreLocatorWithMap();
  const { addressLine1, cityStateZip, distanceText, handleChangeStore, dialogProps } = place;
  const { tsmSmartAlert } = useSmartAlertsContext();
  return (
    <VStack>
      <MapArea>
        {restaurantCoordinates ? (
          <StoreLocationMap
            storeLocation={restaurantCoordinates}
            markers={deliveryMarkers}
            showUserMarker={!isDelivery}
            title={addressLine1}
          />
        ) : null}
      </MapArea>
      {tsmSmartAlert ? <WarningMessage message={tsmSmartAlert.message} /> : null}
      <Widget testID="checkout-store" borderTopRadius="0px">
        <WidgetText>
          <Text bold>{addressLine1}</Text>
          <Text variant="copyTwo">
            {cityStateZip}
            {distanceText ? <Span bold>{` | ${distanceText}`}</Span> : null}
          </Text>
        </WidgetText>
        <ChangeButton
          subject={addressLine1}
          disabled={isCheckoutLoading}
          onPress={handleChangeStore}
        />
        <ChangeStoreConfirmationDialog {...dialogProps} />
      </Widget>
    </VStack>
  );
}
