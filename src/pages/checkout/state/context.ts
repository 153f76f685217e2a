import { TipAmounts, type TipSelection } from '@/state/order/tips';
import { createStrictContext } from '@/utils/create-strict-context';

import type { CheckoutValue } from './use-checkout-value';

/** What the guest has said on the checkout itself. It goes when the page is left. */
export interface CheckoutState {
  /** In cents, chosen for a delivery. */
  tipAmount: number;
  tipSelection: TipSelection;
  /** The dialog lists what stands in the order's way. */
  errorModalOpen: boolean;
}

export const initialCheckoutState: CheckoutState = {
  tipAmount: 0,
  tipSelection: {
    percentAmount: TipAmounts.PERCENT_DEFAULT,
    dollarAmount: TipAmounts.DOLLAR_DEFAULT,
    // Nothing typed isn't the same as nothing given.
    otherAmount: undefined,
    isOtherSelected: false,
  },
  errorModalOpen: false,
};

/** Everything that the parts of the checkout read, worked out once for all of them. */
export const [CheckoutContext, useCheckoutContext] =
  createStrictContext<CheckoutValue>('CheckoutContext');
