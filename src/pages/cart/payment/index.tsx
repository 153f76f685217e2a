import { Redirect } from 'expo-router';

import { useEnableCheckoutV2Experiment } from '@/state/payment/use-enable-checkout-v2-experiment';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';
import { routes } from '@/utils/routing/routes';

import { Payment } from './payment';
import { PaymentProvider } from './provider';

/** The older checkout, for guests who don't get the newer one. */
export function CartPaymentPage() {
  useRumPageView('cart-payment', 'Cart Payment');
  if (useEnableCheckoutV2Experiment()) return <Redirect href={routes.cartCheckout} />;
  return (
    <PaymentProvider>
      <Payment />
    </PaymentProvider>
  );
}
