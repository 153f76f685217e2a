import { useRouter } from 'expo-router';
import { useEffect } from 'react';

import { useDialogModal } from '@/components/dialog/use-dialog-modal';
import { LoadingIndicator } from '@/components/loaders/loading-indicator';
import type { OrderFragment } from '@/generated/graphql-gateway';
import { Box, Center, VStack } from '@/ruv/components/box';
import { DeliveryStatus } from '@/state/order/statuses';
import { useStoreContext } from '@/state/store';
import { routes } from '@/utils/routing/routes';

import { DeliveryDetails, type PolledDelivery } from './delivery-details';
import { OrderCancelledModal } from './order-cancelled-modal';
import { useDriverLocation } from './use-driver-location';

const CardFrame = VStack.withConfig({
  width: 'full',
  minHeight: '480px',
  bg: 'white',
  borderRadius: 'xl',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  overflow: 'hidden',
});

function Map({ serverOrder }: { serverOrder: OrderFragment }) {
  const { store } = useStoreContext();
  return (
    <Box width="full" height="200px" testID="delivery-map">
      {useDriverLocation({ serverOrder, store })}
    </Box>
  );
}

interface Props {
  serverOrder: OrderFragment;
  /** As it is now. */
  delivery: PolledDelivery | null | undefined;
}

/** Where a delivery is, and who brings it. */
export function DeliveryOrderCard({ serverOrder, delivery }: Props) {
  const router = useRouter();
  const [CancelledModal, openCancelledModal] = useDialogModal({
    Component: OrderCancelledModal as never,
    modalAppearanceEventMessage: 'Order Cancelled',
    onDismiss: () => router.dismissTo(routes.base),
  });
  const isCancelled = delivery?.status === DeliveryStatus.ORDER_CANCELLED;
  useEffect(() => {
    if (isCancelled) openCancelledModal();
  }, [isCancelled, openCancelledModal]);

  return (
    <CardFrame testID="delivery-tracking">
      <Map serverOrder={serverOrder} />
      {delivery ? (
        <DeliveryDetails delivery={delivery} serverOrder={serverOrder} />
      ) : (
        <Center flex={1}>
          <LoadingIndicator />
        </Center>
      )}
      <CancelledModal serverOrder={serverOrder} />
    </CardFrame>
  );
}
