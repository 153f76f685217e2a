import { AllowedCelebrationTypes as Allowed } from '@/state/loyalty/incentives';
import type { LoyaltyNotification } from '@/state/loyalty/notifications';

import { findCelebration } from './find-celebration';

const notify = (id: string, notificationType: string, entityId: string, stepId?: string) =>
  ({
    id,
    notificationType,
    entityId,
    incentiveType: notificationType.startsWith('BADGE') ? 'BADGE' : 'QUEST',
    metadata: { stepId },
  }) as LoyaltyNotification;

const monthDone = notify('1', 'CHALLENGE_COMPLETED', 'month');
const profileDone = notify('2', 'CHALLENGE_COMPLETED', 'profile');
const begun = notify('3', 'CHALLENGED_ACTIVATED', 'profile');
const phoneStep = notify('4', 'CHALLENGE_STEP_COMPLETED', 'profile', 'phone');
const badge = notify('5', 'BADGE_EARNED', 'regular');
const all = [badge, begun, phoneStep, profileDone, monthDone];

const profileChallenge = {
  id: 'profile',
  steps: [{ id: 'dob', bonusPoints: 50 }, { id: 'phone', bonusPoints: 30 }, { id: 'zip' }],
};

it.each([
  [
    [Allowed.COMBINED_CHALLENGE_COMPLETED],
    all,
    {
      kind: 'challenge',
      monthlyChallengePoints: 150,
      profileChallengePoints: 80,
      ids: ['1', '2', '3', '4'],
    },
  ],
  [
    [Allowed.CHALLENGE_COMPLETED],
    all,
    { kind: 'challenge', monthlyChallengePoints: 150, ids: ['1'] },
  ],
  [
    [Allowed.BADGE_EARNED, Allowed.PARTIAL_PROFILE_CHALLENGE_COMPLETED],
    all,
    { kind: 'badge', badgeId: 'regular', ids: ['5'] },
  ],
  [
    [Allowed.BADGE_EARNED, Allowed.PARTIAL_PROFILE_CHALLENGE_COMPLETED],
    [begun, phoneStep],
    { kind: 'progress', points: 30, isStart: true, ids: ['3', '4'] },
  ],
  [[Allowed.BADGE_EARNED], [monthDone, begun], undefined],
])('celebrates one thing that the screen allows (%j)', (allowed, notifications, celebration) => {
  const monthlyChallenge = { id: 'month', bonusPoints: 150 };
  expect(findCelebration({ notifications, allowed, profileChallenge, monthlyChallenge })).toEqual(
    celebration,
  );
});
