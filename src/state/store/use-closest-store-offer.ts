import { useCallback, useEffect, useRef, useState } from 'react';

import { useGeolocation } from '@/state/geolocation';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useSearchAround } from '@/state/store-locator/use-search-around';
import type { Coordinates } from '@/utils/geolocation/device';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { useUpdateOnAppStateChange } from '@/utils/hooks/use-update-on-app-state-change';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';
import { noop } from '@/utils/noop';

import { isNewStoreFurtherOrEqual, isTimestampExpired } from './closest-store-rules';
import type { Store } from './record';
import { useAutoSelectStoreUtils } from './use-auto-select-store';

import { useStoreContext } from '.';

const { AUTO_SELECT_TIMESTAMP, SKIP_AUTO_SELECT_PROMPT } = StorageKeys;

/** Looks for a restaurant that takes orders and is nearer to the guest than the chosen one. */
function useFindNearerStore() {
  const { store } = useStoreContext();
  const { getFirstAvailableStore } = useAutoSelectStoreUtils();
  const { searchAround } = useSearchAround();

  /** Judges by the restaurant that is chosen when the answer comes. */
  const isNearer = useStableCallback((newStore: Store, userCoordinates: Coordinates): boolean => {
    if (!newStore._id || newStore._id === store._id) return false;
    if (!isNewStoreFurtherOrEqual({ userCoordinates, newStore, activeStore: store })) return true;
    logger.warn({
      message: 'New store is further or equal to the current store',
      firstAvailableStoreId: newStore.id,
      activeStoreId: store._id,
    });
    return false;
  });
  return useStableCallback(async (userCoordinates: Coordinates): Promise<Store | undefined> => {
    const found = await searchAround(userCoordinates, { radiusStrictMode: true });
    const first = getFirstAvailableStore(found);
    return first && isNearer(first, userCoordinates) ? first : undefined;
  });
}

interface Options {
  userCoordinates: Coordinates;
  /** Something else has the guest's attention: the offer waits. */
  isHeldBack: boolean;
}

/** When a nearer restaurant is offered, and for how long a no holds. */
export function useClosestStoreOffer({ userCoordinates, isHeldBack }: Options) {
  const { isFetchingStore } = useStoreContext();
  const minutes = useFlag(LaunchDarklyFlag.AUTO_SELECT_STORE_PROMPT_TIMEOUT);
  const { loadCurrentPositionAsync, loadingUserCoordinates } = useGeolocation();
  const findNearerStore = useFindNearerStore();
  const [restaurant, setRestaurant] = useState<Store>();
  const [stage, setStage] = useState<'waiting' | 'open' | 'answered'>('waiting');
  if (restaurant && stage === 'waiting' && !isHeldBack) setStage('open');

  const search = useStableCallback(async (place: Coordinates = userCoordinates) => {
    const nearer = await findNearerStore(place);
    if (!nearer || WebLocalStorage.getItem(SKIP_AUTO_SELECT_PROMPT) === true) return;
    setRestaurant(nearer);
    setStage((current) => (current === 'open' ? current : 'waiting'));
  });

  // Only its fresh record is sure to say where the chosen restaurant is; and the offer may begin with
  // the guest's return, when the phone is still finding out where they are now.
  const isUncertain = isFetchingStore || loadingUserCoordinates;
  const hasSearched = useRef(false);
  useEffect(() => {
    if (isUncertain || hasSearched.current) return;
    hasSearched.current = true;
    void search();
  }, [isUncertain, search]);

  const followApp = useCallback(
    (state: string) => {
      if (state === 'active') {
        WebLocalStorage.setItem(SKIP_AUTO_SELECT_PROMPT, !isTimestampExpired(minutes));
        // The last known place is where the guest was at the last visit.
        loadCurrentPositionAsync().then((place) => place && search(place), noop);
      } else {
        WebLocalStorage.setItem(SKIP_AUTO_SELECT_PROMPT, false);
        setRestaurant(undefined);
      }
    },
    [minutes, search, loadCurrentPositionAsync],
  );
  useUpdateOnAppStateChange(followApp);

  /** Not again until the guest comes back to the app. */
  const close = () => {
    WebLocalStorage.setItem(SKIP_AUTO_SELECT_PROMPT, true);
    setStage('answered');
  };
  const dismiss = () => {
    WebLocalStorage.setItem(AUTO_SELECT_TIMESTAMP, String(Date.now()));
    close();
  };
  return { restaurant, isOpen: stage === 'open', close, dismiss };
}
