import { useFocusEffect, useRouter } from 'expo-router';
import { useCallback, useState, type ReactNode } from 'react';

import { useCartContext } from '@/pages/cart/context';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useServiceModeContext } from '@/state/service-mode';
import { routes } from '@/utils/routing/routes';
import { useRoute } from '@/utils/routing/use-route';

import { CheckoutProvider } from '../state/provider';

/**
 * Only the cart says where a delivery goes. A link may have made one of the pickup that it led to, or
 * have led past it.
 */
function useCartForNewDelivery(): void {
  const router = useRouter();
  const { isDelivery } = useServiceModeContext();
  const { params } = useRoute<{ 'service-mode': string }>();
  const [wasDelivery] = useState(isDelivery && !params['service-mode']);
  const isNewDelivery = isDelivery && !wasDelivery;
  useFocusEffect(
    useCallback(() => {
      if (isNewDelivery) router.dismissTo(routes.cart);
    }, [isNewDelivery, router]),
  );
}

/** What both pages of the older checkout know: the same as the newer one, with the cart's own tip. */
export function PaymentProvider({ children }: { children: ReactNode }) {
  const { tipAmount, tipSelection } = useCartContext();
  const hideTipAmount = useFlag(LaunchDarklyFlag.HIDE_TIP_AMOUNT_CHECKOUT);
  useCartForNewDelivery();
  return (
    <CheckoutProvider chosenTip={{ tipAmount: hideTipAmount ? 0 : tipAmount, tipSelection }}>
      {children}
    </CheckoutProvider>
  );
}
