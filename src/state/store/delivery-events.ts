/*
 * Logs two delivery events: the restaurant that was assigned, and the outcome of submitting an
 * address.
 */
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logTOVAREvent } from '@/state/amplitude/log-event';

import type { Store } from './record';

/** The gateway has found the restaurant that delivers to the guest. */
export function logDeliveryStoreAssigned(store: Store): void {
  // The address may be missing; each attribute then falls back to an empty string, so the event
  // keeps the same keys.
  const address = store.physicalAddress;
  logTOVAREvent({
    name: CustomEventNames.DELIVERY_STORE_ASSIGNED,
    type: EventTypes.Other,
    attributes: {
      restaurantId: store._id ?? '',
      storeId: store.storeId ?? '',
      restaurantAddress: address?.address1 ?? '',
      restaurantZip: address?.postalCode ?? '',
      restaurantCity: address?.city ?? '',
      restaurantState: address?.stateProvince ?? '',
      restaurantCountry: address?.country ?? '',
    },
  });
}

export function logDeliveryAddressSubmitted({
  storeId,
  failureReason,
  isNewAddress,
}: {
  /**
   * Left out of the event altogether when null or missing, not sent as an empty string.
   */
  storeId?: string | null;
  /**
   * Its presence alone decides the status: with a reason the event says `fail`, without one
   * `success`.
   */
  failureReason?: string;
  isNewAddress: boolean;
}): void {
  logTOVAREvent(
    {
      name: CustomEventNames.DELIVERY_ADDRESS_SUBMITTED,
      type: EventTypes.Other,
      attributes: {
        ...(storeId ? { storeId } : undefined),
        status: failureReason ? 'fail' : 'success',
        failureReason,
        searchType: isNewAddress ? 'newAddress' : 'savedAddress',
      },
    },
    { skipLoggingToBraze: true },
  );
}
