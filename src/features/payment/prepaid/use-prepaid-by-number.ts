import { useState } from 'react';

import { PrepaidByNumberDocument, type PrepaidByNumberQuery } from '@/generated/graphql-gateway';
import { getGraphQLErrors } from '@/remote/graphql/errors';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';
import { useApolloClient } from '@apollo/client/react';

export type PrepaidCard = NonNullable<PrepaidByNumberQuery['prepaidByNumber']>;

export interface PrepaidAnswer {
  /** Nothing when there is no such card. */
  data?: PrepaidCard;
  errors?: readonly unknown[];
}

/** Asks what is on a gift card, by its number. */
export function usePrepaidByNumber() {
  const client = useApolloClient();
  const [loading, setLoading] = useState(false);
  const getPrepaidByNumber = useStableCallback(
    async (variables: { cardNumber: string }): Promise<PrepaidAnswer> => {
      setLoading(true);
      try {
        const { data } = await client.query({
          query: PrepaidByNumberDocument,
          variables,
          fetchPolicy: 'no-cache',
        });
        return { data: data?.prepaidByNumber ?? undefined };
      } catch (error) {
        const errors = getGraphQLErrors(error);
        if (errors.length > 0) {
          const queryName = 'PrepaidByNumber';
          logger.error({ message: 'Error retrieving prepaid balance.', errors, queryName });
        }
        return { errors: [error] };
      } finally {
        setLoading(false);
      }
    },
  );
  return { getPrepaidByNumber, loading };
}
