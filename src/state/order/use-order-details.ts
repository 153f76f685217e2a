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

const setIsKeptByPrice = (isKept: boolean): void =>
  void store.dispatch(orderDetails.setIsKeptByPrice(isKept));

const commands = {
  setDeliveryAddress,
  setDeliveryInstructions: setterOf('deliveryInstructions'),
  setOrderPhoneNumber: setterOf('orderPhoneNumber'),
  setQuoteId: setterOf('quoteId'),
  setPickupDate: setterOf('pickupDate'),
  setFormShouldSaveDeliveryAddress: (isTicked: boolean): void =>
    change({ addressKeeping: isTicked ? 'when placed' : 'no' }),
  setShouldSaveDeliveryAddress: setIsKeptByPrice,
  updateShouldSaveDeliveryAddress: setIsKeptByPrice,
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
    addressKeeping,
    ...details
  } = useAppSelector(selectors.orderDetails.selectOrderDetails);
  const reorder = useMemoAll({
    ...reorderCommands,
    pendingReorder,
    reordering,
    reorderedOrderId,
  });
  const recent = useMemoAll({ ...recentCommands, pendingRecentItem, unavailablePendingRecentItem });
  const shouldSave = addressKeeping === 'when priced';
  return {
    ...details,
    deliveryAddress: useMemoAll({ ...details.deliveryAddress, shouldSave }),
    shouldSaveDeliveryAddress: shouldSave,
    formShouldSaveDeliveryAddress: addressKeeping !== 'no',
    ...commands,
    reorder,
    recent,
  };
}
