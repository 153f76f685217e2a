import { OrderIssues } from '@/components/cart/help-links';
import { OrderDetailsCard } from '@/components/order/summary-card';
import type { OrderFragment } from '@/generated/graphql-gateway';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { ClosingHourDialog } from './closing-hour-dialog';
import { PickupAlert } from './confirm-pickup';
import { OrderConfirmationHeader } from './header';
import { MapCard } from './map-card';
import { usePickupTime } from './pickup-time';
import { Container, Section, SectionTitle } from './sections';
import { ServiceModeHeading } from './service-mode-heading';

/** The restaurant has the order: what to say, when and where, and what there will be to eat. */
export function PickupConfirmed({ serverOrder }: { serverOrder: OrderFragment }) {
  const formatMessage = useFormatMessage();
  const hasHelp = useFlag(LaunchDarklyFlag.SHOW_ORDERING_ISSUE);
  const { pickupDate } = usePickupTime(serverOrder);
  const { serviceMode, storeAddress, storeDetails } = serverOrder.cart;
  return (
    <Container testID="pickup-confirmed">
      <OrderConfirmationHeader serverOrder={serverOrder} />
      <Section>
        <ServiceModeHeading serviceMode={serviceMode} />
        <MapCard
          storeAddress={storeAddress}
          storeDetails={storeDetails}
          orderDate={pickupDate}
          serverOrderServiceMode={serviceMode}
        />
      </Section>
      <Section>
        <SectionTitle>{formatMessage({ id: 'order' })}</SectionTitle>
        <OrderDetailsCard order={serverOrder} />
      </Section>
      {hasHelp ? (
        <Section>
          <OrderIssues />
        </Section>
      ) : null}
      <PickupAlert serverOrder={serverOrder} />
      <ClosingHourDialog serviceMode={serviceMode} />
    </Container>
  );
}
