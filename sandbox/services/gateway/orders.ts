import { randomUUID } from 'node:crypto';

import { offers, promotion, rewards } from '../../brand/loyalty';
import { findRestaurant } from '../../brand/restaurants';

import { advanceQuests, awardBadges } from './achievements';
import { plainId, unavailableLines } from './cart';
import { guestOf, type Call } from './context';
import type { Guest } from './guest';
import { errorsOf, offerIdOf } from './loyalty-rules';
import { DELIVERY_FEE, present, SERVICE_FEE } from './present-order';
import { channelOf } from './prices';
import {
  isPlaced,
  statusAt,
  totalOf,
  type DeliveryRecord,
  type InjectionError,
  type Line,
  type OrderRecord,
} from './records';
import { refuse } from './refuse';
import { quoteFor, takesOrders } from './restaurants';
import { sumUp } from './sums';

/** A card's last digits that make an order fail, and how. */
export const REFUSED_CARDS: Record<string, string> = {
  '0002': 'PAYMENT_ERROR',
  '0119': 'INSERT_ERROR',
  '0341': 'VALIDATION_ERROR',
};
/** The processor gives its reason for these at once: 0405 is its code 405. */
const EXPLAINED_CARDS = /^0([1-9]05|10[67])$/;
/** Nothing can be given back to this one. */
const NO_REFUND_CARD = '0259';
const GIVEN_BACK = /^REFUND_(REQUESTED|SUCCESSFUL)$/;
/** Guests of that name get no price. */
const UNPRICED_NAME = 'Price Error';

const MINUTE = 60_000;
const COOLING_PERIOD_MS = 2 * MINUTE;

const PLACING: readonly [status: string, milliseconds: number][] = [
  ['PAYMENT_REQUESTED', 0],
  ['PAYMENT_SUCCESSFUL', 400],
  ['INSERT_REQUESTED', 700],
];

const DELIVERY_ROAD: readonly [status: string, minutes: number][] = [
  ['ORDER_CREATED', 0],
  ['DRIVER_ASSIGNED', 2],
  ['DRIVER_STARTING', 3],
  ['DRIVER_AT_STORE', 8],
  ['ORDER_PICKED_UP', 12],
  ['DRIVER_AT_CUSTOMER', 22],
  ['ORDER_DROPPED_OFF', 24],
];
const DELIVERY_ENDS = /^ORDER_(ABANDONED|CANCELLED|DROPPED_OFF|ERROR|TIMEOUT)$/;

/** Postal codes where the delivery ends badly once a driver is on the way, and how. */
const FAILED_DELIVERIES: Record<string, string> = {
  '90001': 'ORDER_CANCELLED',
  '90002': 'ORDER_TIMEOUT',
  '90003': 'ORDER_ERROR',
  '90004': 'ORDER_ABANDONED',
};

function deliveryRoad(zip: unknown): typeof DELIVERY_ROAD {
  const failure = FAILED_DELIVERIES[String(zip)];
  return failure ? [...DELIVERY_ROAD.slice(0, 3), [failure, 5]] : DELIVERY_ROAD;
}

interface PriceInput {
  cartEntries: Line[];
  storeId: string;
  serviceMode: string;
  customerName?: string | null;
  rewardsApplied?: OrderRecord['rewardsApplied'] | null;
  appliedOffers?: { [key in 'id' | 'cartId' | 'sanityId']?: string | null }[] | null;
}

interface DeliveryInput {
  dropoff: Record<string, unknown>;
  instructions?: string | null;
  tipCents?: number | null;
}

/** The offers on the order, each with what stands in its way. */
const judgeOffers = (input: PriceInput, guest: Guest, subtotalAmount: number) =>
  (input.appliedOffers ?? []).flatMap(({ id, cartId, sanityId }) => {
    const offer = offers.find((one) =>
      [one.id, offerIdOf(one), one.contentId].some((own) => own === id || own === sanityId),
    );
    if (!offer || (offer.isPersonalized && !guest.personalOffers.includes(offer.id))) return [];
    const { serviceMode } = input;
    return { offer, cartId, errors: errorsOf(offer, { serviceMode, subtotalAmount }, guest) };
  });

function price(input: PriceInput, call: Call, delivery: DeliveryRecord | null): OrderRecord {
  const guest = guestOf(call);
  const now = call.memory.now().getTime();
  const restaurant = findRestaurant(input.storeId);
  if (!restaurant) throw refuse('STORE_NOT_FOUND');
  const lines = input.cartEntries;
  const channel = channelOf(input.serviceMode);
  const rewardsApplied = input.rewardsApplied ?? [];
  const pointsUsed = rewardsApplied.reduce(
    (sum, { rewardId, timesApplied }) =>
      sum + (rewards.find(({ id }) => id === rewardId)?.points ?? 0) * timesApplied,
    0,
  );
  if (pointsUsed > guest.points) throw refuse('NOT_ENOUGH_POINTS');

  const bill = { lines, restaurant, channel, rewardsApplied };
  const judged = judgeOffers(input, guest, sumUp(bill).subTotalCents);
  const valid = judged.flatMap(({ offer, errors }) => (errors.length ? [] : offer));
  const unavailable = unavailableLines(lines, restaurant, channel);
  const [status, injectionError]: [string, InjectionError | null] =
    input.customerName === UNPRICED_NAME
      ? ['PRICE_ERROR', 'isTimeoutError']
      : !restaurant.isPosOnline
        ? ['PRICE_ERROR', 'isStoreAvailabilityError']
        : unavailable.length
          ? ['VALIDATION_ERROR', 'isMenuError']
          : ['PRICE_SUCCESSFUL', null];
  return {
    ...sumUp({ ...bill, offers: valid }),
    tovarOrderId: randomUUID(),
    createdAt: call.memory.iso(),
    updatedAt: call.memory.iso(),
    lines,
    restaurant,
    serviceMode: input.serviceMode,
    customerName: input.customerName ?? '',
    fireOrderIn: null,
    rewardsApplied,
    offersApplied: valid.map(({ id }) => id),
    offersFeedback: judged.map(({ offer, cartId, errors }) => ({
      couponId: offer.id,
      cartEntry: lines.find(({ lineId }) => lineId === cartId) ?? null,
      redemptionEligibility: {
        evaluationFeedback: errors.map(({ code, message }) => ({ code, message })),
        isRedeemable: !errors.length,
        isValid: !errors.length,
      },
    })),
    unavailable,
    payment: null,
    giftCardId: null,
    bonusPointsEarned: 0,
    pointsUsed,
    pointsBalance: null,
    timeline: [
      { status: 'PRICE_REQUESTED', at: now },
      { status, at: now + 300 },
    ],
    delivery,
    injectionError,
  };
}

function findOrder(call: Call, tovarOrderId: string): OrderRecord {
  // An order of another guest is none of this one's.
  const order = guestOf(call).orders.find((one) => one.tovarOrderId === tovarOrderId);
  if (!order) throw refuse('ORDER_NOT_FOUND');
  return order;
}

interface PaymentDetails {
  ccMetadata?: { ccLast4?: string | null } | null;
  firstDataInput?: { accountIdentifier?: string | null } | null;
  orbitalInput?: { accountIdentifier?: string | null } | null;
  [wallet: string]: unknown;
}

interface CommitInput extends PaymentDetails {
  tovarOrderId: string;
  fireOrderIn?: number | null;
  creditType?: string | null;
  ccLast4?: string | null;
  fdAccountId?: string | null;
  payment?: PaymentDetails | null;
}

/** The members that say how it is paid, when no card is. */
const WALLETS = {
  applePayDetails: 'APPLE_PAY',
  cashAppInput: 'CASHAPP',
  cashPayment: 'CASH',
  googlePayDetails: 'GOOGLE_PAY',
  paypalDetails: 'PAYPAL',
  venmoDetails: 'VENMO',
};
const CARD_TYPES = 'AMEX DINERS DINERS_CLUB DISCOVER JCB MASTERCARD VISA'.split(' ');

function payWith(input: CommitInput, guest: Guest) {
  const { payment = {} } = input;
  const wallet = Object.entries(WALLETS).find(([member]) => input[member] ?? payment?.[member]);
  if (wallet) return { payment: { cardType: wallet[1], ccLast4: '', paymentType: wallet[1] } };

  const stored =
    input.fdAccountId ||
    payment?.firstDataInput?.accountIdentifier ||
    payment?.orbitalInput?.accountIdentifier;
  const account = guest.findAccount(stored);
  // Somebody else's card, or one that is gone.
  if (stored && !account) throw refuse('PAYMENTS_DETAILS_ERROR', 'No such account');
  const ccLast4 = String(
    account?.credit?.alias ??
      account?.prepaid?.alias ??
      input.ccLast4 ??
      payment?.ccMetadata?.ccLast4 ??
      '',
  );
  const cardType = String(account?.credit?.cardType ?? input.creditType);
  return {
    account,
    payment: {
      cardType: account?.prepaid
        ? 'GIFT_CARD'
        : CARD_TYPES.includes(cardType)
          ? cardType
          : 'CREDIT',
      ccLast4,
      panToken: account?.credit?.panToken ?? null,
      paymentType: account ? 'VAULTED_ACCOUNT' : 'CREDIT_ANONYMOUS',
    },
  };
}

/** The status in which a priced order ends that can't be placed. */
function failureOf(
  order: OrderRecord,
  { account, payment }: ReturnType<typeof payWith>,
  call: Call,
): string | undefined {
  const now = call.memory.now().getTime();
  const isQuoted = !order.delivery || statusAt(order.delivery.timeline, now) === 'QUOTE_SUCCESSFUL';
  if (!isQuoted || order.pointsUsed > guestOf(call).points) return 'VALIDATION_ERROR';
  const isUnpaid = payment.paymentType === 'CREDIT_ANONYMOUS' && !payment.ccLast4;
  const payable = account?.prepaid?.currentBalance ?? (isUnpaid ? 0 : Infinity);
  if (payable < totalOf(order)) return 'PAYMENT_ERROR';
  return (
    REFUSED_CARDS[payment.ccLast4] ??
    (takesOrders(order.restaurant, call) ? undefined : 'INSERT_ERROR')
  );
}

function book(order: OrderRecord, guest: Guest): void {
  const isPromoted = order.lines.some(({ sanityId }) => plainId(sanityId) === promotion.product);
  if (isPromoted && order.giftCardId) {
    order.bonusPointsEarned = order.pointsEarned * (promotion.pointsMultiplier - 1);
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
  order.pointsBalance = guest.points;
  guest.useOffers(order.offersApplied);
  advanceQuests(guest, order.lines);
  awardBadges(guest, guest.placedOrders().length + 1);
}

export const orderFields = {
  priceOrder(
    { input, delivery }: { input: PriceInput; delivery?: DeliveryInput | null },
    call: Call,
  ) {
    const now = call.memory.now().getTime();
    const isDelivery = input.serviceMode === 'DELIVERY' && delivery;
    const record: DeliveryRecord | null = isDelivery
      ? {
          dropoff: delivery.dropoff,
          instructions: delivery.instructions ?? '',
          tipCents: delivery.tipCents ?? 0,
          feeCents: DELIVERY_FEE + SERVICE_FEE,
          timeline: [
            { status: 'QUOTE_REQUESTED', at: now },
            { status: quoteFor(delivery.dropoff, findRestaurant(input.storeId)), at: now + 300 },
          ],
        }
      : null;
    const order = price(input, call, record);
    guestOf(call).orders.unshift(order);
    return present(order, now);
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
    const guest = guestOf(call);
    const order = findOrder(call, input.tovarOrderId);
    const now = call.memory.now().getTime();
    // Sent twice, it counts once.
    if (statusAt(order.timeline, now) !== 'PRICE_SUCCESSFUL') return present(order, now);
    const isTooSoon = guest
      .placedOrders()
      .some((one) => now - Date.parse(one.updatedAt) < COOLING_PERIOD_MS);
    if (isTooSoon && !skipCoolingPeriod) throw refuse('COMMIT_ORDER_COOLING_PERIOD');

    const paying = payWith(input, guest);
    const [, reason] = EXPLAINED_CARDS.exec(paying.payment.ccLast4) ?? [];
    if (reason) {
      throw refuse('PAYMENTS_ERROR', 'Card refused', { responseMessage: `Code${reason}` });
    }
    order.payment = paying.payment;
    order.fireOrderIn = input.fireOrderIn ?? null;
    order.updatedAt = call.memory.iso();
    if (order.delivery && delivery) {
      const { dropoff, instructions, tipCents } = delivery;
      // The tip may have changed since the price was made.
      Object.assign(order.delivery, { dropoff, instructions, tipCents: tipCents ?? 0 });
    }
    const failure = failureOf(order, paying, call);
    const isPaid = !failure || failure === 'INSERT_ERROR';
    if (failure === 'INSERT_ERROR') {
      order.injectionError = REFUSED_CARDS[paying.payment.ccLast4]
        ? 'isUnknownError'
        : 'isStoreAvailabilityError';
    }
    order.timeline = [
      ...PLACING.slice(0, isPaid ? PLACING.length : 1),
      [failure ?? 'INSERT_SUCCESSFUL', 1000] as const,
    ].map(([status, milliseconds]) => ({ status, at: now + milliseconds }));
    guest.payments.unshift({
      amount: totalOf(order),
      client: 'app',
      createdAt: order.updatedAt,
      orderId: order.tovarOrderId,
      restaurant: order.restaurant,
      method: paying.account?.prepaid ? 'PREPAID' : 'SCHEME',
      hasFailed: !isPaid,
    });
    if (failure) return present(order, now);

    if (paying.account?.prepaid) {
      order.giftCardId = paying.account.accountIdentifier;
      guest.chargeGiftCard(order.giftCardId, totalOf(order));
    }
    book(order, guest);
    if (order.delivery) {
      order.delivery.timeline = deliveryRoad(order.delivery.dropoff.zip).map(
        ([status, minutes]) => ({ status, at: now + minutes * MINUTE }),
      );
    }
    return present(order, now);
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
    const matching = guest.orders.filter(
      (order) =>
        (!orderStatuses || orderStatuses.includes(statusAt(order.timeline, now))) &&
        (!createdAfter || Date.parse(order.createdAt) > Date.parse(createdAfter)) &&
        (!shouldFilterByRegion || order.restaurant.region === call.region),
    );
    const start = Number(resumeAfter ?? 0);
    const end = start + (limit ?? 20);
    return {
      count: matching.length,
      resumeAfter: end < matching.length ? String(end) : null,
      orders: matching.slice(start, end).map((order) => present(order, now)),
    };
  },

  checkRefundEligibility({ tovarOrderId }: { tovarOrderId: string }, call: Call) {
    const order = findOrder(call, tovarOrderId);
    const now = call.memory.now().getTime();
    const status = statusAt(order.timeline, now);
    const isOnTheWay =
      order.delivery && !DELIVERY_ENDS.test(statusAt(order.delivery.timeline, now));
    const ineligibilityReason = !isPlaced(order, now)
      ? 'INVALID_ORDER_STATUS'
      : GIVEN_BACK.test(status)
        ? 'ALREADY_REFUNDED'
        : isOnTheWay
          ? 'ORDER_BEING_DELIVERED'
          : null;
    return { eligible: !ineligibilityReason, ineligibilityReason };
  },
};

/** For tests: puts an order straight into a status. */
export function forceStatus(order: OrderRecord, status: string, now: number): void {
  const timeline = /^(ORDER|DRIVER|QUOTE)_/.test(status) && order.delivery ? order.delivery : order;
  timeline.timeline = [{ status, at: now }];
}

/** The restaurant gives the money back, and the points go the other way. False when there is none. */
export function refund(order: OrderRecord, guest: Guest, now: number): boolean {
  const status = statusAt(order.timeline, now);
  if (!isPlaced(order, now) || GIVEN_BACK.test(status)) return false;
  const isPossible = order.payment?.ccLast4 !== NO_REFUND_CARD;
  order.timeline = [
    { status: 'REFUND_REQUESTED', at: now },
    { status: isPossible ? 'REFUND_SUCCESSFUL' : 'REFUND_ERROR', at: now + 500 },
  ];
  if (!isPossible) return true;
  if (order.giftCardId) guest.chargeGiftCard(order.giftCardId, -totalOf(order));
  guest.book({
    channel: 'SUPPORT',
    pointsEarned: order.pointsUsed,
    pointsDeducted: order.pointsEarned + order.bonusPointsEarned,
    additionalReferenceIds: [{ id: order.tovarOrderId, type: 'TOVAROrderId' }],
  });
  return true;
}
