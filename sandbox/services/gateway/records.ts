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

export interface OrderRecord extends Sums {
  tovarOrderId: string;
  createdAt: string;
  updatedAt: string;
  lines: Line[];
  restaurant: Restaurant;
  serviceMode: string;
  customerName: string;
  fireOrderIn: number | null;
  rewardsApplied: { cartId: string; rewardId: string; timesApplied: number }[];
  /** The engine's ids of the offers that held. */
  offersApplied: string[];
  offersFeedback: object[];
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

export interface DeliveryRecord {
  dropoff: Record<string, unknown>;
  instructions: string;
  tipCents: number;
  feeCents: number;
  timeline: Timeline;
}

export const totalOf = ({ subTotalCents, taxCents, delivery }: OrderRecord): number =>
  subTotalCents + taxCents + (delivery ? delivery.feeCents + delivery.tipCents : 0);

/** The restaurant has it, or had it. */
export const isPlaced = ({ timeline }: OrderRecord, now: number): boolean =>
  /^(INSERT_SUCCESSFUL|UPDATE_|REFUND_)/.test(statusAt(timeline, now));

/** What a guest brings to the till: the same under each of its keys. */
export interface OrderSelection {
  loyaltyId: string;
  status: 'PENDING' | 'CLAIMED';
  expiry: string;
  incentives: string[];
}
