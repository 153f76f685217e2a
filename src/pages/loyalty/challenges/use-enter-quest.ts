import { useEffect, useEffectEvent, useRef } from 'react';

import { logQuestEvent } from '@/state/amplitude/clicks';
import { CustomEventNames } from '@/state/amplitude/event-names';
import { canActivateQuest, getProductRequirementCmsIds } from '@/state/loyalty/quests/rules';
import { useActivateQuest } from '@/state/loyalty/quests/use-activate-quest';
import { useCmsQuestDetailLazyQuery } from '@/state/loyalty/quests/use-quest-detail';
import type { QuestWithCard } from '@/state/loyalty/quests/use-user-quest';

/** Whoever looks at a challenge takes it on: once a visit, and again when asked to try again. */
export function useEnterQuest(userQuest: QuestWithCard | undefined) {
  const { loyaltyQuest: quest, cmsQuestCard } = userQuest ?? {};
  const [activateQuest, activation] = useActivateQuest({ questId: quest?.id });
  const [loadDetail, detail] = useCmsQuestDetailLazyQuery({
    cmsId: quest?.cmsId,
    questRequirementCmsIds: getProductRequirementCmsIds(quest),
  });
  const entered = useRef<string>(undefined);
  const isNew = canActivateQuest(quest?.status);
  const isBusy = activation.loading || detail.loadingCmsQuestDetail;
  const hasBeenTakenOn = Boolean(activation.data?.loyaltyActivateQuest);
  const hasFailed =
    Boolean(detail.error) || (isNew && activation.called && !activation.loading && !hasBeenTakenOn);

  const enrol = () => {
    if (isNew) void activateQuest();
  };
  const enter = useEffectEvent(() => {
    if (!quest || !cmsQuestCard) return;
    logQuestEvent(
      { name: CustomEventNames.QUEST_DETAILS_VIEW, quest, cmsQuestCard },
      { skipLoggingToBraze: true },
    );
    // An answer that changes nothing must not ask again.
    if (entered.current === quest.id) return;
    entered.current = quest.id;
    enrol();
    void loadDetail();
  });
  const isReady = !isBusy && !hasFailed && Boolean(quest?.id);
  useEffect(() => {
    if (isReady) enter();
  }, [isReady, quest?.id, cmsQuestCard?._id]);

  return {
    isBusy,
    hasFailed,
    cmsQuestDetail: detail.cmsQuestDetail,
    cmsQuestDetailUI: detail.cmsQuestDetailUI,
    retry: () => {
      enrol();
      void detail.refetch();
    },
  };
}
