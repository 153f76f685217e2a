/*
 * Assembles the context through which the app reads and changes the chosen restaurant.
 * `useSelectedStore` supplies the store and its setter, and `useStoreSelection` receives both, so
 * the two work on the same state. From that store and the current service mode the provider
 * derives the status flags and whether an order can be taken now. The service mode and the
 * dialog's state come from other contexts, so their providers belong above this one.
 */
import { useCallback, useMemo, useState, type ReactNode } from 'react';

import { registerRequestContext } from '@/remote/graphql/request-context';
import { useServiceModeContext } from '@/state/service-mode';
import type { ServiceMode } from '@/state/service-mode/modes';
import { curriedGetStoreStatusV1 } from '@/state/service-mode/statuses';
import { useStoreAvailabilityFns } from '@/state/service-mode/use-store-availability-fns';
import { useUIContext } from '@/state/ui';
import { createStrictContext } from '@/utils/create-strict-context';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import type { AvailableDayPart } from './hours';
import { getStoreLocalTime } from './local-time';
import { initialStoreState, StorePermissions, type Store } from './record';
import { useSelectedStore } from './use-selected-store';
import { useStoreSelection } from './use-store-selection';

// Runs once, when the module is loaded. It hands over the function and not a time, so each call
// reads the clock as it then is.
registerRequestContext({ getStoreLocalTime });

/** Exactly one is true. */
export interface StoreStatusFlags {
  isStoreOpenAndAvailable: boolean;
  isStoreOpenAndUnavailable: boolean;
  isStoreClosed: boolean;
  noStoreSelected: boolean;
}

/**
 * Compares one single permission with the four distinct values of the enum, which is why no two
 * flags can hold together.
 */
const toStatusFlags = (permission: StorePermissions): StoreStatusFlags => ({
  isStoreOpenAndAvailable: permission === StorePermissions.OPEN_AND_AVAILABLE,
  isStoreOpenAndUnavailable: permission === StorePermissions.OPEN_AND_UNAVAILABLE,
  isStoreClosed: permission === StorePermissions.CLOSED,
  noStoreSelected: permission === StorePermissions.NO_STORE_SELECTED,
});

type Selected = ReturnType<typeof useSelectedStore>;
type Selection = ReturnType<typeof useStoreSelection>;

export interface StoreContextValue extends Selected, Selection, StoreStatusFlags {
  /** The chosen restaurant can take an order now, in the way that the guest wants it. */
  isStoreAvailable: boolean;
  isStoreOrderUnavailableDialogOpen: boolean;
  setIsStoreOrderUnavailableDialogOpen: (isOpen: boolean) => void;
  /** No restaurant is chosen any more. */
  resetStore: () => void;
  getStoreStatusFlags: (
    store: Store,
    serviceMode: ServiceMode | null | undefined,
  ) => StoreStatusFlags;
  /** The parts of the day that the restaurant serves now. */
  availableDayParts: AvailableDayPart[] | undefined;
  setAvailableDayParts: (dayParts: AvailableDayPart[] | undefined) => void;
}

export const [StoreContext, useStoreContext] =
  createStrictContext<StoreContextValue>('StoreContext');

/** Holds the chosen restaurant for the whole app. */
export function StoreProvider({ children }: { children: ReactNode }) {
  const { serviceMode } = useServiceModeContext();
  const { isStoreOrderUnavailableDialogOpen, setIsStoreOrderUnavailableDialogOpen } =
    useUIContext();
  const { getStoreServiceModeStatuses, isStoreAvailable } = useStoreAvailabilityFns();
  const selected = useSelectedStore();
  const { store, setStore, isFetchingStore } = selected;
  const selection = useStoreSelection({ store, setStore });
  // Starts undefined and isn't filled here; whoever works out the parts of the day sets them
  // through the context.
  const [availableDayParts, setAvailableDayParts] = useState<AvailableDayPart[]>();

  // Sets the blank record rather than null, so readers can still access its fields; the null `_id`
  // is what says that no restaurant is chosen.
  const resetStore = useStableCallback(() => void setStore(initialStoreState));

  // Its identity changes with `getStoreServiceModeStatuses`, which makes the memo below compute
  // the flags anew. A store without an `_id` is passed on as null.
  const getStoreStatusFlags = useCallback(
    (asked: Store, mode: ServiceMode | null | undefined) =>
      toStatusFlags(
        curriedGetStoreStatusV1({
          store: asked._id ? asked : null,
          serviceModeStatuses: getStoreServiceModeStatuses(asked),
          selectedServiceMode: mode,
        })(),
      ),
    [getStoreServiceModeStatuses],
  );
  const statusFlags = useMemo(
    () => getStoreStatusFlags(store, serviceMode),
    [getStoreStatusFlags, store, serviceMode],
  );
  // While a restaurant is being fetched or selected, `isStoreAvailable` is false, though the
  // status flags still describe the store held so far.
  const isBusy = isFetchingStore || selection.isSelectingStore;

  const value = useMemoAll<StoreContextValue>({
    ...selected,
    ...selection,
    ...statusFlags,
    isStoreAvailable: Boolean(store._id) && !isBusy && isStoreAvailable(store, serviceMode),
    isStoreOrderUnavailableDialogOpen,
    setIsStoreOrderUnavailableDialogOpen,
    resetStore,
    getStoreStatusFlags,
    availableDayParts,
    setAvailableDayParts,
  });
  return <StoreContext.Provider value={value}>{children}</StoreContext.Provider>;
}
