import { WarningMessage } from '@/components/checkout/warning-message';
import { VStack } from '@/ruv/components/box';
import { Span, Text } from '@/ruv/components/text';

import { useSmartAlertsContext } from '@/state/smart-alerts';

import { useCheckoutContext } from '../state/context';
import { ChangeButton, Widget, WidgetText } from '../widget';

import { ChangeStoreConfirmationDialog } from './change-store-confirmation-dialog';
import { useStoreLocatorWithMap } from './use-store-locator-with-map';

/** Where the order goes. */
export function StoreLocatorWithMapWidget() {
  const { isCheckoutLoading } = useCheckoutContext();
  const { addressLine1, cityStateZip, distanceText, handleChangeStore, dialogProps } =
    useStoreLocatorWithMap();
  const { tsmSmartAlert } = useSmartAlertsContext();
  return (
    <VStack gap="$2">
      {tsmSmartAlert ? <WarningMessage message={tsmSmartAlert.message} /> : null}
      <Widget testID="checkout-store">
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
