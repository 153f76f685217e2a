import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';

import { CardModal } from '@/components/card-modal';
import { useAuthRequiredInModal } from '@/pages/auth/auth-required';
import { useAuthContext } from '@/state/auth';
import { useLoyaltyContext } from '@/state/loyalty';
import { QuestProvider } from '@/state/loyalty/quests/context';
import { useParseQuestCardData } from '@/state/loyalty/quests/use-quest-card-data';
import { useUserQuest } from '@/state/loyalty/quests/use-user-quest';
import { noop } from '@/utils/noop';
import { goBackOrHome } from '@/utils/routing/go-back-or-home';
import { routes } from '@/utils/routing/routes';
import { useRoute } from '@/utils/routing/use-route';

import { MembersOnly } from '../members-only';
import { QuestDetailError, QuestDrawerContent, QuestDrawerSkeleton } from './quest-body';
import { useEnterQuest } from './use-enter-quest';

/** The guest's challenge in full. */
export function ChallengeDetailsPage() {
  const { params } = useRoute<{ previousPath: string }>();
  const { isLoading, error: cardError, refetch, userQuest, cmsQuestCardUI } = useUserQuest();
  const { user, isSessionLoading } = useAuthContext();
  const { loyaltyUserId, isAccountMissing, loadingQuests, questsError } = useLoyaltyContext();
  const error = cardError ?? questsError;
  const quest = userQuest?.loyaltyQuest;
  const { isBusy, hasFailed, cmsQuestDetail, cmsQuestDetailUI, retry } = useEnterQuest(userQuest);
  const { title } = useParseQuestCardData(
    quest,
    userQuest?.cmsQuestCard,
    cmsQuestCardUI,
    cmsQuestDetail,
  );
  const isWithoutAccount = !isSessionLoading && (!user?.loyaltyId || isAccountMissing);
  const isKnown = loyaltyUserId ? !loadingQuests : isWithoutAccount;
  const isMissing = isKnown && !isLoading && !error && !userQuest;
  const isLeaving = useIsFocused() && isMissing && Boolean(loyaltyUserId);
  useAuthRequiredInModal();
  useEffect(() => {
    if (isLeaving) goBackOrHome();
  }, [isLeaving]);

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
  if (isMissing && !loyaltyUserId) return <MembersOnly />;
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
