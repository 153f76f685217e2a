import { LoyaltyNotificationIncentiveType } from '@/generated/graphql-gateway/enums';
import { AllowedCelebrationTypes, NotificationType } from '@/state/loyalty/incentives';
import type { LoyaltyNotification } from '@/state/loyalty/notifications';

interface Challenge {
  id: string;
  bonusPoints?: number | null;
  steps?: readonly ({ id?: string | null; bonusPoints?: number | null } | null)[] | null;
}

/** What a guest is greeted with, and the notifications that are read with it. */
export type Celebration = { ids: string[] } & (
  | { kind: 'challenge'; monthlyChallengePoints?: number; profileChallengePoints?: number }
  | { kind: 'badge'; badgeId: string }
  | { kind: 'progress'; points: number; isStart: boolean }
);

/** Of a notification about a step. */
type StepMetadata = { stepId?: string } | null | undefined;

interface Question {
  notifications: readonly LoyaltyNotification[];
  allowed: readonly AllowedCelebrationTypes[];
  profileChallenge: Challenge | undefined;
  monthlyChallenge: Challenge | undefined;
}

const { QUEST, BADGE } = LoyaltyNotificationIncentiveType;
const Allowed = AllowedCelebrationTypes;

const idsOf = (notifications: readonly LoyaltyNotification[]) => notifications.map(({ id }) => id);

const getProgress = ({ notifications, profileChallenge }: Question): LoyaltyNotification[] =>
  notifications.filter(
    ({ incentiveType, notificationType, entityId }) =>
      incentiveType === QUEST &&
      (notificationType === NotificationType.CHALLENGE_STEP_COMPLETED ||
        notificationType === NotificationType.CHALLENGED_ACTIVATED) &&
      profileChallenge !== undefined &&
      entityId === profileChallenge.id,
  );

function findChallenge(question: Question): Celebration | undefined {
  const { notifications, allowed, profileChallenge, monthlyChallenge } = question;
  const isCombined = allowed.includes(Allowed.COMBINED_CHALLENGE_COMPLETED);
  const findCompletion = (challenge: Challenge | undefined, type: AllowedCelebrationTypes) =>
    challenge && (isCombined || allowed.includes(type))
      ? notifications.find(
          ({ incentiveType, notificationType, entityId }) =>
            incentiveType === QUEST &&
            notificationType === NotificationType.CHALLENGE_COMPLETED &&
            entityId === challenge.id,
        )
      : undefined;
  const monthly = findCompletion(monthlyChallenge, Allowed.CHALLENGE_COMPLETED);
  const profile = findCompletion(profileChallenge, Allowed.PROFILE_CHALLENGE_COMPLETED);
  if (!monthly && !profile) return undefined;
  const steps = profileChallenge?.steps ?? [];
  return {
    kind: 'challenge',
    ...(monthly && { monthlyChallengePoints: monthlyChallenge?.bonusPoints ?? 0 }),
    ...(profile && {
      profileChallengePoints: steps.reduce((sum, step) => sum + (step?.bonusPoints ?? 0), 0),
    }),
    ids: [
      ...(monthly ? [monthly.id] : []),
      ...(profile ? [profile.id, ...idsOf(getProgress(question))] : []),
    ],
  };
}

function findBadge({ notifications, allowed }: Question): Celebration | undefined {
  const earned = notifications.find(
    ({ incentiveType, notificationType }) =>
      incentiveType === BADGE && notificationType === NotificationType.BADGE_EARNED,
  );
  return earned?.entityId && allowed.includes(Allowed.BADGE_EARNED)
    ? { kind: 'badge', badgeId: earned.entityId, ids: [earned.id] }
    : undefined;
}

function findProgress(question: Question): Celebration | undefined {
  const progress = getProgress(question);
  const isAllowed = question.allowed.includes(Allowed.PARTIAL_PROFILE_CHALLENGE_COMPLETED);
  if (!isAllowed || progress.length === 0) return undefined;
  const steps = question.profileChallenge?.steps ?? [];
  const pointsOf = ({ metadata }: LoyaltyNotification) =>
    steps.find((step) => step?.id && step.id === (metadata as StepMetadata)?.stepId)?.bonusPoints ??
    0;
  return {
    kind: 'progress',
    points: progress.reduce((sum, notification) => sum + pointsOf(notification), 0),
    isStart: progress.some(
      ({ notificationType }) => notificationType === NotificationType.CHALLENGED_ACTIVATED,
    ),
    ids: idsOf(progress),
  };
}

/** One for each visit: a challenge before a badge before a step on the way. */
export const findCelebration = (question: Question): Celebration | undefined =>
  findChallenge(question) ?? findBadge(question) ?? findProgress(question);
