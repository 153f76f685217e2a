import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

import { LoyaltyQuestStatus } from '@/generated/graphql-gateway/enums';
import { HStack, VStack } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import type { UserQuest } from '@/state/loyalty/quests';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';
import { isRecord, readStored, StorageKeys, WebLocalStorage } from '@/utils/local-storage';

import { ChallengeProgressCard, ChallengeProgressCardSkeleton } from './challenge-progress-card';
import { SectionIcon } from './drawings';
import { getCompletedStepsCount, getTotalMirels } from './rules';

const KEY = StorageKeys.COMPLETED_USER_JOURNEY_SEEN;
const readSeen = () => readStored(KEY, isRecord, {});

/** A completed profile is praised during one visit, and then no more on this device. */
function useIsCompletionSeen(isCompleted: boolean): boolean {
  const { loyaltyUserId } = useLoyaltyUserId();
  const [isSeen, setIsSeen] = useState(() => readSeen()[loyaltyUserId ?? ''] === true);
  useFocusEffect(
    useCallback(() => {
      setIsSeen(readSeen()[loyaltyUserId ?? ''] === true);
      return () => {
        if (!loyaltyUserId || !isCompleted) return;
        WebLocalStorage.setItem(KEY, { ...readSeen(), [loyaltyUserId]: true });
      };
    }, [loyaltyUserId, isCompleted]),
  );
  return isSeen;
}

interface Props {
  loading: boolean;
  challenge: UserQuest | undefined;
}

/** The challenge to complete one's profile. */
export function UserJourneyChallenge({ loading, challenge }: Props) {
  const formatMessage = useFormatMessage();
  const isSeen = useIsCompletionSeen(challenge?.status === LoyaltyQuestStatus.COMPLETED);
  if (isSeen) return null;
  return (
    <VStack width="full" gap="$3">
      <HStack alignItems="center" gap="$2">
        <SectionIcon />
        <Header accessibilityLevel={2} mb="$0" color={primitive.zu.$dodBrown}>
          {formatMessage({ id: 'profileCompletion' })}
        </Header>
      </HStack>
      {loading && !challenge ? <ChallengeProgressCardSkeleton /> : null}
      {challenge ? (
        <ChallengeProgressCard
          mirelsAmount={getTotalMirels(challenge)}
          challengeStatus={challenge.status}
          completedSteps={getCompletedStepsCount(challenge)}
          totalSteps={challenge.steps?.length ?? 0}
        />
      ) : null}
    </VStack>
  );
}
