import { Redirect } from 'expo-router';

import { CardModal } from '@/components/card-modal';
import { useCartContext } from '@/pages/cart/context';
import { VStack } from '@/ruv/components/box';
import { useFormatMessage } from '@/state/intl/format-message';
import { usePaymentContext } from '@/state/payment';
import { useEnableCheckoutV2Experiment } from '@/state/payment/use-enable-checkout-v2-experiment';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';
import { routes } from '@/utils/routing/routes';

import { Disclaimers } from './disclaimers';
import { CheckoutErrorsModal } from './footer/checkout-errors-modal';
import { CheckoutFooter } from './footer/checkout-footer';
import { GrandTotalText } from './footer/grand-total-text';
import { OrderPriceChangeToast } from './footer/order-price-change-toast';
import { PlaceOrderButton } from './footer/place-order-button';
import { PaymentDialogs } from './payment-selector/payment-dialogs';
import { PaymentSelector } from './payment-selector/payment-selector';
import { ServiceModeWidget } from './service-mode';
import { useCheckoutContext } from './state/context';
import { CheckoutProvider } from './state/provider';
import { StoreLocatorWithMapWidget } from './store-card';
import { TipSelector } from './tip';
import { Totals } from './totals';
import { usePreviousScreenName } from './use-previous-screen-name';
import { LoadingCard } from './widget';

function CheckoutPage() {
  const formatMessage = useFormatMessage();
  const { serverOrder } = useCartContext();
  const { paymentMethods } = usePaymentContext();
  const { isDeliveryOrder, isNothingToOrder, isPricePending, isLoadingPaymentMethods } =
    useCheckoutContext();
  if (isNothingToOrder) return <Redirect href={routes.cart} />;
  // How high the payment's card is depends on the sum: nothing shows below before it is known.
  const isFirstLoad =
    (isPricePending && !serverOrder) || (isLoadingPaymentMethods && paymentMethods.length === 0);
  return (
    <CardModal
      headerText={formatMessage({ id: 'checkout' })}
      dismissType="back"
      scrollView
      standardPadding
      footer={
        <CheckoutFooter>
          <GrandTotalText isFirstLoad={isFirstLoad} />
          <PlaceOrderButton />
        </CheckoutFooter>
      }
    >
      <VStack gap="$4">
        <StoreLocatorWithMapWidget />
        {isDeliveryOrder ? null : <ServiceModeWidget />}
        {isFirstLoad ? (
          <LoadingCard />
        ) : (
          <>
            <PaymentSelector />
            {isDeliveryOrder ? <TipSelector /> : null}
            <Totals />
            <Disclaimers />
          </>
        )}
      </VStack>
      <PaymentDialogs />
      <CheckoutErrorsModal />
      {isDeliveryOrder ? null : <OrderPriceChangeToast serverOrder={serverOrder} />}
    </CardModal>
  );
}

/** The newer checkout. It lies over the cart, which is where every other way leads. */
export function Checkout() {
  useRumPageView('checkout', 'Checkout');
  const isOn = useEnableCheckoutV2Experiment();
  const isOverCart = usePreviousScreenName().includes('cart');
  if (!isOn || !isOverCart) return <Redirect href={routes.cart} />;
  return (
    <CheckoutProvider>
      <CheckoutPage />
    </CheckoutProvider>
  );
}
