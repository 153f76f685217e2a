/*
 * Prices a cart and returns a new order record, with a delivery quote if one is asked for. `price`
 * refuses outright when the restaurant is unknown or the guest lacks the points; other failures
 * come back inside the record as a status and an injection error. The sums are made twice: first
 * without offers, to get the subtotal by which offers are judged, then with the offers that held.
 * The result is written into the timelines a moment ahead, so a reader first sees the request and
 * then its outcome.
 */
import { randomUUID } from 'node:crypto';

import { offers, rewards } from '../../brand/loyalty';
import { findRestaurant, type Restaurant } from '../../brand/restaurants';

import { unavailableLines } from './cart';
import { guestOf, type Call } from './context';
import { deliveryFeesFor, orderFeesFor } from './fees';
import type { Guest } from './guest';
import { errorsOf, offerIdOf, ruleError, type RuleError } from './loyalty-rules';
import { channelOf } from './prices';
import { NO_ORDER, type DeliveryRecord, type Line, type OrderRecord } from './records';
import { refuse } from './refuse';
import { quoteFor, quoteIdOf } from './restaurants';
import { sumUp } from './sums';

/** Guests of that name get no price. */
const UNPRICED_NAME = 'Price Error';
/**
 * How long after the request the outcome starts to hold in both timelines.
 */
const PRICING_MS = 300;

export interface PriceInput {
  cartEntries: Line[];
  storeId: string;
  serviceMode: string;
  customerName?: string | null;
  paymentMethod?: string | null;
  rewardsApplied?: OrderRecord['rewardsApplied'] | null;
  /**
   * An offer may be named by either of two ids; `cartId` ties it to a line of the cart.
   */
  appliedOffers?: { [key in 'id' | 'cartId' | 'sanityId']?: string | null }[] | null;
}

export interface DeliveryInput {
  dropoff: Record<string, unknown>;
  instructions?: string | null;
  quoteId?: string | null;
  tipCents?: number | null;
}

/** The offers on the order, each with what stands in its way. */
function judgeOffers(input: PriceInput, guest: Guest, subtotalAmount: number) {
  const { storeId, serviceMode, paymentMethod, cartEntries } = input;
  const moment = { storeId, serviceMode, paymentMethod, cartEntries, subtotalAmount };
  let hasExclusive = false;
  return (input.appliedOffers ?? []).map(({ id, cartId, sanityId }) => {
    // Each of the offer's three ids is tried against both given ids, so it doesn't matter which of
    // them the app sends in which field.
    const offer = offers.find((one) =>
      [one.id, offerIdOf(one), one.contentId].some((own) => own === id || own === sanityId),
    );
    // Somebody else's personal offer gets the same answer as one that doesn't exist.
    const isOthers = offer?.isPersonalized && !guest.personalOffers.includes(offer.id);
    const errors: RuleError[] =
      !offer || isOthers ? [ruleError('offer-not-available')] : errorsOf(offer, moment, guest);
    // Only an offer without errors of its own takes the single exclusive place, and the order of
    // the input decides. Of two good offers that can't be stacked, the first holds and the second
    // gets `invalid-stacking`. If the first had failed, the second would hold. Stackable offers
    // neither take the place nor are blocked by it.
    if (offer && !offer.isStackable && !errors.length) {
      if (hasExclusive) errors.push(ruleError('invalid-stacking'));
      hasExclusive = true;
    }
    return { offer, id: offer?.id ?? id, cartId, errors };
  });
}

const feedbackOf = (
  { id, cartId, errors }: ReturnType<typeof judgeOffers>[number],
  lines: Line[],
) => ({
  couponId: id,
  cartEntry: lines.find(({ lineId }) => lineId === cartId) ?? null,
  redemptionEligibility: {
    evaluationFeedback: errors.map(({ code, message }) => ({ code, message })),
    isRedeemable: !errors.length,
    isValid: !errors.length,
  },
});

/** How the pricing ends, and what the till says when it fails. */
function outcomeOf(
  { customerName }: PriceInput,
  restaurant: Restaurant,
  unavailable: readonly Line[],
  { memory }: Call,
): [status: string, error: OrderRecord['injectionError']] {
  // The checks go from the strongest failure to the weakest, and only the first that applies is
  // reported. An offline restaurant thus hides the fact that lines are unavailable.
  if (memory.takePriceError() || customerName === UNPRICED_NAME) {
    return ['PRICE_ERROR', 'isTimeoutError'];
  }
  if (!restaurant.isPosOnline) return ['PRICE_ERROR', 'isStoreAvailabilityError'];
  return unavailable.length ? ['VALIDATION_ERROR', 'isMenuError'] : ['PRICE_SUCCESSFUL', null];
}

function quote(
  { dropoff, instructions, quoteId, tipCents }: DeliveryInput,
  restaurant: Restaurant,
  subTotalCents: number,
  now: number,
): DeliveryRecord {
  // A quote holds for the restaurant that it was made for.
  const isOthers = quoteId && quoteId !== quoteIdOf(restaurant);
  // A failed quote still gives a full record with its fees; only the last status of the timeline
  // tells it apart.
  const status = isOthers ? 'QUOTE_ERROR' : quoteFor(dropoff, restaurant);
  return {
    dropoff,
    instructions: instructions ?? '',
    tipCents: tipCents ?? 0,
    fees: deliveryFeesFor(dropoff, subTotalCents),
    timeline: [
      { status: 'QUOTE_REQUESTED', at: now },
      { status, at: now + PRICING_MS },
    ],
  };
}

export function price(input: PriceInput, delivery: DeliveryInput | null, call: Call): OrderRecord {
  const guest = guestOf(call);
  const now = call.memory.now().getTime();
  const restaurant = findRestaurant(input.storeId);
  if (!restaurant) throw refuse('STORE_NOT_FOUND');
  const { cartEntries: lines, serviceMode } = input;
  const channel = channelOf(serviceMode);
  const rewardsApplied = input.rewardsApplied ?? [];
  // A reward that isn't known counts as 0 points here.
  const pointsUsed = rewardsApplied.reduce(
    (sum, { rewardId, timesApplied }) =>
      sum + (rewards.find(({ id }) => id === rewardId)?.points ?? 0) * timesApplied,
    0,
  );
  // Having exactly enough is fine. A reward of 200 points applied 3 times needs 600, so a guest
  // with 500 is refused before any record is made.
  if (pointsUsed > guest.points) throw refuse('NOT_ENOUGH_POINTS');

  const bill = { lines, restaurant, channel, rewardsApplied };
  // This sum must come before the judging and leave offers out, because whether an offer holds can
  // depend on the subtotal.
  const judged = judgeOffers(input, guest, sumUp(bill).subTotalCents);
  // Offers that failed drop out of the sums and of `offersApplied`, but stay in `judged`, so the
  // guest still gets feedback on them.
  const valid = judged.flatMap(({ offer, cartId, errors }) =>
    offer && !errors.length ? { offer, cartId } : [],
  );
  const sums = sumUp({ ...bill, offers: valid });
  const unavailable = unavailableLines(lines, restaurant, channel);
  // Unavailable lines don't stop the pricing: they remain in `lines` and in the sums, and show up
  // as a validation error.
  const [status, injectionError] = outcomeOf(input, restaurant, unavailable, call);
  // The defaults have to come first in this object, as the fields after them replace those that
  // this order does have.
  return {
    ...NO_ORDER,
    ...sums,
    tovarOrderId: randomUUID(),
    createdAt: call.memory.iso(),
    updatedAt: call.memory.iso(),
    lines,
    restaurant,
    serviceMode,
    customerName: input.customerName ?? '',
    rewardsApplied,
    offersApplied: valid.map(({ offer }) => offer.id),
    offersFeedback: judged.map((one) => feedbackOf(one, lines)),
    fees: orderFeesFor(lines, restaurant, serviceMode),
    unavailable,
    pointsUsed,
    timeline: [
      { status: 'PRICE_REQUESTED', at: now },
      { status, at: now + PRICING_MS },
    ],
    delivery: delivery && quote(delivery, restaurant, sums.subTotalCents, now),
    injectionError,
  };
}
