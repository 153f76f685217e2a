import { createContext, useContext, type RefObject } from 'react';
import type { ScrollView } from 'react-native';

import { noop } from '@/utils/noop';

import {
  initialState,
  type ComponentDetails,
  type ComponentsList,
  type WalkthroughState,
} from './reducer';

export interface StepsData {
  /** Under which the walkthrough is marked done. */
  id: string;
  /** In order; each names the target that it explains. */
  steps: readonly { target_id: string }[];
}

export interface WalkthroughProps {
  stepsData?: StepsData;
  /** Where the scrolling view lies on the screen. */
  containerMetrics?: { pageY: number };
  scrollViewRef?: RefObject<Pick<ScrollView, 'scrollTo'> | null>;
}

export interface WalkthroughValue extends WalkthroughState, WalkthroughProps {
  /** Goes on to the next step. */
  setCurrentStep: () => void;
  setDoneMeasures: (done: boolean) => void;
  setIsLoading: (loading: boolean) => void;
  addComponentsToList: (componentDetails: ComponentsList) => void;
  updateComponentDetails: (key: string, componentDetails: ComponentDetails) => void;
  clearComponentsList: () => void;
  /** Ends the walkthrough, by its id. */
  setHasDoneOnboarding: (values: Record<string, boolean>) => void;
  setDisplayOnboarding: (shouldDisplay: boolean) => void;
  setRedirectLink: (link: string) => void;
  /** Shows the walkthrough; the guest goes to `redirectLink` after it. */
  launchOnboarding: (options: { redirectLink?: string }) => void;
  setIsOnboardingAvailable: (isAvailable: boolean) => void;
}

/** What a screen without a walkthrough sees. */
export const noWalkthrough: WalkthroughValue = {
  ...initialState,
  setCurrentStep: noop,
  setDoneMeasures: noop,
  setIsLoading: noop,
  addComponentsToList: noop,
  updateComponentDetails: noop,
  clearComponentsList: noop,
  setHasDoneOnboarding: noop,
  setDisplayOnboarding: noop,
  setRedirectLink: noop,
  launchOnboarding: noop,
  setIsOnboardingAvailable: noop,
};

export const OnboardingContext = createContext(noWalkthrough);

export const useOnboardingContext = (): WalkthroughValue => useContext(OnboardingContext);
