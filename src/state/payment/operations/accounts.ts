import type { ApolloClient } from '@apollo/client';

import { UserAccountsDocument, type UserAccountsQuery } from '@/generated/graphql-gateway';
import type { IsoCountryCode } from '@/generated/graphql-gateway/enums';
import { POLL } from '@/remote/graphql/request-limits';
import { settledWithin } from '@/utils/network/settled-within';

import { getPaymentMethodId, type PaymentAccount } from '../payment-kinds';

/** Where a guest's methods are kept. */
export interface AccountsSource {
  client: ApolloClient;
  feCountryCode: IsoCountryCode;
}

/** What the gateway keeps. Nobody could pay with an account that has no id. */
export const toAccounts = (answer: UserAccountsQuery | undefined): readonly PaymentAccount[] =>
  (answer?.userAccounts?.accounts ?? []).flatMap((account) =>
    account && getPaymentMethodId(account) ? [account] : [],
  );

/** Asks anew; every screen then shows what has come. */
export async function fetchAccounts({
  client,
  feCountryCode,
}: AccountsSource): Promise<readonly PaymentAccount[]> {
  const { data } = await client.query({
    query: UserAccountsDocument,
    variables: { feCountryCode },
    fetchPolicy: 'network-only',
    // A guest waits for it: without a network it has to fail. An answer that was under way is too old.
    context: POLL,
  });
  return toAccounts(data);
}

/** How long a change that was made may keep its screen waiting for the list. */
const REFRESH_LIMIT_MS = 5000;

/**
 * Brings the list up to date after a change. The change was made: a failure here must not look like a
 * failure of it, or the guest would make it again.
 */
export const refreshAccounts = (source: AccountsSource): Promise<void> =>
  settledWithin(REFRESH_LIMIT_MS, fetchAccounts(source));

/** What is known already, without asking. */
export const readAccounts = ({
  client,
  feCountryCode,
}: AccountsSource): readonly PaymentAccount[] =>
  toAccounts(
    client.readQuery({ query: UserAccountsDocument, variables: { feCountryCode } }) ?? undefined,
  );

type Stored = NonNullable<NonNullable<UserAccountsQuery['userAccounts']>['accounts']>;

/** Keeps the list in step with a change that was made, also when it can't be fetched again now. */
export function changeKnownAccounts(
  { client, feCountryCode }: AccountsSource,
  change: (accounts: Stored) => Stored,
): void {
  client.cache.updateQuery<UserAccountsQuery>(
    { query: UserAccountsDocument, variables: { feCountryCode } },
    (known) =>
      known?.userAccounts && {
        ...known,
        userAccounts: {
          ...known.userAccounts,
          accounts: change(known.userAccounts.accounts ?? []),
        },
      },
  );
}
