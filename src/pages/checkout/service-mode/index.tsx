import { OfferedModes } from '@/components/checkout/pickup-details/offered-modes';
import { PickupSelector } from '@/components/checkout/pickup-details/pickup-selector';
import { PickupTimeSection } from '@/components/checkout/pickup-details/pickup-time-section';
import { useCartContext } from '@/pages/cart/context';
import { Box, VStack } from '@/ruv/components/box';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

import { useCheckoutContext } from '../state/context';
import { ChangeButton, Widget, WidgetText } from '../widget';

import { useServiceModeWidget } from './use-service-mode-widget';
import { VehicleDescriptionMobilePickup } from './vehicle-description';

/** How the guest fetches the order. */
export function ServiceModeWidget() {
  const formatMessage = useFormatMessage();
  const { vehicleDescription, setVehicleDescription } = useCartContext();
  const { isCheckoutLoading, isVehicleDescriptionEnabled } = useCheckoutContext();
  const widget = useServiceModeWidget();
  const { selectedServiceMode, isDisabled } = widget;
  if (!selectedServiceMode) return null;

  const { heading, description, icon } = selectedServiceMode;
  const color = isDisabled ? 'token.text-disabled' : 'token.text-default';
  return (
    <VStack testID="checkout-service-mode">
      <Widget borderBottomLeftRadius={0} borderBottomRightRadius={0}>
        <Icon variant={icon as IconVariant} size="6" color={color} aria-hidden />
        <WidgetText>
          <Text
            bold
            color={color}
            aria-label={`${formatMessage({ id: 'currentServiceMode' })}: ${heading}`}
          >
            {heading}
          </Text>
          <Text variant="copyTwo" minHeight="$8" numberOfLines={2} color={color}>
            {description}
          </Text>
        </WidgetText>
        <ChangeButton
          subject={heading}
          disabled={isDisabled || isCheckoutLoading}
          onPress={widget.handleOpenServiceModeSelector}
        />
      </Widget>
      <Box borderBottomLeftRadius="xl" borderBottomRightRadius="xl" overflow="hidden">
        <OfferedModes modes={widget.serviceModeOptions} isDisabled={isDisabled} />
      </Box>
      {isVehicleDescriptionEnabled ? (
        <VehicleDescriptionMobilePickup
          value={vehicleDescription.value}
          onChange={setVehicleDescription}
        />
      ) : null}
      {widget.isOrderTimedFire ? (
        <VStack mt="$4">
          <PickupTimeSection isDisabled={isCheckoutLoading} />
        </VStack>
      ) : null}
      <PickupSelector
        isOpen={widget.isServiceModeSelectorOpen}
        onClose={() => widget.setIsServiceModeSelectorOpen(false)}
        availableServiceModes={widget.serviceModeOptions}
        handleSelectServiceMode={widget.handleSelectServiceMode}
      />
    </VStack>
  );
}
