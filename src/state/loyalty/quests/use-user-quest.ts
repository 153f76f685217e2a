import { LoyaltyQuestType } from '@/generated/graphql-gateway/enums';
import {
  useGetLoyaltyQuestConfigUiQuery,
  type ConfigQuestCardFragment,
  type SystemwideQuestCardFragment,
} from '@/generated/sanity-graphql';
import { useLoyaltyContext } from '@/state/loyalty';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { noop } from '@/utils/noop';

import { QuestCmsType, type UserQuest } from '../quests';
import { useCmsSortedQuestCardListQuery } from './use-quest-cards';

export type CmsQuestCard = SystemwideQuestCardFragment | ConfigQuestCardFragment;

export interface QuestWithCard {
  loyaltyQuest: UserQuest;
  cmsQuestCard: CmsQuestCard;
}

/** Whether the quest is made for this guest alone, and so has a document of its own. */
const isConfigQuest = (quest: UserQuest | undefined): boolean =>
  quest?.type === LoyaltyQuestType.PERSONALIZED && quest.cmsType === QuestCmsType.CONFIG;

const isSystemwideQuest = ({ type, cmsType }: UserQuest): boolean =>
  type === LoyaltyQuestType.GLOBAL ||
  (type === LoyaltyQuestType.PERSONALIZED && cmsType === QuestCmsType.SYSTEMWIDE);

/** The guest's current quest with the card that describes it. */
export function useUserQuest() {
  const { userQuest: quest, refetchQuests } = useLoyaltyContext();
  const list = useCmsSortedQuestCardListQuery();
  const needsOwnCard = isConfigQuest(quest);
  const own = useGetLoyaltyQuestConfigUiQuery({
    variables: { configId: quest?.cmsId ?? '' },
    skip: !needsOwnCard,
  });

  const shared =
    quest && isSystemwideQuest(quest)
      ? list.cmsQuests?.find(({ _id }) => _id === quest.cmsId)
      : undefined;
  const cmsQuestCard = needsOwnCard ? own.data?.ConfigQuest : shared;
  const userQuest: QuestWithCard | undefined =
    quest && cmsQuestCard ? { loyaltyQuest: quest, cmsQuestCard } : undefined;

  const refetch = useStableCallback(() => {
    void refetchQuests();
    list.refetch().catch(noop);
    if (needsOwnCard) own.refetch().catch(noop);
  });
  return {
    isLoading: list.loading || own.loading,
    error: list.error ?? own.error,
    refetch,
    userQuest,
    cmsQuestCardUI: userQuest ? list.cmsQuestCardUI : null,
  };
}
