import { router } from 'expo-router';

import { useAuthContext } from '@/state/auth';
import { RunningExperiments, useExperiments } from '@/state/experiments';
import { useIsSignUpAfterCartEnabled } from '@/state/experiments/use-is-sign-up-after-cart-enabled';
import { hapticNotification, HapticsNotificationType } from '@/utils/haptics';
import { routes } from '@/utils/routing/routes';

/**
 * Some guests have to sign in before they see the cart, and get there afterwards. Asks those to, and
 * says whether this is one of them.
 */
export function useSignInBeforeCart(): () => boolean {
  const { isAuthenticated, isSessionLoading, openSignInModal } = useAuthContext();
  const { logExposure } = useExperiments();
  const isSignUpAfterCart = useIsSignUpAfterCartEnabled();
  return () => {
    // While a stored session is taken up again, the cart itself waits for it.
    if (isAuthenticated || isSessionLoading) return false;
    logExposure(RunningExperiments.SignInUpAfterCart);
    if (isSignUpAfterCart) return false;
    openSignInModal({ navigateOnSuccessRoute: routes.cart });
    return true;
  };
}

/** Opens the cart, or the sign-in before it. */
export function useOpenCart(): () => void {
  const askToSignIn = useSignInBeforeCart();
  return () => {
    if (askToSignIn()) return;
    hapticNotification({ type: HapticsNotificationType.SUCCESS });
    router.navigate(routes.cart);
  };
}
