import { useIsFocused } from 'expo-router';
import { useEffect, useRef, type ComponentType, type ReactNode } from 'react';

import { ModalAuthTrigger, useAuthContext } from '@/state/auth';

import { useAuthRedirects } from './use-auth-redirects';

/** Shows a screen to signed-in guests only; others are asked to sign in first. */
export function AuthRequired({ children }: { children: ReactNode }) {
  const { isAuthenticated, isReAuthenticating } = useAuthContext();
  // A form that lies over this page stays, with what the guest has typed.
  const isFocused = useIsFocused();
  useAuthRedirects({ skip: isReAuthenticating || !isFocused });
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
  const isWanted = useIsFocused() && !isHandled && !isAuthenticated && !loading;
  const hasAsked = useRef(false);
  useEffect(() => {
    if (!isWanted || modalAuthIsOpen || hasAsked.current) return;
    hasAsked.current = true;
    openSignInModal({ trigger: ModalAuthTrigger.Modal });
  }, [isWanted, modalAuthIsOpen, openSignInModal]);
}
