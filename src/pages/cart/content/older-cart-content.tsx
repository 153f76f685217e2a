import { useState } from 'react';

import { Details } from '@/components/checkout/pickup-details/details';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { OrderInjectionFlowVariations } from '@/state/launchdarkly/flag-variations';
import { useOrderContext } from '@/state/order';
import { useServiceModeContext } from '@/state/service-mode';

import { useCartContext } from '../context';
import { Payment, type DeliveryDetailsErrors } from '../footer/older-payment';
import { CartFrame } from './cart-frame';
import { useOfferProblems } from './use-offer-problems';
import { usePhoneInput } from './use-phone-input';

/** The older checkout's cart: it also asks how the guest will get the order. */
export function OlderCartContent() {
  const { disabled, offerIsValid } = useOfferProblems();
  const { serverOrder, isOrderPriceLoading, vehicleDescription, setVehicleDescription } =
    useCartContext();
  const { orderPhoneNumber } = useOrderContext();
  const { serviceMode, isDelivery } = useServiceModeContext();
  const flow = useFlag(LaunchDarklyFlag.ORDER_INJECTION_FLOW);
  const { scrollViewRef, phoneNumberInputRef, showPhoneInput } = usePhoneInput();
  const [deliveryDetailsErrors, setDeliveryDetailsErrors] = useState<DeliveryDetailsErrors>({});
  const [areDeliveryDetailsValid, setAreDeliveryDetailsValid] = useState(
    !isDelivery || Boolean(orderPhoneNumber),
  );

  return (
    <CartFrame
      scrollViewRef={scrollViewRef}
      footer={
        <Payment
          disabled={disabled}
          offerIsValid={offerIsValid}
          areDeliveryDetailsValid={!isDelivery || areDeliveryDetailsValid}
          setDeliveryDetailsErrors={setDeliveryDetailsErrors}
          showPhoneInput={showPhoneInput}
        />
      }
    >
      <Details
        serverOrder={serverOrder}
        serviceMode={serviceMode}
        isOrderPriceLoading={isOrderPriceLoading}
        vehicleDescription={vehicleDescription}
        setVehicleDescription={setVehicleDescription}
        isOrderTimedFire={flow === OrderInjectionFlowVariations.TIMED_FIRE}
        setAreDeliveryDetailsValid={setAreDeliveryDetailsValid}
        deliveryDetailsErrors={deliveryDetailsErrors}
        phoneNumberInputRef={phoneNumberInputRef}
      />
    </CartFrame>
  );
}
