import { router, type Href } from 'expo-router';

import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent, logTOVAREvent } from '@/state/amplitude/log-event';
import { actions, useAppDispatch } from '@/state/global-state';
import { StoreCardButtonOptions } from '@/state/launchdarkly/flag-variations';
import { useStoreContext } from '@/state/store';
import type { Store } from '@/state/store/record';
import { emitEvent, EventName } from '@/utils/performance/event-bus';
import { routes } from '@/utils/routing/routes';

import { useSelectStore } from './use-select-store';

const logStoreButton = (Name: StoreCardButtonOptions, store: Store) =>
  logEvent(CustomEventNames.BUTTON_CLICK_STORE_BUTTON, EventTypes.Other, {
    Name,
    StoreID: store.number,
  });

/** What the buttons of a restaurant's card do. */
export function useStoreActions({ restaurant }: { restaurant: Store }) {
  const selectStore = useSelectStore();
  const dispatch = useAppDispatch();
  const { store } = useStoreContext();

  const onInfoPress = () => {
    logStoreButton(StoreCardButtonOptions.INFO, restaurant);
    router.navigate(`${routes.store}/${restaurant._id}` as Href);
  };

  const onOrderPress = () => {
    void selectStore({ newStore: restaurant });
    logStoreButton(StoreCardButtonOptions.ORDER, restaurant);
    dispatch(actions.loyalty.setShouldRefetchOffers(true));
    emitEvent(EventName.RESTAURANT_SELECTED_ON_ORDER, {
      isStoreChange: store._id !== restaurant._id,
      attributes: [{ name: 'restaurant_id', value: restaurant.id ?? '' }],
    });
    const address = restaurant.physicalAddress;
    logTOVAREvent({
      name: CustomEventNames.BUTTON_CLICK_STORE_SELECTED,
      type: EventTypes.Other,
      attributes: {
        restaurantId: restaurant._id ?? '',
        restaurantAddress: address?.address1 ?? '',
        restaurantCity: address?.city ?? '',
        restaurantZip: address?.postalCode ?? '',
        restaurantState: address?.stateProvince ?? '',
        restaurantCountry: address?.country ?? '',
        storeId: restaurant.storeId ?? '',
      },
    });
  };

  return { onOrderPress, onInfoPress };
}
