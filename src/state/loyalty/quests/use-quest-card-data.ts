import type { LoyaltyQuestsUiCardFragment } from '@/generated/sanity-graphql';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { logger } from '@/utils/logger';

import type { UserQuest } from '../quests';
import { getRangeDateDescription } from './dates';
import {
  formatCompletedChallengeMessage,
  getButtonText,
  getRedeemedDescription,
  isIncentiveRedeemed,
  isQuestActivated,
  isQuestCompleted,
} from './rules';
import { getLinkText, getQuestStartedBadgeText } from './texts';
import type { CmsQuestDetail } from './use-quest-detail';
import type { CmsQuestCard } from './use-user-quest';

/** What a quest's card shows. */
export function useParseQuestCardData(
  quest?: UserQuest,
  cmsQuestCard?: CmsQuestCard,
  cmsQuestCardUI?: LoyaltyQuestsUiCardFragment | null,
  cmsQuestDetail?: CmsQuestDetail | null,
) {
  const formatMessage = useFormatMessage();
  const { language } = useLocale();
  const isCompleted = isQuestCompleted(quest?.status);
  const incentiveRedeemed = isIncentiveRedeemed(quest?.lastCompletion);

  const describe = (): string => {
    if (isCompleted) {
      const description = incentiveRedeemed
        ? getRedeemedDescription({ incentiveType: quest?.incentiveType, cmsQuestDetail })
        : cmsQuestCardUI?.completedDescription?.locale;
      return formatCompletedChallengeMessage({ description, quest });
    }
    const { startDate, endDate } = quest ?? {};
    if (!startDate || !endDate) return '';
    try {
      return getRangeDateDescription({ startDate, endDate, language, formatMessage });
    } catch (error) {
      logger.error({ error, message: 'Error reading the dates of a quest' });
      return '';
    }
  };
  const started = isQuestActivated(quest?.status) ? getQuestStartedBadgeText(formatMessage) : '';

  return {
    image: cmsQuestCard?.image?.locale ?? null,
    imageDescription: cmsQuestCard?.imageDescription?.locale ?? '',
    badgeText: isCompleted ? formatMessage({ id: 'completed' }) : started,
    buttonText: getButtonText({ questStatus: quest?.status, incentiveRedeemed, cmsQuestCardUI }),
    title: cmsQuestCard?.name?.locale ?? '',
    description: describe(),
    linkText: getLinkText(formatMessage),
  };
}
export type QuestCardData = ReturnType<typeof useParseQuestCardData>;
