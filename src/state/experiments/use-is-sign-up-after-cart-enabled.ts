import { useAuthContext } from '@/state/auth';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { RunningExperiments, useExperiments } from '.';

/** Whether a guest may fill and open the cart first and sign in later. */
export function useIsSignUpAfterCartEnabled(): boolean {
  const { isAuthenticated } = useAuthContext();
  const isFlagOn = useFlag(LaunchDarklyFlag.ENABLE_MOVE_SIGNUP_AFTER_CART);
  const { variant } = useExperiments();
  const isInTreatment = variant(RunningExperiments.SignInUpAfterCart, 'treatment', {
    skipExposureLogging: true,
  });
  return !isAuthenticated && (isFlagOn || isInTreatment);
}
