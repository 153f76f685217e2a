import type { Restaurant } from '../../brand/restaurants';

/** The sandbox's time, as a date or a text so far from now. */
export interface Time {
  now(): Date;
  iso(offsetMs?: number): string;
}

/** A line of a cart, as the app sends it and gets it back. */
export interface Line {
  lineId: string;
  sanityId: string;
  name?: string | null;
  type?: string | null;
  price?: number | null;
  quantity?: number | null;
  children?: Line[] | null;
  isDonation?: boolean | null;
  [field: string]: unknown;
}

/** Statuses, each from the moment on at which it holds. */
export type Timeline = { status: string; at: number }[];

export const statusAt = (timeline: Timeline, now: number): string =>
  timeline.findLast(({ at }) => at <= now)?.status ?? timeline[0]?.status ?? '';

/** An order's sums in cents; the subtotal is what is left to pay for the food. */
export interface Sums {
  subTotalCents: number;
  rewardCents: number;
  offerCents: number;
  taxCents: number;
}

/** Why the till didn't take an order. */
export type InjectionError =
  'isMenuError' | 'isStoreAvailabilityError' | 'isTimeoutError' | 'isUnknownError';

/** Something charged beside the food: a bag, a cup. */
export interface Fee {
  name: string;
  priceCents: number;
  quantity: number;
  totalCents: number;
}

export interface OrderRecord extends Sums {
  tovarOrderId: string;
  createdAt: string;
  updatedAt: string;
  lines: Line[];
  restaurant: Restaurant;
  serviceMode: string;
  customerName: string;
  fireOrderIn: number | null;
  rewardsApplied: {
    cartId: string;
    rewardId: string;
    /** Of the reward's content. */
    sanityId?: string | null;
    timesApplied: number;
  }[];
  /** The engine's ids of the offers that held. */
  offersApplied: string[];
  offersFeedback: object[];
  fees: Fee[];
  unavailable: Line[];
  payment: Record<string, unknown> | null;
  /** The gift card that paid. */
  giftCardId: string | null;
  pointsEarned: number;
  bonusPointsEarned: number;
  pointsUsed: number;
  /** What the guest had after it. */
  pointsBalance: number | null;
  timeline: Timeline;
  delivery: DeliveryRecord | null;
  injectionError: InjectionError | null;
}

/** What a delivery costs, part by part; the discount is taken off their sum. */
export interface DeliveryFees {
  baseCents: number;
  surchargeCents: number;
  serviceCents: number;
  smallCartCents: number;
  geographicalCents: number;
  discountCents: number;
}

/** What an order that nothing special happened to has. */
export const NO_ORDER = {
  fireOrderIn: null,
  rewardsApplied: [],
  offersApplied: [],
  offersFeedback: [],
  fees: [],
  unavailable: [],
  payment: null,
  giftCardId: null,
  bonusPointsEarned: 0,
  pointsUsed: 0,
  pointsBalance: null,
  delivery: null,
  injectionError: null,
};

export interface DeliveryRecord {
  dropoff: Record<string, unknown>;
  instructions: string;
  tipCents: number;
  fees: DeliveryFees;
  timeline: Timeline;
}

export const deliveryFeeOf = ({ discountCents: _, ...parts }: DeliveryFees): number =>
  Object.values(parts).reduce((sum, cents) => sum + cents, 0);

export function totalOf({ subTotalCents, taxCents, fees, delivery }: OrderRecord): number {
  const order = fees.reduce((sum, { totalCents }) => sum + totalCents, subTotalCents + taxCents);
  if (!delivery) return order;
  return order + deliveryFeeOf(delivery.fees) - delivery.fees.discountCents + delivery.tipCents;
}

/** The restaurant has it, or had it. */
export const isPlaced = ({ timeline }: OrderRecord, now: number): boolean =>
  /^(INSERT_SUCCESSFUL|UPDATE_|REFUND_)/.test(statusAt(timeline, now));

/** What a guest brings to the till: the same under each of its keys. */
export interface OrderSelection {
  loyaltyId: string;
  status: 'PENDING' | 'CLAIMED';
  expiry: string;
  incentives: { id: string; quantity: number }[];
}
