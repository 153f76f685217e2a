import { LoyaltyQuestStepStatus } from '@/generated/graphql-gateway/enums';
import type { UserQuest } from '@/state/loyalty/quests';
import {
  USER_JOURNEY_FIELDS_BY_SECTION,
  type UserJourneySections,
  type UserJourneyStep,
} from '@/state/loyalty/quests/user-journey';

type Challenge = Pick<UserQuest, 'steps'>;

const isDone = ({ status }: UserJourneyStep) => status === LoyaltyQuestStepStatus.COMPLETED;
const sumUp = (steps: readonly UserJourneyStep[]) =>
  steps.reduce((sum, { bonusPoints }) => sum + (bonusPoints ?? 0), 0);

export const getTotalMirels = ({ steps }: Challenge): number => sumUp(steps ?? []);
export const getCompletedStepsCount = ({ steps }: Challenge): number =>
  (steps ?? []).filter(isDone).length;

export enum UserJourneySectionStatus {
  NOT_STARTED,
  STARTED,
  COMPLETED,
}

/** How far the guest is with what one page of the account asks. */
export function getSectionProgress(challenge: Challenge, section: UserJourneySections) {
  const fields: readonly (string | null | undefined)[] = USER_JOURNEY_FIELDS_BY_SECTION[section];
  const steps = (challenge.steps ?? []).filter(({ field }) => fields.includes(field));
  const hasEarned = sumUp(steps.filter(isDone)) > 0;
  const begun = hasEarned ? UserJourneySectionStatus.STARTED : UserJourneySectionStatus.NOT_STARTED;
  return {
    totalMirels: sumUp(steps),
    status: steps.every(isDone) ? UserJourneySectionStatus.COMPLETED : begun,
  };
}
