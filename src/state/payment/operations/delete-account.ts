import { DeletePaymentMethodDocument } from '@/generated/graphql-gateway';

import { findPaymentMethod, getPaymentMethodId } from '../payment-kinds';

import {
  changeKnownAccounts,
  fetchAccounts,
  refreshAccounts,
  type AccountsSource,
} from './accounts';
import { changeOrLook } from './change-or-look';

/** Whether the method is gone. */
export async function deleteAccount(
  source: AccountsSource,
  storedPaymentMethodId: string,
): Promise<boolean> {
  const send = async () => {
    const { data } = await source.client.mutate({
      mutation: DeletePaymentMethodDocument,
      variables: { input: { storedPaymentMethodId } },
    });
    return Boolean(data?.deletePaymentMethod?.success);
  };
  const look = async () =>
    findPaymentMethod(await fetchAccounts(source), storedPaymentMethodId) ? undefined : true;

  const isGone = await changeOrLook(send, look);
  if (isGone) {
    await refreshAccounts(source);
    changeKnownAccounts(source, (accounts) =>
      accounts.filter((account) => getPaymentMethodId(account) !== storedPaymentMethodId),
    );
  }
  return isGone;
}
