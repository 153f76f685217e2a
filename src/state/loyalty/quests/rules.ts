import {
  LoyaltyQuestIncentiveType,
  LoyaltyQuestStatus,
  LoyaltyQuestStepStatus,
} from '@/generated/graphql-gateway/enums';
import type { LoyaltyQuestsUiCardFragment } from '@/generated/sanity-graphql';

import type { UserQuest } from '../quests';
import type { CmsQuestDetail } from './use-quest-detail';

type Status = UserQuest['status'] | undefined;

export const isQuestCompleted = (status: Status): boolean =>
  status === LoyaltyQuestStatus.COMPLETED;
export const isQuestActivated = (status: Status): boolean =>
  status === LoyaltyQuestStatus.ACTIVATED;
export const canActivateQuest = (status: Status): boolean =>
  status === LoyaltyQuestStatus.NOT_ENROLLED;
export const isStepCompleted = (status: string | null | undefined): boolean =>
  status === LoyaltyQuestStepStatus.COMPLETED;

/** The guest has had what the quest gives. */
export const isIncentiveRedeemed = (completion: UserQuest['lastCompletion'] | undefined): boolean =>
  completion?.redeemed === true;

/** The products that the quest's steps ask for, each once. */
export function getProductRequirementCmsIds(quest: Pick<UserQuest, 'steps'> | undefined): string[] {
  const requirements = (quest?.steps ?? []).flatMap((step) => step?.cartRequirements ?? []).flat();
  return [...new Set(requirements.flatMap((required) => (required?.id ? [required.id] : [])))];
}

interface ButtonOptions {
  questStatus: Status;
  incentiveRedeemed: boolean;
  cmsQuestCardUI: LoyaltyQuestsUiCardFragment | null | undefined;
}

/** What the quest's button says; empty where there is nothing to press. */
export function getButtonText({
  questStatus,
  incentiveRedeemed,
  cmsQuestCardUI,
}: ButtonOptions): string {
  const buttons: Partial<Record<string, { locale?: string | null } | null>> = {
    [LoyaltyQuestStatus.NOT_ENROLLED]: cmsQuestCardUI?.notEnrolledButton,
    [LoyaltyQuestStatus.ACTIVATED]: cmsQuestCardUI?.enrolledButton,
    [LoyaltyQuestStatus.COMPLETED]: incentiveRedeemed ? null : cmsQuestCardUI?.completedButton,
  };
  return buttons[questStatus ?? '']?.locale ?? '';
}

export function getRedeemedDescription({
  incentiveType,
  cmsQuestDetail,
}: {
  incentiveType: UserQuest['incentiveType'] | undefined;
  cmsQuestDetail: CmsQuestDetail | null | undefined;
}): string {
  const text =
    incentiveType === LoyaltyQuestIncentiveType.BONUS_POINTS
      ? cmsQuestDetail?.completedAndRedeemedBonusPointChallengeDescription
      : cmsQuestDetail?.completedAndRedeemedDescription;
  return (text?.localeRaw as string | null | undefined) ?? '';
}

/** Fills in how many points the quest brings. */
export const formatCompletedChallengeMessage = ({
  description,
  quest,
}: {
  description: string | null | undefined;
  quest: Pick<UserQuest, 'bonusPoints'> | undefined;
}): string => (description ?? '').replace('{points}', String(quest?.bonusPoints ?? 0));
