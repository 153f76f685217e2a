import { OrderIssues } from '@/components/cart/help-links';
import { DeliveryDisclaimer } from '@/components/order/delivery-disclaimer';
import { OrderDetailsCard } from '@/components/order/summary-card';
import type { OrderFragment } from '@/generated/graphql-gateway';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { isDeliveryRunning } from '@/state/order/latest-order';

import { OrderConfirmationHeader } from '../header';
import { Container, Section, SectionTitle } from '../sections';
import { ServiceModeHeading } from '../service-mode-heading';
import { DeliveryOrderCard } from './delivery-order-card';
import { hasFailed } from './eta';
import { useDelivery } from './use-delivery';

/** An order that is brought: how far it is, and what there will be to eat. */
export function DeliveryConfirmation({ serverOrder }: { serverOrder: OrderFragment }) {
  const formatMessage = useFormatMessage();
  const hasHelp = useFlag(LaunchDarklyFlag.SHOW_ORDERING_ISSUE);
  // The order tells as much already; from then on the delivery is asked.
  const delivery = useDelivery(serverOrder.tovarOrderId) ?? serverOrder.delivery;
  const isComing = isDeliveryRunning({ ...serverOrder, delivery }) && !hasFailed(delivery?.status);
  return (
    <Container testID="delivery-confirmation">
      <OrderConfirmationHeader serverOrder={serverOrder} hasNoInstructions={!isComing} />
      <Section>
        <ServiceModeHeading serviceMode={serverOrder.cart.serviceMode} />
        <DeliveryOrderCard serverOrder={serverOrder} delivery={delivery} />
      </Section>
      <Section>
        <SectionTitle tabIndex={0}>{formatMessage({ id: 'order' })}</SectionTitle>
        <OrderDetailsCard order={serverOrder} />
      </Section>
      {hasHelp ? (
        <Section>
          <OrderIssues>
            <DeliveryDisclaimer />
          </OrderIssues>
        </Section>
      ) : null}
    </Container>
  );
}
