import { router } from 'expo-router';

import { logStoreButton, logStoreSelected } from '@/state/amplitude/store-events';
import { actions, useAppDispatch } from '@/state/global-state';
import { StoreCardButtonOptions } from '@/state/launchdarkly/flag-variations';
import { useStoreContext } from '@/state/store';
import type { Store } from '@/state/store/record';
import { emitEvent, EventName } from '@/utils/performance/event-bus';
import { routes } from '@/utils/routing/routes';

import { useSelectStore } from './use-select-store';

/** What the buttons of a restaurant's card do. */
export function useStoreActions({ restaurant }: { restaurant: Store }) {
  const selectStore = useSelectStore();
  const dispatch = useAppDispatch();
  const { store } = useStoreContext();

  const onInfoPress = () => {
    logStoreButton(StoreCardButtonOptions.INFO, restaurant);
    router.navigate(`${routes.store}/${restaurant._id}`);
  };

  const onOrderPress = () => {
    void selectStore({ newStore: restaurant });
    logStoreButton(StoreCardButtonOptions.ORDER, restaurant);
    dispatch(actions.loyalty.setShouldRefetchOffers(true));
    emitEvent(EventName.RESTAURANT_SELECTED_ON_ORDER, {
      isStoreChange: store._id !== restaurant._id,
      attributes: [{ name: 'restaurant_id', value: restaurant.id ?? '' }],
    });
    logStoreSelected(restaurant);
  };

  return { onOrderPress, onInfoPress };
}
