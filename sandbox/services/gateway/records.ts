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

export interface OrderRecord {
  tovarOrderId: string;
  createdAt: string;
  updatedAt: string;
  lines: Line[];
  restaurant: Restaurant;
  serviceMode: string;
  customerName: string;
  fireOrderIn: number | null;
  subTotalCents: number;
  discountCents: number;
  taxCents: number;
  totalCents: number;
  rewardsApplied: { cartId: string; rewardId: string; timesApplied: number }[];
  unavailable: Line[];
  payment: Record<string, unknown> | null;
  pointsEarned: number;
  pointsUsed: number;
  timeline: Timeline;
  delivery: DeliveryRecord | null;
  hasInjectionError: boolean;
}

export interface DeliveryRecord {
  dropoff: Record<string, unknown>;
  instructions: string;
  tipCents: number;
  feeCents: number;
  timeline: Timeline;
}

/** A code that the till reads. */
export interface OrderSelection {
  loyaltyId: string;
  status: 'PENDING' | 'CLAIMED';
  expiry: string;
}
