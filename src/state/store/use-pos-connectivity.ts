import { useGetRestaurantQuery } from '@/generated/graphql-gateway';
import { logger } from '@/utils/logger';

import { isAvailable } from './record';

/** Whether the restaurant's till is online; while nobody knows, it is. */
export function useStorePosConnectivityStatus({
  storeId,
  pollInterval,
  skip = false,
}: {
  /** The restaurant's number, or empty. */
  storeId: string;
  pollInterval?: number;
  skip?: boolean;
}) {
  const { data, loading, refetch } = useGetRestaurantQuery({
    variables: { storeId },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    skip: skip || !storeId,
    pollInterval: storeId ? pollInterval : 0,
    onError: (err) =>
      logger.warn({ err, message: `Failed to retrieve restaurant availability - ${storeId}` }),
  });
  const isRestaurantPosOnline = isAvailable(data?.restaurant ?? {});
  return { isRestaurantPosOnline, loading, refetch };
}
