import type { Ref } from 'react';
import type { TextInput } from 'react-native';

import type { OrderFragment } from '@/generated/graphql-gateway';
import { VStack } from '@/ruv/components/box';
import { isDelivery, type ServiceMode } from '@/state/service-mode/modes';

import { DeliveryDetailsForm } from '../delivery-details';
import { PickupDetails, type PickupDetailsProps } from './pickup-details';
import { PickupTimeSection } from './pickup-time-section';

interface Props extends PickupDetailsProps {
  serverOrder: OrderFragment | null | undefined;
  serviceMode: ServiceMode | null;
  /** The restaurant begins with an order when the guest wants it to. */
  isOrderTimedFire: boolean;
  setAreDeliveryDetailsValid?: (areValid: boolean) => void;
  phoneNumberInputRef?: Ref<TextInput>;
  deliveryDetailsErrors?: { phoneNumber?: string };
}

/** How, where and when the guest gets the order. */
export function Details({
  serverOrder,
  serviceMode,
  isOrderTimedFire,
  setAreDeliveryDetailsValid,
  phoneNumberInputRef,
  deliveryDetailsErrors,
  ...pickup
}: Props) {
  return (
    <VStack gap="$4" pt="$4">
      {isDelivery(serviceMode) ? (
        <DeliveryDetailsForm
          serverOrder={serverOrder}
          isOrderPriceLoading={pickup.isOrderPriceLoading}
          setAreDeliveryDetailsValid={setAreDeliveryDetailsValid}
          phoneNumberInputRef={phoneNumberInputRef}
          deliveryDetailsErrors={deliveryDetailsErrors}
        />
      ) : (
        <PickupDetails {...pickup} />
      )}
      {isOrderTimedFire ? <PickupTimeSection /> : null}
    </VStack>
  );
}
