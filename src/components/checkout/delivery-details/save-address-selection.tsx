import { useEffect, useEffectEvent } from 'react';

import { Checkbox } from '@/ruv/components/checkbox';
import { useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';
import { useOrderContext } from '@/state/order';

import { addressExists } from './address';

/** Offers to keep the address for the next orders. */
export function SaveAddressSelection() {
  const formatMessage = useFormatMessage();
  const { user } = useAuthContext();
  const {
    deliveryAddress,
    formShouldSaveDeliveryAddress: isTicked,
    setFormShouldSaveDeliveryAddress,
    setShouldSaveDeliveryAddress,
    updateShouldSaveDeliveryAddress,
  } = useOrderContext();
  const isSignedIn = Boolean(user?.cognitoId && user.details);
  const isKnown = addressExists(user?.details?.deliveryAddresses ?? [], deliveryAddress);

  const mark = useEffectEvent((shouldSave: boolean) => {
    setShouldSaveDeliveryAddress(shouldSave);
    updateShouldSaveDeliveryAddress(shouldSave);
  });
  const canBeSaved = isSignedIn && !isKnown;
  useEffect(() => {
    // Where the address was typed, the guest may have asked for it to be kept.
    if (!canBeSaved || isTicked) mark(canBeSaved);
  }, [canBeSaved, isTicked]);

  const toggle = (shouldSave: boolean) => {
    setFormShouldSaveDeliveryAddress(shouldSave);
    if (!isSignedIn) return;
    setShouldSaveDeliveryAddress(shouldSave);
    updateShouldSaveDeliveryAddress(shouldSave);
  };
  return (
    <Checkbox
      testID="save-address"
      isChecked={isTicked || isKnown}
      isDisabled={isKnown}
      onChange={toggle}
    >
      {formatMessage(
        { id: 'saveAddressLabel' },
        { disclaimer: formatMessage({ id: 'saveAddressDisclaimer' }) },
      )}
    </Checkbox>
  );
}
