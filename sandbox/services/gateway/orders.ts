/*
 * Answers the gateway's order operations: pricing, reading, committing, changing and listing
 * orders, and asking about a refund. Orders live in the guest's own list, newest first, and are
 * looked up there by id, so pricing has to come before any of the others. Committing alters the
 * stored record in place through place. No status is stored as such: it is worked out from the
 * order's timeline and the time of the sandbox clock, which is why present is handed the current
 * time.
 */
import { guestOf, type Call } from './context';
import { refundRefusal } from './order-life';
import { place, type CommitInput } from './placing';
import { present } from './present-order';
import { price, type DeliveryInput, type PriceInput } from './pricing';
import { statusAt, type OrderRecord } from './records';
import { refuse } from './refuse';

/**
 * An unknown id and another guest's id end in the same ORDER_NOT_FOUND.
 */
function findOrder(call: Call, tovarOrderId: string): OrderRecord {
  // An order of another guest is none of this one's.
  const order = guestOf(call).orders.find((one) => one.tovarOrderId === tovarOrderId);
  if (!order) throw refuse('ORDER_NOT_FOUND');
  return order;
}

export const orderFields = {
  priceOrder(
    { input, delivery }: { input: PriceInput; delivery?: DeliveryInput | null },
    call: Call,
  ) {
    const isDelivery = input.serviceMode === 'DELIVERY';
    // Delivery details sent along with any other service mode are dropped, so such an order is
    // priced without them.
    const order = price(input, (isDelivery && delivery) || null, call);
    // Put in front, which keeps the list newest first for the pages of userOrders.
    guestOf(call).orders.unshift(order);
    return present(order, call.memory.now().getTime());
  },

  order({ tovarOrderId }: { tovarOrderId: string }, call: Call) {
    return present(findOrder(call, tovarOrderId), call.memory.now().getTime());
  },

  commitOrder(
    {
      input,
      delivery,
      skipCoolingPeriod,
    }: { input: CommitInput; delivery?: DeliveryInput | null; skipCoolingPeriod?: boolean | null },
    call: Call,
  ) {
    const order = findOrder(call, input.tovarOrderId);
    // A payment that fails in the end shows in the order's status and throws nothing here. What
    // throws is a refusal at once, such as a nonce that doesn't hold.
    place(order, input, delivery, { isInsisting: Boolean(skipCoolingPeriod), call });
    return present(order, call.memory.now().getTime());
  },

  updateOrder({ input }: { input: { tovarOrderId: string; fireOrderIn: number } }, call: Call) {
    const order = findOrder(call, input.tovarOrderId);
    order.fireOrderIn = input.fireOrderIn;
    return present(order, call.memory.now().getTime());
  },

  userOrders(
    input: {
      userId?: string | null;
      limit?: number | null;
      resumeAfter?: string | null;
      orderStatuses?: string[] | null;
      createdAfter?: string | null;
      shouldFilterByRegion?: boolean | null;
    },
    call: Call,
  ) {
    const { limit, resumeAfter, orderStatuses, createdAfter, shouldFilterByRegion } = input;
    const guest = guestOf(call, input.userId);
    const now = call.memory.now().getTime();
    // A filter that is left out lets everything through, but an empty list of statuses matches no
    // order. An order made exactly at createdAfter is left out.
    const matching = guest.orders.filter(
      (order) =>
        (!orderStatuses || orderStatuses.includes(statusAt(order.timeline, now))) &&
        (!createdAfter || Date.parse(order.createdAt) > Date.parse(createdAfter)) &&
        (!shouldFilterByRegion || order.restaurant.region === call.region),
    );
    // The cursor is an offset written as a string. With 45 matches and the default limit of 20,
    // the pages hand out "20", then "40", then null.
    const start = Number(resumeAfter ?? 0);
    const end = start + (limit ?? 20);
    return {
      count: matching.length,
      resumeAfter: end < matching.length ? String(end) : null,
      orders: matching.slice(start, end).map((order) => present(order, now)),
    };
  },

  checkRefundEligibility({ tovarOrderId }: { tovarOrderId: string }, call: Call) {
    const now = call.memory.now().getTime();
    const ineligibilityReason = refundRefusal(findOrder(call, tovarOrderId), now);
    return { eligible: !ineligibilityReason, ineligibilityReason };
  },
};
