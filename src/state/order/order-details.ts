import { createSelector, type PayloadAction } from '@reduxjs/toolkit';

import type { OrderFragment, UserOrderFragment } from '@/generated/graphql-gateway';
import type { DeliveryAddressInput } from '@/generated/graphql-gateway/types';
import type { CartEntry } from '@/state/cart/cart-entry';
import { createAppSlice } from '@/state/global-state/create-app-slice';
import { SYNC_WITH_STORAGE_ACTION } from '@/state/global-state/global-actions';
import { deepEqual } from '@/utils/equality';
import {
  hasFields,
  isRecord,
  isText,
  orNone,
  readStored,
  StorageKeys,
} from '@/utils/local-storage';
import { routes } from '@/utils/routing/routes';

/** Where a delivery goes; empty until the guest has said so. */
export type DeliveryAddress = Partial<DeliveryAddressInput>;

/** What is kept across restarts. */
interface StoredDetails {
  deliveryAddress: DeliveryAddress;
  deliveryInstructions: string;
  /** Of the delivery service's quote, which every price for a delivery goes by. */
  quoteId: string;
  /** Where this order's guest can be called; empty until it is known. */
  orderPhoneNumber: string;
  /** Whose order it is, by their name at the identity service; null until somebody signs in. */
  guest: string | null;
}

/** An earlier order; its lines that can be had again may have been worked out already. */
export type ReorderableOrder = UserOrderFragment & {
  cart: { reorderCartEntries?: UserOrderFragment['cart']['cartEntries'] };
};

/**
 * Whether the guest's account is to have the address. Each price may put it there, but for one whose
 * unit number the guest has gone on typing: that waits for the placed order.
 */
type AddressKeeping = 'no' | 'when priced' | 'when placed';

export interface OrderDetails extends StoredDetails {
  /** By the clock on the restaurant's wall; null means as soon as possible. */
  pickupDate: Date | null;
  /** The order that was placed last. */
  serverOrder: OrderFragment | null;
  addressKeeping: AddressKeeping;
  /** An earlier order that waits for a restaurant. */
  pendingReorder: ReorderableOrder | null;
  /** The pending order may go into the cart as soon as the restaurant is ready. */
  shouldHandleReorder: boolean;
  reordering: boolean;
  reorderedOrderId: string | null;
  /** Where the guest lands when nothing of the order can be had. */
  reorderFallbackRoute: string;
  /** An item of an earlier order that waits for a restaurant. */
  pendingRecentItem: CartEntry | null;
  /** The same when the chosen restaurant can't make it. */
  unavailablePendingRecentItem: CartEntry | null;
}

const NO_DETAILS: OrderDetails = {
  deliveryAddress: {},
  deliveryInstructions: '',
  quoteId: '',
  orderPhoneNumber: '',
  guest: null,
  pickupDate: null,
  serverOrder: null,
  addressKeeping: 'no',
  pendingReorder: null,
  shouldHandleReorder: false,
  reordering: false,
  reorderedOrderId: null,
  reorderFallbackRoute: routes.orders,
  pendingRecentItem: null,
  unavailablePendingRecentItem: null,
};

const isStoredDetails = hasFields<StoredDetails>({
  deliveryAddress: isRecord,
  deliveryInstructions: isText,
  quoteId: isText,
  orderPhoneNumber: isText,
  // Older versions didn't keep it.
  guest: orNone(isText),
});

export const preloadedOrder = (): Partial<StoredDetails> =>
  readStored<Partial<StoredDetails>>(StorageKeys.ORDER, isStoredDetails, {});

/** What the guest has said of the order in progress, beside its lines. It goes with the guest. */
export const orderDetailsSlice = createAppSlice({
  name: 'orderDetails',
  initialState: NO_DETAILS,
  reducers: {
    setOrderDetails: (state, { payload }: PayloadAction<Partial<OrderDetails>>) => ({
      ...state,
      ...payload,
    }),
    /** Changes nothing when the guest doesn't want the address kept. */
    setIsKeptByPrice: (state, { payload }: PayloadAction<boolean>) => {
      if (state.addressKeeping !== 'no')
        state.addressKeeping = payload ? 'when priced' : 'when placed';
    },
    resetOrderDetails: () => NO_DETAILS,
  },
  extraReducers: {
    [SYNC_WITH_STORAGE_ACTION]: (state) => {
      const stored = { ...NO_DETAILS, ...preloadedOrder() };
      return deepEqual(stored, state) ? state : stored;
    },
  },
});

interface WithOrderDetails {
  orderDetails: OrderDetails;
}

const selectOrderDetails = ({ orderDetails }: WithOrderDetails) => orderDetails;

export const orderDetailsSelectors = {
  selectOrderDetails,
  selectStoredOrderDetails: createSelector(
    [
      ({ orderDetails }: WithOrderDetails) => orderDetails.deliveryAddress,
      ({ orderDetails }: WithOrderDetails) => orderDetails.deliveryInstructions,
      ({ orderDetails }: WithOrderDetails) => orderDetails.quoteId,
      ({ orderDetails }: WithOrderDetails) => orderDetails.orderPhoneNumber,
      ({ orderDetails }: WithOrderDetails) => orderDetails.guest,
    ],
    (deliveryAddress, deliveryInstructions, quoteId, orderPhoneNumber, guest): StoredDetails => ({
      deliveryAddress,
      deliveryInstructions,
      quoteId,
      orderPhoneNumber,
      guest,
    }),
  ),
};
