import { useFocusEffect } from 'expo-router';
import { useCallback, useRef, useState } from 'react';

import { useLoyaltyUserTransactionsQuery } from '@/generated/graphql-gateway';
import { useLastKnown } from '@/utils/hooks/use-last-known';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { noop } from '@/utils/noop';

import { groupAndSortTransactionsByMonth, listTransactions } from './transactions';

/**
 * A guest's transactions by month, asked for anew with each visit. Whoever shows them names the guest
 * as its `key`: the next one starts with nothing.
 */
export function useLoyaltyHistory(loyaltyId: string) {
  const { data, loading, refetch } = useLoyaltyUserTransactionsQuery({
    variables: { loyaltyId },
    fetchPolicy: 'cache-and-network',
  });
  // A failed reload, or one without the account, leaves what was there.
  const account = useLastKnown(data?.loyaltyUserV2 ?? undefined, loyaltyId);
  const [isOpening, setIsOpening] = useState(true);
  if (isOpening && !loading) setIsOpening(false);

  const refetchTransactionHistory = useStableCallback(() => refetch().catch(noop));
  const isFirstVisit = useRef(true);
  useFocusEffect(
    useCallback(() => {
      if (!isFirstVisit.current) void refetchTransactionHistory();
      isFirstVisit.current = false;
    }, [refetchTransactionHistory]),
  );

  return {
    /** Undefined when no account came: only an account can say that there are none. */
    months: account
      ? groupAndSortTransactionsByMonth(listTransactions(account.transactions))
      : undefined,
    transactionsLoading: isOpening || (loading && !account),
    refetchTransactionHistory,
  };
}
