import { useEffect } from 'react';

import { CardModal } from '@/components/card-modal';
import { useAuthContext } from '@/state/auth';
import { useLoyaltyContext } from '@/state/loyalty';
import { QuestProvider } from '@/state/loyalty/quests/context';
import { useParseQuestCardData } from '@/state/loyalty/quests/use-quest-card-data';
import { useUserQuest } from '@/state/loyalty/quests/use-user-quest';
import { noop } from '@/utils/noop';
import { goBackOrHome } from '@/utils/routing/go-back-or-home';
import { routes } from '@/utils/routing/routes';
import { useRoute } from '@/utils/routing/use-route';

import { QuestDetailError, QuestDrawerContent, QuestDrawerSkeleton } from './quest-body';
import { useEnterQuest } from './use-enter-quest';

/** Whether it is known which challenge the guest has, if any. */
function useIsQuestKnown(): boolean {
  const { isAuthenticated, loading } = useAuthContext();
  const { loyaltyUserId, loadingQuests } = useLoyaltyContext();
  return loyaltyUserId ? !loadingQuests : !isAuthenticated && !loading;
}

/** The guest's challenge in full. */
export function ChallengeDetailsPage() {
  const { params } = useRoute<{ previousPath: string }>();
  const { isLoading, error: cardError, refetch, userQuest, cmsQuestCardUI } = useUserQuest();
  const { questsError } = useLoyaltyContext();
  const error = cardError ?? questsError;
  const quest = userQuest?.loyaltyQuest;
  const { isBusy, hasFailed, cmsQuestDetail, cmsQuestDetailUI, retry } = useEnterQuest(userQuest);
  const { title } = useParseQuestCardData(
    quest,
    userQuest?.cmsQuestCard,
    cmsQuestCardUI,
    cmsQuestDetail,
  );
  const isMissing = useIsQuestKnown() && !isLoading && !error && !userQuest;
  useEffect(() => {
    if (isMissing) goBackOrHome();
  }, [isMissing]);

  const renderBody = () => {
    if (!quest && error) return <QuestDetailError refetch={refetch} />;
    if (hasFailed) return <QuestDetailError refetch={retry} />;
    if (!quest || isBusy) return <QuestDrawerSkeleton />;
    if (!cmsQuestDetail || !cmsQuestDetailUI) return null;
    return (
      <QuestProvider quest={quest}>
        <QuestDrawerContent
          cmsQuestDetail={cmsQuestDetail}
          cmsQuestDetailUI={cmsQuestDetailUI}
          onCloseDrawer={noop}
        />
      </QuestProvider>
    );
  };
  const isFromLink = params.previousPath?.includes(routes.loyaltyActivateQuest);
  return (
    <CardModal
      alwaysShowHeader
      headerText={title}
      isLoading={!quest && !error}
      dismissType={isFromLink ? 'back' : 'close'}
      standardPadding
      scrollView
    >
      {renderBody()}
    </CardModal>
  );
}
