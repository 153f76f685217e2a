import { useState } from 'react';

import { useDeliveryOrderStatusQuery } from '@/generated/graphql-gateway';
import { DeliveryStatus } from '@/state/order/statuses';

import type { PolledDelivery } from './delivery-details';

const POLL_INTERVAL_MS = 5000;

const ENDS: readonly unknown[] = [
  DeliveryStatus.ORDER_ABANDONED,
  DeliveryStatus.ORDER_CANCELLED,
  DeliveryStatus.ORDER_DROPPED_OFF,
  DeliveryStatus.ORDER_ERROR,
  DeliveryStatus.ORDER_TIMEOUT,
];

/** The delivery as it is now, until it has come to an end. */
export function useDelivery(tovarOrderId: string | null | undefined): PolledDelivery | undefined {
  const [isOver, setIsOver] = useState(false);
  const { data } = useDeliveryOrderStatusQuery({
    variables: { id: tovarOrderId ?? '' },
    skip: !tovarOrderId,
    fetchPolicy: 'no-cache',
    pollInterval: isOver ? 0 : POLL_INTERVAL_MS,
  });
  const delivery = data?.order?.delivery ?? undefined;
  if (!isOver && ENDS.includes(delivery?.status)) setIsOver(true);
  return delivery;
}
