import type { ReactNode } from 'react';

import { useKnownMethods } from '@/state/payment/use-known-methods';

import { CheckoutContext } from './context';
import { useCheckoutValue, type ChosenTip } from './use-checkout-value';

interface Props {
  children: ReactNode;
  /** Where it is chosen outside of this checkout. */
  chosenTip?: ChosenTip;
}

/** Holds the checkout's state for as long as its page is open. */
export function CheckoutProvider({ children, chosenTip }: Props) {
  useKnownMethods();
  return (
    <CheckoutContext.Provider value={useCheckoutValue(chosenTip)}>
      {children}
    </CheckoutContext.Provider>
  );
}
