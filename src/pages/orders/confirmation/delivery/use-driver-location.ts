import { useEffect } from 'react';

import { getMarkerTypeForAlias } from '@/components/map/alias-markers';
import { MarkerTypes, type MarkerRequest } from '@/components/map/marker-types';
import { useMap } from '@/components/map/use-map';
import type { OrderFragment } from '@/generated/graphql-gateway';
import { useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';
import type { Store } from '@/state/store/record';
import { useDeepMemo } from '@/utils/hooks/use-deep-memo';

interface Place {
  latitude?: number | null;
  longitude?: number | null;
}

const toPoint = (place: Place | null | undefined) => ({
  lat: place?.latitude ?? 0,
  lng: place?.longitude ?? 0,
});

/** The way of a delivery on a map: from the restaurant to the guest's door. */
export function useDriverLocation({
  serverOrder: { delivery },
  store,
}: {
  serverOrder: OrderFragment;
  store: Store;
}) {
  const formatMessage = useFormatMessage();
  const { user } = useAuthContext();
  const street = delivery?.dropoff?.addressLine1;
  const saved = user?.details?.deliveryAddresses?.find(
    (address) => address?.addressLine1 === street,
  );

  const { map, createMarkerList, fitAndCenterFromCoords } = useMap({
    position: toPoint(delivery ? delivery.dropoff : store),
    title: formatMessage({ id: 'deliveryMap' }),
  });
  const ends: MarkerRequest[] = [
    {
      id: 'pickupCoords',
      type: MarkerTypes.StoreOpenSelected,
      location: toPoint(delivery?.pickup),
    },
    {
      id: 'destinationCoord',
      type: getMarkerTypeForAlias(saved?.alias),
      location: toPoint(delivery?.dropoff),
    },
  ];
  const known = useDeepMemo(ends.filter(({ location: { lat, lng } }) => lat && lng));
  useEffect(() => {
    createMarkerList(known);
    void fitAndCenterFromCoords(known.map(({ location }) => location));
  }, [known, createMarkerList, fitAndCenterFromCoords]);

  return map;
}
