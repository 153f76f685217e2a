import { router, useLocalSearchParams } from 'expo-router';
import { useRef, type Dispatch } from 'react';

import { useSelectStore } from '@/components/store/actions/use-select-store';
import {
  SelectDeliveryStoreStatus,
  useSelectDeliveryStore,
} from '@/state/delivery/use-select-delivery-store';
import { useFormatMessage } from '@/state/intl/format-message';
import { useOrderContext } from '@/state/order';
import { ServiceMode } from '@/state/service-mode/modes';
import { useStoreContext } from '@/state/store';
import { removeSeparators } from '@/utils/form-validation/phone-number';
import { useIsMounted } from '@/utils/hooks/use-is-mounted';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { routes } from '@/utils/routing/routes';

import { ActionStatus, type AddressRecord, type AttemptAction } from './address-reducer';

interface Options {
  dispatch: Dispatch<AttemptAction>;
  /** For an address that brings none. */
  alias: string;
  shouldSaveInfoChecked: boolean;
}

/** Has the order brought to an address: finds who delivers there, and leads on to the menu. */
export function useCompleteDelivery({ dispatch, alias, shouldSaveInfoChecked }: Options) {
  const formatMessage = useFormatMessage();
  const { redirectUrl } = useLocalSearchParams<{ redirectUrl?: string }>();
  const selectDeliveryStore = useSelectDeliveryStore();
  const selectStore = useSelectStore();
  const { setIsSelectingStore } = useStoreContext();
  const order = useOrderContext();
  const isRunning = useRef(false);
  const isMounted = useIsMounted();

  const fail = (
    message: string,
    rest?: { error?: unknown; modalAppearanceEventMessage?: string },
  ) => dispatch({ type: ActionStatus.ERROR, error: { message, ...rest } });

  const attempt = async (record: AddressRecord, isNewAddress: boolean) => {
    const { address, phoneNumber } = record;
    const result = await selectDeliveryStore({
      ...record,
      alias: address.alias || alias,
      isNewAddress,
    });
    // A guest who has left meanwhile doesn't want it any more.
    if (!isMounted.current) return;

    switch (result.status) {
      case SelectDeliveryStoreStatus.QUOTE_ERROR:
        fail(formatMessage({ id: 'pleaseTryAgainLater' }), {
          modalAppearanceEventMessage: 'Error: Delivery Quote Error',
        });
        return;
      case SelectDeliveryStoreStatus.QUOTE_UNAVAILABLE:
        dispatch({ type: ActionStatus.QUOTE_UNAVAILABLE });
        return;
      case SelectDeliveryStoreStatus.UNRECOGNIZED_ADDRESS: {
        const message = 'Unable to get coordinates from selected address';
        fail(formatMessage({ id: 'errorUsingDeliveryAddress' }), {
          error: { name: result.status, message },
        });
        return;
      }
    }

    const choice = await selectStore({
      newStore: result.restaurant,
      requestedServiceMode: ServiceMode.DELIVERY,
    });
    if (choice !== 'chosen') {
      dispatch({ type: ActionStatus.IDLE });
      return;
    }
    result.keepDelivery();
    order.setFormShouldSaveDeliveryAddress(shouldSaveInfoChecked);
    order.setDeliveryInstructions(address.defaultInstruction ?? order.deliveryInstructions);
    order.setOrderPhoneNumber(removeSeparators(phoneNumber));
    dispatch({ type: ActionStatus.SUCCESS });
    // The way back to where the guest came from has been taken already.
    if (!redirectUrl) router.replace(routes.menu);
  };

  return useStableCallback(async (record: AddressRecord, isNewAddress: boolean = true) => {
    if (isRunning.current) return;
    isRunning.current = true;
    dispatch({ type: ActionStatus.PENDING, address: record });
    setIsSelectingStore(true);
    try {
      await attempt(record, isNewAddress);
    } catch (error) {
      fail(formatMessage({ id: 'errorUsingDeliveryAddress' }), { error });
    } finally {
      isRunning.current = false;
      setIsSelectingStore(false);
    }
  });
}
