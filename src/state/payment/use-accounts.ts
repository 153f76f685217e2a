import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';

import { useUserAccountsQuery } from '@/generated/graphql-gateway';
import { PaymentProcessor, type IsoCountryCode } from '@/generated/graphql-gateway/enums';
import { useAuthContext } from '@/state/auth';
import { useLocale } from '@/state/intl';
import { noop } from '@/utils/noop';

import { toAccounts, type AccountsSource } from './operations/accounts';

/** When the accounts are asked for again after the gateway has failed. */
const ASK_AGAIN_AFTER_MS = [1000, 5000];

/** What the gateway keeps for the signed-in guest, and where more can be had. */
export function useAccounts() {
  const client = useApolloClient();
  const { user } = useAuthContext();
  const feCountryCode = useLocale().feCountryCode as IsoCountryCode;
  const { data, error, loading, refetch } = useUserAccountsQuery({
    variables: { feCountryCode },
    fetchPolicy: 'cache-and-network',
    skip: !user,
  });
  const answer = user ? data : undefined;
  // A guest with a card must not find another method in its place because of one bad moment.
  const [failures, setFailures] = useState(0);
  const hasFailed = Boolean(user && error && !answer);
  const askAgain = useEffectEvent(() => {
    setFailures(failures + 1);
    refetch().catch(noop);
  });
  useEffect(() => {
    const delay = ASK_AGAIN_AFTER_MS[failures];
    if (!hasFailed || delay === undefined) return undefined;
    const timer = setTimeout(() => askAgain(), delay);
    return () => clearTimeout(timer);
  }, [hasFailed, failures]);

  const source = useMemo<AccountsSource>(
    () => ({ client, feCountryCode }),
    [client, feCountryCode],
  );
  const accounts = useMemo(() => toAccounts(answer), [answer]);
  const paymentProcessor = answer?.userAccounts?.paymentProcessor ?? undefined;
  return {
    source,
    accounts,
    haveAccountsAnswered: Boolean(answer?.userAccounts),
    areAccountsLoading: !answer && (loading || (hasFailed && failures < ASK_AGAIN_AFTER_MS.length)),
    /** Nobody knows what the guest has stored. */
    haveAccountsFailed: hasFailed && failures >= ASK_AGAIN_AFTER_MS.length,
    paymentProcessor,
    isOrbital: paymentProcessor === PaymentProcessor.ORBITAL,
    isFirstData: paymentProcessor === PaymentProcessor.FIRSTDATA,
  };
}
