import { useState } from 'react';

import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import type { CartEntry } from '@/state/cart/cart-entry';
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

/** Hears whether the restaurant is the chosen one now; a refused one leaves all as it was. */
export type StoreSelectionCallback = (isChosen: boolean) => unknown;

export interface StoreChange {
  newStore: Store;
  callback?: StoreSelectionCallback;
}

/** A change of restaurant that waits until the guest gives up what the new one can't make. */
export interface PendingStoreChange extends StoreChange {
  unavailableCartEntries: readonly CartEntry[];
}

/** A change of restaurant that waits for the guest's yes. */
export interface StoreChangeQuestion extends StoreChange {
  message: string;
}

export interface StoreSelection {
  /** The restaurant that the guest picked. */
  sanityStore: Store;
  requestedServiceMode?: ServiceMode | null;
  /** Runs when the selection is done, also when it was refused; never when the guest says no. */
  callback?: StoreSelectionCallback;
  hasCartItems: boolean;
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
  const formatMessage = useFormatMessage();
  const { serviceMode } = useServiceModeContext();
  const { isOpenForDelivery, isOpenForPickup, isMobileOrderingAvailable } =
    useStoreAvailabilityFns();
  const isCartRebuilt = useFlag(LaunchDarklyFlag.ENABLE_CART_HYDRATION_ON_STORE_CHANGE);
  const { setIsStoreOrderUnavailableDialogOpen } = useUIContext();
  const getStore = useGetStoreFn();
  const [isSelectingStore, setIsSelectingStore] = useState(false);
  const [pendingChange, setPendingChange] = useState<PendingStoreChange | null>(null);
  const [question, setQuestion] = useState<StoreChangeQuestion | null>(null);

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

  const onConfirmStoreChange = useStableCallback(async (change?: StoreChange | null) => {
    if (!change) return;
    await setStore({ ...change.newStore });
    await change.callback?.(true);
  });

  const askLater = (change: StoreChangeQuestion) => {
    setTimeout(() => {
      void nativeSplashScreenHiddenDeferred.promise.then(() => {
        setQuestion(change);
        WebSessionStorage.setItem(SessionStorageKeys.HAS_SHOWN_STORE_CHANGE_DIALOG, true);
      });
    }, TRANSITION_ANIMATION_TIME_MS);
  };

  const answerStoreChangeQuestion = useStableCallback((isConfirmed: boolean) => {
    setQuestion(null);
    if (isConfirmed) void onConfirmStoreChange(question);
  });

  const selectStore = useStableCallback(
    async ({
      sanityStore,
      requestedServiceMode,
      callback,
      hasCartItems,
      unavailableCartEntries,
      skipChangeStoreMessage = false,
    }: StoreSelection): Promise<void> => {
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
          await callback?.(false);
        } else if (isSameStoreAndServiceMode(store, newStore, mode, serviceMode)) {
          await callback?.(true);
        } else if (hasCartItems && unavailableCartEntries.length > 0 && !isCartRebuilt) {
          setPendingChange({ newStore, callback, unavailableCartEntries });
        } else if (
          !hasCartItems ||
          skipChangeStoreMessage ||
          WebSessionStorage.getItem(SessionStorageKeys.HAS_SHOWN_STORE_CHANGE_DIALOG)
        ) {
          await onConfirmStoreChange({ newStore, callback });
        } else {
          askLater({ newStore, callback, message: formatMessage({ id: 'changeStoreMessage' }) });
        }
      } finally {
        setIsSelectingStore(false);
      }
    },
  );

  const clearOnConfirmStoreChangeParams = useStableCallback(() => setPendingChange(null));

  return {
    selectStore,
    isSelectingStore,
    setIsSelectingStore,
    onConfirmStoreChange,
    onConfirmStoreChangeParams: pendingChange,
    setOnConfirmStoreChangeParams: setPendingChange,
    clearOnConfirmStoreChangeParams,
    storeChangeQuestion: question,
    answerStoreChangeQuestion,
  };
}
