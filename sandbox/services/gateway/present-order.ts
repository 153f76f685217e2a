/*
 * Turns a stored order record into the object that the gateway returns for it at a given moment.
 * The record is only read: status, ticket number, readiness for pickup and the driver are worked
 * out from its timelines and `now`, so the same record gives different answers as time passes.
 * Until the order counts as placed, the ticket, the till's id and the loyalty transaction are
 * null. A delivery is shaped separately by `presentDelivery`, which counts from the same
 * `updatedAt` as the pickup time does.
 */
import type { Restaurant } from '../../brand/restaurants';

import { plainId, priceOfLine } from './cart';
import { channelOf } from './prices';
import {
  deliveryFeeOf,
  isPlaced,
  statusAt,
  totalOf,
  type DeliveryRecord,
  type OrderRecord,
} from './records';

const MINUTE = 60_000;
const COOKING_MS = 8 * MINUTE;
/** This one counts as rounding the order up, and is called so. */
const ROUND_UP = { donation: 'item-donation', name: 'ROUND_UP' };

/**
 * Reads the first six characters of the id as a hexadecimal number and folds it into 100 to 999,
 * so a ticket has three digits. With `ffffff` that is 16777215 % 900 = 315, and the ticket is 415.
 * The same order gets the same ticket on each call without storing it, but two orders may share
 * one.
 */
const ticketOf = ({ tovarOrderId }: OrderRecord) =>
  String((Number.parseInt(tovarOrderId.slice(0, 6), 16) % 900) + 100);

/** An order as the gateway shows it now. */
export function present(order: OrderRecord, now: number) {
  const { restaurant, delivery, fireOrderIn } = order;
  const isWithTill = isPlaced(order, now);
  // Null here carries through the `&&` below, so `posOrderId` and `orderNumberFormatted` are null
  // too. A ticket is never an empty text, so nothing else can stop those two.
  const ticketNumber = isWithTill ? ticketOf(order) : null;
  // `fireOrderIn` is in seconds and null counts as none. With 300 the food is ready 5 + 8 = 13
  // minutes after the last update. Passing this moment isn't enough for pickup: the order has to
  // be placed as well.
  const readyAt = Date.parse(order.updatedAt) + (fireOrderIn ?? 0) * 1000 + COOKING_MS;
  return {
    tovarOrderId: order.tovarOrderId,
    createdAt: order.createdAt,
    updatedAt: order.updatedAt,
    posOrderId: ticketNumber && `pos-${ticketNumber}`,
    status: statusAt(order.timeline, now),
    fireOrderIn,
    orderNumberFormatted: ticketNumber && `#${ticketNumber}`,
    cart: {
      customerName: order.customerName,
      cartEntries: order.lines,
      discounts: [
        { name: 'REWARDS_DISCOUNTS', value: order.rewardCents },
        { name: 'COMBO_AND_OFFER_DISCOUNTS', value: order.offerCents },
      ].filter(({ value }) => value > 0),
      donations: order.lines
        .filter(({ isDonation }) => isDonation)
        .map((line) => ({
          id: line.sanityId,
          name: plainId(line.sanityId) === ROUND_UP.donation ? ROUND_UP.name : line.name,
          totalCents: priceOfLine(line, restaurant, channelOf(order.serviceMode)),
        })),
      fees: order.fees,
      offersFeedback: order.offersFeedback,
      payment: order.payment,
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
      ticketNumber,
      totalCents: totalOf(order),
      unavailableCartEntries: order.unavailable,
      wasLoyaltyEarned: isWithTill && order.pointsEarned > 0,
    },
    delivery: delivery && presentDelivery(delivery, restaurant, order, now),
    loyaltyTransaction: isWithTill
      ? {
          id: `transaction-${order.tovarOrderId}`,
          pointsEarned: order.pointsEarned,
          bonusPointsEarned: order.bonusPointsEarned,
          pointsUsed: order.pointsUsed,
          pointsBalance: order.pointsBalance,
          rewardsUsed: order.rewardsApplied.reduce((sum, one) => sum + one.timesApplied, 0),
        }
      : null,
    orderErrors: order.injectionError && {
      orderInjectionErrors: {
        isConfigurationError: false,
        isMenuError: false,
        isStoreAvailabilityError: false,
        isTimeoutError: false,
        isUnknownError: false,
        [order.injectionError]: true,
      },
    },
    fulfillmentDetails: { pickupReady: isWithTill && now >= readyAt },
  };
}

function presentDelivery(
  delivery: DeliveryRecord,
  restaurant: Restaurant,
  order: OrderRecord,
  now: number,
) {
  // The arrival window runs from 22 to 32 minutes after the order's last update, so it moves when
  // `updatedAt` does and stays put as `now` advances.
  const start = Date.parse(order.updatedAt);
  const status = statusAt(delivery.timeline, now);
  // Matches a part of the status, so it is enough that the name contains one of these words. The
  // delivery has its own timeline, apart from the order's.
  const hasDriver = /DRIVER|PICKED|DROPPED/.test(status);
  // `feeCents` adds up all the parts without taking off the discount, which goes out beside it.
  // With a base of 300, a surcharge of 100 and a service fee of 50, `feeCents` is 450 while
  // `quotedFeeCents` is 400, as that holds only base and surcharge.
  const { fees } = delivery;
  return {
    pickup: { latitude: restaurant.latitude, longitude: restaurant.longitude },
    dropoff: {
      ...delivery.dropoff,
      arrivalTime: new Date(start + 22 * MINUTE).toISOString(),
      beforeTime: new Date(start + 32 * MINUTE).toISOString(),
    },
    driver: hasDriver ? { name: 'Sam', phoneNumber: '+13055550100' } : null,
    feeCents: deliveryFeeOf(fees),
    feeDiscountCents: fees.discountCents,
    instructions: delivery.instructions,
    status,
    shareUuid: `share-${order.tovarOrderId}`,
    task: { uuid: `task-${order.tovarOrderId}` },
    tipCents: delivery.tipCents,
    serviceFeeCents: fees.serviceCents,
    smallCartFeeCents: fees.smallCartCents,
    geographicalFeeCents: fees.geographicalCents,
    quotedFeeCents: fees.baseCents + fees.surchargeCents,
    baseDeliveryFeeCents: fees.baseCents,
    deliverySurchargeFeeCents: fees.surchargeCents,
  };
}
