import type { OrderFragment } from '@/generated/graphql-gateway';

import type { OrderDiscounts } from './order-discounts';

/** What cart and checkout show, check and send of the priced order. All amounts in cents. */
export interface CheckoutTotals extends OrderDiscounts {
  subTotalCents: number;
  taxCents: number;
  /** Null when nothing is delivered. */
  deliveryFee: number | null;
  deliveryFeeDiscount: number | null;
  /** What the courier gets; 0 when the guest fetches the order. */
  tipAmount: number;
  /** What the guest pays. */
  grandTotal: number;
}

/** What the guest pays, with the tip that is chosen now. */
export function getGrandTotal(order: OrderFragment | null | undefined, tipCents = 0): number {
  const priced = (order?.cart.totalCents ?? 0) - Number(order?.delivery?.tipCents ?? 0);
  return Math.max(priced + tipCents, 0);
}

export function getTotals({
  serverOrder,
  discounts,
  isDeliveryOrder,
  tipAmount,
}: {
  serverOrder: OrderFragment | null | undefined;
  discounts: OrderDiscounts;
  /** As the guest wants it now, whatever the order was priced for. */
  isDeliveryOrder: boolean;
  tipAmount: number;
}): CheckoutTotals {
  const { cart, delivery } = serverOrder ?? {};
  const tip = isDeliveryOrder ? tipAmount : 0;
  return {
    ...discounts,
    subTotalCents: cart?.subTotalCents ?? 0,
    taxCents: cart?.taxCents ?? 0,
    deliveryFee: delivery?.feeCents ?? null,
    deliveryFeeDiscount: delivery?.feeDiscountCents ?? null,
    tipAmount: tip,
    grandTotal: getGrandTotal(serverOrder, tip),
  };
}
