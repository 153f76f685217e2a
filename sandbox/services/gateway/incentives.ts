/*
 * Rewards and offers from the brand's data are turned into the answers the app reads, each with
 * the list of rules it breaks for this guest and this moment. `rewardsFor` works out points and
 * limits here, while `offersFor` leaves the verdict on each offer to the loyalty rules.
 * `offerItemsFor` builds on `offersFor` and folds grouped offers together. Nothing is stored or
 * changed, and a missing guest counts as one with 0 points and no personal offers.
 */
import {
  offerGroups,
  offers,
  promotionCodes,
  rewards,
  type Offer,
  type Reward,
} from '../../brand/loyalty';

import type { Guest } from './guest';
import {
  coolingErrors,
  errorsOf,
  offerIdOf,
  ruleError,
  serviceModesOf,
  type Moment,
} from './loyalty-rules';

export interface IncentiveInput extends Moment {
  ids?: string[] | null;
  rewardIds?: string[] | null;
  omitInvalids?: boolean | null;
  includeOfferGroups?: boolean | null;
  redemptionTypes?: string[] | null;
  ignorePointBalance?: boolean | null;
}
type Where = IncentiveInput | null | undefined;

const DAY_MS = 86_400_000;

function errorsOfReward({ id, points, limitPerOrder }: Reward, where: Where, guest?: Guest) {
  // This counts entries with the reward's id. At 0 neither the balance nor the limit can raise an
  // error, so a reward that is merely too dear is reported as locked instead.
  const applied = where?.appliedIncentives?.filter((one) => one.id === id).length ?? 0;
  const balance = guest?.points ?? 0;
  return [
    ...(applied && balance < points && !where?.ignorePointBalance
      ? [ruleError('insufficient-point-balance', balance, points)]
      : []),
    ...(applied > limitPerOrder
      ? [ruleError('exceeds-limit-per-order', applied, limitPerOrder)]
      : []),
    ...(guest ? coolingErrors(guest.rewardsAvailableAfter, guest.time) : []),
  ];
}

/**
 * Being locked is not an error in itself, so `omitInvalids` checks it separately and drops locked
 * rewards unless the point balance is to be ignored.
 */
export function rewardsFor(where: Where, guest?: Guest) {
  const { rewardIds, omitInvalids, ignorePointBalance } = where ?? {};
  const points = guest?.points ?? 0;
  return rewards
    .filter(({ id }) => !rewardIds || rewardIds.includes(id))
    .map((reward) => {
      // With 200 points and a reward of 250, 50 are missing and the percentage is 80. Rounding
      // down keeps 249 of 250 at 99, so 100 appears only once the reward is unlocked.
      const missing = Math.max(0, reward.points - points);
      return {
        id: reward.id,
        // The cart knows by it which line the reward can pay for.
        rewardBenefitId: reward.product,
        name: reward.name.en,
        pointCost: reward.points,
        sanityId: reward.contentId,
        locked: missing > 0,
        redemptionPercentage: Math.min(100, Math.floor((points / reward.points) * 100)),
        limitPerOrder: reward.limitPerOrder,
        remainingPointsNeededForRedemption: missing,
        type: 'GLOBAL',
        errors: errorsOfReward(reward, where, guest),
      };
    })
    .filter(
      ({ locked, errors }) =>
        !omitInvalids || (errors.length === 0 && (!locked || ignorePointBalance)),
    );
}

const isFromCode = ({ id }: Offer): boolean =>
  Object.values(promotionCodes).some((code) => 'offer' in code && code.offer === id);

function presentOffer(offer: Offer, moment: Moment, guest?: Guest) {
  const { isPersonalized, endsInDays } = offer;
  // The days run from the guest's own start, so the same offer can end at different times for two
  // guests, and without a guest it has no end date.
  const ends = guest && endsInDays ? new Date(guest.since + endsInDays * DAY_MS) : null;
  return {
    __typename: 'LoyaltyOffer',
    id: offerIdOf(offer),
    benefits: [{ __typename: 'LoyaltyBenefitReference', type: 'REFERENCE', value: offer.id }],
    configId: offer.id,
    errors: errorsOf(offer, moment, guest),
    isStackable: Boolean(offer.isStackable),
    metadata: isFromCode(offer) ? [{ key: 'source', value: 'PROMOTION_CODE' }] : [],
    loyaltyId: isPersonalized ? (guest?.loyaltyId ?? null) : null,
    redemptionType: 'STANDARD',
    sanityId: offer.contentId,
    serviceModes: serviceModesOf(offer),
    templateId: offer.template ?? null,
    type: isPersonalized ? 'PERSONALIZED' : 'GLOBAL',
    endDate: ends?.toISOString() ?? null,
  };
}

export function offersFor(where: Where, guest?: Guest) {
  const { ids, redemptionTypes, omitInvalids } = where ?? {};
  // Every offer is presented as STANDARD, so a list of types without it can match nothing. No list
  // at all lets everything through.
  if (redemptionTypes && !redemptionTypes.includes('STANDARD')) return [];
  return offers
    .filter((offer) => !offer.isPersonalized || guest?.personalOffers.includes(offer.id))
    .filter((offer) => !ids || ids.includes(offer.id) || ids.includes(offerIdOf(offer)))
    .map((offer) => presentOffer(offer, where ?? {}, guest))
    .filter(({ errors }) => !(omitInvalids && errors.length > 0));
}

/** Offers with the groups in the place of their members. */
export function offerItemsFor(where: Where, guest?: Guest) {
  const found = offersFor(where, guest);
  // A caller that asks for certain ids gets the offers themselves, even if it also wants groups.
  if (!where?.includeOfferGroups || where.ids) return found;
  // Members are matched by the id that `offerIdOf` gave the presented offer, not by `configId`.
  const grouped = new Set(offerGroups.flatMap((group) => group.offers));
  const groups = offerGroups.map((group) => ({
    __typename: 'LoyaltyOfferGroup',
    id: group.id,
    cmsId: group.contentId,
    canOnlyChooseOne: true,
    offers: found.filter(({ id }) => group.offers.includes(id)),
  }));
  // A group whose members were all filtered out is dropped, and an offer in a group doesn't appear
  // a second time on its own.
  return [
    ...groups.filter((group) => group.offers.length > 0),
    ...found.filter(({ id }) => !grouped.has(id)),
  ];
}
