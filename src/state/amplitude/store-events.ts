import type { StoreCardButtonOptions } from '@/state/launchdarkly/flag-variations';
import type { Store } from '@/state/store/record';

import { CustomEventNames, EventTypes } from './event-names';
import { logEvent, logTOVAREvent } from './log-event';
import { restaurantAttributes } from './restaurant-attributes';

const { Navigation, Other } = EventTypes;
const storeAttributes = (store: Store) => ({
  ...restaurantAttributes(store),
  storeId: store.storeId ?? '',
});

export function logStoreButton(name: StoreCardButtonOptions, store: Store): void {
  logEvent(CustomEventNames.BUTTON_CLICK_STORE_BUTTON, Other, {
    Name: name,
    StoreID: store.number,
  });
}

/** The guest wants to order there; whether the restaurant takes orders isn't known yet. */
export function logStoreSelected(store: Store): void {
  logTOVAREvent({
    name: CustomEventNames.BUTTON_CLICK_STORE_SELECTED,
    type: Other,
    attributes: storeAttributes(store),
  });
}

/** The finder closes: the restaurant is chosen, or it takes no orders. */
export function logStoreConfirmation(store: Store): void {
  logEvent(CustomEventNames.ORDER_HERE_STORE_CONFIRMATION_FLOW, Navigation, {
    'Restaurant Id': store._id,
    'Restaurant Name': store.name,
  });
}

export function logFavoriteStore(storeId: string, isFavorite: boolean): void {
  logTOVAREvent(
    {
      name: CustomEventNames.STORE_FAVORITE_BUTTON_CLICKED,
      type: Other,
      attributes: { storeId, status: isFavorite ? 'favorited' : 'unfavorited' },
    },
    { skipLoggingToBraze: true },
  );
}

/** The gateway has found the restaurant that delivers to the guest. */
export function logDeliveryStoreAssigned(store: Store): void {
  logTOVAREvent({
    name: CustomEventNames.DELIVERY_STORE_ASSIGNED,
    type: Other,
    attributes: storeAttributes(store),
  });
}

export function logDeliveryAddressSubmitted({
  storeId,
  failureReason,
  isNewAddress,
}: {
  storeId?: string | null;
  failureReason?: string;
  isNewAddress: boolean;
}): void {
  logTOVAREvent(
    {
      name: CustomEventNames.DELIVERY_ADDRESS_SUBMITTED,
      type: Other,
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
