import { computeDeliveryFee } from '@/state/loyalty/discounts';

type Cents = number | null | undefined;

interface Delivery {
  /** All that the delivery costs; it includes the other fees. */
  feeCents?: Cents;
  feeDiscountCents?: Cents;
  serviceFeeCents?: Cents;
  smallCartFeeCents?: Cents;
  geographicalFeeCents?: Cents;
  tipCents?: Cents;
}

/** What a delivery has cost, split into the rows of a bill. */
export function getDeliveryFees({ delivery }: { delivery?: Delivery | null }) {
  const feeCents = computeDeliveryFee(delivery ?? {});
  return {
    isFreeDelivery: feeCents === 0,
    feeCents,
    deliveryFeeDiscountCents: delivery?.feeDiscountCents ?? 0,
    geographicalFeeCents: delivery?.geographicalFeeCents ?? 0,
    serviceFeeCents: delivery?.serviceFeeCents ?? 0,
    smallCartFeeCents: delivery?.smallCartFeeCents ?? 0,
    tipCents: delivery?.tipCents ?? 0,
  };
}
