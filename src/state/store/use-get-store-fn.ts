import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';

import { GetRestaurantDocument } from '@/generated/graphql-gateway';
import type { AFTER_PRESS } from '@/remote/graphql/request-limits';
import { logger } from '@/utils/logger';

import { isAvailable, type LiveRestaurant } from './record';

/** What the restaurant itself says now: its hours, its time and whether its till is online. */
export type LiveStore = Partial<LiveRestaurant> & { available: boolean; isAvailable: boolean };

/** Asks a restaurant how it stands, never an earlier answer. The context is for the client's links. */
export function useGetStoreFn(): (
  storeNumber: string | null | undefined,
  context?: typeof AFTER_PRESS,
) => Promise<LiveStore | undefined> {
  const client = useApolloClient();
  return useCallback(
    async (storeNumber, context) => {
      if (!storeNumber) return undefined;
      const { data, error } = await client.query({
        query: GetRestaurantDocument,
        variables: { storeId: storeNumber },
        fetchPolicy: 'network-only',
        errorPolicy: 'all',
        context,
      });
      const errors = CombinedGraphQLErrors.is(error) ? error.errors : undefined;
      if (error && !errors) throw error;
      if (!data || errors) {
        const message = `Failed to query 'GetRestaurant' with 'storeId: ${storeNumber}'`;
        logger.error({ message, ...(errors ? { errors } : undefined) });
        return undefined;
      }
      const available = isAvailable(data.restaurant ?? {});
      return { ...data.restaurant, available, isAvailable: available };
    },
    [client],
  );
}

export const useGetStoreAvailabilityFn = (): typeof isAvailable => isAvailable;
