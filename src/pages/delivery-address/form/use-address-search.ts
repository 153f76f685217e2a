import { useEffect, useRef, useState } from 'react';

import type { DeliveryAddressInput } from '@/generated/graphql-gateway/types';
import type { PlaceDetails } from '@/state/geolocation/use-place-id-details';
import { useFormatMessage } from '@/state/intl/format-message';
import { logger } from '@/utils/logger';
import { logUserErrorMessage, LogUserErrorSeverity } from '@/utils/logger/log-user-error-message';

interface Options {
  initialText: string;
  getDetailsPlaceData: (placeId: string) => Promise<PlaceDetails>;
  setAddressComponents: (address: DeliveryAddressInput | null) => void;
  setMessage: (message: string) => void;
}

/** Turns what the guest types and picks into an address. None is chosen but the one on show. */
export function useAddressSearch(options: Options) {
  const { initialText, getDetailsPlaceData, setAddressComponents, setMessage } = options;
  const formatMessage = useFormatMessage();
  const [addressString, setAddressString] = useState(initialText);
  const [placeId, setPlaceId] = useState('');
  const [isLookingUp, setIsLookingUp] = useState(false);
  /** Whose answer counts. */
  const latestLookup = useRef<symbol>(undefined);
  useEffect(
    () => () => {
      latestLookup.current = undefined;
    },
    [],
  );

  const startOver = (text: string) => {
    latestLookup.current = undefined;
    setIsLookingUp(false);
    setAddressString(text);
    setPlaceId('');
    setMessage('');
    setAddressComponents(null);
  };

  const refuse = (moreInfo: string) =>
    setMessage(
      logUserErrorMessage({
        message: formatMessage({ id: 'addressError' }),
        severity: LogUserErrorSeverity.Recoverable,
        context: { moreInfo },
      }),
    );

  const onHandleSetAddress = async (pickedPlaceId: string) => {
    const lookup = Symbol(pickedPlaceId);
    latestLookup.current = lookup;
    setIsLookingUp(true);
    const place = await getDetailsPlaceData(pickedPlaceId).catch((error: unknown) => {
      logger.error({ message: 'Error using selected address from predictions', error });
      return undefined;
    });
    if (latestLookup.current !== lookup) return;
    setIsLookingUp(false);
    if (!place) {
      refuse('place-not-found');
      return;
    }
    if (!place.address.addressLine1) {
      refuse('address-line-1-missing');
      return;
    }
    const { lat: latitude, lng: longitude } = place.coordinates;
    setAddressComponents({ ...place.address, latitude, longitude, shouldSave: false });
  };

  const handleAddressChange = (text: string, pickedPlaceId: string) => {
    startOver(text);
    // The guest emptied the field.
    if (!text) return;
    if (!pickedPlaceId) {
      refuse('no-place-id');
      return;
    }
    setPlaceId(pickedPlaceId);
    void onHandleSetAddress(pickedPlaceId);
  };

  return { addressString, placeId, isLookingUp, startOver, refuse, handleAddressChange };
}
