import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useOrderContext } from '@/state/order';
import { getQuoteChecks } from '@/state/order/payment-errors';
import { useServiceModeContext } from '@/state/service-mode';
import { useIsVehicleDescriptionEnabled } from '@/state/service-mode/use-is-vehicle-description-enabled';
import { routes } from '@/utils/routing/routes';

import { useCartContext } from '../context';
import { ContinueFooter } from './continue-footer';

export interface DeliveryDetailsErrors {
  phoneNumber?: string;
}

interface Props {
  disabled: boolean;
  offerIsValid: boolean;
  areDeliveryDetailsValid: boolean;
  setDeliveryDetailsErrors: (errors: DeliveryDetailsErrors) => void;
  /** Leads from the list of errors to the field that is wrong. */
  showPhoneInput: () => void;
}

/** The foot of the older checkout's cart, which asks for the order's details itself. */
export function Payment({
  disabled,
  offerIsValid,
  areDeliveryDetailsValid,
  setDeliveryDetailsErrors,
  showPhoneInput,
}: Props) {
  const formatMessage = useFormatMessage();
  const {
    priceOrderFailure,
    isOrderPricingRetryInProgress,
    serverOrder,
    vehicleDescription,
    saveVehicleDescription,
  } = useCartContext();
  const { deliveryAddress, orderPhoneNumber } = useOrderContext();
  const { isDelivery } = useServiceModeContext();
  const isUnitRequired = useFlag(LaunchDarklyFlag.ENABLE_DELIVERY_DETAILS_FORM_REQUIRE_ADDRESS_2);
  const hasVehicle = useIsVehicleDescriptionEnabled();
  const quoteChecks = isDelivery ? getQuoteChecks(serverOrder) : {};
  const hasNoCourier = Object.values(quoteChecks).some(Boolean);

  return (
    <ContinueFooter
      disabled={disabled}
      offerIsValid={offerIsValid}
      checks={{
        areDeliveryDetailsWithError: !areDeliveryDetailsValid,
        invalidAddressLine2: isUnitRequired && isDelivery && !deliveryAddress.addressLine2,
        invalidVehicleDescription:
          hasVehicle && (vehicleDescription.hasError || !vehicleDescription.value),
        unableToProcessOrderError: priceOrderFailure && !hasNoCourier,
        ...quoteChecks,
      }}
      to={routes.cartPayment}
      isFailed={priceOrderFailure && !isOrderPricingRetryInProgress}
      canRetry
      onContinue={() => {
        if (hasVehicle) saveVehicleDescription(vehicleDescription.value);
      }}
      onRefused={() => {
        if (areDeliveryDetailsValid || orderPhoneNumber) return;
        setDeliveryDetailsErrors({
          phoneNumber: formatMessage({ id: 'phoneNumberRequiredError' }),
        });
      }}
      onErrorsClose={showPhoneInput}
    />
  );
}
