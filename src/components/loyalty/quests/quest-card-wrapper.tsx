import { router, useIsFocused, usePathname } from 'expo-router';
import { useEffect, useState } from 'react';

import type { LoyaltyQuestsUiCardFragment } from '@/generated/sanity-graphql';
import { Center } from '@/ruv/components/box';
import { logQuestEvent } from '@/state/amplitude/clicks';
import { CustomEventNames } from '@/state/amplitude/event-names';
import type { UserQuest } from '@/state/loyalty/quests';
import { getProductRequirementCmsIds, isQuestCompleted } from '@/state/loyalty/quests/rules';
import { useParseQuestCardData } from '@/state/loyalty/quests/use-quest-card-data';
import { useCmsQuestDetailLazyQuery } from '@/state/loyalty/quests/use-quest-detail';
import type { CmsQuestCard } from '@/state/loyalty/quests/use-user-quest';
import { routes } from '@/utils/routing/routes';
import { useLinkOnce } from '@/utils/routing/use-link-once';

import { QuestCard, QuestCardSkeleton } from './quest-card';
import { QuestDetailModal } from './quest-detail-modal';
import { QuestTerms } from './quest-terms';

interface Props {
  quest: UserQuest;
  cmsQuestCard: CmsQuestCard;
  cmsQuestCardUI: LoyaltyQuestsUiCardFragment;
}

/** The guest's challenge, with the way to its page and its terms. */
export function QuestCardWrapper({ quest, cmsQuestCard, cmsQuestCardUI }: Props) {
  const pathname = usePathname();
  const isFocused = useIsFocused();
  // The card's own: another tab shows the same challenge, and must not open its terms too.
  const [areTermsOpen, setAreTermsOpen] = useState(false);
  const [loadDetail, { loadingCmsQuestDetail, cmsQuestDetail }] = useCmsQuestDetailLazyQuery({
    cmsId: quest.cmsId,
    questRequirementCmsIds: getProductRequirementCmsIds(quest),
  });
  const card = useParseQuestCardData(quest, cmsQuestCard, cmsQuestCardUI, cmsQuestDetail);

  useEffect(() => void loadDetail(), [quest.cmsId, loadDetail]);

  const report = () =>
    logQuestEvent(
      { name: CustomEventNames.QUEST_DETAILS_VIEW, quest, cmsQuestCard },
      { skipLoggingToBraze: true },
    );
  const openPage = () => {
    report();
    router.navigate(`${routes.loyaltyChallengeDetails}?previousPath=${pathname}`);
  };
  const openTerms = () => {
    report();
    setAreTermsOpen(true);
  };

  // A link to the challenge leads through this card.
  const isForwarding =
    isFocused &&
    !loadingCmsQuestDetail &&
    Boolean(quest.id) &&
    pathname.includes(routes.loyaltyActivateQuest);
  useLinkOnce(isForwarding, openPage);

  return (
    <Center mb="$1.5">
      {loadingCmsQuestDetail && !cmsQuestDetail ? (
        <QuestCardSkeleton />
      ) : (
        <QuestCard
          image={card.image}
          altText={card.imageDescription}
          title={card.title}
          description={card.description}
          howToRedeem={cmsQuestDetail?.howToRedeem?.localeRaw}
          isQuestCompleted={isQuestCompleted(quest.status)}
          badgeText={card.badgeText}
          callToActionText={card.buttonText}
          callToAction={openPage}
          onPressImage={openPage}
          // A page without terms would open empty.
          linkText={cmsQuestCard.moreInfo?.localeRaw ? card.linkText : ''}
          onPressLink={openTerms}
        />
      )}
      {areTermsOpen ? (
        <QuestDetailModal hideTitle title={card.title} onDismiss={() => setAreTermsOpen(false)}>
          <QuestTerms cmsQuestTerms={cmsQuestCard.moreInfo} />
        </QuestDetailModal>
      ) : null}
    </Center>
  );
}
