import { router } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import { useFeatureOnboardingQuery } from '@/generated/sanity-graphql';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useAttPermission } from '@/state/att-permission';
import { useBrazeContext } from '@/state/braze';
import { useGeolocation } from '@/state/geolocation';
import { checkForOSPrompts } from '@/state/os-prompts';
import { usePushPermission } from '@/state/push-permission';
import {
  isListOf,
  isRecord,
  readStored,
  StorageKeys,
  WebLocalStorage,
} from '@/utils/local-storage';
import { onboardingIsLikelyCompleteDeferred } from '@/utils/splash-screen';

import { addCompletedScreen, planOnboarding, type OnboardingState } from './rules';

export const CONTINUE = '/OS/continue';

const isFlow = (value: unknown): value is OnboardingState['onboardingDocs'][number] =>
  isRecord(value) && Array.isArray(value.screens);
const isState = (value: unknown): value is OnboardingState =>
  isRecord(value) && isListOf(isFlow)(value.onboardingDocs);
const readState = () =>
  readStored<OnboardingState | null>(StorageKeys.ONBOARDING_STATE, isState, null);
const store = (state: OnboardingState) =>
  WebLocalStorage.setItem(StorageKeys.ONBOARDING_STATE, state);

/** The steps of this start. They stay as they were found, whatever language the guest picks. */
function useOnboardingContent() {
  const { data, error } = useFeatureOnboardingQuery();
  const { isLoadingPushPermission, isPushPermissionKnown, settings } = usePushPermission();
  const { isLoadingPermission, isPermissionKnown } = useGeolocation();
  const { isLoadingAttPermission } = useAttPermission();
  const [made, setMade] = useState<ReturnType<typeof planOnboarding> | undefined>(undefined);

  const documents = data?.allFeatureOnboardings;
  const isLoading = isLoadingPushPermission || isLoadingPermission || isLoadingAttPermission;
  if (documents && !isLoading && !made) {
    const push = {
      isKnown: isPushPermissionKnown,
      isGranted: settings?.granted ?? false,
      canAskAgain: settings?.canAskAgain ?? false,
    };
    setMade(planOnboarding(documents, { push, isLocationKnown: isPermissionKnown }, readState()));
  }

  const note = useEffectEvent(({ state }: ReturnType<typeof planOnboarding>) => {
    const screens = documents?.[0]?.screens ?? [];
    const data = JSON.stringify({
      screensReceived: screens.flatMap((one) => (one && '_id' in one ? one._id : [])),
      savedState: readState()?.onboardingDocs,
    });
    logEvent(CustomEventNames.ONBOARDING_DATA, EventTypes.Other, { data });
    if (state) store(state);
  });
  useEffect(() => {
    if (made) note(made);
  }, [made]);

  return { plan: made?.plan, hasNone: Boolean(error) || (made !== undefined && !made.plan) };
}

/** Where the guest is in the onboarding, and what its buttons do. */
export function useOnboarding() {
  const { plan, hasNone } = useOnboardingContent();
  const { isInAppMessageOpen } = useBrazeContext();
  const [index, setIndex] = useState(0);
  const [isComplete, setIsComplete] = useState(false);
  const screens = plan?.screens ?? [];

  // A message of the marketing service takes its place for the rest of the run.
  const isOver = hasNone || isComplete || isInAppMessageOpen;
  const screen = isOver ? undefined : screens[index];
  useEffect(() => {
    if (isOver) onboardingIsLikelyCompleteDeferred.resolve();
  }, [isOver]);

  const goOn = () => {
    if (index >= screens.length - 1) setIsComplete(true);
    else setIndex(index + 1);
  };

  /** Does what the link says; the promise ends when the guest has answered. */
  const follow = async (link: string) => {
    if (!plan || !screen) return;
    store(addCompletedScreen(readState(), plan.triggerRule, screen._id));
    if (link === CONTINUE) {
      goOn();
    } else if (link.startsWith('/OS/')) {
      await new Promise<void>((resolve) => {
        // An unknown prompt asks nothing, and must not keep the guest.
        if (!checkForOSPrompts(link, resolve)) resolve();
      });
      goOn();
    } else {
      setIsComplete(true);
      router.navigate(link);
    }
  };

  return { screen, index, count: screens.length, follow, goBack: () => setIndex(index - 1) };
}
