import { useEffect, useState } from 'react';

import { toaster } from '@/components/toaster';
import { useAppTakeoverSimpleHomePage } from '@/state/app-takeover';
import { maybePlayAudioOnce } from '@/state/app-takeover/play-audio';
import { createDeferred } from '@/utils/deferred';
import {
  animatedSplashScreenHiddenDeferred,
  onboardingIsLikelyCompleteDeferred,
} from '@/utils/splash-screen';

/** Both hold for the whole run of the app: a campaign makes its entrance once. */
const heroImageLoaded = createDeferred();
let hasAnAnimationFinished = false;

/**
 * A seasonal campaign's entrance: its hero starts to move, with its sound, once nothing covers the
 * home page any more, and a message follows. Every other hero moves at once.
 */
export function useHeroTakeover(heroId: string) {
  const { isTakeoverActive, audio, containerBackgroundColor, onLottieFinishedToastArgs } =
    useAppTakeoverSimpleHomePage(heroId);
  // The hero that the guest came to: a campaign that begins meanwhile waits for the next visit.
  const [entrance] = useState(() => ({ isTarget: isTakeoverActive, audio }));
  const [isPlaying, setIsPlaying] = useState(!isTakeoverActive);

  useEffect(() => {
    if (!entrance.isTarget) return undefined;
    let isGone = false;
    void Promise.all([
      heroImageLoaded.promise,
      animatedSplashScreenHiddenDeferred.promise,
      onboardingIsLikelyCompleteDeferred.promise,
    ]).then(() => {
      if (isGone) return;
      if (!hasAnAnimationFinished) maybePlayAudioOnce(entrance.audio);
      setIsPlaying(true);
    });
    return () => {
      isGone = true;
    };
  }, [entrance]);

  const handleAnimationFinish = () => {
    if (isTakeoverActive && onLottieFinishedToastArgs && !hasAnAnimationFinished) {
      toaster.richToast(onLottieFinishedToastArgs);
    }
    hasAnAnimationFinished = true;
  };

  return {
    isPlaying,
    backgroundColor: containerBackgroundColor,
    handleImageLoad: () => heroImageLoaded.resolve(),
    handleAnimationFinish,
  };
}
