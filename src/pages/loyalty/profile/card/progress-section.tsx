import { useEffect, useEffectEvent } from 'react';

import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { HStack, VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import { routes } from '@/utils/routing/routes';

import { CardText } from './frame';
import { getAnimationState, getProgressData } from './progress';
import { ProgressBar } from './progress-bar';
import type { RewardTier } from './tiers';
import { useProgressAnimation } from './use-progress-animation';

const { $dodBrown } = primitive.zu;

interface GreetingProps {
  userName: string;
  currentPoints: number;
  /** The number that is counting up. */
  displayedPoints: number;
  reachedLastTier: boolean;
}

function useGreeting({ userName, currentPoints, reachedLastTier }: GreetingProps): string {
  const formatMessage = useFormatMessage();
  if (currentPoints === 0) return formatMessage({ id: 'letsGetStarted' }, { userName });
  const id = reachedLastTier ? 'topLevelUnlocked' : 'niceWork';
  return formatMessage({ id }, { userName });
}

function GreetingSection(props: GreetingProps) {
  const formatMessage = useFormatMessage();
  const { currentPoints, displayedPoints } = props;
  const greeting = useGreeting(props);
  const label = formatMessage({ id: currentPoints > 0 ? 'availableMirels' : 'mirels' });
  return (
    <VStack role="group" alignItems="center" aria-label={`${greeting} ${displayedPoints} ${label}`}>
      <Header accessibilityLevel={2} mb="$0" textAlign="center" color={$dodBrown}>
        {greeting}
      </Header>
      <Text
        testID="displayed-points"
        fontFamily="heading"
        fontSize={72}
        lineHeight={80}
        color={$dodBrown}
        style={{ fontVariant: ['tabular-nums'] }}
        aria-label={`${displayedPoints} points`}
        aria-live="polite"
      >
        {String(displayedPoints)}
      </Text>
      <CardText>{label}</CardText>
    </VStack>
  );
}

function FirstOrder() {
  const formatMessage = useFormatMessage();
  return (
    <HStack mt="$3" alignItems="center" justifyContent="space-between" gap="$3">
      <CardText flexShrink={1}>{formatMessage({ id: 'placeAnOrderToEarn' })}</CardText>
      <ActionButton
        size={ActionButtonSizes.SMALL}
        variant={ActionButtonVariants.OUTLINE}
        to={routes.menu}
      >
        {formatMessage({ id: 'startNow' })}
      </ActionButton>
    </HStack>
  );
}

interface Props {
  userName: string;
  tiers: readonly RewardTier[];
  currentPoints: number;
  lastSeenPoints: number;
  /** The guest has seen what was gained. */
  onGainShown: () => void;
}

/** The balance, how far up the ladder it reaches, and what the next reward takes. */
export function ProgressSection({
  userName,
  tiers,
  currentPoints,
  lastSeenPoints,
  onGainShown,
}: Props) {
  const formatMessage = useFormatMessage();
  const { pointsNeededForNextTier: points } = getProgressData(tiers, currentPoints);
  const animation = useProgressAnimation({
    currentPoints,
    lastSeenPoints,
    ...getAnimationState(tiers, currentPoints, lastSeenPoints),
  });
  const { displayedPoints, showConfettiAnimation, endConfetti, width } = animation;
  const leave = useEffectEvent(() => {
    if (displayedPoints === currentPoints) onGainShown();
  });
  useEffect(() => () => leave(), []);

  const hasTiers = tiers.length > 0;
  const legend =
    points > 0
      ? formatMessage({ id: 'justMoreToReachNextLevel' }, { points })
      : formatMessage({ id: 'wayToGo' });
  return (
    <>
      <GreetingSection
        userName={userName}
        currentPoints={currentPoints}
        displayedPoints={displayedPoints}
        reachedLastTier={hasTiers && points <= 0}
      />
      {hasTiers ? (
        <ProgressBar
          tiers={tiers}
          width={width}
          showConfettiAnimation={showConfettiAnimation}
          onConfettiEnd={endConfetti}
          currentPoints={currentPoints}
        />
      ) : null}
      {currentPoints === 0 ? <FirstOrder /> : null}
      {hasTiers && currentPoints > 0 ? (
        <CardText mt="$2" textAlign="center" aria-live="polite">
          {legend}
        </CardText>
      ) : null}
    </>
  );
}
