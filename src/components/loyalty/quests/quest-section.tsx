import { Box, HStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { getQuestText } from '@/state/loyalty/quests/texts';
import { useUserQuest } from '@/state/loyalty/quests/use-user-quest';
import { useLoyaltyUser } from '@/state/loyalty/use-loyalty-user';

import { QuestCardError, QuestCardSkeleton } from './quest-card';
import { QuestCardWrapper } from './quest-card-wrapper';
import { Trophy } from './trophy';

export const ChallengeContainer = Box.withConfig<{ addMargin?: boolean }>(
  ({ addMargin = true }) => ({ m: addMargin ? '$4' : '$0' }),
);

export function QuestLibraryHeader() {
  const formatMessage = useFormatMessage();
  return (
    <HStack mb="$3">
      <Trophy width={20} height={20} />
      <Header ml={{ base: '$2', md: '$3' }} mb="$0">
        {getQuestText(formatMessage)}
      </Header>
    </HStack>
  );
}

function SmallHeader() {
  const formatMessage = useFormatMessage();
  return (
    <HStack alignItems="center" gap={2} mb={{ base: '$3', md: '$4' }}>
      <Trophy width={24} height={18} />
      <Text fontFamily="heading" size="lg" color={primitive.zu.$dodBrown}>
        {getQuestText(formatMessage)}
      </Text>
    </HStack>
  );
}

interface Props {
  showHeader?: boolean;
  showSmallHeader?: boolean;
}

/** The guest's current challenge, wherever there is one to show. */
export function QuestSection({ showHeader = true, showSmallHeader = false }: Props) {
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_QUEST_TILES);
  const { loyaltyUser } = useLoyaltyUser();
  const { isLoading, error, refetch, userQuest, cmsQuestCardUI } = useUserQuest();
  if (!isEnabled || !loyaltyUser?.id) return null;
  if (error) return <QuestCardError refetch={refetch} />;
  if (!userQuest || !cmsQuestCardUI) return null;
  if (isLoading) return <QuestCardSkeleton />;
  return (
    <ChallengeContainer addMargin={!showSmallHeader}>
      {showHeader ? showSmallHeader ? <SmallHeader /> : <QuestLibraryHeader /> : null}
      <QuestCardWrapper
        quest={userQuest.loyaltyQuest}
        cmsQuestCard={userQuest.cmsQuestCard}
        cmsQuestCardUI={cmsQuestCardUI}
      />
    </ChallengeContainer>
  );
}
