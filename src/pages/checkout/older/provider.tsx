import type { ReactNode } from 'react';

import { useCartContext } from '@/pages/cart/context';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { CheckoutProvider } from '../state/provider';

/** What both pages of the older checkout know: the same as the newer one, with the cart's own tip. */
export function PaymentProvider({ children }: { children: ReactNode }) {
  const { tipAmount, tipSelection } = useCartContext();
  const hideTipAmount = useFlag(LaunchDarklyFlag.HIDE_TIP_AMOUNT_CHECKOUT);
  return (
    <CheckoutProvider chosenTip={{ tipAmount: hideTipAmount ? 0 : tipAmount, tipSelection }}>
      {children}
    </CheckoutProvider>
  );
}
