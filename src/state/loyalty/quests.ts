import { useEffect, useMemo } from 'react';

import { useGetLoyaltyQuestsQuery, type QuestFragment } from '@/generated/graphql-gateway';
import { LoyaltyCmsType } from '@/generated/graphql-gateway/enums';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';
import { noop } from '@/utils/noop';

/** The kind of document that describes a quest. */
export enum QuestCmsType {
  CONFIG = 'configQuest',
  SYSTEMWIDE = 'systemwideQuest',
}

/** A challenge: steps to take, and what comes of them. */
export interface UserQuest extends Pick<
  QuestFragment,
  'id' | 'type' | 'startDate' | 'endDate' | 'incentiveType' | 'status' | 'bonusPoints'
> {
  /** `_id` of the content that describes it. */
  cmsId: string;
  /** A `QuestCmsType`; empty when the engine doesn't say. */
  cmsType: string;
  lastCompletion: QuestFragment['lastCompletion'];
  steps: QuestFragment['steps'];
  /** What kind of challenge it is: the month's, or the one to complete the profile. */
  loyaltyCmsType: QuestFragment['cmsType'];
}

export function createQuest(quest: QuestFragment): UserQuest {
  const { id, type, startDate, endDate, incentiveType, status, bonusPoints, sanityId } = quest;
  const described = quest.externalIdentifiers?.find(({ value }) => value === sanityId);
  return {
    cmsId: sanityId ?? '',
    cmsType: (sanityId && described?.type) || '',
    type,
    startDate,
    endDate,
    id,
    incentiveType,
    lastCompletion: quest.lastCompletion ?? null,
    status,
    steps: quest.steps ?? null,
    bonusPoints,
    loyaltyCmsType: quest.cmsType,
  };
}

/** The guest's challenge of a kind; without one, the first that isn't about the profile. */
export function findQuest(
  quests: readonly UserQuest[],
  cmsType?: LoyaltyCmsType,
): UserQuest | undefined {
  const isWanted = ({ loyaltyCmsType }: UserQuest) =>
    cmsType ? loyaltyCmsType === cmsType : loyaltyCmsType !== LoyaltyCmsType.USER_JOURNEY;
  return quests.find((quest) => quest.cmsId && isWanted(quest));
}

export function useLoyaltyQuestQuery({
  loyaltyId,
  cmsType,
}: {
  loyaltyId: string | undefined;
  cmsType?: LoyaltyCmsType;
}) {
  const { data, loading, error, refetch } = useGetLoyaltyQuestsQuery({
    variables: { loyaltyId: loyaltyId ?? '', where: { activeOrEligible: true } },
    skip: !loyaltyId,
    fetchPolicy: 'cache-and-network',
  });
  const answer = data?.loyaltyUserV2?.quests;
  // One record for each answer: the loyalty context's readers go by it.
  const quests = useMemo(() => answer?.map(createQuest) ?? [], [answer]);

  useEffect(() => {
    // Nothing describes them, so they can't be shown.
    for (const { id } of quests.filter(({ cmsId }) => !cmsId)) {
      const errors = [{ error: 'INVALID_CMS_DOCUMENT', message: `No cms document [${id}]` }];
      logger.warn(`Quest validation ${JSON.stringify(errors)}`);
    }
  }, [quests]);

  return {
    loadingQuests: loading,
    quest: findQuest(quests, cmsType),
    error,
    refetchQuests: useStableCallback(async () => void (await refetch().catch(noop))),
  };
}
