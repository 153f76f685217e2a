import { useApolloClient } from '@apollo/client/react';

import { GetOrderDocument, useUpdateOrderMutation } from '@/generated/graphql-gateway';
import type { OrderFragment } from '@/generated/graphql-gateway';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent, logTOVAREvent } from '@/state/amplitude/log-event';
import { emptyCart } from '@/state/cart/operations/lines';
import { useCart } from '@/state/cart/use-cart';
import { actions, store as appState } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';

const HOUR_MS = 3_600_000;

/** Tells the kitchen when to begin with an order that it holds. */
function useFireOrder() {
  const client = useApolloClient();
  const [updateOrder] = useUpdateOrderMutation({ errorPolicy: 'all' });

  const refresh = async (id: string): Promise<OrderFragment | undefined> => {
    try {
      const { data, error } = await client.query({
        query: GetOrderDocument,
        variables: { id },
        fetchPolicy: 'network-only',
      });
      if (error) throw error;
      const order = data?.order ?? undefined;
      appState.dispatch(actions.orderDetails.setOrderDetails({ serverOrder: order ?? null }));
      return order;
    } catch (error) {
      logger.error({ error, message: 'Error refreshing order' });
      return undefined;
    }
  };

  return useStableCallback(
    async ({ tovarOrderId, timeInSeconds }: { tovarOrderId: string; timeInSeconds: number }) => {
      const input = { fireOrderIn: timeInSeconds, tovarOrderId };
      const { data, error } = await updateOrder({ variables: { input } });
      if (error) {
        logger.error({ errors: error, message: 'Error updating order.' });
        throw error;
      }
      return refresh(data?.updateOrder?.tovarOrderId ?? tovarOrderId);
    },
  );
}

/** What the app does with the order in progress as a whole. */
export function useOrderCommands() {
  const { cartEntries, calculateCartTotal } = useCart();
  const { store, resetStore } = useStoreContext();
  const { isDelivery, selectServiceMode } = useServiceModeContext();
  const deliveryMinimum = Number(useFlag(LaunchDarklyFlag.OVERRIDE_CHECKOUT_DELIVERY_MINIMUM));

  /** Reports a delivery that is too small; the guest is told elsewhere. */
  const alertOrderDeliveryMinimum = useStableCallback((): void => {
    const total = calculateCartTotal();
    if (cartEntries.length === 0 || !isDelivery || total >= deliveryMinimum) return;
    logEvent(CustomEventNames.CHECKOUT_DELIVERY_MINIMUM_NOT_REACHED, EventTypes.Other, {
      total: String(total),
    });
    logTOVAREvent(
      {
        name: CustomEventNames.DELIVERY_MINIMUM_NOT_REACHED,
        type: EventTypes.Other,
        attributes: { subtotal: total, deliveryMinimum },
      },
      { skipLoggingToBraze: true },
    );
  });

  /** Reports that cart, restaurant and service mode go because nobody was here for hours. */
  const logCartStoreAndTimeout = useStableCallback((hours: number, elapsedMs: number): void => {
    const itemNames = JSON.stringify(cartEntries.map(({ name }) => name));
    logEvent(CustomEventNames.SESSION_RESET_FROM_INACTIVITY, EventTypes.Other, {
      storeDetails: `cartEntriesTotal: ${cartEntries.length}, storeId: ${store._id}, itemNames: ${itemNames} `,
      resetStoreTimeoutSeconds: hours,
      hoursSinceLastVisit: Math.trunc(elapsedMs / HOUR_MS + 0.05),
    });
  });

  const clearCartStoreServiceModeTimeout = useStableCallback((): void => {
    selectServiceMode(null);
    emptyCart();
    appState.dispatch(actions.ordering.resetMinimalCart());
    resetStore();
    WebLocalStorage.removeItem(StorageKeys.LAST_TIME_STORE_UPDATED);
  });

  return {
    alertOrderDeliveryMinimum,
    logCartStoreAndTimeout,
    clearCartStoreServiceModeTimeout,
    fireOrderInXSeconds: useFireOrder(),
  };
}
