import { isCombo, isPicker, MenuObjectTypes } from '@/state/menu/menu-object-types';

import type { AppliedRewardEntry } from '../incentives';
import { isSanityOffer, isSanityOfferGroup, type LoyaltyOffer, type OfferDocument } from './types';

type Maybe<T> = T | null | undefined;

/** What takes money off the whole order: `discountValue` is in dollars or in percent. */
export interface OfferDiscount {
  _type: string;
  discountType?: string | null;
  discountValue?: number | null;
}

interface OfferIncentive {
  _type: string;
  isOfferBenefit?: boolean | null;
}

export const isOfferDiscount = <T extends { _type?: string }>(
  incentive: Maybe<T>,
): incentive is T & OfferDiscount => incentive?._type === MenuObjectTypes.OFFER_DISCOUNT;

/** What an offer gives, with a gap for what has been deleted; nothing for a group of offers. */
function getIncentives(offer: Maybe<object>): Maybe<OfferIncentive>[] | undefined {
  const incentives = offer && 'incentives' in offer ? offer.incentives : undefined;
  return Array.isArray(incentives) ? (incentives as Maybe<OfferIncentive>[]) : undefined;
}

/** An offer that gives no product, only money off the whole order. */
export const isDiscountLoyaltyOffer = (offer: Maybe<object>): boolean =>
  getIncentives(offer)?.every(isOfferDiscount) ?? false;

/** Whether the offer gives what only an offer can give, no product of the menu. */
export const incentiveIsOfferBenefit = (offer: Maybe<object>): boolean =>
  getIncentives(offer)?.every(
    (incentive) =>
      isOfferDiscount(incentive) ||
      (incentive?.isOfferBenefit === true && (isCombo(incentive) || isPicker(incentive))),
  ) ?? false;

interface Stackable {
  isStackable?: boolean | null;
}

/** Whether an offer may join those of a list, whose elements hold their offers as `getOffer` says. */
export const getCanStackOfferCheck =
  <T>(getOffer: (element: T) => Maybe<Stackable>) =>
  (offer: Stackable, list: Maybe<readonly T[]>): boolean =>
    Boolean(offer.isStackable) ||
    (list ?? []).every((element) => {
      const held = getOffer(element);
      return !held || Boolean(held.isStackable);
    });

/** All offers, also those in groups, by their ids at the loyalty engine. */
export function getCmsOffersMapByLoyaltyId(
  documents: Maybe<readonly OfferDocument[]>,
): Record<string, LoyaltyOffer> {
  const offers = (documents ?? []).flatMap((document) =>
    isSanityOfferGroup(document) ? (document.offers ?? []) : [document],
  );
  const byId: Record<string, LoyaltyOffer> = {};
  for (const offer of offers) {
    if (isSanityOffer(offer) && offer.loyaltyEngineId) byId[offer.loyaltyEngineId] = offer;
  }
  return byId;
}

/** The offers that stand for themselves, by the ids of their content. */
export const getCmsOffersMapByCmsId = (
  documents: Maybe<readonly OfferDocument[]>,
): Record<string, LoyaltyOffer> =>
  Object.fromEntries(
    (documents ?? [])
      .filter((document) => isSanityOffer(document))
      .filter(({ _id }) => _id)
      .map((offer) => [offer._id, offer]),
  );

export function findRewardInAppliedRewards(
  appliedRewards: Maybe<readonly AppliedRewardEntry[]>,
  rewardId: Maybe<string>,
  limitPerOrder?: number | null,
): { appliedReward?: AppliedRewardEntry; limitPerOrderMet: boolean } {
  const appliedReward = appliedRewards?.find((entry) => entry.rewardId === rewardId);
  const timesLeft = (limitPerOrder || Infinity) - (appliedReward?.timesApplied ?? 0);
  return { appliedReward, limitPerOrderMet: timesLeft <= 0 };
}

/** Newer copies take the places of the held ones; what is new follows. */
export function upsertSanityOfferLists<T extends { _id: string }>(
  held: readonly T[],
  incoming: readonly T[],
): T[] {
  const newest = new Map(incoming.map((document) => [document._id, document]));
  const heldIds = new Set(held.map(({ _id }) => _id));
  return [
    ...held.map((document) => newest.get(document._id) ?? document),
    ...incoming.filter(({ _id }) => !heldIds.has(_id)),
  ];
}
