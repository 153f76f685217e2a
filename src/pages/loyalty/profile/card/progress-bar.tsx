import { useState } from 'react';
import { Animated } from 'react-native';

import { ConfettiAnimation } from '@/components/loyalty/reward-button/confetti-animation';
import { Box } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';

import type { RewardTier } from './tiers';

const { $dodBrown, $dodBrownOpacity10, $meltyYellow } = primitive.zu;
const HEIGHT = 14;
/** On each side of the markers. */
const PADDING = 20;
const markerWidth = 6;
/** How far the confetti stays behind the end of the fill. */
const confettiOffset = 38;

interface BarProps {
  tiers: readonly RewardTier[];
  currentPoints: number;
}

const positionOf = (at: number, count: number): `${number}%` =>
  `${count > 1 ? (at * 100) / (count - 1) : 0}%`;

export const ProgressMarkers = ({ tiers, currentPoints }: BarProps) => (
  <Box position="absolute" top="$0" bottom="$0" left={5} right={5} pointerEvents="none">
    {tiers.map(({ points, label }, at) => (
      <Box
        key={`${points}-${at}`}
        position="absolute"
        left={positionOf(at, tiers.length)}
        width="48px"
        ml="-24px"
        alignItems="center"
      >
        <Text fontSize={13} lineHeight={18} fontFamily="heading" color={$dodBrown}>
          {label}
        </Text>
        <Box
          mt="8px"
          width={`${markerWidth}px`}
          height={`${markerWidth}px`}
          borderRadius="full"
          bg={$dodBrown}
          opacity={points <= currentPoints ? 1 : 0.5}
        />
      </Box>
    ))}
  </Box>
);

/** Where the fill ends, in px from the bar's left edge, at 0 and at 100 per cent. */
export function getFillRange(
  tiers: readonly RewardTier[],
  currentPoints: number,
  barWidth: number,
): [start: number, end: number] {
  if (currentPoints < (tiers[0]?.points ?? 0)) return [0, PADDING];
  const isAtLastTier = currentPoints >= (tiers.at(-1)?.points ?? 0);
  // Over the marker that it has reached, or to the very end.
  const start = PADDING + (isAtLastTier ? PADDING : markerWidth / 2);
  return [start, start + barWidth - 2 * PADDING];
}

interface Props extends BarProps {
  /** The animated percentage. */
  width: Animated.Value;
  showConfettiAnimation: boolean;
  onConfettiEnd: () => void;
}

export function ProgressBar({
  tiers,
  width,
  showConfettiAnimation,
  onConfettiEnd,
  currentPoints,
}: Props) {
  const [barWidth, setBarWidth] = useState(0);
  const isMeasured = barWidth > 2 * PADDING;
  const [start, end] = getFillRange(tiers, currentPoints, barWidth);
  const follow = (offset: number) => ({
    transform: [
      {
        translateX: width.interpolate({
          inputRange: [0, 100],
          outputRange: [start - offset, end - offset],
          extrapolate: 'clamp',
        }),
      },
    ],
  });
  return (
    <Box width="full" height="44px" aria-hidden>
      <Box
        position="absolute"
        left="$0"
        right="$0"
        top="22px"
        height={`${HEIGHT}px`}
        borderRadius="full"
        overflow="hidden"
        bg={$dodBrownOpacity10}
        onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}
      >
        {currentPoints > 0 && isMeasured ? (
          <Animated.View
            testID="progress-fill"
            style={[
              { width: barWidth, height: HEIGHT, borderRadius: HEIGHT / 2 },
              { backgroundColor: $meltyYellow },
              follow(barWidth),
            ]}
          />
        ) : null}
      </Box>
      <ProgressMarkers tiers={tiers} currentPoints={currentPoints} />
      {showConfettiAnimation && isMeasured ? (
        <Animated.View
          pointerEvents="none"
          style={[{ position: 'absolute', top: 22, width: 10, height: 10 }, follow(confettiOffset)]}
        >
          <ConfettiAnimation onAnimationFinish={onConfettiEnd} />
        </Animated.View>
      ) : null}
    </Box>
  );
}
