import { useEffect, type ReactNode } from 'react';

import { useSetResetCartTimeout } from '@/state/cart/use-set-reset-cart-timeout';
import { selectors, useAppSelector } from '@/state/global-state';
import { createLateProvider } from '@/utils/create-late-provider';
import { createStrictContext } from '@/utils/create-strict-context';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { createLateCommands } from '@/utils/late-commands';
import { StorageKeys } from '@/utils/local-storage';

import { useOrderDetails } from './use-order-details';
import type { OrderWork } from './use-order-work';
import { useOrderWork } from './use-order-work';

export interface OrderContextValue extends ReturnType<typeof useOrderDetails>, OrderWork {}

export const [OrderContext, useOrderContext] =
  createStrictContext<OrderContextValue>('OrderContext');

const { later, start } = createLateCommands<OrderWork>();

const NOT_LOADED: OrderWork = {
  isStoreChangeHydrationInProgress: false,
  prepareCartEntries: later('prepareCartEntries'),
  prepareReorderCartEntries: later('prepareReorderCartEntries'),
  selectOrderStore: later('selectOrderStore'),
  fetchingPosData: false,
  alertOrderDeliveryMinimum: later('alertOrderDeliveryMinimum'),
  logCartStoreAndTimeout: later('logCartStoreAndTimeout'),
  clearCartStoreServiceModeTimeout: later('clearCartStoreServiceModeTimeout'),
  fireOrderInXSeconds: later('fireOrderInXSeconds'),
  unavailableCartEntries: [],
  setUnavailableCartEntries: later('setUnavailableCartEntries'),
  onCommitSuccess: later('onCommitSuccess'),
};

const [OrderWorkContext, useOrderWorkContext] = createStrictContext<OrderWork>('OrderWorkContext');

const OrderWorkProvider = createLateProvider(OrderWorkContext, NOT_LOADED, () => useOrderWork());

const emptyCart = async () => (await import('@/state/cart/operations/lines')).emptyCart();

function OrderValueProvider({ children }: { children: ReactNode }) {
  const work = useOrderWorkContext();
  const value = useMemoAll({ ...useOrderDetails(), ...work });
  useEffect(() => {
    if (work !== NOT_LOADED) start(work);
  }, [work]);

  // From the very start: a line that is put in before this runs would have no date, and go.
  const cart = useAppSelector(selectors.ordering.selectCartEntries);
  useSetResetCartTimeout({
    storageKey: StorageKeys.ORDER_LAST_UPDATE,
    cart,
    resetCartCallback: () => void emptyCart(),
  });
  return <OrderContext.Provider value={value}>{children}</OrderContext.Provider>;
}

/** Holds the order in progress, and places it. */
export const OrderProvider = ({ children }: { children: ReactNode }) => (
  <OrderWorkProvider>
    <OrderValueProvider>{children}</OrderValueProvider>
  </OrderWorkProvider>
);
