import { usePathname } from 'expo-router';

import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { routes } from '@/utils/routing/routes';
import { stringToBool } from '@/utils/routing/string-to-bool';
import { useOpenPageParams } from '@/utils/routing/use-route';

import { ModalAuthScreen, useAuthContext } from '.';

/**
 * Whether the guest is on the way in, and where. Prompts hold back meanwhile. The sign-in sheet,
 * which belongs to no route, reads it too, so it goes by the route that is open.
 */
export function useAuthFlow() {
  const pathname = usePathname();
  const params = useOpenPageParams();
  const { modalAuthState, modalAuthIsOpen } = useAuthContext();
  const { screen } = modalAuthState;

  const nested = (params as { params?: unknown }).params;
  const { staticPagePath } = (typeof nested === 'object' && nested !== null ? nested : params) as {
    staticPagePath?: string;
  };
  const isStaticPage =
    Boolean(staticPagePath) ||
    pathname.startsWith(routes.staticPage) ||
    pathname.startsWith(routes.modalStaticPage);
  const showOtpForm =
    pathname === routes.confirmOtp ||
    stringToBool(params.showOtpForm) ||
    screen === ModalAuthScreen.OTP;

  return useMemoAll({
    isInAuthFlow: modalAuthIsOpen || showOtpForm || isStaticPage,
    activeRouteIsSignIn: screen === ModalAuthScreen.SIGN_IN,
    showOtpForm,
    hasSignedOut: stringToBool(params.hasSignedOut),
    errorMessage: params.errorMessage,
    triggerSignInAccessibility: stringToBool(params.triggerSignInAccessibility),
  });
}
