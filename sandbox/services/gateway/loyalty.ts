/*
 * Answers the loyalty queries and mutations: the member's profile, incentives, quests, promotion
 * codes, the payment setting, notifications and the partner link. Resolvers find the guest from
 * the call, where one is needed, and read or change that guest's record directly, so a later query
 * on the same memory sees the change. The promotion code fields all lead to one function and
 * differ in how they find the guest and whether the code is used up. Used codes are kept in the
 * shared memory, not on the guest.
 */
import { monthlyQuests, offers, profileQuest, promotionCodes, quests } from '../../brand/loyalty';
import { userPoolOf } from '../identity/user-pool';

import { badgesOf, enrol, presentQuest } from './achievements';
import { guestOf, loyaltyGuestOf, type Call } from './context';
import type { Guest } from './guest';
import { offerItemsFor, offersFor, rewardsFor, type IncentiveInput } from './incentives';
import { offerIdOf } from './loyalty-rules';
import { refuse } from './refuse';

interface Where<Input> {
  where?: Input | null;
}

/** The twelve digits that a till takes in place of a code. */
const swipeCardOf = ({ user }: Guest) =>
  String(Number.parseInt(user.id.slice(0, 8), 16)).padStart(12, '6');

/**
 * Lists such as offers and quests are left as functions, so they are worked out when called, from
 * their own arguments and the guest as it is then.
 */
function presentUser(guest: Guest) {
  const { promotion } = guest;
  const bestPromotion = { id: promotion.id, sanityId: promotion.contentId };
  // The pause counts as active as long as a time is set; it isn't compared with the clock here.
  const pause = (availableAfter: string | null) => ({
    availableAfter,
    isCooldownActive: Boolean(availableAfter),
  });
  const expiring = guest.expiringPoints;
  return {
    id: guest.loyaltyId,
    name: guest.details.name,
    points: guest.points,
    metadata: [],
    bestPromotion,
    pointsExpiryDateKey: expiring?.expirationDate ?? null,
    offerRedemptionAvailability: pause(guest.offersAvailableAfter),
    rewardRedemptionAvailability: pause(guest.rewardsAvailableAfter),
    secondaryIdentifiers: [
      { identifier: swipeCardOf(guest), identifierType: 'LOYALTY12DIGITSWIPECARD' },
      { identifier: guest.details.phoneNumber, identifierType: 'PHONENUMBER' },
    ].filter(({ identifier }) => identifier),
    expirationBuckets: expiring ? [expiring] : [],
    idPay: guest.idPay,
    partnerUserData: guest.partner ? [guest.partner] : [],
    transactions: () => guest.transactions.filter(({ channel }) => channel !== 'ORDERLESS'),
    rewards: ({ where }: Where<IncentiveInput>) => rewardsFor(where, guest),
    offers: ({ where }: Where<IncentiveInput>) => offersFor(where, guest),
    offerItems: ({ where }: Where<IncentiveInput>) => offerItemsFor(where, guest),
    promotions: [bestPromotion],
    quests: ({ where }: Where<{ activeOrEligible?: boolean | null }>, { memory }: Call) =>
      [monthlyQuests[memory.monthlyQuest], profileQuest]
        .map((quest) => presentQuest(quest, guest))
        .filter(({ status }) => !where?.activeOrEligible || status !== 'NOT_COMPLETED'),
    badges: ({ where }: Where<{ fetchAll?: boolean | null }>) =>
      badgesOf(guest, Boolean(where?.fetchAll)),
    // Without wasRead both kinds come back; false gives only the unread, which is why null is
    // tested and not falsiness.
    notifications: ({ where }: Where<{ wasRead?: boolean | null }>) =>
      guest.notifications
        .map((one) => ({ ...one, wasRead: Boolean(one.readAt) }))
        .filter((one) => where?.wasRead == null || one.wasRead === where.wasRead),
  };
}

/** A promotion code brings one offer to one guest, once. */
function redeem(call: Call, guest: Guest, code: string, isForGood: boolean) {
  // The lookup ignores case and outer spaces, so the keys of promotionCodes must be in capitals.
  // The answer still carries the code as it was typed.
  const name = code.trim().toUpperCase();
  const promotion = promotionCodes[name];
  // The key joins guest and code, so one guest's use doesn't block another's.
  const used = `${guest.loyaltyId}:${name}`;
  // The first reason that fits wins: an unknown code, then a reason fixed in the promotion itself,
  // then an earlier use by this guest.
  const reason = !promotion
    ? 'INVALID_CODE'
    : 'reason' in promotion
      ? promotion.reason
      : call.memory.usedCodes.has(used)
        ? 'REDEEMED_CODE'
        : null;
  const offer =
    !reason && promotion && 'offer' in promotion
      ? offers.find(({ id }) => id === promotion.offer)
      : undefined;
  // Only a redemption changes anything, so a code can be validated repeatedly. The mark and the
  // offer go in together: the next attempt gets REDEEMED_CODE, finds no offer and adds none.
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
    personalizedOfferId: offer ? offerIdOf(offer) : null,
    offerId: offer?.contentId ?? null,
  };
}

/** The partner's authorisation codes that can't be linked, and why. */
const REFUSED_PARTNERS: Record<string, string> = {
  'wrong-tier': 'WRONG_TIER',
  'already-linked': 'PARTNER_USER_ALREADY_LINKED',
};
/** Whose the partner's account is, as far as we know them. */
const PARTNER_EMAILS: Record<string, string> = {
  'existing-member': 'guest@velkaro.example',
  'already-linked': 'guest@velkaro.example',
};

interface CodeInput {
  input: { code: string; loyaltyId: string; shouldRedeem?: boolean | null };
}

export const loyaltyFields = {
  loyaltyUserV2: ({ loyaltyId }: { loyaltyId: string }, call: Call) =>
    presentUser(loyaltyGuestOf(call, loyaltyId)),
  loyaltyRewardsV2: (
    { loyaltyId, where }: { loyaltyId?: string | null } & Where<IncentiveInput>,
    call: Call,
  ) => rewardsFor(where, loyaltyId ? loyaltyGuestOf(call, loyaltyId) : undefined),
  // This field takes its filter either under where or as plain arguments; where wins if both are
  // given.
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
    // Enrolling comes first so that the answer shows the quest as it stands afterwards.
    enrol(guest, quest);
    return presentQuest(quest, guest);
  },

  // Validating redeems too when shouldRedeem is true; missing or null only checks.
  loyaltyValidatePromotionCode: ({ input }: CodeInput, call: Call) =>
    redeem(call, loyaltyGuestOf(call, input.loyaltyId), input.code, Boolean(input.shouldRedeem)),
  loyaltyRedeemPromotionCode: ({ input }: CodeInput, call: Call) =>
    redeem(call, loyaltyGuestOf(call, input.loyaltyId), input.code, true),
  loyaltyValidatePromoCode: ({ input }: CodeInput, call: Call) =>
    redeem(call, loyaltyGuestOf(call, input.loyaltyId), input.code, Boolean(input.shouldRedeem)),
  validatePromoCode: (
    {
      code,
      cognitoId,
      shouldRedeem,
    }: { code: string; cognitoId: string; shouldRedeem?: boolean | null },
    call: Call,
  ) => redeem(call, guestOf(call, cognitoId), code, Boolean(shouldRedeem)),
  redeemPromoCode: ({ code, cognitoId }: { code: string; cognitoId: string }, call: Call) =>
    redeem(call, guestOf(call, cognitoId), code, true),

  // The stored payment method must be one of the guest's accounts. The check runs before the
  // assignment, so a refusal leaves the old setting as it was, while leaving the method out clears
  // the one stored before.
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
    const { enabled, storedPaymentMethodId = null } = idAndPayInput;
    if (storedPaymentMethodId && !guest.findAccount(storedPaymentMethodId)) {
      throw refuse('ACCOUNT_NOT_FOUND');
    }
    guest.idPay = { enabled, storedPaymentMethodId };
    return guest.idPay;
  },

  loyaltyMarkNotificationsAsRead({ input }: { input: { ids: string[] } }, call: Call) {
    for (const one of guestOf(call).notifications) {
      // The first reading time stays when a notification is marked again, and ids that aren't this
      // guest's are passed over.
      if (input.ids.includes(one.id)) one.readAt ??= call.memory.iso();
    }
    return true;
  },

  /** The partner also sends people here who have no account with us, or aren't signed in. */
  loyaltyGetMarquellEligibility(
    { input }: { input: { authz: string; loyaltyId?: string | null } },
    call: Call,
  ) {
    const guest = input.loyaltyId ? loyaltyGuestOf(call, input.loyaltyId) : undefined;
    // An existing link on the guest outweighs what the authorisation code says.
    const notEligibleReason = guest?.partner
      ? 'LOYALTY_ID_ALREADY_LINKED'
      : (REFUSED_PARTNERS[input.authz] ?? null);
    // A known guest's own address comes first, then the one tied to the code, then a stranger's.
    // Whether the user pool knows it decides isExistingUser.
    const email = guest?.user.email ?? PARTNER_EMAILS[input.authz] ?? 'friend@velkaro.example';
    const member = userPoolOf(call.memory.world).findUser(email);
    // The ending covers both LOYALTY_ID_ALREADY_LINKED and PARTNER_USER_ALREADY_LINKED but not
    // WRONG_TIER, so linkedAccountEmail stays null for a wrong tier.
    const isLinked = notEligibleReason?.endsWith('ALREADY_LINKED');
    // Tokens are built from the code, so abc gives access-abc, and a refusal gives null for each.
    const tokenOf = (kind: string) => (notEligibleReason ? null : `${kind}-${input.authz}`);
    return {
      firstName: member?.attributes.name?.split(' ')[0] ?? 'Alex',
      lastName: '',
      email,
      virtualCustomerId: tokenOf('partner'),
      eligible: !notEligibleReason,
      accessToken: tokenOf('access'),
      refreshToken: tokenOf('refresh'),
      notEligibleReason,
      isExistingUser: Boolean(member),
      linkedAccountEmail: isLinked ? email : null,
    };
  },
  loyaltyGetMarquellPartnerCodeByLoyaltyId: ({ loyaltyId }: { loyaltyId: string }, call: Call) => ({
    code: `M-${loyaltyGuestOf(call, loyaltyId).user.id.slice(0, 8)}`,
    loyaltyId,
  }),
  loyaltyLinkMarquellAccount({ input }: { input: { loyaltyId: string } }, call: Call) {
    const guest = loyaltyGuestOf(call, input.loyaltyId);
    // A second link is answered, not thrown, and the first one stays untouched.
    if (guest.partner) return { success: false, failureReason: 'LOYALTY_ID_ALREADY_LINKED' };
    const at = call.memory.iso();
    const partnerUserId = `partner-${guest.user.id}`;
    guest.linkPartner({
      id: `link-${guest.user.id}`,
      name: guest.details.name,
      partner: 'MARQUELL',
      partnerData: { status: 'active', userState: 'paid' },
      partnerUserId,
      status: 'ACTIVE',
      createdAt: at,
      updatedAt: at,
    });
    return {
      loyaltyId: guest.loyaltyId,
      virtualCustomerId: partnerUserId,
      success: true,
      failureReason: null,
    };
  },
};
