import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { hasNativeDriver } from '@/platform/animation-driver';
import { haptics } from '@/platform/haptics';

import type { AnimationState } from './progress';

export const PROGRESS_ANIMATION_CONFIG = {
  easing: Easing.out(Easing.cubic),
  startDelay: 200,
  pointsPerSec: 100,
};
const MIN_ANIMATION_DURATION = 400;
const MAX_ANIMATION_DURATION = 1200;

export function getAnimationDuration(gain: number): number {
  const duration = (gain / PROGRESS_ANIMATION_CONFIG.pointsPerSec) * 1000;
  return Math.min(Math.max(duration, MIN_ANIMATION_DURATION), MAX_ANIMATION_DURATION);
}

interface Options extends AnimationState {
  currentPoints: number;
  lastSeenPoints: number;
}

/** Counts a gain up and fills the bar with it. */
export function useProgressAnimation({
  currentPoints,
  lastSeenPoints,
  shouldAnimate,
  startValue,
  targetValue,
}: Options) {
  const first = {
    run: [lastSeenPoints, currentPoints, startValue, targetValue].join(),
    displayedPoints: shouldAnimate ? lastSeenPoints : currentPoints,
    showConfettiAnimation: false,
  };
  const { run } = first;
  const [shown, setShown] = useState(first);
  // While rendering: the screen never shows a number from which it doesn't count.
  if (shown.run !== run) setShown(first);
  const [progress] = useState(() => new Animated.Value(lastSeenPoints));
  const [width] = useState(() => new Animated.Value(shouldAnimate ? startValue : targetValue));

  // A phone takes down the pages of other tabs, and this effect runs anew when the guest returns.
  const lastShownRun = useRef('');

  useLayoutEffect(() => {
    const isNew = shouldAnimate && lastShownRun.current !== run;
    // What is spent and earned again is a new gain of the same size.
    if (lastShownRun.current !== run) lastShownRun.current = '';
    width.setValue(isNew ? startValue : targetValue);
    if (!isNew) return undefined;

    progress.setValue(lastSeenPoints);
    const listener = progress.addListener(({ value }) => {
      const displayedPoints = Math.floor(value);
      setShown((now) =>
        displayedPoints > now.displayedPoints ? { ...now, displayedPoints } : now,
      );
    });
    const { easing, startDelay: delay } = PROGRESS_ANIMATION_CONFIG;
    const timing = {
      easing,
      delay,
      duration: getAnimationDuration(currentPoints - lastSeenPoints),
    };
    const counting = Animated.timing(progress, {
      ...timing,
      toValue: currentPoints,
      // The script writes the number.
      useNativeDriver: false,
    });
    const filling = Animated.timing(width, {
      ...timing,
      toValue: targetValue,
      useNativeDriver: hasNativeDriver,
    });
    counting.start();
    filling.start(({ finished }) => {
      if (!finished) return;
      lastShownRun.current = run;
      haptics.notification('success');
      setShown((now) => ({ ...now, showConfettiAnimation: true }));
    });
    return () => {
      progress.removeListener(listener);
      counting.stop();
      filling.stop();
    };
  }, [run, currentPoints, lastSeenPoints, shouldAnimate, startValue, targetValue, progress, width]);

  const { displayedPoints, showConfettiAnimation } = shown;
  const endConfetti = () => setShown((now) => ({ ...now, showConfettiAnimation: false }));
  return { displayedPoints, showConfettiAnimation, endConfetti, width };
}
