import { useEffect } from 'react';

import { addressExists } from '@/components/checkout/delivery-details/address';
import type { SaveDeliveryAddressInput } from '@/generated/graphql-gateway';
import { useAuthContext } from '@/state/auth';
import { useOrderContext } from '@/state/order';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

/** Keeps the address of the delivery with the guest's account, if the guest asked for it. */
export function useSaveDeliveryAddress(): void {
  const { user, saveDeliveryAddress } = useAuthContext();
  const order = useOrderContext();
  const { deliveryAddress, formShouldSaveDeliveryAddress } = order;
  const known = (user?.details?.deliveryAddresses ?? []).filter((address) => address !== null);
  const isNew =
    Boolean(user?.cognitoId && user.details && deliveryAddress.addressLine1) &&
    formShouldSaveDeliveryAddress &&
    !addressExists(known, deliveryAddress);

  const save = useStableCallback(() => {
    const { shouldSave: _flag, ...address } = deliveryAddress;
    // The account tells of a failure in the log; the delivery goes on without it.
    void saveDeliveryAddress({
      addressLine1: address.addressLine1,
      addressLine2: address.addressLine2,
      alias: address.alias,
      city: address.city,
      state: address.state,
      zip: address.zip,
      country: address.country,
      phoneNumber: address.phoneNumber || order.orderPhoneNumber,
      defaultInstruction: address.defaultInstruction,
      route: address.route,
      streetNumber: address.streetNumber,
      latitude: address.latitude,
      longitude: address.longitude,
    } as SaveDeliveryAddressInput);
    order.setFormShouldSaveDeliveryAddress(false);
    order.setShouldSaveDeliveryAddress(false);
    order.updateShouldSaveDeliveryAddress(false);
  });
  useEffect(() => {
    if (isNew) save();
  }, [isNew, save]);
}
