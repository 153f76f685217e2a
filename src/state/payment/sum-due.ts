import type { OrderFragment } from '@/generated/graphql-gateway';

interface PricedOrder {
  cart?: Pick<OrderFragment['cart'], 'totalCents'> | null;
  delivery?: { tipCents?: number | null } | null;
}

/**
 * What the guest has to pay, in cents. The priced total holds the tip of the last pricing, which the
 * one that is chosen now replaces; only a delivery has one.
 */
export function getSumDue(order: PricedOrder | null | undefined, tipAmount = 0): number {
  const total = order?.cart?.totalCents ?? 0;
  const { delivery } = order ?? {};
  return delivery ? total - (delivery.tipCents ?? 0) + tipAmount : total;
}
