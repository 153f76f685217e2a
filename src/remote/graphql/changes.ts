import type { ApolloClient, RefetchQueriesInclude } from '@apollo/client';

import { logger } from '@/utils/logger';
import { settledWithin } from '@/utils/network/settled-within';

type Mutate = ApolloClient['mutate'];

interface Change extends Omit<ApolloClient.MutateOptions, 'refetchQueries'> {
  refetchQueries?: RefetchQueriesInclude;
}

/** How long a change that was made may keep its screen waiting for fresh data. */
const REFETCH_WAIT_MS = 5000;

/**
 * A change decides its own outcome. The queries that are to follow it may be waited for, but when
 * one fails the change is none the less made, and its screen must say so.
 */
export function keepRefetchesApart(client: ApolloClient): void {
  const { mutate } = client;

  const mutateAndRefetch = async ({ refetchQueries, awaitRefetchQueries, ...change }: Change) => {
    if (!refetchQueries) return mutate(change);
    const refetch = () =>
      client
        .refetchQueries({ include: refetchQueries })
        .catch((error: unknown) =>
          logger.error({ error, message: 'A query that follows a change failed' }),
        );
    const result = await mutate(change).catch((error: unknown) => {
      // Only the answer may have been lost: the screens go by what the gateway holds now.
      void refetch();
      throw error;
    });
    const refetched = refetch();
    if (awaitRefetchQueries) await settledWithin(REFETCH_WAIT_MS, refetched);
    return result;
  };
  client.mutate = mutateAndRefetch as Mutate;
}
