import { useEffect, useState } from 'react';

import {
  animatedSplashScreenHiddenDeferred,
  onboardingIsLikelyCompleteDeferred,
} from '@/utils/splash-screen';

/** True once the splash is gone and the onboarding, which asks for the location itself, is over. */
export function useIsGuestSettled(): boolean {
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    void Promise.all([
      animatedSplashScreenHiddenDeferred.promise,
      onboardingIsLikelyCompleteDeferred.promise,
    ]).then(() => setIsSettled(true));
  }, []);
  return isSettled;
}
