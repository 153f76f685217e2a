import type { ReactNode } from 'react';

import { CheckoutContext } from './context';
import { useCheckoutValue } from './use-checkout-value';
import { useKnownMethods } from './use-known-methods';

/** Holds the checkout's state for as long as its page is open. */
export function CheckoutProvider({ children }: { children: ReactNode }) {
  useKnownMethods();
  return <CheckoutContext.Provider value={useCheckoutValue()}>{children}</CheckoutContext.Provider>;
}
