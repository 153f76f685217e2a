import { useEffect } from 'react';

import { Checkbox } from '@/ruv/components/checkbox';
import { useAuthContext } from '@/state/auth';
import { addressExists } from '@/state/delivery/address';
import { useFormatMessage } from '@/state/intl/format-message';
import { useOrderContext } from '@/state/order';

/** Offers to keep the address for the next orders. */
export function SaveAddressSelection() {
  const formatMessage = useFormatMessage();
  const { user } = useAuthContext();
  const {
    deliveryAddress,
    formShouldSaveDeliveryAddress: isTicked,
    setFormShouldSaveDeliveryAddress,
    updateShouldSaveDeliveryAddress,
  } = useOrderContext();
  const isSignedIn = Boolean(user?.cognitoId && user.details);
  const isKnown = addressExists(user?.details?.deliveryAddresses ?? [], deliveryAddress);

  const canBeSaved = isSignedIn && !isKnown;
  // The box may have been ticked already where the address was typed.
  useEffect(() => {
    updateShouldSaveDeliveryAddress(canBeSaved);
  }, [canBeSaved, isTicked, updateShouldSaveDeliveryAddress]);

  return (
    <Checkbox
      testID="save-address"
      isChecked={isTicked || isKnown}
      isDisabled={isKnown}
      onChange={setFormShouldSaveDeliveryAddress}
    >
      {formatMessage(
        { id: 'saveAddressLabel' },
        { disclaimer: formatMessage({ id: 'saveAddressDisclaimer' }) },
      )}
    </Checkbox>
  );
}
