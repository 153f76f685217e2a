import { useEffect, useRef, type ComponentType, type ReactNode } from 'react';

import { ModalAuthTrigger, useAuthContext } from '@/state/auth';

import { useAuthRedirects } from './use-auth-redirects';

/** Shows a screen to signed-in guests only; others are asked to sign in first. */
export function AuthRequired({ children }: { children: ReactNode }) {
  const { isAuthenticated, isReAuthenticating } = useAuthContext();
  useAuthRedirects({ skip: isReAuthenticating });
  return isAuthenticated || isReAuthenticating ? children : null;
}

export function withAuthRequired<Props extends object>(
  Screen: ComponentType<Props>,
): ComponentType<Props> {
  return function GuardedScreen(props: Props) {
    return (
      <AuthRequired>
        <Screen {...props} />
      </AuthRequired>
    );
  };
}

/** Offers the sign-in sheet once on top of a modal screen, which stays open either way. */
export function useAuthRequiredInModal(isHandled = false): void {
  const { isAuthenticated, loading, modalAuthIsOpen, openSignInModal } = useAuthContext();
  const hasAsked = useRef(isHandled);
  useEffect(() => {
    if (isAuthenticated || loading || modalAuthIsOpen || hasAsked.current) return;
    hasAsked.current = true;
    openSignInModal({ trigger: ModalAuthTrigger.Modal });
  }, [isAuthenticated, loading, modalAuthIsOpen, openSignInModal]);
}
