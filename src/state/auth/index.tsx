/*
 * Joins the session, the sign-in and sign-out actions, and the state of the sign-in sheet into one
 * context value. The provider runs the sheet hook first, because the others take its functions:
 * the user hook reopens the sheet when a session is over, and the authentication hook patches it
 * as a sign-in moves on. Re-authentication comes last, as it needs the sheet, the signed-in state
 * and sign-out. Sheet changes go through one merging setter, which keeps the newest state in a ref
 * so that calls in a row build on each other.
 */
import { useRouter } from 'expo-router';
import { useEffect, useRef, useState, type ReactNode } from 'react';

import { forceRefreshGetCurrentSession, getCurrentSession } from '@/remote/auth/cognito/session';
import { registerRequestContext } from '@/remote/graphql/request-context';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useFormatMessage } from '@/state/intl/format-message';
import { APPROXIMATE_DRAWER_ACTION_SHEET_ANIMATION_TIME_MS } from '@/utils/constants';
import { createStrictContext } from '@/utils/create-strict-context';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { backTo } from '@/utils/routing/router-params';

import {
  initialModalAuthState,
  mergeModalAuthState,
  ModalAuthScreen,
  ModalAuthTrigger,
  type ModalAuthState,
} from './sheet';
import type { SessionSurroundings } from './surroundings';
import { useAccountAuthentication } from './use-account-authentication';
import { useCurrentUser } from './use-current-user';
import { useReAuthentication, type ReAuthentication } from './use-re-authentication';
import type { User, UserDetails } from './user';

export { ModalAuthScreen, ModalAuthTrigger };
export type { ModalAuthState, User, UserDetails };

// Runs when this module is first imported, so requests get the session functions without waiting
// for the provider to mount.
registerRequestContext({ getCurrentSession, forceRefreshGetCurrentSession });

export interface OpenSignInModalOptions {
  errorMessage?: string;
  shouldDisableHeadlineLinks?: boolean;
  shouldWaitLoginForVendor?: boolean;
  /** Where a successful sign-in leads. */
  navigateOnSuccessRoute?: string;
  trigger?: ModalAuthTrigger;
}

type CurrentUser = ReturnType<typeof useCurrentUser>;
type Authentication = ReturnType<typeof useAccountAuthentication>;

/**
 * The picked names are the contract for consumers: a member added to one of the hooks' results
 * stays out of this type until it is named here.
 */
export interface AuthContextValue
  extends
    Pick<
      CurrentUser,
      | 'user'
      | 'isAuthenticated'
      | 'useUpdateMeMutationLoading'
      | 'askForUserAgain'
      | 'refetchCurrentUser'
      | 'refreshCurrentUser'
      | 'updateUserInfo'
      | 'updateUserCommPrefs'
      | 'updateUserFavStores'
      | 'saveDeliveryAddress'
      | 'editDeliveryAddress'
      | 'removeDeliveryAddress'
    >,
    Pick<
      Authentication,
      | 'originLocation'
      | 'signIn'
      | 'signUp'
      | 'signOut'
      | 'socialLogin'
      | 'validateLogin'
      | 'validateLoginOtp'
    > {
  /** A sign-in is under way, or the guest's record. */
  loading: boolean;
  /** The guest's record alone: what lies beneath the sheet goes by it, and stays meanwhile. */
  isSessionLoading: boolean;
  getCurrentSession: typeof getCurrentSession;
  setOriginLocation: (route: string | null) => void;
  /** What the code screen shows after a refused code. */
  otpAuthError: string | null;
  setOtpAuthError: (error: string | null) => void;
  modalAuthState: ModalAuthState;
  modalAuthIsOpen: boolean;
  setModalAuthState: (patch: Partial<ModalAuthState>) => void;
  openSignInModal: (options?: OpenSignInModalOptions) => void;
  /** For a guest whose session has ended in the middle of something. An open sheet stays as it is. */
  askForSignInAgain: () => void;
  onSignInSuccess: () => void;
  closeModalAuth: () => void;
  /** A signed-in guest signs in again to confirm a change: guarded pages stay. */
  isReAuthenticating: boolean;
  /** Asks the guest with this address to sign in again. */
  reAuthenticate: (guestEmail: string) => Promise<ReAuthentication>;
  endReAuthentication: () => void;
  accountCallbackUrl: string;
  setAccountCallbackUrl: (url: string) => void;
  /** A notice at the sign-in form's address field. */
  alertMessage: string;
  setAlertMessage: (message: string) => void;
}

export const [AuthContext, useAuthContext] = createStrictContext<AuthContextValue>('AuthContext');

/** The state of the sign-in sheet, which opens above any route. */
function useSignInSheet(toaster: SessionSurroundings['toaster']) {
  const formatMessage = useFormatMessage();
  const router = useRouter();
  const [modalAuthState, show] = useState(initialModalAuthState);
  // Several patches may come before the next render.
  const latest = useRef(modalAuthState);

  // Works on the ref rather than on the rendered state. Two patches in the same tick would
  // otherwise both start from the old state, and the second would undo the first.
  const setModalAuthState = useStableCallback((patch: Partial<ModalAuthState>) => {
    const before = latest.current;
    const after = mergeModalAuthState(before, patch);
    // The merge returns the same object when no data changes, and also when a code or sign-up
    // screen arrives after the guest has closed the sheet. Leaving here avoids a render and keeps
    // a refused screen out of the log.
    if (after === before) return;
    // Logs changes of screen only, not patches that repeat the current one. Closing counts as a
    // change too and is logged as "closed".
    if (patch.screen && patch.screen !== before.screen) {
      logEvent(CustomEventNames.AUTH_DRAWER_VIEW, EventTypes.Other, { screen: patch.screen });
    }
    latest.current = after;
    show(after);
  });

  // The route is passed even when undefined, because a route from an earlier opening outlives the
  // closed sheet and would otherwise lead this guest there.
  const openSignInModal = useStableCallback(
    ({
      navigateOnSuccessRoute,
      errorMessage = '',
      shouldDisableHeadlineLinks = false,
      shouldWaitLoginForVendor = false,
      trigger = ModalAuthTrigger.Global,
    }: OpenSignInModalOptions = {}) =>
      setModalAuthState({
        screen: ModalAuthScreen.SIGN_IN,
        shouldDisplaySignInSuccessMessage: true,
        navigateOnSuccessRoute,
        errorMessage,
        shouldDisableHeadlineLinks,
        shouldWaitLoginForVendor,
        trigger,
      }),
  );

  const askForSignInAgain = useStableCallback(() => {
    // Opening again would throw a guest on the code or sign-up screen back to sign-in, and would
    // clear the return route.
    if (latest.current.screen !== ModalAuthScreen.CLOSED) return;
    openSignInModal();
    // A second patch, because the options of openSignInModal have no heading. It merges onto the
    // sheet just opened through the ref.
    setModalAuthState({ heading: formatMessage({ id: 'pleaseReAuthenticateToContinue' }) });
  });

  const closeModalAuth = useStableCallback(() => {
    // Taken out first, since the reset below clears it. It runs after the reset, so a callback
    // that opens the sheet again isn't closed by it.
    const { onClose } = latest.current;
    setModalAuthState(initialModalAuthState);
    onClose?.();
  });

  const onSignInSuccess = useStableCallback(() => {
    // Kept from before the reset, which clears the success callback that is still needed at the
    // end.
    const sheet = latest.current;
    if (!sheet.shouldSkipDefaultSignInCallback) {
      if (sheet.shouldDisplaySignInSuccessMessage) {
        toaster.positive(formatMessage({ id: 'signInSuccess' }));
      }
      // Resets the state directly and not through closeModalAuth, so onClose doesn't run after a
      // success.
      setModalAuthState(initialModalAuthState);
      const route = sheet.navigateOnSuccessRoute;
      if (route) {
        // Waits about as long as the sheet takes to slide away, so that the navigation doesn't
        // start in the middle of its animation.
        setTimeout(
          () => router.navigate(backTo(route)),
          APPROXIMATE_DRAWER_ACTION_SHEET_ANIMATION_TIME_MS,
        );
      }
    }
    // Runs whether or not the default steps were skipped, and after the sheet's reset, so it may
    // open the sheet anew.
    sheet.onSignInSuccess?.();
  });

  return {
    modalAuthState,
    modalAuthIsOpen: modalAuthState.screen !== ModalAuthScreen.CLOSED,
    setModalAuthState,
    openSignInModal,
    askForSignInAgain,
    onSignInSuccess,
    closeModalAuth,
  };
}

interface Props extends SessionSurroundings {
  children: ReactNode;
}

/** The one place that knows who is signed in, and that signs guests in and out. */
export function AuthProvider({ children, ...surroundings }: Props) {
  const sheet = useSignInSheet(surroundings.toaster);
  // The session and its setter are taken out by name to keep them from the rest object, which is
  // spread into the context value below.
  const {
    userLoading,
    currentUserSession: _session,
    setCurrentUserSession: _setSession,
    setCurrentUser,
    ...currentUser
  } = useCurrentUser({ ...surroundings, onSessionOver: sheet.askForSignInAgain });
  const { authLoading, setOriginLoc, ...authentication } = useAccountAuthentication({
    ...surroundings,
    setCurrentUser,
    refreshCurrentUser: currentUser.refreshCurrentUser,
    setModalAuthState: sheet.setModalAuthState,
    modalAuthIsOpen: sheet.modalAuthIsOpen,
  });
  const reAuthentication = useReAuthentication({
    ...sheet,
    isAuthenticated: currentUser.isAuthenticated,
    signOut: authentication.signOut,
    signOutSteps: surroundings.signOutSteps,
  });
  const [otpAuthError, setOtpAuthError] = useState<string | null>(null);
  const [accountCallbackUrl, setAccountCallbackUrl] = useState('');
  const [alertMessage, setAlertMessage] = useState('');

  const { originLocation } = authentication;
  // Stores the origin on mount and after each change.
  useEffect(() => {
    WebLocalStorage.setItem(StorageKeys.AUTH_REDIRECT, { callbackUrl: originLocation });
  }, [originLocation]);

  // Where two spreads share a name, the later one wins, and the fields written out below win over
  // all spreads.
  const value = useMemoAll<AuthContextValue>({
    ...sheet,
    ...currentUser,
    ...authentication,
    ...reAuthentication,
    loading: authLoading || userLoading,
    isSessionLoading: userLoading,
    getCurrentSession,
    setOriginLocation: setOriginLoc,
    otpAuthError,
    setOtpAuthError,
    accountCallbackUrl,
    setAccountCallbackUrl,
    alertMessage,
    setAlertMessage,
  });
  return <AuthContext.Provider value={value}>{children}</AuthContext.Provider>;
}
