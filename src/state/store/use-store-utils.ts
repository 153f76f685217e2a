import { useEffect } from 'react';

import { useNetworkContext } from '@/state/network';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { addLoggingContext, logger } from '@/utils/logger';

import { mergeRestaurantData, type Store } from './record';
import { getRestaurantsByStoreNumber } from './restaurant-documents';
import { useGetStoreFn } from './use-get-store-fn';
import { usePosDataQuery } from './use-pos-data-query';

/** What belongs to the chosen restaurant beside its record, and how to load that record anew. */
export function useStoreUtils({ store }: { store: Store }) {
  const { sanityEndpoints } = useNetworkContext();
  const getStore = useGetStoreFn();
  const { data, isLoading, refetch } = usePosDataQuery({ storeNumber: store.number });

  useEffect(() => {
    addLoggingContext({ storeId: store.number || 'No store selected' });
  }, [store]);

  const getDocument = async (storeNumber: string): Promise<Store | undefined> => {
    const held = store.number === storeNumber ? store : undefined;
    try {
      const [document] = await getRestaurantsByStoreNumber(sanityEndpoints.groq, { storeNumber });
      return document ?? held;
    } catch (error) {
      // Its hours are worth having, even without the latest of its address.
      if (!held) throw error;
      logger.error({ error, message: `Failed to load the document of restaurant ${storeNumber}` });
      return held;
    }
  };

  const fetchStore = useStableCallback(async (storeNumber: string): Promise<Store | undefined> => {
    const [live, document] = await Promise.all([getStore(storeNumber), getDocument(storeNumber)]);
    // The gateway may answer without the restaurant, and then says nothing of its hours and its menu.
    if (!live || !('localTime' in live) || !document) return undefined;
    return mergeRestaurantData({ tovarRestaurant: live, sanityStore: document });
  });

  return {
    email: store.email?.[0] ?? '',
    prices: store._id && !isLoading ? data.posData : null,
    isPosDataLoading: isLoading,
    refetchPosData: refetch,
    fetchStore,
  };
}
