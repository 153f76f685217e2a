import { badges, quests } from '../../brand/loyalty';
import { pictureAsset } from '../../brand/pictures';

import { allLines, plainId } from './cart';
import type { Guest } from './guest';
import type { Line } from './records';

type Quest = (typeof quests)[number];

const QUEST_MS = 14 * 86_400_000;

const isOver = (guest: Guest): boolean => guest.time.now().getTime() > guest.since + QUEST_MS;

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

/** From then on orders count for it. What the profile has already earns nothing any more. */
export function enrol(guest: Guest, quest: Quest): void {
  if (guest.quests.has(quest.id)) return;
  const known = quest.steps.filter((step) => 'field' in step && guest.details[step.field]);
  guest.quests.set(quest.id, {
    steps: new Set(known.map(({ id }) => id)),
    completedAt: known.length === quest.steps.length ? guest.time.iso() : null,
  });
  // Nobody is told of the quest that everybody has.
  if (quest.cmsType !== 'USER_JOURNEY') tell(guest, 'QUEST', 'CHALLENGED_ACTIVATED', quest.id);
}

/** After an order or a change of the profile: the steps done, their points and the news of them. */
export function advanceQuests(guest: Guest, lines: readonly Line[] = []): void {
  const bought = new Set(allLines(lines).map(({ sanityId }) => plainId(sanityId)));
  for (const quest of quests) {
    const progress = guest.quests.get(quest.id);
    if (!progress || progress.completedAt || isOver(guest)) continue;
    for (const step of quest.steps) {
      const isDone =
        'field' in step
          ? Boolean(guest.details[step.field])
          : step.products.some((id) => bought.has(id));
      if (!isDone || progress.steps.has(step.id)) continue;
      progress.steps.add(step.id);
      guest.book({ channel: 'QUEST', bonusPointsEarned: step.points });
      tell(guest, 'QUEST', 'CHALLENGE_STEP_COMPLETED', quest.id, step.id);
    }
    if (progress.steps.size < quest.steps.length) continue;
    progress.completedAt = guest.time.iso();
    tell(guest, 'QUEST', 'CHALLENGE_COMPLETED', quest.id);
  }
}

/** The profile's own quest runs from the first day; badges of earlier orders are still news. */
export function startAchievements(guest: Guest): void {
  for (const quest of quests) if (quest.cmsType === 'USER_JOURNEY') enrol(guest, quest);
  for (let orders = 1; orders <= guest.placedOrders().length; orders += 1) {
    awardBadges(guest, orders);
  }
}

export function awardBadges(guest: Guest, orders: number): void {
  for (const badge of badges.filter((one) => one.orders === orders)) {
    tell(guest, 'BADGE', 'BADGE_EARNED', badge.id);
  }
}

export function presentQuest(quest: Quest, guest: Guest) {
  const progress = guest.quests.get(quest.id);
  const status = progress?.completedAt
    ? 'COMPLETED'
    : isOver(guest)
      ? 'NOT_COMPLETED'
      : progress
        ? 'ACTIVATED'
        : 'NOT_ENROLLED';
  return {
    id: quest.id,
    type: 'GLOBAL',
    bonusPoints: quest.bonusPoints,
    startDate: new Date(guest.since - QUEST_MS).toISOString(),
    endDate: new Date(guest.since + QUEST_MS).toISOString(),
    sanityId: quest.contentId,
    externalIdentifiers: [{ type: quest.type, value: quest.contentId }],
    lastCompletion: progress?.completedAt
      ? { benefitId: null, completedAt: progress.completedAt, redeemed: true }
      : null,
    incentiveType: 'BONUS_POINTS',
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
  const ordered = guest.placedOrders().map(({ createdAt }) => createdAt);
  return badges
    .map(({ id, name, description, link, orders }) => ({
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
      lottie: null,
    }))
    .filter(({ earnedAt }) => fetchAll || earnedAt);
}
