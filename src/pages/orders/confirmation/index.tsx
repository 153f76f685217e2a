import { useRouter } from 'expo-router';
import { useEffect } from 'react';

import { CardModal } from '@/components/card-modal';
import { CartError } from '@/components/cart/cart-error';
import { LoadingIndicator } from '@/components/loaders/loading-indicator';
import { toaster } from '@/components/toaster';
import type { OrderFragment } from '@/generated/graphql-gateway';
import { useAuthRequiredInModal } from '@/pages/auth/auth-required';
import { Center } from '@/ruv/components/box';
import { logButtonClick } from '@/state/amplitude/clicks';
import { useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyContext } from '@/state/loyalty';
import { useIsLoyaltyEnabled } from '@/state/loyalty/use-is-loyalty-enabled';
import { TSM_GET_USER_ORDER_STATUSES, useRefetchLatestOrder } from '@/state/order/latest-order';
import { OrderStatus } from '@/state/order/statuses';
import { useOrderStatus } from '@/state/order/use-order-status';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';
import { goBackOrHome } from '@/utils/routing/go-back-or-home';
import { routes } from '@/utils/routing/routes';
import { stringToBool } from '@/utils/routing/string-to-bool';
import { useRoute } from '@/utils/routing/use-route';

import { DeliveryConfirmation } from './delivery/delivery-confirmation';
import { ConfirmPickup } from './confirm-pickup';
import { getRewardsAndPointsMessage } from './loyalty-message';
import { getOrderView, SETTLED } from './order-view';
import { PickupConfirmed } from './pickup-confirmed';
import { RefundedOrder } from './refunded';
import { StillWaiting } from './still-waiting';

interface ContentProps {
  loading: boolean;
  serverOrder: OrderFragment | undefined;
  /** There was no news for so long that nobody asks any more. */
  isLate?: boolean;
}

export function OrderConfirmationPageContent({
  loading,
  serverOrder,
  isLate = false,
}: ContentProps) {
  const view = getOrderView(serverOrder, loading);
  if (!serverOrder || view === 'loading') {
    return <Center mt="50%">{isLate ? <StillWaiting /> : <LoadingIndicator />}</Center>;
  }
  if (view === 'delivery') return <DeliveryConfirmation serverOrder={serverOrder} />;
  if (view === 'confirmed') return <PickupConfirmed serverOrder={serverOrder} />;
  if (view === 'refunded') return <RefundedOrder serverOrder={serverOrder} />;
  return <ConfirmPickup serverOrder={serverOrder} isLate={isLate} />;
}

/** Once the restaurant has the order, the guest's points and latest order are no longer the same. */
function useRefreshOnInsertion(status: OrderStatus | undefined): void {
  const loyaltyEnabled = useIsLoyaltyEnabled();
  const { refetchLoyaltyUser } = useLoyaltyContext();
  const refetchLatestOrder = useRefetchLatestOrder();
  const refresh = useStableCallback(() => {
    if (loyaltyEnabled) void refetchLoyaltyUser();
    void refetchLatestOrder();
  });
  useEffect(() => {
    if (status && TSM_GET_USER_ORDER_STATUSES.includes(status)) refresh();
  }, [status, refresh]);
}

function useLoyaltyToast(order: OrderFragment | undefined, isWanted: boolean): void {
  const formatMessage = useFormatMessage();
  const loyaltyEnabled = useIsLoyaltyEnabled();
  const text = isWanted
    ? getRewardsAndPointsMessage({
        loyaltyTransaction: order?.loyaltyTransaction,
        formatMessage,
        loyaltyEnabled,
      })
    : '';
  useEffect(() => {
    if (text) toaster.positive(text);
  }, [text]);
}

/** The order's number stands on the same colour as the title above it. */
const SQUARE = { borderTopLeftRadius: 0, borderTopRightRadius: 0 };

const REFUSED: readonly unknown[] = [OrderStatus.INSERT_ERROR, OrderStatus.VALIDATION_ERROR];

/** Follows an order from the payment to the guest's hands. */
export function OrderConfirmationPage() {
  const formatMessage = useFormatMessage();
  const router = useRouter();
  const { params } =
    useRoute<Record<'tovarOrderId' | 'showToast' | 'dismissOnly' | 'fromActivity', string>>();
  const { tovarOrderId } = params;
  const { isAuthenticated, modalAuthIsOpen } = useAuthContext();
  const { isLoading, failure, serverOrder, orderStatus } = useOrderStatus({
    tovarOrderId,
    successStatuses: SETTLED,
    // Signing in may take longer than anybody waits for an order: it is asked for anew afterwards.
    skip: !isAuthenticated && modalAuthIsOpen,
  });
  useRumPageView('order-confirmation', 'Order Confirmation');
  useAuthRequiredInModal();
  useRefreshOnInsertion(orderStatus);
  useLoyaltyToast(serverOrder, stringToBool(params.showToast));

  const isFromActivity = stringToBool(params.fromActivity);
  useEffect(() => {
    if (!isFromActivity) return;
    const attributes = { component: 'Live Activity Deeplink', name: 'Order Details' };
    logButtonClick({ attributes }, { logDuplicateClickEvent: true });
  }, [isFromActivity]);

  useEffect(() => {
    if (!tovarOrderId) router.replace(routes.notFound404);
  }, [tovarOrderId, router]);

  const additionalLoggingContext = { orderStatus, insertFailed: true };
  const leave = () => router.dismissTo(routes.menu);
  if (orderStatus === OrderStatus.PAYMENT_ERROR) {
    return (
      <CartError
        title={formatMessage({ id: 'paymentDeclinedHeading' })}
        body={formatMessage({ id: 'paymentDeclined' })}
        disclaimer={formatMessage({ id: 'paymentDeclinedDisclaimer' })}
        additionalLoggingContext={additionalLoggingContext}
        onDismiss={leave}
      />
    );
  }
  if (REFUSED.includes(orderStatus)) {
    return <CartError additionalLoggingContext={additionalLoggingContext} onDismiss={leave} />;
  }

  const dismissOnly = stringToBool(params.dismissOnly);
  return (
    <CardModal
      testID="order-confirmation"
      headerText={formatMessage({ id: 'orderDetailsHeading' })}
      helmetTitle={formatMessage({ id: 'orderConfirmation' })}
      invertHeaderColor
      scrollView
      standardPadding
      modalContainerStyle={SQUARE}
      onDismiss={dismissOnly ? goBackOrHome : () => router.dismissTo(routes.base)}
    >
      <OrderConfirmationPageContent
        loading={isLoading}
        serverOrder={serverOrder}
        isLate={failure}
      />
    </CardModal>
  );
}

export const OrderConfirmation = OrderConfirmationPage;
