/*
 * Takes a priced order through payment to the restaurant. place is the way in: it settles how the
 * order is paid, lets failureOf decide whether it goes through, writes the matching timeline and
 * books the payment. Only an order without a failure goes on to earn points, use up offers, have
 * its card stored and start its delivery. These steps share the order record and the guest and
 * change both in place, so their order matters.
 */
import { promotions } from '../../brand/loyalty';

import { storeCard } from './stored-cards';
import { advanceQuests, awardBadges } from './achievements';
import { allLines, plainId } from './cart';
import { guestOf, type Call } from './context';
import type { Guest } from './guest';
import { deliveryRoad, placingRoad, PLACING_MS } from './order-life';
import { payWith, REFUSED_CARDS, type Paying, type PaymentInput } from './paying';
import type { DeliveryInput } from './pricing';
import { statusAt, totalOf, type OrderRecord } from './records';
import { refuse } from './refuse';
import { takesOrders } from './restaurants';

/**
 * Two minutes, counted from the last update of each placed order. At exactly 120,000 ms the next
 * order goes through.
 */
const COOLING_PERIOD_MS = 120_000;

export interface CommitInput extends PaymentInput {
  tovarOrderId: string;
  fireOrderIn?: number | null;
}

/** A payment that failed leaves the order open for another. */
const isOpen = (status: string): boolean =>
  status === 'PRICE_SUCCESSFUL' || status === 'PAYMENT_ERROR';

/** The status in which a priced order ends that can't be placed. */
function failureOf(
  order: OrderRecord,
  { account, payment }: Paying,
  call: Call,
): string | undefined {
  // The checks run from the order to the money to the restaurant, and the first that fails names
  // the status. A bad quote therefore hides a card that would be refused.
  const now = call.memory.now().getTime();
  const isQuoted = !order.delivery || statusAt(order.delivery.timeline, now) === 'QUOTE_SUCCESSFUL';
  if (!isQuoted || order.pointsUsed > guestOf(call).points) return 'VALIDATION_ERROR';
  const isUnpaid = payment.paymentType === 'CREDIT_ANONYMOUS' && !payment.ccLast4;
  // A gift card is worth its balance, so 500 cents against a total of 599 is a PAYMENT_ERROR.
  // Other cards and cash have no limit here, and no payment at all covers only a total of 0.
  const payable = account?.prepaid?.currentBalance ?? (isUnpaid ? 0 : Infinity);
  if (payable < totalOf(order)) return 'PAYMENT_ERROR';
  return (
    REFUSED_CARDS[payment.ccLast4] ??
    (takesOrders(order.restaurant, call) ? undefined : 'INSERT_ERROR')
  );
}

/** Takes the money, and gives it back when the restaurant doesn't take the order. */
function bookPayment(
  order: OrderRecord,
  { account }: Paying,
  failure: string | undefined,
  guest: Guest,
): void {
  const payment = {
    amount: totalOf(order),
    client: 'app' as const,
    createdAt: order.updatedAt,
    orderId: order.tovarOrderId,
    restaurant: order.restaurant,
    method: account?.prepaid ? ('PREPAID' as const) : ('SCHEME' as const),
    type: 'PAYMENT' as const,
    hasFailed: Boolean(failure) && failure !== 'INSERT_ERROR',
  };
  guest.payments.unshift(payment);
  if (failure === 'INSERT_ERROR') {
    // Dated ahead, so latestPaymentTransaction shows the payment first and the refund only once
    // its time has come.
    const createdAt = guest.time.iso(PLACING_MS);
    guest.payments.unshift({ ...payment, type: 'REFUND', createdAt });
  }
  // The balance of a gift card moves only when the order goes through; for a refused order there
  // is nothing to put back.
  if (failure || !account?.prepaid) return;
  order.giftCardId = account.accountIdentifier;
  guest.chargeGiftCard(order.giftCardId, payment.amount);
}

/** Points, and what else an order does for its guest. */
function reward(order: OrderRecord, guest: Guest): void {
  const { meals } = promotions;
  const hasMeal = allLines(order.lines).some(({ sanityId }) => plainId(sanityId) === meals.product);
  // Under the meals promotion the order has to contain the meal; under another it has to be paid
  // by gift card. bookPayment sets giftCardId, so it must run first.
  const isPromoted = guest.promotion === meals ? hasMeal : order.giftCardId;
  if (isPromoted) {
    // Only what goes beyond the normal points: 100 points at a multiplier of 3 bring 200 more.
    order.bonusPointsEarned = order.pointsEarned * (guest.promotion.pointsMultiplier - 1);
  }
  guest.book({
    channel: 'MOBILE',
    pointsEarned: order.pointsEarned,
    bonusPointsEarned: order.bonusPointsEarned,
    pointsUsed: order.pointsUsed,
    hasRewards: order.pointsUsed > 0,
    transactionDetails: { payments: [{ amount: totalOf(order) }] },
    additionalReferenceIds: [{ id: order.tovarOrderId, type: 'TOVAROrderId' }],
  });
  // Read after booking, so the balance includes this order.
  order.pointsBalance = guest.points;
  guest.useOffers(order.offersApplied);
  advanceQuests(guest, order.lines);
  awardBadges(guest, guest.placedOrders().length + 1);
}

/** Pays a priced order and hands it to the restaurant. One that isn't open any more stays as it is. */
export function place(
  order: OrderRecord,
  input: CommitInput,
  delivery: DeliveryInput | null | undefined,
  { isInsisting, call }: { isInsisting: boolean; call: Call },
): void {
  const guest = guestOf(call);
  const now = call.memory.now().getTime();
  // Sent twice, it counts once.
  if (!isOpen(statusAt(order.timeline, now))) return;
  const isTooSoon = guest
    .placedOrders()
    .some((one) => now - Date.parse(one.updatedAt) < COOLING_PERIOD_MS);
  if (isTooSoon && !isInsisting) throw refuse('COMMIT_ORDER_COOLING_PERIOD');

  // May throw, and does so before the order is touched, so a refusal at once leaves it open for
  // another payment.
  const paying = payWith(input, call);
  order.payment = paying.payment;
  order.fireOrderIn = input.fireOrderIn ?? null;
  order.updatedAt = call.memory.iso();
  // Has to come before failureOf and bookPayment, which both ask for the total. A tip that is left
  // out becomes 0 and doesn't keep its earlier value.
  if (order.delivery && delivery) {
    const { dropoff, instructions, tipCents } = delivery;
    // The tip may have changed since the price was made.
    Object.assign(order.delivery, { dropoff, instructions, tipCents: tipCents ?? 0 });
  }
  const failure = failureOf(order, paying, call);
  if (failure === 'INSERT_ERROR') {
    // The same status has two causes: the card's digits asked for it, or the restaurant takes no
    // orders now.
    order.injectionError = REFUSED_CARDS[paying.payment.ccLast4]
      ? 'isUnknownError'
      : 'isStoreAvailabilityError';
  }
  order.timeline = placingRoad(now, failure);
  bookPayment(order, paying, failure, guest);
  if (failure) return;

  reward(order, guest);
  // A card is kept only here, after the failures have returned, so one whose order failed is not
  // stored.
  if (paying.cardToStore) {
    storeCard(guest, paying.cardToStore, call.region, input.payment?.billingAddress);
  }
  // Uses the zip as it stands after the update above, so a changed address sets the course of the
  // delivery.
  if (order.delivery) order.delivery.timeline = deliveryRoad(order.delivery.dropoff.zip, now);
}
