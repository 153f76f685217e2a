import { useState } from 'react';

import { OrderLocatorTab } from '@/state/launchdarkly/flag-variations';
import { useStoreContext } from '@/state/store';
import {
  FocusedBy,
  mapStoreResponse,
  type StoreLocatorState,
  type StoreSummary,
} from '@/state/store-locator/stores-state';

import type { Focus } from './use-highlight-store';

/** Each restaurant once, where it comes first. */
function unique(stores: readonly (StoreSummary | null)[]): StoreSummary[] {
  const seen = new Set<unknown>();
  return stores.filter((store): store is StoreSummary => {
    if (!store || seen.has(store._id)) return false;
    seen.add(store._id);
    return true;
  });
}

type Found = Pick<StoreLocatorState, 'storesNearby' | 'storesRecent' | 'storesFavs' | 'storesById'>;

/** What the searches have found, put together for the tabs and for a map. */
export function useStoreLists({
  storesNearby = [],
  storesRecent = [],
  storesFavs = [],
  storesById,
}: Found) {
  const { store } = useStoreContext();
  const activeStore = store._id ? mapStoreResponse(store) : null;

  // What was near once stays in the list until the finder closes.
  const [cachedStoresNearby, setCachedStoresNearby] = useState<readonly StoreSummary[]>([]);
  const withNew = unique([...cachedStoresNearby, ...storesNearby]);
  if (withNew.length > cachedStoresNearby.length) setCachedStoresNearby(withNew);

  return {
    activeStore,
    cachedStoresNearby,
    closestStore: storesNearby[0] ?? null,
    allStores: unique([activeStore, ...withNew, ...storesRecent, ...storesFavs]),
    storesById: store._id ? { [store._id]: store, ...storesById } : storesById,
    listsByTab: {
      [OrderLocatorTab.NEARBY]: unique(
        activeStore ? [...storesNearby, ...cachedStoresNearby, activeStore] : withNew,
      ),
      [OrderLocatorTab.RECENT]: storesRecent,
      [OrderLocatorTab.FAVORITE]: storesFavs,
      [OrderLocatorTab.DELIVERY]: [],
    } satisfies StoresByTab,
  };
}

export type StoresByTab = Record<OrderLocatorTab, readonly StoreSummary[]>;

/** A restaurant that stands out comes first, unless the guest picked it right there. */
export function sortStoresByTab(
  lists: StoresByTab,
  { focusedRestaurant, focusedBy }: Focus,
): StoresByTab {
  if (!focusedRestaurant || focusedBy === FocusedBy.LIST) return lists;
  const { _id } = focusedRestaurant;
  const focusedFirst = (stores: readonly StoreSummary[]) => [
    ...stores.filter((store) => store._id === _id),
    ...stores.filter((store) => store._id !== _id),
  ];
  return {
    ...lists,
    [OrderLocatorTab.NEARBY]: focusedFirst(lists[OrderLocatorTab.NEARBY]),
    [OrderLocatorTab.RECENT]: focusedFirst(lists[OrderLocatorTab.RECENT]),
    [OrderLocatorTab.FAVORITE]: focusedFirst(lists[OrderLocatorTab.FAVORITE]),
  };
}
