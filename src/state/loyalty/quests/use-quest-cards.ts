import {
  useGetSortedQuestListUiQuery,
  type SystemwideQuestCardFragment,
} from '@/generated/sanity-graphql';

export const QUESTS_UI_ID = 'feature-loyalty-quests-ui-singleton';

export const isCmsQuestCard = (value: unknown): value is SystemwideQuestCardFragment =>
  typeof value === 'object' &&
  value !== null &&
  (value as { __typename?: string }).__typename === 'SystemwideQuest';

export const isCmsQuestCardList = (value: unknown): value is SystemwideQuestCardFragment[] =>
  Array.isArray(value) && value.every(isCmsQuestCard);

/** The cards of all quests for everyone, and the texts that all cards share. */
export function useCmsSortedQuestCardListQuery() {
  const { data, loading, refetch, error } = useGetSortedQuestListUiQuery({
    variables: { featureLoyaltyQuestsUIId: QUESTS_UI_ID },
  });
  const { sortedSystemwideQuests, ...cmsQuestCardUI } = data?.LoyaltyQuestsUI ?? {};
  return {
    loading,
    cmsQuests: isCmsQuestCardList(sortedSystemwideQuests) ? sortedSystemwideQuests : null,
    cmsQuestCardUI: '_id' in cmsQuestCardUI ? cmsQuestCardUI : null,
    refetch,
    error,
  };
}
