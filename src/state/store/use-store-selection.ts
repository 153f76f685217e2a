import { useState } from 'react';

import type { CartEntry } from '@/state/cart/cart-entry';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useServiceModeContext } from '@/state/service-mode';
import { isDelivery, type ServiceMode } from '@/state/service-mode/modes';
import { useStoreAvailabilityFns } from '@/state/service-mode/use-store-availability-fns';
import { useUIContext } from '@/state/ui';
import { TRANSITION_ANIMATION_TIME_MS } from '@/utils/constants';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';
import { SessionStorageKeys, WebSessionStorage } from '@/utils/session-storage';
import { nativeSplashScreenHiddenDeferred } from '@/utils/splash-screen';

import {
  isSameStoreAndServiceMode,
  LOG_MESSAGE_STORE_CHANGE_ERROR,
  mergeRestaurantData,
  StoreClosedReason,
  type Store,
} from './record';
import { useGetStoreFn, type LiveStore } from './use-get-store-fn';
import { useStoreChangeQuestion } from './use-store-change-question';

/** The restaurant is the guest's now; or it takes no orders; or the guest said no to the change. */
export type StoreChoice = 'chosen' | 'refused' | 'declined';

export interface StoreSelection {
  /** The restaurant that the guest picked. */
  sanityStore: Store;
  requestedServiceMode?: ServiceMode | null;
  hasCartItems: boolean;
  /** What the restaurant can't make. It leaves the cart with the guest's yes, and not before. */
  unavailableCartEntries: readonly CartEntry[];
  skipChangeStoreMessage?: boolean;
}

export interface StoreValidationResult {
  isValid: boolean;
  reason?: StoreClosedReason;
}

/** Makes a picked restaurant the chosen one, if it takes orders and the guest agrees. */
export function useStoreSelection({
  store,
  setStore,
}: {
  store: Store;
  setStore: (store: Store) => Promise<void>;
}) {
  const { serviceMode } = useServiceModeContext();
  const { isOpenForDelivery, isOpenForPickup, isMobileOrderingAvailable } =
    useStoreAvailabilityFns();
  const isCartRebuilt = useFlag(LaunchDarklyFlag.ENABLE_CART_HYDRATION_ON_STORE_CHANGE);
  const { setIsStoreOrderUnavailableDialogOpen } = useUIContext();
  const getStore = useGetStoreFn();
  const { storeChangeQuestion, askAboutStoreChange } = useStoreChangeQuestion();
  const [isSelectingStore, setIsSelectingStore] = useState(false);

  const validate = (
    newStore: Store,
    mode: ServiceMode | null,
    live: LiveStore | undefined,
  ): StoreValidationResult => {
    if (isDelivery(mode)) {
      if (!isOpenForDelivery(newStore)) {
        return { isValid: false, reason: StoreClosedReason.DELIVERY_HOURS_CLOSED };
      }
    } else if (!isOpenForPickup(newStore)) {
      return { isValid: false, reason: StoreClosedReason.PICKUP_HOURS_CLOSED };
    }
    if (!live?.available) return { isValid: false, reason: StoreClosedReason.POS_UNAVAILABLE };
    if (!isMobileOrderingAvailable(newStore)) {
      return { isValid: false, reason: StoreClosedReason.MOBILE_ORDERING_DISABLED };
    }
    return { isValid: true };
  };

  const ask = async (unavailableCartEntries: readonly CartEntry[]): Promise<boolean> => {
    // The finder's card is still moving, or the splash is there.
    await new Promise((resolve) => setTimeout(resolve, TRANSITION_ANIMATION_TIME_MS));
    await nativeSplashScreenHiddenDeferred.promise;
    // Nothing is under way while the guest thinks.
    setIsSelectingStore(false);
    const isAgreed = await askAboutStoreChange(unavailableCartEntries);
    setIsSelectingStore(isAgreed);
    return isAgreed;
  };

  /** The change itself is asked about once a run; what has to leave the cart, every time. */
  const isAgreedTo = async ({
    hasCartItems,
    unavailableCartEntries,
    skipChangeStoreMessage,
  }: StoreSelection): Promise<boolean> => {
    if (!hasCartItems) return true;
    if (unavailableCartEntries.length > 0 && !isCartRebuilt) return ask(unavailableCartEntries);
    const { HAS_SHOWN_STORE_CHANGE_DIALOG } = SessionStorageKeys;
    if (skipChangeStoreMessage || WebSessionStorage.getItem(HAS_SHOWN_STORE_CHANGE_DIALOG)) {
      return true;
    }
    WebSessionStorage.setItem(HAS_SHOWN_STORE_CHANGE_DIALOG, true);
    return ask([]);
  };

  const selectStore = useStableCallback(async (selection: StoreSelection): Promise<StoreChoice> => {
    const { sanityStore, requestedServiceMode } = selection;
    setIsSelectingStore(true);
    try {
      const live = await getStore(sanityStore.number);
      const newStore = live
        ? mergeRestaurantData({ tovarRestaurant: live, sanityStore })
        : sanityStore;
      const mode = requestedServiceMode ?? serviceMode;
      const { isValid, reason } = validate(newStore, mode, live);

      if (!isValid) {
        setIsStoreOrderUnavailableDialogOpen(true);
        logger.warn({ message: LOG_MESSAGE_STORE_CHANGE_ERROR, reason });
        return 'refused';
      }
      if (isSameStoreAndServiceMode(store, newStore, mode, serviceMode)) return 'chosen';
      if (!(await isAgreedTo(selection))) return 'declined';
      await setStore({ ...newStore });
      return 'chosen';
    } finally {
      setIsSelectingStore(false);
    }
  });

  return {
    selectStore,
    isSelectingStore,
    setIsSelectingStore,
    storeChangeQuestion,
    askAboutStoreChange,
  };
}
