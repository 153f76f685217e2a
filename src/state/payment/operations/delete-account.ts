import { DeletePaymentMethodDocument } from '@/generated/graphql-gateway';

import { findPaymentMethod, getPaymentMethodId } from '../payment-kinds';

import {
  changeKnownAccounts,
  fetchAccounts,
  refreshAccounts,
  type AccountsSource,
} from './accounts';
import { changeOrLook } from './change-or-look';

/** Fails when the method is still there. */
export async function deleteAccount(
  source: AccountsSource,
  storedPaymentMethodId: string,
): Promise<void> {
  const send = async () => {
    const { data } = await source.client.mutate({
      mutation: DeletePaymentMethodDocument,
      variables: { input: { storedPaymentMethodId } },
    });
    return Boolean(data?.deletePaymentMethod?.success);
  };
  const look = async () =>
    findPaymentMethod(await fetchAccounts(source), storedPaymentMethodId) ? undefined : true;

  const isDeleted = await changeOrLook(`delete ${storedPaymentMethodId}`, send, look);
  // Refused, or gone before: another phone may have deleted it.
  if (!isDeleted && !(await look())) throw new Error('Payment method not deleted');
  await refreshAccounts(source);
  changeKnownAccounts(source, (accounts) =>
    accounts.filter((account) => getPaymentMethodId(account) !== storedPaymentMethodId),
  );
}
