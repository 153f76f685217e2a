import { createContext, useContext } from 'react';

import { defaultTipSelection } from '@/state/order/tips';
import { noop } from '@/utils/noop';

import type { useAnnouncer } from './context-hooks/use-announcer';
import type { useConfirmRemoveItem } from './context-hooks/use-confirm-remove-item';
import type { useCartValue } from './use-cart-value';

/** The cart as the restaurant has priced it, for the screens from the cart to the payment. */
export interface CartContextValue
  extends
    ReturnType<typeof useCartValue>,
    ReturnType<typeof useAnnouncer>,
    Pick<ReturnType<typeof useConfirmRemoveItem>, 'confirmRemoveItemFromCart'> {}

/** What is read outside of those screens. Components that show in both places compare with it. */
export const emptyCartContext: CartContextValue = {
  tovarOrderId: null,
  serverOrder: undefined,
  orderStatus: undefined,
  tryPricing: noop,
  holdCartPrice: () => async () => undefined,
  isOrderPriceLoading: false,
  areMenuPricesMissing: false,
  priceOrderSuccess: false,
  priceOrderFailure: false,
  priceMutationError: undefined,
  isPricingFailureRecoverable: false,
  isOrderPricingRetryInProgress: false,
  didOrderPricingRetryFail: false,
  pricedAndAvailable: false,
  unavailableCartEntries: [],
  setUnavailableCartEntries: noop,
  shouldSkipPriceOrder: false,
  selectedDonationCartEntry: undefined,
  requestedAmountCents: 0,
  isCartTotalNegative: false,
  tipAmount: 0,
  setTipAmount: noop,
  tipSelection: defaultTipSelection,
  setTipSelection: noop,
  updateTipAmount: noop,
  shouldShowTipPercentage: () => false,
  vehicleDescription: { value: '', hasError: false },
  setVehicleDescription: noop,
  saveVehicleDescription: noop,
  cardSuccessfullyAdded: false,
  setCardSuccessfullyAdded: noop,
  confirmRemoveItemFromCart: noop,
  a11yMessage: '',
  announceA11yCartMessage: noop,
  hydrationStatus: { processed: false, executing: false, error: false },
  isHydrationPending: false,
  hydrateAgain: async () => {},
};

export const CartContext = createContext(emptyCartContext);
CartContext.displayName = 'CartContext';

export const useCartContext = (): CartContextValue => useContext(CartContext);

/** What the lines need of it. A price comes in steps, and these don't change with each of them. */
export type CartLinesContextValue = Pick<
  CartContextValue,
  'isOrderPriceLoading' | 'announceA11yCartMessage' | 'confirmRemoveItemFromCart'
>;

export const CartLinesContext = createContext<CartLinesContextValue>(emptyCartContext);
CartLinesContext.displayName = 'CartLinesContext';

export const useCartLinesContext = (): CartLinesContextValue => useContext(CartLinesContext);
