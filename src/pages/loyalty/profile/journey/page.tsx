import { router } from 'expo-router';
import type { ReactNode } from 'react';

import { DrawerPage } from '@/components/drawer-page';
import { LoyaltyCmsType } from '@/generated/graphql-gateway/enums';
import { useAuthRequiredInModal } from '@/pages/auth/auth-required';
import { Center, HStack, VStack } from '@/ruv/components/box';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Skeleton } from '@/ruv/components/skeleton';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { useLoyaltyQuestQuery, type UserQuest } from '@/state/loyalty/quests';
import { UserJourneySections } from '@/state/loyalty/quests/user-journey';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';
import { routes } from '@/utils/routing/routes';

import { cardElevationStyles } from '../../badges/elevation';
import { MembersOnly } from '../../members-only';
import { Bell, Cake } from './drawings';
import { getSectionProgress, UserJourneySectionStatus } from './rules';

const {
  $crunchyGreen,
  $dodBrown,
  $lightMustard,
  $meltyYellow,
  $meltyYellowOpacity20,
  $warningLight,
} = primitive.zu;

interface Section {
  id: UserJourneySections;
  Drawing: (props: { color?: string }) => ReactNode;
  title: MessageId;
  description: MessageId;
  path: string;
}

const SECTIONS: readonly Section[] = [
  {
    id: UserJourneySections.ProfileSetting,
    Drawing: Cake,
    title: 'profileSettings',
    description: 'addBirthdayAndZipCode',
    path: routes.accountInfo,
  },
  {
    id: UserJourneySections.Communications,
    Drawing: Bell,
    title: 'communications',
    description: 'turnOnCommunications',
    path: routes.communication,
  },
];

interface StatusLook {
  icon: IconVariant;
  text: MessageId;
  color: string;
}

const LOOKS: Record<UserJourneySectionStatus, StatusLook> = {
  [UserJourneySectionStatus.NOT_STARTED]: {
    icon: 'zuMirel',
    text: 'earnAmount',
    color: $meltyYellowOpacity20,
  },
  [UserJourneySectionStatus.STARTED]: { icon: 'infoFill', text: 'started', color: $warningLight },
  [UserJourneySectionStatus.COMPLETED]: {
    icon: 'zuMirel',
    text: 'amountEarned',
    color: $meltyYellow,
  },
};

function StatusBadge({ status, mirels }: { status: UserJourneySectionStatus; mirels: number }) {
  const formatMessage = useFormatMessage();
  const { icon, text, color } = LOOKS[status];
  return (
    <HStack
      alignSelf="flex-start"
      alignItems="center"
      gap="$1"
      px="$2"
      py="$1"
      borderRadius="full"
      bg={color as '#fff'}
    >
      <Icon variant={icon} size="4" color={$dodBrown} aria-hidden />
      <Text fontSize={13} lineHeight={18} color={$dodBrown}>
        {formatMessage({ id: text }, { mirels })}
      </Text>
    </HStack>
  );
}

function SectionCard({ section, challenge }: { section: Section; challenge: UserQuest }) {
  const formatMessage = useFormatMessage();
  const { id, Drawing, path } = section;
  const { status, totalMirels } = getSectionProgress(challenge, id);
  const isCompleted = status === UserJourneySectionStatus.COMPLETED;
  const title = formatMessage({ id: section.title });
  return (
    <Pressable
      role="link"
      aria-label={title}
      isDisabled={isCompleted}
      onPress={() => router.navigate(path)}
      flexDirection="row"
      alignItems="center"
      gap="$3"
      p="$4"
      minHeight="110px"
      bg="white"
      borderRadius="xl"
      style={cardElevationStyles}
    >
      <Center
        width="48px"
        height="48px"
        borderRadius="full"
        bg={isCompleted ? $lightMustard : '#F0EBE6'}
      >
        <Drawing color={isCompleted ? $dodBrown : 'rgba(0, 0, 0, 0.6)'} />
      </Center>
      <VStack flex={1} gap="$1">
        <Header variant="headerThree" accessibilityLevel={2} mb="$0" color={$dodBrown}>
          {title}
        </Header>
        <Text fontSize={14} lineHeight={20}>
          {formatMessage({ id: section.description })}
        </Text>
        {totalMirels > 0 ? <StatusBadge status={status} mirels={totalMirels} /> : null}
      </VStack>
      {isCompleted ? (
        <Center width="28px" height="28px" borderRadius="full" bg={$crunchyGreen}>
          <Icon variant="check" size="4" color="white" aria-hidden />
        </Center>
      ) : (
        <Icon variant="next" color={$dodBrown} aria-hidden />
      )}
    </Pressable>
  );
}

/** What of the profile is still to be told, with the way to each page that asks it. */
export function ChallengeUserJourney() {
  const formatMessage = useFormatMessage();
  const { loyaltyUserId, loading: isSessionLoading } = useLoyaltyUserId();
  useAuthRequiredInModal();
  const { quest: challenge, loadingQuests } = useLoyaltyQuestQuery({
    loyaltyId: loyaltyUserId,
    cmsType: LoyaltyCmsType.USER_JOURNEY,
  });
  if (!loyaltyUserId && !isSessionLoading) return <MembersOnly />;
  const isWaiting = !loyaltyUserId || (loadingQuests && !challenge);
  return (
    <DrawerPage headerText={formatMessage({ id: 'profileChallenge' })}>
      <VStack gap="$4" py="$4">
        {SECTIONS.map((section) => {
          if (isWaiting)
            return <Skeleton key={section.id} width="full" height="110px" borderRadius="xl" />;
          return challenge ? (
            <SectionCard key={section.id} section={section} challenge={challenge} />
          ) : null;
        })}
      </VStack>
    </DrawerPage>
  );
}
