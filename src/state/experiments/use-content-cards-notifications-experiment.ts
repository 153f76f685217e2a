import { useEffect, useRef, useState } from 'react';

import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { isMobile } from '@/utils/environment';

import { RunningExperiments, useExperiments } from '.';

export enum ContentCardNotificationsExperimentVariants {
  CONTROL = 'control',
  TREATMENT = 'treatment',
}

/** Where marketing's cards show: behind a bell in the header, or on the home page. */
export function useContentCardsNotificationsExperiment() {
  'use no memo';
  const isFlagOn = useFlag(LaunchDarklyFlag.SHOW_BRAZE_CONTENT_CARDS_ON_HOMEPAGE);
  const { isLoading, variant } = useExperiments();
  const hasSeenLoading = useRef(false);
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    if (isLoading) hasSeenLoading.current = true;
    else if (hasSeenLoading.current) setIsReady(true);
  }, [isLoading]);

  const isIn = (value: ContentCardNotificationsExperimentVariants) =>
    variant(RunningExperiments.NotificationCenterTest, value, { skipExposureLogging: true });
  const isInTreatment = isIn(ContentCardNotificationsExperimentVariants.TREATMENT);
  const isInExperiment = isInTreatment || isIn(ContentCardNotificationsExperimentVariants.CONTROL);
  const isNewsFeedEnabled = isFlagOn && isInTreatment && isMobile();
  return {
    isNewsFeedEnabled,
    isHomePageFeedEnabled: isFlagOn && !isNewsFeedEnabled,
    isExperimentEnabled: isFlagOn && isReady,
    /** For the screen that shows a feed: the guest meets the experiment there. */
    experimentToExpose:
      isFlagOn && isInExperiment ? RunningExperiments.NotificationCenterTest : undefined,
  };
}
