import type { ReactNode } from 'react';

import rewardsActive from '@/assets/nav/rewards-active.svg';
import { LoyaltyQuestStatus } from '@/generated/graphql-gateway/enums';
import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { Box, Center, HStack, VStack } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import type { UserQuest } from '@/state/loyalty/quests';
import { routes } from '@/utils/routing/routes';

import { cardElevationStyles } from '../../badges/elevation';
import { AppPicture } from '../../partners/app-picture';
import { CircularProgress } from './circular-progress';
import { Megaphone } from './drawings';

const { $dodBrown, $meltyYellow } = primitive.zu;

const Card = HStack.withConfig({
  width: 'full',
  minHeight: '180px',
  bg: 'white',
  borderRadius: 20,
  style: cardElevationStyles,
});
const Panel = Center.withConfig({
  width: '120px',
  bg: $dodBrown,
  borderTopLeftRadius: 20,
  borderBottomLeftRadius: 20,
  pt: '$6',
});
const Content = VStack.withConfig({ flex: 1, p: '$4', gap: '$2', justifyContent: 'center' });

interface Texts {
  title: MessageId;
  text: MessageId;
}
const TO_BEGIN: Texts = { title: 'finishYourProfile', text: 'earnMirelsToUnlockRewards' };
const UNDER_WAY: Texts = { title: 'keepGoing', text: 'finishProfileToEarnMirels' };
const COMPLETED: Texts = { title: 'profileCompleted', text: 'youEarnedMirels' };
const TEXTS: Record<string, Texts> = {
  [LoyaltyQuestStatus.NOT_COMPLETED]: UNDER_WAY,
  [LoyaltyQuestStatus.COMPLETED]: COMPLETED,
};

const TAG_ICON = { width: 16, height: 16 };
const Tag = ({ isCompleted, children }: { isCompleted: boolean; children: ReactNode }) => (
  <HStack
    position="absolute"
    top="$2"
    left="$2"
    px="$2"
    py="$1"
    gap="$1"
    alignItems="center"
    borderRadius="full"
    bg={isCompleted ? $meltyYellow : 'white'}
  >
    <AppPicture source={rewardsActive} alt="" style={TAG_ICON} />
    <Text fontSize={12} lineHeight={16} color={$dodBrown}>
      {children}
    </Text>
  </HStack>
);

interface Props {
  mirelsAmount: number;
  challengeStatus: UserQuest['status'];
  completedSteps: number;
  totalSteps: number;
}

const StepsRing = ({ completedSteps, totalSteps }: Props) => (
  <CircularProgress
    size={90}
    strokeWidth={8}
    bgColor="rgba(255, 255, 255, 0.25)"
    pgColor="#FFFFFF"
    progressPercent={(completedSteps / totalSteps) * 100}
  >
    <HStack alignItems="baseline">
      <Text fontFamily="heading" fontSize={30} lineHeight={36} color="white">
        {`${completedSteps} `}
      </Text>
      <Text fontSize={16} lineHeight={20} color="white">{`/ ${totalSteps}`}</Text>
    </HStack>
  </CircularProgress>
);

/** How complete the guest's profile is, and what completing it brings. */
export function ChallengeProgressCard(props: Props) {
  const formatMessage = useFormatMessage();
  const { mirelsAmount: mirels, challengeStatus, completedSteps } = props;
  const isCompleted = challengeStatus === LoyaltyQuestStatus.COMPLETED;
  const { title, text } = TEXTS[challengeStatus ?? ''] ?? TO_BEGIN;
  return (
    <Card>
      <Panel>
        <Tag isCompleted={isCompleted}>{`${isCompleted ? 'Earned' : 'Earn'} ${mirels}`}</Tag>
        {completedSteps > 0 ? <StepsRing {...props} /> : <Megaphone />}
      </Panel>
      <Content>
        <Header variant="headerThree" accessibilityLevel={3} mb="$0" color={$dodBrown}>
          {isCompleted ? `${formatMessage({ id: title })} 🎉` : formatMessage({ id: title })}
        </Header>
        <Text fontSize={14} lineHeight={20} color={$dodBrown}>
          {formatMessage({ id: text }, { mirels })}
        </Text>
        {isCompleted ? (
          <ActionButton
            fullWidth
            role="link"
            size={ActionButtonSizes.SMALL}
            variant={ActionButtonVariants.OUTLINE}
            to={routes.rewards}
          >
            {formatMessage({ id: 'claimReward' })}
          </ActionButton>
        ) : (
          <ActionButton
            role="link"
            width="60%"
            size={ActionButtonSizes.SMALL}
            bg={$meltyYellow}
            _text={{ color: $dodBrown }}
            to="/challenges/user-journey"
          >
            {formatMessage({ id: 'completeProfile' })}
          </ActionButton>
        )}
      </Content>
    </Card>
  );
}

export const ChallengeProgressCardSkeleton = () => (
  <Card overflow="hidden">
    <Skeleton width="120px" height="180px" />
    <Content>
      <Skeleton width="full" height="22px" />
      <Skeleton width="full" height="40px" />
      <Box height="36px">
        <Skeleton width="50%" height="36px" borderRadius="full" />
      </Box>
    </Content>
  </Card>
);
