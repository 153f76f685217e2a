import { DeliveryProgress } from '@/components/order/delivery-progress';
import type { DeliveryOrderStatusQuery, OrderFragment } from '@/generated/graphql-gateway';
import { Divider, VStack } from '@/ruv/components/box';
import { Header, Span, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { DeliveryStatus } from '@/state/order/statuses';

import { CourierDetail } from './courier-detail';
import { DeliveryInfo } from './delivery-info';
import { DeliveryOrderDetails } from './delivery-order-details';
import { hasFailed, useEtaCounter } from './eta';

export type PolledDelivery = NonNullable<
  NonNullable<DeliveryOrderStatusQuery['order']>['delivery']
>;

function Eta({ delivery }: { delivery: PolledDelivery }) {
  const formatMessage = useFormatMessage();
  const { status, dropoff } = delivery;
  const counter = useEtaCounter(status, dropoff);
  const text =
    status === DeliveryStatus.DRIVER_AT_CUSTOMER
      ? formatMessage({ id: 'deliveryDriverArrived' })
      : status === DeliveryStatus.ORDER_DROPPED_OFF
        ? formatMessage({ id: 'deliveryDelivered' })
        : counter || '...';
  return (
    <VStack>
      <Text variant="copyTwo">{formatMessage({ id: 'etaFull' })}</Text>
      <Header
        variant="headerOne"
        size="3xl"
        lineHeight="3xl"
        mb="$0"
        accessibilityLevel={3}
        testID="delivery-eta"
      >
        {text}
      </Header>
    </VStack>
  );
}

/** When the food comes, how far it is, and who brings it. */
export function DeliveryDetails({
  delivery,
  serverOrder,
}: {
  delivery: PolledDelivery;
  serverOrder: OrderFragment;
}) {
  const formatMessage = useFormatMessage();
  const { status, dropoff, driver } = delivery;
  if (!status) return null;
  return (
    <VStack p="$4" gap="$4">
      {hasFailed(status) ? null : <Eta delivery={delivery} />}
      <DeliveryProgress deliveryStatus={status} />
      <Divider />
      {dropoff ? (
        <Text>
          {`${formatMessage({ id: 'deliveringToYourDoorAt' })}\n`}
          <Span bold data-private>
            {dropoff.addressLine1}
          </Span>
        </Text>
      ) : null}
      {driver ? <CourierDetail driver={driver} /> : null}
      <DeliveryInfo serverOrder={serverOrder} />
      <Divider />
      <DeliveryOrderDetails serverOrder={serverOrder} />
    </VStack>
  );
}
