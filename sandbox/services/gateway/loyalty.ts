import {
  badges,
  offerGroups,
  offers,
  promotionCodes,
  quests,
  rewards,
  type Offer,
} from '../../brand/loyalty';
import { pictureAsset } from '../../brand/pictures';

import { guestOf, loyaltyGuestOf, type Call } from './context';
import type { Guest } from './guest';
import { errorsOf, type Moment } from './loyalty-rules';
import { refuse } from './refuse';

interface IncentiveInput extends Moment {
  ids?: string[] | null;
  rewardIds?: string[] | null;
  omitInvalids?: boolean | null;
  includeOfferGroups?: boolean | null;
  redemptionTypes?: string[] | null;
  ignorePointBalance?: boolean | null;
}
interface Where<Input> {
  where?: Input | null;
}

const YEAR_MS = 365 * 86_400_000;
const BREAKFAST_DAYS_MS = 14 * 86_400_000;

const presentReward = (points: number) => (reward: (typeof rewards)[number]) => {
  const missing = Math.max(0, reward.points - points);
  return {
    id: reward.id,
    rewardBenefitId: reward.benefitId,
    name: reward.name.en,
    pointCost: reward.points,
    sanityId: reward.contentId,
    locked: missing > 0,
    redemptionPercentage: Math.min(100, Math.floor((points / reward.points) * 100)),
    limitPerOrder: 1,
    remainingPointsNeededForRedemption: missing,
    type: 'GLOBAL',
    errors: [],
  };
};

function rewardsFor(points: number, where: IncentiveInput | null | undefined) {
  return rewards
    .filter(({ id }) => !where?.rewardIds || where.rewardIds.includes(id))
    .map(presentReward(points))
    .filter(({ locked }) => !(where?.omitInvalids && locked && !where.ignorePointBalance));
}

const personalId = (offer: Offer) => `personal-${offer.id}`;

function presentOffer(offer: Offer, moment: Moment, guest?: Guest) {
  return {
    __typename: 'LoyaltyOffer',
    id: offer.isPersonalized ? personalId(offer) : offer.id,
    benefits: [{ __typename: 'LoyaltyBenefitReference', type: 'REFERENCE', value: offer.id }],
    configId: offer.id,
    errors: errorsOf(offer, moment, guest),
    isStackable: false,
    metadata: [],
    loyaltyId: offer.isPersonalized ? (guest?.loyaltyId ?? null) : null,
    redemptionType: 'STANDARD',
    sanityId: offer.contentId,
    serviceModes: offer.isDeliveryOnly ? ['DELIVERY'] : [],
    templateId: null,
    type: offer.isPersonalized ? 'PERSONALIZED' : 'GLOBAL',
    endDate: null,
  };
}

function offersFor(where: IncentiveInput | null | undefined, guest?: Guest) {
  const { ids, redemptionTypes, omitInvalids } = where ?? {};
  if (redemptionTypes && !redemptionTypes.includes('STANDARD')) return [];
  return offers
    .filter((offer) => !offer.isPersonalized || guest?.personalOffers.includes(offer.id))
    .filter((offer) => !ids || ids.includes(offer.id) || ids.includes(personalId(offer)))
    .map((offer) => presentOffer(offer, where ?? {}, guest))
    .filter(({ errors }) => !(omitInvalids && errors.length > 0));
}

/** Offers with the groups in the place of their members. */
function offerItemsFor(where: IncentiveInput | null | undefined, guest?: Guest) {
  const found = offersFor(where, guest);
  if (!where?.includeOfferGroups || where.ids) return found;
  const grouped = new Set(offerGroups.flatMap((group) => group.offers));
  const groups = offerGroups.map((group) => ({
    __typename: 'LoyaltyOfferGroup',
    id: group.id,
    cmsId: group.contentId,
    canOnlyChooseOne: true,
    offers: found.filter(({ id }) => group.offers.includes(id)),
  }));
  return [
    ...groups.filter((group) => group.offers.length > 0),
    ...found.filter(({ id }) => !grouped.has(id)),
  ];
}

function presentQuest(quest: (typeof quests)[number], guest: Guest) {
  const { time, details } = guest;
  const isForProfile = quest.cmsType === 'USER_JOURNEY';
  const status = isForProfile ? 'ACTIVATED' : (guest.quests.get(quest.id) ?? 'NOT_ENROLLED');
  const ordered = new Set(guest.orders.flatMap(({ lines }) => lines.map((line) => line.sanityId)));
  const steps = quest.steps.map((step) => {
    const isDone =
      'field' in step
        ? Boolean(details[step.field])
        : status !== 'NOT_ENROLLED' && step.products.some((id) => ordered.has(id));
    return {
      id: step.id,
      status: isDone ? 'COMPLETED' : 'NOT_COMPLETED',
      cartRequirements:
        'products' in step ? [step.products.map((id) => ({ id, quantity: 1 }))] : [],
      field: 'field' in step ? step.field : null,
      bonusPoints: step.points,
    };
  });
  const isComplete = steps.every((step) => step.status === 'COMPLETED');
  return {
    id: quest.id,
    type: 'GLOBAL',
    bonusPoints: quest.bonusPoints,
    startDate: time.iso(-BREAKFAST_DAYS_MS),
    endDate: time.iso(BREAKFAST_DAYS_MS),
    sanityId: quest.contentId,
    externalIdentifiers: [],
    lastCompletion: isComplete
      ? { benefitId: null, completedAt: time.iso(), redeemed: true }
      : null,
    incentiveType: 'BONUS_POINTS',
    status: isComplete ? 'COMPLETED' : status,
    steps,
    cmsType: quest.cmsType,
    moreInfo: null,
  };
}

const rich = (text: string) => [
  { _type: 'block', style: 'normal', children: [{ _type: 'span', text, marks: [] }], markDefs: [] },
];

function badgesOf(guest: Guest, fetchAll: boolean) {
  const earned = guest.orders.map((order) => order.createdAt);
  return badges
    .map(({ id, name, description, link }, at) => ({
      id,
      name,
      ctaText: { en: 'See more', fr: 'En savoir plus' },
      ctaLink: { en: link, fr: link },
      description: { en: rich(description.en), fr: rich(description.fr) },
      shortDescription: { en: rich(description.en), fr: rich(description.fr) },
      earnedAt: at === 0 ? (earned.at(-1) ?? null) : (earned[9] ?? null),
      image: {
        en: { imageUrl: pictureAsset('heart'), imageAlt: name.en },
        fr: { imageUrl: pictureAsset('heart'), imageAlt: name.fr },
      },
      lottie: null,
    }))
    .filter(({ earnedAt }) => fetchAll || earnedAt);
}

/** A guest hears once of each badge and each finished quest. */
function notificationsOf(guest: Guest, wasRead: boolean | null | undefined) {
  const news = [
    ...badgesOf(guest, false).map(({ id }) => ({ id, kind: 'BADGE' })),
    ...quests
      .map((quest) => presentQuest(quest, guest))
      .filter(({ status }) => status === 'COMPLETED')
      .map(({ id }) => ({ id, kind: 'QUEST' })),
  ];
  return news
    .map(({ id, kind }) => ({
      id: `notification-${id}`,
      notificationType: `${kind}_EARNED`,
      entityId: id,
      incentiveType: kind,
      readAt: guest.readNotifications.has(`notification-${id}`) ? guest.time.iso() : null,
      wasRead: guest.readNotifications.has(`notification-${id}`),
      metadata: {},
    }))
    .filter((one) => wasRead == null || one.wasRead === wasRead);
}

function presentUser(guest: Guest) {
  const { time, cooldownUntil } = guest;
  const cooldown = { availableAfter: cooldownUntil, isCooldownActive: Boolean(cooldownUntil) };
  return {
    id: guest.loyaltyId,
    name: guest.details.name,
    points: guest.points,
    metadata: [],
    bestPromotion: null,
    pointsExpiryDateKey: time.iso(YEAR_MS),
    offerRedemptionAvailability: cooldown,
    rewardRedemptionAvailability: cooldown,
    secondaryIdentifiers: guest.details.phoneNumber
      ? [{ identifier: guest.details.phoneNumber, identifierType: 'PHONENUMBER' }]
      : [],
    expirationBuckets: guest.points
      ? [{ expirationDate: time.iso(YEAR_MS), pointsToExpire: guest.points }]
      : [],
    idPay: guest.idPay,
    partnerUserData: guest.partner ? [guest.partner] : [],
    transactions: () => guest.transactions.filter(({ channel }) => channel !== 'ORDERLESS'),
    rewards: ({ where }: Where<IncentiveInput>) => rewardsFor(guest.points, where),
    offers: ({ where }: Where<IncentiveInput>) => offersFor(where, guest),
    offerItems: ({ where }: Where<IncentiveInput>) => offerItemsFor(where, guest),
    promotions: [],
    quests: () => quests.map((quest) => presentQuest(quest, guest)),
    badges: ({ where }: Where<{ fetchAll?: boolean | null }>) =>
      badgesOf(guest, Boolean(where?.fetchAll)),
    notifications: ({ where }: Where<{ wasRead?: boolean | null }>) =>
      notificationsOf(guest, where?.wasRead),
  };
}

/** A promotion code brings one offer to one guest, once. */
function redeem(call: Call, guest: Guest, code: string, isForGood: boolean) {
  const name = code.trim().toUpperCase();
  const promotion = promotionCodes[name];
  const used = `${guest.loyaltyId}:${name}`;
  const reason = !promotion
    ? 'INVALID_CODE'
    : 'reason' in promotion
      ? promotion.reason
      : call.memory.usedCodes.has(used)
        ? 'ALREADY_REDEEMED'
        : null;
  const offer =
    !reason && promotion && 'offer' in promotion
      ? offers.find(({ id }) => id === promotion.offer)
      : undefined;
  if (offer && isForGood) {
    call.memory.usedCodes.add(used);
    guest.personalOffers.push(offer.id);
  }
  return {
    code,
    reason,
    message: reason,
    isValid: Boolean(offer),
    isRedeemed: Boolean(offer && isForGood),
    shouldRedeem: isForGood,
    configId: offer?.id ?? null,
    personalizedOfferId: offer ? personalId(offer) : null,
    offerId: offer?.contentId ?? null,
  };
}

interface CodeInput {
  input: { code: string; loyaltyId: string; shouldRedeem?: boolean | null };
}

export const loyaltyFields = {
  loyaltyUserV2: ({ loyaltyId }: { loyaltyId: string }, call: Call) =>
    presentUser(loyaltyGuestOf(call, loyaltyId)),
  loyaltyRewardsV2: (
    { loyaltyId, where }: { loyaltyId?: string | null } & Where<IncentiveInput>,
    call: Call,
  ) => rewardsFor(loyaltyId ? loyaltyGuestOf(call, loyaltyId).points : 0, where),
  loyaltyOffersV2: (
    {
      loyaltyId,
      where,
      ...plain
    }: { loyaltyId?: string | null } & Where<IncentiveInput> & IncentiveInput,
    call: Call,
  ) => offersFor(where ?? plain, loyaltyId ? loyaltyGuestOf(call, loyaltyId) : undefined),
  loyaltyOfferItems: (
    { loyaltyId, where }: { loyaltyId?: string | null } & Where<IncentiveInput>,
    call: Call,
  ) => offerItemsFor(where, loyaltyId ? loyaltyGuestOf(call, loyaltyId) : undefined),

  loyaltyActivateQuest({ questId, loyaltyId }: { questId: string; loyaltyId: string }, call: Call) {
    const guest = loyaltyGuestOf(call, loyaltyId);
    const quest = quests.find(({ id }) => id === questId);
    if (!quest) throw refuse('QUEST_NOT_FOUND');
    guest.quests.set(questId, 'ACTIVATED');
    return presentQuest(quest, guest);
  },

  loyaltyValidatePromotionCode: ({ input }: CodeInput, call: Call) =>
    redeem(call, loyaltyGuestOf(call, input.loyaltyId), input.code, Boolean(input.shouldRedeem)),
  loyaltyRedeemPromotionCode: ({ input }: CodeInput, call: Call) =>
    redeem(call, loyaltyGuestOf(call, input.loyaltyId), input.code, true),
  loyaltyValidatePromoCode: ({ input }: CodeInput, call: Call) =>
    redeem(call, loyaltyGuestOf(call, input.loyaltyId), input.code, Boolean(input.shouldRedeem)),
  validatePromoCode: (
    { code, shouldRedeem }: { code: string; shouldRedeem?: boolean | null },
    call: Call,
  ) => redeem(call, guestOf(call), code, Boolean(shouldRedeem)),
  redeemPromoCode: ({ code }: { code: string }, call: Call) =>
    redeem(call, guestOf(call), code, true),

  loyaltyUpdateIdAndPay(
    {
      idAndPayInput,
      loyaltyId,
    }: {
      idAndPayInput: { enabled: boolean; storedPaymentMethodId?: string | null };
      loyaltyId: string;
    },
    call: Call,
  ) {
    const guest = loyaltyGuestOf(call, loyaltyId);
    guest.idPay = {
      enabled: idAndPayInput.enabled,
      storedPaymentMethodId: idAndPayInput.storedPaymentMethodId ?? null,
    };
    return guest.idPay;
  },

  loyaltyMarkNotificationsAsRead({ input }: { input: { ids: string[] } }, call: Call) {
    const { readNotifications } = guestOf(call);
    for (const id of input.ids) readNotifications.add(id);
    return true;
  },

  loyaltyGetMarquellEligibility({ input }: { input: { authz: string } }, call: Call) {
    const { details, user, partner } = guestOf(call);
    const isEligible = input.authz !== 'not-eligible';
    return {
      firstName: details.name,
      lastName: '',
      email: user.email,
      virtualCustomerId: isEligible ? `partner-${user.id}` : null,
      eligible: isEligible,
      accessToken: isEligible ? `access-${user.id}` : null,
      refreshToken: isEligible ? `refresh-${user.id}` : null,
      notEligibleReason: isEligible ? null : 'NO_MEMBERSHIP',
      isExistingUser: Boolean(partner),
      linkedAccountEmail: partner ? user.email : null,
    };
  },
  loyaltyGetMarquellPartnerCodeByLoyaltyId: ({ loyaltyId }: { loyaltyId: string }, call: Call) => ({
    code: `M-${loyaltyGuestOf(call, loyaltyId).user.id.slice(0, 8)}`,
    loyaltyId,
  }),
  loyaltyLinkMarquellAccount({ input }: { input: { loyaltyId: string } }, call: Call) {
    const guest = loyaltyGuestOf(call, input.loyaltyId);
    const at = call.memory.iso();
    const partnerUserId = `partner-${guest.user.id}`;
    guest.partner = {
      id: `link-${guest.user.id}`,
      name: guest.details.name,
      partner: 'MARQUELL',
      partnerData: { status: 'active', userState: 'paid' },
      partnerUserId,
      status: 'ACTIVE',
      createdAt: at,
      updatedAt: at,
    };
    return {
      loyaltyId: guest.loyaltyId,
      virtualCustomerId: partnerUserId,
      success: true,
      failureReason: null,
    };
  },
};
