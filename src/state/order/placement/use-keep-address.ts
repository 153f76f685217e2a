import { useApolloClient } from '@apollo/client/react';

import { GetMeDocument } from '@/generated/graphql-gateway';
import { useAuthContext } from '@/state/auth';
import { addressExists } from '@/state/delivery/address';
import { actions, selectors, store as appState } from '@/state/global-state';
import { deepEqual } from '@/utils/equality';

import type { Handover } from './placement';

/** Once a delivery is ordered, the guest's account gets its address, if that was asked for. */
export function useKeepAddress(): (ordered: Handover) => Promise<void> {
  const client = useApolloClient();
  const { user, saveDeliveryAddress } = useAuthContext();
  return async ({ deliveryAddress, addressKeeping, phoneNumber: orderPhoneNumber }) => {
    const present = selectors.orderDetails.selectOrderDetails(appState.getState());
    if (deepEqual(present.deliveryAddress, deliveryAddress)) {
      appState.dispatch(actions.orderDetails.setOrderDetails({ addressKeeping: 'no' }));
    }
    const { shouldSave: _mark, addressLine1, city, phoneNumber, ...rest } = deliveryAddress;
    if (addressKeeping === 'no' || !addressLine1 || !city) return;

    // A price may have put it there since the app last asked.
    const answer = await client
      .query({ query: GetMeDocument, fetchPolicy: 'network-only' })
      .catch(() => undefined);
    const known = (answer?.data?.me ?? user)?.details?.deliveryAddresses ?? [];
    if (addressExists(known, deliveryAddress)) return;
    // The account tells of a failure in the log; the delivery goes on without it.
    await saveDeliveryAddress({
      ...rest,
      addressLine1,
      city,
      phoneNumber: phoneNumber || orderPhoneNumber,
    });
  };
}
