import { useLoyaltyUserTransactionsLazyQuery } from '@/generated/graphql-gateway';
import { POLL } from '@/remote/graphql/request-limits';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

/** Asks what the account shows by now. Throws when that can't be found out. */
export function useAskForTransactions() {
  // A poll doesn't wait for the network to return, and each one gets an answer of its own.
  const [ask] = useLoyaltyUserTransactionsLazyQuery({ fetchPolicy: 'no-cache', context: POLL });
  return useStableCallback(async (loyaltyId: string) => {
    const { data, error } = await ask({ variables: { loyaltyId } });
    if (error) throw error;
    // An answer without the account doesn't say that there are none.
    if (!data?.loyaltyUserV2) throw new Error('The answer lacks the account');
    return data.loyaltyUserV2.transactions ?? [];
  });
}
