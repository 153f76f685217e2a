import {
  useGetCmsQuestDetailByIdLazyQuery,
  useGetLoyaltyQuestUiDetailLazyQuery,
  type GetCmsQuestDetailByIdQuery,
  type QuestRequirementComboFragment,
  type QuestRequirementItemFragment,
  type SystemwideQuestDetailFragment,
} from '@/generated/sanity-graphql';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { QUESTS_UI_ID } from './use-quest-cards';

export type QuestRequirement = QuestRequirementComboFragment | QuestRequirementItemFragment;

/** What the content service tells of a quest, with the products that its steps ask for. */
export interface CmsQuestDetail extends SystemwideQuestDetailFragment {
  requirementByCmsId: Record<string, QuestRequirement>;
}

export function createCmsQuestDetail(
  answer: GetCmsQuestDetailByIdQuery | undefined,
): CmsQuestDetail | null {
  if (!answer?.SystemwideQuest) return null;
  const requirements = [...(answer.allCombos ?? []), ...(answer.allItems ?? [])];
  return {
    ...answer.SystemwideQuest,
    requirementByCmsId: Object.fromEntries(
      requirements.flatMap((product) => (product ? [[product._id, product]] : [])),
    ),
  };
}

interface Options {
  cmsId: string | undefined;
  questRequirementCmsIds: string[];
}

/** Loads a quest's details when they are asked for. */
export function useCmsQuestDetailLazyQuery({ cmsId = '', questRequirementCmsIds }: Options) {
  const [loadDetail, detail] = useGetCmsQuestDetailByIdLazyQuery({
    variables: { swQuestId: cmsId, requirementIds: questRequirementCmsIds },
  });
  const [loadTexts, texts] = useGetLoyaltyQuestUiDetailLazyQuery({
    variables: { featureLoyaltyQuestsUIId: QUESTS_UI_ID },
  });
  const load = useStableCallback(async () => void (await Promise.all([loadDetail(), loadTexts()])));
  const refetch = useStableCallback(async () => {
    const fetchPolicy = 'network-only';
    await Promise.all([loadDetail({ fetchPolicy }), loadTexts({ fetchPolicy })]);
  });
  return [
    load,
    {
      loadingCmsQuestDetail: detail.loading || texts.loading,
      cmsQuestDetail: createCmsQuestDetail(detail.data),
      cmsQuestDetailUI: texts.data?.LoyaltyQuestsUI ?? null,
      refetch,
      error: detail.error ?? texts.error,
    },
  ] as const;
}
