import { useRef, useState } from 'react';

import { useFormatMessage } from '@/state/intl/format-message';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { initialModalAuthState, ModalAuthScreen, type ModalAuthState } from './sheet';
import type { SessionSurroundings } from './surroundings';
import type { SignOutOptions } from './use-account-authentication';

/** `closed`: the guest gave up, or the page was left. They may be signed out by then. */
export type ReAuthentication = 'signed-in' | 'closed';

interface Surroundings extends Pick<SessionSurroundings, 'signOutSteps'> {
  isAuthenticated: boolean;
  signOut: (global?: boolean, options?: SignOutOptions) => Promise<void>;
  setModalAuthState: (patch: Partial<ModalAuthState>) => void;
  closeModalAuth: () => void;
}

/**
 * A guest proves who they are before a change of their account: they are signed out everywhere and
 * in again, while their page and their order stay.
 */
export function useReAuthentication({
  isAuthenticated,
  signOut,
  signOutSteps,
  setModalAuthState,
  closeModalAuth,
}: Surroundings) {
  const formatMessage = useFormatMessage();
  const [isReAuthenticating, setIsReAuthenticating] = useState(false);
  const isSheetOpen = useRef(false);

  // Signing out takes a moment, in which the guest may leave the page.
  const isComingBack = useStableCallback(() => isReAuthenticating);
  const leave = useStableCallback(async () => {
    setIsReAuthenticating(true);
    // After a failed try nobody is signed in any more.
    if (isAuthenticated) await signOut(true, { isComingBack });
  });

  const reAuthenticate = useStableCallback(
    (guestEmail: string) =>
      new Promise<ReAuthentication>((resolve) => {
        const settle = (outcome: ReAuthentication) => {
          isSheetOpen.current = false;
          resolve(outcome);
        };
        isSheetOpen.current = true;
        setModalAuthState({
          ...initialModalAuthState,
          screen: ModalAuthScreen.SIGN_IN,
          // An earlier sign-in may have left one.
          navigateOnSuccessRoute: undefined,
          shouldDisplaySignInSuccessMessage: false,
          shouldSkipDefaultSignInCallback: true,
          disableEmailInput: true,
          guestEmail,
          heading: formatMessage({ id: 'pleaseReAuthenticateToContinue' }),
          onPreSignIn: leave,
          onSignInSuccess: () => {
            setModalAuthState(initialModalAuthState);
            setIsReAuthenticating(false);
            settle('signed-in');
          },
          onClose: () => settle('closed'),
        });
      }),
  );

  /** The page that asked has been left. Whoever has not signed in again has gone for good. */
  const endReAuthentication = useStableCallback(() => {
    if (isSheetOpen.current) closeModalAuth();
    if (isReAuthenticating && !isAuthenticated) signOutSteps.forEach((step) => step());
    setIsReAuthenticating(false);
  });

  return { isReAuthenticating, reAuthenticate, endReAuthentication };
}
