import { actions, selectors, store, useAppSelector } from '@/state/global-state';
import { useMemoAll } from '@/utils/hooks/use-memo-all';

import type { DeliveryAddress, OrderDetails } from './order-details';

const { orderDetails } = actions;

const change = (details: Partial<OrderDetails>): void =>
  void store.dispatch(orderDetails.setOrderDetails(details));

const setterOf =
  <Name extends keyof OrderDetails>(name: Name) =>
  (value: OrderDetails[Name]): void =>
    change({ [name]: value });

type AddressUpdate = DeliveryAddress | ((before: DeliveryAddress) => DeliveryAddress);

const setDeliveryAddress = (next: AddressUpdate): void => {
  const { deliveryAddress } = selectors.orderDetails.selectOrderDetails(store.getState());
  change({ deliveryAddress: typeof next === 'function' ? next(deliveryAddress) : next });
};

const commands = {
  setDeliveryAddress,
  setDeliveryInstructions: setterOf('deliveryInstructions'),
  setOrderPhoneNumber: setterOf('orderPhoneNumber'),
  setQuoteId: setterOf('quoteId'),
  setPickupDate: setterOf('pickupDate'),
  setShouldSaveDeliveryAddress: setterOf('shouldSaveDeliveryAddress'),
  setFormShouldSaveDeliveryAddress: setterOf('formShouldSaveDeliveryAddress'),
  updateShouldSaveDeliveryAddress: (shouldSave: boolean): void =>
    void store.dispatch(orderDetails.setShouldSaveOfAddress(shouldSave)),
  clearServerOrder: (): void => change({ serverOrder: null }),
};

const reorderCommands = {
  setPendingReorder: setterOf('pendingReorder'),
  setReordering: setterOf('reordering'),
  setReorderedOrderId: setterOf('reorderedOrderId'),
  /** The pending order goes into the cart as soon as the restaurant is ready. */
  setShouldHandleReorder: setterOf('shouldHandleReorder'),
  resetPendingReorder: (): void =>
    change({ pendingReorder: null, reordering: false, reorderedOrderId: null }),
};

const recentCommands = {
  setPendingRecentItem: setterOf('pendingRecentItem'),
  setUnavailablePendingRecentItem: setterOf('unavailablePendingRecentItem'),
};

/** The order in progress, with the ways to change it. */
export function useOrderDetails() {
  const {
    pendingReorder,
    reordering,
    reorderedOrderId,
    shouldHandleReorder: _shouldHandle,
    pendingRecentItem,
    unavailablePendingRecentItem,
    ...details
  } = useAppSelector(selectors.orderDetails.selectOrderDetails);
  const reorder = useMemoAll({
    ...reorderCommands,
    pendingReorder,
    reordering,
    reorderedOrderId,
  });
  const recent = useMemoAll({ ...recentCommands, pendingRecentItem, unavailablePendingRecentItem });
  return { ...details, ...commands, reorder, recent };
}
