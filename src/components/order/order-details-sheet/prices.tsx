import type { ReactNode } from 'react';

import { Currency } from '@/components/currency';
import { geographicalFeeLabelIdMap } from '@/components/checkout/delivery-fees/labels';
import { useNameFee } from '@/components/checkout/totals/use-name-fee';
import { LoyaltyPointsIcon } from '@/components/loyalty-points-icon';
import type { OrderFragment } from '@/generated/graphql-gateway';
import { Divider, HStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { getFeesByGroup } from '@/state/order/fees';

import { getDeliveryFees } from '../delivery-fees';

export const TotalsRow = HStack.withConfig({
  width: 'full',
  px: '$4',
  py: '$1',
  gap: '$3',
  justifyContent: 'space-between',
  alignItems: 'center',
});
const TotalLabel = Text.withConfig({ flexShrink: 1 });

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <TotalsRow>
    <TotalLabel>{label}</TotalLabel>
    {children}
  </TotalsRow>
);

const AmountRow = ({ label, cents }: { label: string; cents: number }) => (
  <Row label={label}>
    <Currency amount={cents} />
  </Row>
);

export function DeliveryPriceDetails({
  delivery,
}: {
  delivery: NonNullable<OrderFragment['delivery']>;
}) {
  const formatMessage = useFormatMessage();
  const fees = getDeliveryFees({ delivery });
  const { dropoff } = delivery;
  return (
    <>
      {fees.isFreeDelivery ? (
        <Row label={formatMessage({ id: 'deliveryFee' })}>
          <Text>{formatMessage({ id: 'free' })}</Text>
        </Row>
      ) : (
        <AmountRow label={formatMessage({ id: 'deliveryFee' })} cents={fees.feeCents} />
      )}
      {fees.geographicalFeeCents > 0 ? (
        <AmountRow
          label={formatMessage({
            id: geographicalFeeLabelIdMap[dropoff?.state ?? ''] ?? 'geographicalFee',
          })}
          cents={fees.geographicalFeeCents}
        />
      ) : null}
      {fees.serviceFeeCents > 0 ? (
        <AmountRow label={formatMessage({ id: 'serviceFee' })} cents={fees.serviceFeeCents} />
      ) : null}
      {fees.smallCartFeeCents > 0 ? (
        <AmountRow label={formatMessage({ id: 'smallCartFee' })} cents={fees.smallCartFeeCents} />
      ) : null}
      <AmountRow label={formatMessage({ id: 'tip' })} cents={fees.tipCents} />
    </>
  );
}

/** What the food cost, what was saved, and what came on top. */
export function OrderPricesDetails({ serverOrder }: { serverOrder: OrderFragment }) {
  const formatMessage = useFormatMessage();
  const nameFee = useNameFee();
  const hasFees = useFlag(LaunchDarklyFlag.ENABLE_FEES_ON_ORDER_RECEIPT);
  const { cart, delivery } = serverOrder;
  const fees = hasFees ? getFeesByGroup(cart.fees?.filter((fee) => fee !== null)) : {};
  const savings = (cart.discounts ?? []).reduce((sum, one) => sum + (one?.value ?? 0), 0);
  const donations = (cart.donations ?? []).reduce((sum, one) => sum + (one?.totalCents ?? 0), 0);
  return (
    <>
      <AmountRow label={formatMessage({ id: 'subtotal' })} cents={cart.subTotalCents ?? 0} />
      {savings > 0 ? (
        <AmountRow label={formatMessage({ id: 'comboOfferSavings' })} cents={savings} />
      ) : null}
      {donations > 0 ? (
        <AmountRow label={formatMessage({ id: 'donation' })} cents={donations} />
      ) : null}
      {Object.entries(fees).map(([group, cents]) => (
        <AmountRow key={group} label={nameFee(group)} cents={cents} />
      ))}
      {delivery ? <DeliveryPriceDetails delivery={delivery} /> : null}
      <AmountRow label={formatMessage({ id: 'tax' })} cents={cart.taxCents ?? 0} />
      <Divider my="$3" />
    </>
  );
}

const Points = ({ points }: { points: number }) => (
  <HStack alignItems="center" gap="$1">
    <Text>{String(points)}</Text>
    <LoyaltyPointsIcon width="16px" height="16px" />
  </HStack>
);

/** What the order did to the guest's points. */
export function OrderRewardDetails({
  loyaltyTransaction,
}: {
  loyaltyTransaction: NonNullable<OrderFragment['loyaltyTransaction']>;
}) {
  const formatMessage = useFormatMessage();
  const { pointsBalance, pointsUsed } = loyaltyTransaction;
  return (
    <>
      {typeof pointsBalance === 'number' ? (
        <Row label={formatMessage({ id: 'availablePoints' })}>
          <Points points={pointsBalance} />
        </Row>
      ) : null}
      <Row label={formatMessage({ id: 'redeeming' })}>
        <Points points={-(pointsUsed ?? 0) || 0} />
      </Row>
      <Divider my="$3" />
    </>
  );
}
