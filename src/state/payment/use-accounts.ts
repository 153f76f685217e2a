import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';

import { useUserAccountsQuery } from '@/generated/graphql-gateway';
import { PaymentProcessor, type IsoCountryCode } from '@/generated/graphql-gateway/enums';
import { useAskAgain } from '@/remote/graphql/use-ask-again';
import { useAuthContext } from '@/state/auth';
import { useLocale } from '@/state/intl';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { useUpdateOnAppStateChange } from '@/utils/hooks/use-update-on-app-state-change';

import { refreshAccounts, toAccounts, type AccountsSource } from './operations/accounts';
import { findGiftCard } from './payment-kinds';

/** What the gateway keeps for the signed-in guest, and where more can be had. */
export function useAccounts() {
  const client = useApolloClient();
  const { user, isAuthenticated, loading: isRecordLoading } = useAuthContext();
  const feCountryCode = useLocale().feCountryCode as IsoCountryCode;
  const { data, error, loading, refetch } = useUserAccountsQuery({
    variables: { feCountryCode },
    fetchPolicy: 'cache-and-network',
    skip: !user,
  });
  const answer = user ? data : undefined;
  const hasFailed = Boolean(user && error && !answer);
  const { isAskingAgain } = useAskAgain(hasFailed, refetch);
  // The accounts come after the guest's record, and not without it.
  const isRecordMissing = isAuthenticated && !user;

  const source = useMemo<AccountsSource>(
    () => ({ client, feCountryCode }),
    [client, feCountryCode],
  );
  const accounts = useMemo(() => toAccounts(answer), [answer]);
  // Meanwhile the gift card may have paid at a till: an order would count on money that is gone.
  const onAppStateChange = useStableCallback((state: string) => {
    if (state === 'active' && findGiftCard(accounts)) void refreshAccounts(source);
  });
  useUpdateOnAppStateChange(onAppStateChange);

  const paymentProcessor = answer?.userAccounts?.paymentProcessor ?? undefined;
  return {
    source,
    accounts,
    haveAccountsAnswered: Boolean(answer?.userAccounts),
    areAccountsLoading:
      !answer && (loading || isAskingAgain || (isRecordMissing && isRecordLoading)),
    /** Nobody knows what the guest has stored. */
    haveAccountsFailed: isRecordMissing ? !isRecordLoading : hasFailed && !isAskingAgain,
    paymentProcessor,
    isOrbital: paymentProcessor === PaymentProcessor.ORBITAL,
    isFirstData: paymentProcessor === PaymentProcessor.FIRSTDATA,
  };
}
