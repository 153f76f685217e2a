import { router } from 'expo-router';

import { useAuthContext } from '@/state/auth';
import { RunningExperiments, useExperiments } from '@/state/experiments';
import { useIsSignUpAfterCartEnabled } from '@/state/experiments/use-is-sign-up-after-cart-enabled';
import { hapticNotification, HapticsNotificationType } from '@/utils/haptics';
import { routes } from '@/utils/routing/routes';

/** Opens the cart. Some guests have to sign in first, and get there afterwards. */
export function useOpenCart(): () => void {
  const { isAuthenticated, openSignInModal } = useAuthContext();
  const { logExposure } = useExperiments();
  const isSignUpAfterCart = useIsSignUpAfterCartEnabled();
  return () => {
    if (!isAuthenticated) logExposure(RunningExperiments.SignInUpAfterCart);
    if (!isAuthenticated && !isSignUpAfterCart) {
      openSignInModal({ navigateOnSuccessRoute: routes.cart });
      return;
    }
    hapticNotification({ type: HapticsNotificationType.SUCCESS });
    router.navigate(routes.cart);
  };
}
