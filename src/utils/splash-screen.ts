import { hideNativeSplash } from '@/platform/splash-screen';
import { createDeferred } from '@/utils/deferred';
import { noop } from '@/utils/noop';

/** Resolved once the system's splash is gone: dialogs open only then. */
export const nativeSplashScreenHiddenDeferred = createDeferred();

/** Resolved once the animation over the first screen is gone: sounds and heroes start only then. */
export const animatedSplashScreenHiddenDeferred = createDeferred();

/** Resolved once no step of the onboarding will cover the home page (any more). */
export const onboardingIsLikelyCompleteDeferred = createDeferred();

let isHiddenBeforeStart = false;

/**
 * For what must be seen before or instead of the app: a fatal alert, the environment picker. An
 * animation that is already playing runs to its end.
 */
export const AnimatedSplashScreen = {
  hide(): Promise<void> {
    hideNativeSplash().catch(noop);
    isHiddenBeforeStart = true;
    animatedSplashScreenHiddenDeferred.resolve();
    return Promise.resolve();
  },
  getHideSplashPreInit: (): boolean => isHiddenBeforeStart,
};
