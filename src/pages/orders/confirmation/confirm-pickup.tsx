import { VisuallyHidden } from '@/components/common/visually-hidden';
import { useOrderNumber } from '@/components/order/order-number';
import type { OrderFragment } from '@/generated/graphql-gateway';
import { useFormatMessage } from '@/state/intl/format-message';
import { isDelivery } from '@/state/service-mode/modes';
import { fullBrandName } from '@/utils/environment';

import { OrderConfirmationHeader } from './header';
import { MapCard } from './map-card';
import { Container, Section } from './sections';
import { ServiceModeHeading } from './service-mode-heading';

/** Tells those who can't see the page what became of their order. */
export function PickupAlert({ serverOrder }: { serverOrder: OrderFragment }) {
  const formatMessage = useFormatMessage();
  const orderNumber = useOrderNumber(serverOrder) ?? '';
  const { addressLine1, addressLine2 } = serverOrder.cart.storeAddress ?? {};
  const address = `${addressLine1 ?? ''} ${addressLine2 ?? ''}`.trim();
  return (
    <VisuallyHidden
      role="alert"
      accessibilityLabel={formatMessage(
        { id: 'pickUpOrderSuccessfulAlert' },
        { orderNumber, brand: fullBrandName() ?? '', address },
      )}
    />
  );
}

/** The order is on its way to the restaurant. */
export function ConfirmPickup({
  serverOrder,
  isLate = false,
}: {
  serverOrder: OrderFragment;
  isLate?: boolean;
}) {
  const { serviceMode, storeAddress, storeDetails } = serverOrder.cart;
  return (
    <Container>
      <OrderConfirmationHeader
        serverOrder={serverOrder}
        isNumberPending={!isLate}
        hasNoInstructions={isLate}
      />
      <Section>
        <ServiceModeHeading serviceMode={serviceMode} />
        <MapCard storeAddress={storeAddress} storeDetails={storeDetails} isLate={isLate} />
      </Section>
      {/* Nobody picks up a delivery, nor what the restaurant may not have. */}
      {isDelivery(serviceMode) || isLate ? null : <PickupAlert serverOrder={serverOrder} />}
    </Container>
  );
}
