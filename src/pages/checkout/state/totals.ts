import type { OrderFragment } from '@/generated/graphql-gateway';
import type { OrderDiscounts } from '@/state/order/order-discounts';
import { getGrandTotal } from '@/state/order/placement/placement';

/** What the checkout shows, checks and sends of the priced order. All amounts in cents. */
export interface CheckoutTotals extends OrderDiscounts {
  subTotalCents: number;
  taxCents: number;
  /** The one that the order was priced with; the chosen tip takes its place. */
  serverOrderTip: number;
  /** Null when nothing is delivered. */
  deliveryFee: number | null;
  deliveryFeeDiscount: number | null;
  /** What the courier gets; 0 when the guest fetches the order. */
  tipAmount: number;
  /** What the guest pays. */
  grandTotal: number;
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
    serverOrderTip: Number(delivery?.tipCents ?? 0),
    deliveryFee: delivery?.feeCents ?? null,
    deliveryFeeDiscount: delivery?.feeDiscountCents ?? null,
    tipAmount: tip,
    grandTotal: getGrandTotal(serverOrder, tip),
  };
}
