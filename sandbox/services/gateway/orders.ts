import { randomUUID } from 'node:crypto';

import { findRestaurant, type Restaurant } from '../../brand/restaurants';

import { rewards as allRewards } from '../../brand/loyalty';

import { priceOfLine, unavailableLines } from './cart';
import { guestOf, type Call } from './context';
import type { Guest } from './guest';
import { discountOf } from './loyalty-rules';
import type { Channel } from './prices';
import type { DeliveryRecord, Line, OrderRecord, Timeline } from './records';
import { refuse } from './refuse';
import { quoteFor } from './restaurants';

/** A card's last digits that make an order fail, and how. */
export const REFUSED_CARDS: Record<string, string> = {
  '0002': 'PAYMENT_ERROR',
  '0119': 'INSERT_ERROR',
  '0341': 'VALIDATION_ERROR',
};
/** Guests of that name get no price. */
export const UNPRICED_NAME = 'Price Error';

const MINUTE = 60_000;
const DELIVERY_FEE = 399;
const SERVICE_FEE = 150;

const DELIVERY_ROAD: readonly [status: string, minutes: number][] = [
  ['ORDER_CREATED', 0],
  ['DRIVER_ASSIGNED', 2],
  ['DRIVER_STARTING', 3],
  ['DRIVER_AT_STORE', 8],
  ['ORDER_PICKED_UP', 12],
  ['DRIVER_AT_CUSTOMER', 22],
  ['ORDER_DROPPED_OFF', 24],
];

/** Postal codes where the delivery ends badly once a driver is on the way, and how. */
export const FAILED_DELIVERIES: Record<string, string> = {
  '90001': 'ORDER_CANCELLED',
  '90002': 'ORDER_TIMEOUT',
  '90003': 'ORDER_ERROR',
  '90004': 'ORDER_ABANDONED',
};

function deliveryRoad(zip: unknown): typeof DELIVERY_ROAD {
  const failure = FAILED_DELIVERIES[String(zip)];
  return failure ? [...DELIVERY_ROAD.slice(0, 3), [failure, 5]] : DELIVERY_ROAD;
}

const statusAt = (timeline: Timeline, now: number): string =>
  timeline.findLast(({ at }) => at <= now)?.status ?? timeline[0]?.status ?? '';

const taxRate = ({ region }: Restaurant) => (region === 'CA' ? 0.13 : 0.07);

interface PriceInput {
  cartEntries: Line[];
  storeId: string;
  serviceMode: string;
  customerName?: string | null;
  rewardsApplied?: { cartId: string; rewardId: string; timesApplied: number }[] | null;
  appliedOffers?: { id?: string | null }[] | null;
}

export const channelOf = (serviceMode: string): Channel =>
  serviceMode === 'DELIVERY' ? 'delivery' : 'pickup';

function price(input: PriceInput, guest: Guest, now: number, delivery: DeliveryRecord | null) {
  const restaurant = findRestaurant(input.storeId);
  if (!restaurant) throw refuse('STORE_NOT_FOUND');
  const channel = channelOf(input.serviceMode);
  const subTotalCents = input.cartEntries.reduce(
    (sum, line) => sum + priceOfLine(line, restaurant, channel),
    0,
  );
  const rewardsApplied = input.rewardsApplied ?? [];
  const discountCents = discountOf({
    subTotalCents,
    rewardsApplied,
    offers: (input.appliedOffers ?? []).map(({ id }) => id ?? ''),
    priceOf: (line) => priceOfLine(line, restaurant, channel),
    lines: input.cartEntries,
  });
  const taxCents = Math.round((subTotalCents - discountCents) * taxRate(restaurant));
  const isPriced = input.customerName !== UNPRICED_NAME;
  const iso = new Date(now).toISOString();
  const pointsUsed = rewardsApplied.reduce(
    (sum, { rewardId, timesApplied }) =>
      sum + (allRewards.find(({ id }) => id === rewardId)?.points ?? 0) * timesApplied,
    0,
  );
  if (pointsUsed > guest.points) throw refuse('NOT_ENOUGH_POINTS');
  return {
    tovarOrderId: randomUUID(),
    createdAt: iso,
    updatedAt: iso,
    lines: input.cartEntries,
    restaurant,
    serviceMode: input.serviceMode,
    customerName: input.customerName ?? '',
    fireOrderIn: null,
    subTotalCents,
    discountCents,
    taxCents,
    totalCents:
      subTotalCents -
      discountCents +
      taxCents +
      (delivery ? delivery.feeCents + delivery.tipCents : 0),
    rewardsApplied,
    unavailable: unavailableLines(input.cartEntries, restaurant, channel),
    payment: null,
    pointsEarned: Math.floor((subTotalCents - discountCents) / 10),
    pointsUsed,
    timeline: [
      { status: 'PRICE_REQUESTED', at: now },
      { status: isPriced ? 'PRICE_SUCCESSFUL' : 'PRICE_ERROR', at: now + 300 },
    ],
    delivery,
    hasInjectionError: !isPriced,
  } satisfies OrderRecord;
}

const ticketOf = ({ tovarOrderId }: OrderRecord) =>
  String((Number.parseInt(tovarOrderId.slice(0, 6), 16) % 900) + 100);

/** An order as the gateway shows it now. */
export function present(order: OrderRecord, now: number) {
  const { restaurant, delivery, payment } = order;
  const status = statusAt(order.timeline, now);
  const isPlaced = /^(INSERT|UPDATE|REFUND)_/.test(status);
  return {
    tovarOrderId: order.tovarOrderId,
    createdAt: order.createdAt,
    updatedAt: order.updatedAt,
    posOrderId: isPlaced ? `pos-${ticketOf(order)}` : null,
    status,
    fireOrderIn: order.fireOrderIn,
    orderNumberFormatted: isPlaced ? `#${ticketOf(order)}` : null,
    cart: {
      customerName: order.customerName,
      cartEntries: order.lines,
      discounts: order.discountCents
        ? [
            {
              name: order.rewardsApplied.length ? 'REWARDS_DISCOUNTS' : 'COMBO_AND_OFFER_DISCOUNTS',
              value: order.discountCents,
            },
          ]
        : [],
      donations: order.lines
        .filter(({ isDonation }) => isDonation)
        .map((line) => ({ id: line.sanityId, name: line.name, totalCents: line.price })),
      fees: [],
      offersFeedback: [],
      payment,
      posVendor: restaurant.vendor,
      rewardsApplied: order.rewardsApplied,
      serviceMode: order.serviceMode,
      storeAddress: {
        addressLine1: restaurant.address.address1,
        addressLine2: '',
        city: restaurant.address.city,
        state: restaurant.address.stateProvinceShort,
        zip: restaurant.address.postalCode,
      },
      storeDetails: {
        latitude: restaurant.latitude,
        longitude: restaurant.longitude,
        storeNumber: restaurant.number,
      },
      storeId: restaurant.number,
      subTotalCents: order.subTotalCents,
      taxCents: order.taxCents,
      ticketNumber: isPlaced ? ticketOf(order) : null,
      totalCents: order.totalCents,
      unavailableCartEntries: order.unavailable,
      wasLoyaltyEarned: isPlaced,
    },
    delivery: delivery && presentDelivery(delivery, restaurant, order, now),
    loyaltyTransaction: isPlaced
      ? {
          id: `transaction-${order.tovarOrderId}`,
          pointsEarned: order.pointsEarned,
          bonusPointsEarned: 0,
          pointsUsed: order.pointsUsed,
          rewardsUsed: order.rewardsApplied.length,
        }
      : null,
    orderErrors: order.hasInjectionError
      ? { orderInjectionErrors: { isTimeoutError: true, isUnknownError: false } }
      : null,
    fulfillmentDetails: { pickupReady: isPlaced && now - Date.parse(order.updatedAt) > 8 * MINUTE },
  };
}

function presentDelivery(
  delivery: DeliveryRecord,
  restaurant: Restaurant,
  order: OrderRecord,
  now: number,
) {
  const start = Date.parse(order.updatedAt);
  const status = statusAt(delivery.timeline, now);
  const hasDriver = /DRIVER|PICKED|DROPPED/.test(status);
  return {
    pickup: { latitude: restaurant.latitude, longitude: restaurant.longitude },
    dropoff: {
      ...delivery.dropoff,
      arrivalTime: new Date(start + 22 * MINUTE).toISOString(),
      beforeTime: new Date(start + 32 * MINUTE).toISOString(),
    },
    driver: hasDriver ? { name: 'Sam', phoneNumber: '+13055550100' } : null,
    feeCents: delivery.feeCents,
    feeDiscountCents: 0,
    instructions: delivery.instructions,
    status,
    shareUuid: `share-${order.tovarOrderId}`,
    task: { uuid: `task-${order.tovarOrderId}` },
    tipCents: delivery.tipCents,
    serviceFeeCents: SERVICE_FEE,
    smallCartFeeCents: 0,
    geographicalFeeCents: 0,
    quotedFeeCents: DELIVERY_FEE,
    baseDeliveryFeeCents: DELIVERY_FEE,
    deliverySurchargeFeeCents: 0,
  };
}

interface DeliveryInput {
  dropoff: Record<string, unknown>;
  instructions?: string | null;
  tipCents?: number | null;
}

interface CommitInput {
  tovarOrderId: string;
  fireOrderIn?: number | null;
  creditType?: string | null;
  ccLast4?: string | null;
  fdAccountId?: string | null;
  payment?: {
    ccMetadata?: { ccLast4?: string | null } | null;
    firstDataInput?: { accountIdentifier?: string | null } | null;
    orbitalInput?: { accountIdentifier?: string | null } | null;
    cashPayment?: boolean | null;
  } | null;
}

function findOrder(call: Call, tovarOrderId: string): OrderRecord {
  // An order of another guest is none of this one's.
  const order = guestOf(call).orders.find((one) => one.tovarOrderId === tovarOrderId);
  if (!order) throw refuse('ORDER_NOT_FOUND');
  return order;
}

const CARD_TYPES = ['AMEX', 'APPLE_PAY', 'CASH', 'CASHAPP', 'CREDIT', 'DINERS', 'DISCOVER'];
const MORE_CARD_TYPES = ['GIFT_CARD', 'GOOGLE_PAY', 'JCB', 'MASTERCARD', 'PAYPAL', 'VENMO', 'VISA'];

function payWith(input: CommitInput, guest: Guest) {
  const stored =
    input.fdAccountId ??
    input.payment?.firstDataInput?.accountIdentifier ??
    input.payment?.orbitalInput?.accountIdentifier;
  const account = guest.accounts.find(({ accountIdentifier }) => accountIdentifier === stored);
  const ccLast4 = String(
    account?.credit?.alias ?? input.ccLast4 ?? input.payment?.ccMetadata?.ccLast4 ?? '',
  );
  const wanted = String(account?.credit?.cardType ?? input.creditType ?? 'CREDIT');
  const isKnown = [...CARD_TYPES, ...MORE_CARD_TYPES].includes(wanted);
  return {
    account,
    payment: {
      cardType: isKnown ? wanted : 'CREDIT',
      ccLast4,
      panToken: account?.credit?.panToken ?? null,
      paymentType: account ? 'VAULTED_ACCOUNT' : 'CREDIT_ANONYMOUS',
    },
  };
}

function book(order: OrderRecord, guest: Guest, now: number) {
  guest.points += order.pointsEarned - order.pointsUsed;
  guest.transactions.unshift({
    channel: 'MOBILE',
    pointsEarned: order.pointsEarned,
    bonusPointsEarned: 0,
    pointsUsed: order.pointsUsed,
    pointsDeducted: 0,
    hasRewards: order.pointsUsed > 0,
    transactionDetails: { payments: [{ amount: order.totalCents }] },
    createdAt: new Date(now).toISOString(),
    additionalReferenceIds: [{ id: order.tovarOrderId, type: 'TOVAROrderId' }],
  });
}

const PLACED = /^(INSERT_SUCCESSFUL|UPDATE_|REFUND_)/;
const COOLING_PERIOD_MS = 2 * MINUTE;

export const orderFields = {
  priceOrder(
    { input, delivery }: { input: PriceInput; delivery?: DeliveryInput | null },
    call: Call,
  ) {
    const guest = guestOf(call);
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
            { status: quoteFor(delivery.dropoff), at: now + 300 },
          ],
        }
      : null;
    const order = price(input, guest, now, record);
    guest.orders.unshift(order);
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
    const last = guest.orders.find(
      (one) => one !== order && PLACED.test(statusAt(one.timeline, now)),
    );
    const isTooSoon = last && now - Date.parse(last.updatedAt) < COOLING_PERIOD_MS;
    if (isTooSoon && !skipCoolingPeriod) throw refuse('COMMIT_ORDER_COOLING_PERIOD');

    const { account, payment } = payWith(input, guest);
    order.payment = payment;
    order.fireOrderIn = input.fireOrderIn ?? null;
    order.updatedAt = new Date(now).toISOString();
    const refusal = REFUSED_CARDS[payment.ccLast4];
    const isBroke = account?.prepaid && account.prepaid.currentBalance < order.totalCents;
    if (refusal || isBroke) {
      order.timeline = [
        { status: 'PAYMENT_REQUESTED', at: now },
        ...(refusal === 'INSERT_ERROR'
          ? [
              { status: 'PAYMENT_SUCCESSFUL', at: now + 400 },
              { status: 'INSERT_REQUESTED', at: now + 600 },
            ]
          : []),
        { status: refusal ?? 'PAYMENT_ERROR', at: now + 800 },
      ];
      return present(order, now);
    }
    if (account?.prepaid) {
      account.prepaid.currentBalance -= order.totalCents;
      account.prepaid.feFormattedCurrentBalance = account.prepaid.currentBalance;
    }
    book(order, guest, now);
    order.timeline = [
      { status: 'PAYMENT_REQUESTED', at: now },
      { status: 'PAYMENT_SUCCESSFUL', at: now + 400 },
      { status: 'INSERT_REQUESTED', at: now + 700 },
      { status: 'INSERT_SUCCESSFUL', at: now + 1000 },
    ];
    if (order.delivery && delivery) {
      order.delivery.dropoff = delivery.dropoff;
      order.delivery.timeline = deliveryRoad(delivery.dropoff.zip).map(([status, minutes]) => ({
        status,
        at: now + minutes * MINUTE,
      }));
    }
    return present(order, now);
  },

  updateOrder({ input }: { input: { tovarOrderId: string; fireOrderIn: number } }, call: Call) {
    const order = findOrder(call, input.tovarOrderId);
    order.fireOrderIn = input.fireOrderIn;
    return present(order, call.memory.now().getTime());
  },

  userOrders(
    {
      limit,
      resumeAfter,
      orderStatuses,
      shouldFilterByRegion,
    }: {
      limit?: number | null;
      resumeAfter?: string | null;
      orderStatuses?: string[] | null;
      shouldFilterByRegion?: boolean | null;
    },
    call: Call,
  ) {
    const now = call.memory.now().getTime();
    const matching = guestOf(call).orders.filter(
      (order) =>
        (!orderStatuses || orderStatuses.includes(statusAt(order.timeline, now))) &&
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
    const status = order.delivery && statusAt(order.delivery.timeline, now);
    const isOnTheWay = status !== null && status !== 'ORDER_DROPPED_OFF';
    return {
      eligible: !isOnTheWay,
      ineligibilityReason: isOnTheWay ? 'ORDER_BEING_DELIVERED' : null,
    };
  },
};

/** For tests: puts an order straight into a status. */
export function forceStatus(order: OrderRecord, status: string, now: number): void {
  const timeline = /^(ORDER|DRIVER|QUOTE)_/.test(status) && order.delivery ? order.delivery : order;
  timeline.timeline = [{ status, at: now }];
}

/** The restaurant gives the money back, and the points go the other way. */
export function refund(order: OrderRecord, guest: Guest, now: number): void {
  const isPlaced = statusAt(order.timeline, now) === 'INSERT_SUCCESSFUL';
  order.timeline = [
    { status: 'REFUND_REQUESTED', at: now },
    { status: isPlaced ? 'REFUND_SUCCESSFUL' : 'REFUND_ERROR', at: now + 500 },
  ];
  if (isPlaced) guest.points += order.pointsUsed - order.pointsEarned;
}
