/*
 * Keeps a guest's progress through quests and badges, with the news and offers that follow from
 * it. Progress lives in guest.quests under the quest's id, as a set of step ids and a completion
 * time. enrol must make that entry before orders or profile changes count; advanceQuests then
 * fills it step by step, while completeQuest does it in one go, and both end in finish.
 * presentQuest and badgesOf only read this state and shape it for an answer.
 */
import { badges, offers, quests, rewards, type Quest } from '../../brand/loyalty';
import { pictureAsset } from '../../brand/pictures';

import { allLines, plainId } from './cart';
import type { Guest } from './guest';
import { offerIdOf } from './loyalty-rules';
import type { Line } from './records';

const QUEST_MS = 14 * 86_400_000;

const isOver = (guest: Guest): boolean => guest.time.now().getTime() > guest.since + QUEST_MS;

/**
 * The id holds no time or counter, so the same event for the same quest, badge or step gives the
 * same id. Empty parts are dropped: a badge b1 gives notification-b1-BADGE_EARNED.
 */
function tell(guest: Guest, kind: 'BADGE' | 'QUEST', type: string, entityId: string, stepId = '') {
  guest.notifications.push({
    id: ['notification', entityId, type, stepId].filter(Boolean).join('-'),
    notificationType: type,
    entityId,
    incentiveType: kind,
    metadata: stepId ? { stepId } : {},
    readAt: null,
  });
}

/** What the profile and the guest's consents tell already. */
function isKnown({ details, consents }: Guest, field: string): boolean {
  // The entries after the spread win over details, so email and pushNotification stand for the
  // marketing consents here, not for what the profile holds.
  const fields: Record<string, unknown> = {
    ...details,
    zipCode: details.zipcode,
    email: consents.marketingEmail,
    pushNotification: consents.marketingPush,
  };
  return Boolean(fields[field]);
}

/** What it brings is the guest's from then on. */
function finish(guest: Guest, { id, offer }: Quest): void {
  // The entry must exist already, so callers enrol the guest first.
  guest.quests.get(id)!.completedAt = guest.time.iso();
  // completeQuest can lead here again for a finished quest; the check keeps the offer from being
  // listed twice.
  if (offer && !guest.personalOffers.includes(offer)) guest.personalOffers.push(offer);
  tell(guest, 'QUEST', 'CHALLENGE_COMPLETED', id);
}

/** From then on orders count for it. What the profile has already earns nothing any more. */
export function enrol(guest: Guest, quest: Quest): void {
  if (guest.quests.has(quest.id)) return;
  const known = quest.steps.filter((step) => 'field' in step && isKnown(guest, step.field));
  // When all steps are known already, the quest starts out completed without passing through
  // finish: it brings no offer, points or completion notice, and advanceQuests skips it.
  guest.quests.set(quest.id, {
    steps: new Set(known.map(({ id }) => id)),
    completedAt: known.length === quest.steps.length ? guest.time.iso() : null,
  });
  // Nobody is told of the quest that everybody has.
  if (quest.cmsType !== 'USER_JOURNEY') tell(guest, 'QUEST', 'CHALLENGED_ACTIVATED', quest.id);
}

/** After an order or a change of the profile: the steps done, their points and the news of them. */
export function advanceQuests(guest: Guest, lines: readonly Line[] = []): void {
  // Ids are taken at every depth, so a product inside a meal counts like one ordered alone;
  // quantities do not matter.
  const bought = new Set(allLines(lines).map(({ sanityId }) => plainId(sanityId)));
  for (const quest of quests) {
    const progress = guest.quests.get(quest.id);
    if (!progress || progress.completedAt || isOver(guest)) continue;
    for (const step of quest.steps) {
      const isDone =
        'field' in step ? isKnown(guest, step.field) : step.products.some((id) => bought.has(id));
      // Passing over a step in the set keeps its points from being booked again with the next
      // order.
      if (!isDone || progress.steps.has(step.id)) continue;
      progress.steps.add(step.id);
      if (step.points) guest.book({ channel: 'QUEST', bonusPointsEarned: step.points });
      tell(guest, 'QUEST', 'CHALLENGE_STEP_COMPLETED', quest.id, step.id);
    }
    if (progress.steps.size === quest.steps.length) finish(guest, quest);
  }
}

/** The profile's own quest runs from the first day; badges of earlier orders are still news. */
export function startAchievements(guest: Guest): void {
  for (const quest of quests) if (quest.cmsType === 'USER_JOURNEY') enrol(guest, quest);
  for (let orders = 1; orders <= guest.placedOrders().length; orders += 1) {
    awardBadges(guest, orders);
  }
}

/**
 * The match is exact: a badge for 3 orders is told only when this is called with 3, so a caller
 * must not skip a count.
 */
export function awardBadges(guest: Guest, orders: number): void {
  for (const badge of badges.filter((one) => one.orders === orders)) {
    tell(guest, 'BADGE', 'BADGE_EARNED', badge.id);
  }
}

/** As if the guest had done all of it; what it gives is still to be fetched. */
export function completeQuest(guest: Guest, quest: Quest): void {
  enrol(guest, quest);
  const progress = guest.quests.get(quest.id)!;
  // Steps are marked directly, so no points are booked and no step news is told.
  for (const { id } of quest.steps) progress.steps.add(id);
  finish(guest, quest);
}

/** By the ids under which the app opens them. */
function incentiveOf({ offer, reward }: Quest) {
  if (offer) return { type: 'OFFER', id: offerIdOf(offers.find(({ id }) => id === offer)!) };
  if (reward) return { type: 'REWARD', id: rewards.find(({ id }) => id === reward)!.contentId };
  return { type: 'BONUS_POINTS', id: null };
}

export function presentQuest(quest: Quest, guest: Guest) {
  const progress = guest.quests.get(quest.id);
  // Completion outranks the deadline, and the deadline outranks enrolment.
  const status = progress?.completedAt
    ? 'COMPLETED'
    : isOver(guest)
      ? 'NOT_COMPLETED'
      : progress
        ? 'ACTIVATED'
        : 'NOT_ENROLLED';
  // Without an offer or reward the id is null, and a completed quest then counts as redeemed at
  // once.
  const incentive = incentiveOf(quest);
  return {
    id: quest.id,
    type: quest.type === 'configQuest' ? 'PERSONALIZED' : 'GLOBAL',
    bonusPoints: quest.bonusPoints,
    startDate: new Date(guest.since - QUEST_MS).toISOString(),
    endDate: new Date(guest.since + QUEST_MS).toISOString(),
    sanityId: quest.contentId,
    externalIdentifiers: [{ type: quest.type, value: quest.contentId }],
    lastCompletion: progress?.completedAt
      ? { benefitId: incentive.id, completedAt: progress.completedAt, redeemed: !incentive.id }
      : null,
    incentiveType: incentive.type,
    status,
    steps: quest.steps.map((step) => ({
      id: step.id,
      status: progress?.steps.has(step.id) ? 'COMPLETED' : 'NOT_COMPLETED',
      cartRequirements:
        'products' in step ? [step.products.map((id) => ({ id, quantity: 1 }))] : [],
      field: 'field' in step ? step.field : null,
      bonusPoints: step.points,
    })),
    cmsType: quest.cmsType,
    moreInfo: null,
  };
}

const rich = (text: string) => [
  { _type: 'block', style: 'normal', children: [{ _type: 'span', text, marks: [] }], markDefs: [] },
];

export function badgesOf(guest: Guest, fetchAll: boolean) {
  // With five orders, a badge for 3 reads at(-3), index 2, which is the third order ever placed;
  // with only two orders it finds nothing and gets null.
  const ordered = guest.placedOrders().map(({ createdAt }) => createdAt);
  return badges
    .map(({ id, name, description, link, orders, animation }) => ({
      id,
      name,
      ctaText: { en: 'See more', fr: 'En savoir plus' },
      ctaLink: { en: link, fr: link },
      description: { en: rich(description.en), fr: rich(description.fr) },
      shortDescription: { en: rich(description.en), fr: rich(description.fr) },
      // The latest order comes first.
      earnedAt: ordered.at(-orders) ?? null,
      image: {
        en: { imageUrl: pictureAsset('heart'), imageAlt: name.en },
        fr: { imageUrl: pictureAsset('heart'), imageAlt: name.fr },
      },
      lottie: animation,
    }))
    .filter(({ earnedAt }) => fetchAll || earnedAt);
}
