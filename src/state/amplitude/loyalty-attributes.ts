import {
  blockContentToPlainText,
  maybeLocale,
  type LocaleField,
  type LocaleRawField,
} from '@/utils/intl/content-locale';

import type { AttributeRecord } from './value-rules';

/** An offer or a reward of the content service, as far as analytics reads it. */
export interface LoyaltyDocument {
  __typename?: string;
  _id: string;
  loyaltyEngineId?: string | null;
  name?: (LocaleField & LocaleRawField) | null;
  daypart?: readonly (string | null)[] | null;
  incentives?:
    readonly ({ _type?: string; daypart?: readonly (string | null)[] | null } | null)[] | null;
}

export const isReward = ({ __typename }: LoyaltyDocument): boolean =>
  __typename === 'Reward' || __typename === 'ConfigReward';

const isOffer = ({ __typename }: LoyaltyDocument): boolean =>
  __typename === 'SystemwideOffer' || __typename === 'ConfigOffer';

export function getIncentiveDayParts(document: LoyaltyDocument): (string | null)[] {
  if (isOffer(document)) return [...(document.daypart ?? [])];
  return isReward(document) ? [...(document.incentives?.[0]?.daypart ?? [])] : [];
}

export function transformLoyaltyDocument(document: LoyaltyDocument): AttributeRecord {
  const isRewardDocument = isReward(document);
  const engineId = document.loyaltyEngineId ?? '';
  return {
    dayParts: getIncentiveDayParts(document).filter((part) => typeof part === 'string'),
    engineId,
    incentiveSanityId: document._id,
    incentiveType: isRewardDocument ? 'REWARD' : 'OFFER',
    loyaltyEngineId: engineId,
    name: isRewardDocument
      ? (maybeLocale(document.name) ?? '')
      : blockContentToPlainText(document.name?.localeRaw),
    sanityId: document._id,
    type: document.__typename ?? '',
  };
}

export interface AnalyticsQuest {
  id: string;
  cmsId?: string | null;
  cmsType?: string | null;
  incentiveType?: string | null;
  startDate?: string | null;
  endDate?: string | null;
}

export interface AnalyticsQuestCard {
  name?: LocaleField | null;
  loyaltyEngineId?: string | null;
}

export const getLoyaltyDocumentForQuest = (
  quest: AnalyticsQuest,
  card: AnalyticsQuestCard,
): AttributeRecord => ({
  name: card.name?.locale ?? '',
  sanityId: quest.cmsId,
  loyaltyEngineId: card.loyaltyEngineId ?? '',
  type: quest.cmsType,
  ...(quest.incentiveType ? { incentiveType: quest.incentiveType } : undefined),
  questStartDate: quest.startDate,
  questEndDate: quest.endDate,
});
