import { OrderIssues } from '@/components/cart/help-links';
import { OrderDetailsCard } from '@/components/order/summary-card';
import type { OrderFragment } from '@/generated/graphql-gateway';
import { InlineAlert } from '@/ruv/components/inline-alert';
import { useFormatMessage } from '@/state/intl/format-message';
import { OrderStatus } from '@/state/order/statuses';

import { OrderConfirmationHeader } from './header';
import { Container, Section } from './sections';

/** The money goes back, so nobody should come for the food. */
export function RefundedOrder({ serverOrder }: { serverOrder: OrderFragment }) {
  const formatMessage = useFormatMessage();
  const { status } = serverOrder;
  return (
    <Container testID="order-refunded">
      <OrderConfirmationHeader serverOrder={serverOrder} hasNoInstructions />
      <Section>
        {status === OrderStatus.REFUND_ERROR ? (
          <InlineAlert status="warning" message={formatMessage({ id: 'orderRefundFailed' })} />
        ) : (
          <InlineAlert
            status="info"
            message={formatMessage({
              id:
                status === OrderStatus.REFUND_SUCCESSFUL ? 'orderRefunded' : 'orderRefundRequested',
            })}
          />
        )}
        <OrderDetailsCard order={serverOrder} />
        <OrderIssues />
      </Section>
    </Container>
  );
}
