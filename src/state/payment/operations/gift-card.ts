import { MergePrepaidDocument, PrepaidsReloadDocument } from '@/generated/graphql-gateway';

import { findGiftCard, getBalance, getPaymentMethodId } from '../payment-kinds';
import type { MergedGiftCard, ReloadRequest } from '../value';

import {
  changeKnownAccounts,
  fetchAccounts,
  readAccounts,
  refreshAccounts,
  type AccountsSource,
} from './accounts';
import { changeOrLook } from './change-or-look';

/**
 * Loads the gift card and gives its new balance. When the answer is lost or doesn't say it, the card
 * itself tells whether the money has arrived.
 */
export async function loadGiftCard(
  source: AccountsSource,
  { prepaidBalance, currencyCode: _currency, cardType: _cardType, ...input }: ReloadRequest,
): Promise<number> {
  const send = async () => {
    const { data } = await source.client.mutate({
      mutation: PrepaidsReloadDocument,
      variables: { input },
      fetchPolicy: 'no-cache',
    });
    const balance = data?.prepaidsReload?.currentBalance;
    if (typeof balance !== 'number') throw new Error('The answer to a reload names no balance');
    return balance;
  };
  const look = async () => {
    const accounts = await fetchAccounts(source);
    const balance = getBalance(
      accounts.find((account) => getPaymentMethodId(account) === input.prepaidFdAccountId),
    );
    return balance > prepaidBalance ? balance : undefined;
  };
  const balance = await changeOrLook(`load ${input.prepaidFdAccountId}`, send, look);
  await refreshAccounts(source);
  // Or the guest, seeing the old balance, would load once more.
  changeKnownAccounts(source, (accounts) =>
    accounts.map((account) =>
      account?.prepaid && getPaymentMethodId(account) === input.prepaidFdAccountId
        ? {
            ...account,
            prepaid: {
              ...account.prepaid,
              currentBalance: balance,
              feFormattedCurrentBalance: balance,
            },
          }
        : account,
    ),
  );
  return balance;
}

/** Moves another gift card's money onto the guest's own, or makes it the guest's. */
export async function mergeGiftCard(
  source: AccountsSource,
  { sourceCardNumber, sourcePin }: { sourceCardNumber: string; sourcePin?: string },
): Promise<MergedGiftCard> {
  const balanceBefore = getBalance(findGiftCard(readAccounts(source)));
  const send = async () => {
    const { data } = await source.client.mutate({
      mutation: MergePrepaidDocument,
      variables: { input: { sourceCardNumber: sourceCardNumber.replaceAll(/\s/g, ''), sourcePin } },
      fetchPolicy: 'no-cache',
    });
    const { storedPaymentMethodId, prepaidDetails } = data?.mergePrepaid ?? {};
    if (!storedPaymentMethodId && !prepaidDetails) return undefined;
    return {
      storedPaymentMethodId: storedPaymentMethodId ?? '',
      balance: prepaidDetails?.balance ?? undefined,
    };
  };
  const look = async (lateAnswer?: MergedGiftCard) => {
    const giftCard = findGiftCard(await fetchAccounts(source));
    const balance = getBalance(giftCard);
    if (balance > balanceBefore) {
      return { storedPaymentMethodId: getPaymentMethodId(giftCard), balance };
    }
    // What came late is in the balance with which the next press begins.
    return lateAnswer;
  };
  // Another card's money is another change.
  const what = `merge ${sourceCardNumber}`;
  const answer = await changeOrLook<MergedGiftCard | undefined>(what, send, look);
  const merged = answer ?? (await look());
  if (!merged) throw new Error('Gift card not taken');
  await refreshAccounts(source);
  // A guest has one gift card, so it tells what the answer leaves out.
  const giftCard = findGiftCard(readAccounts(source));
  return {
    storedPaymentMethodId: merged.storedPaymentMethodId || getPaymentMethodId(giftCard),
    balance: merged.balance ?? (giftCard ? getBalance(giftCard) : undefined),
  };
}
