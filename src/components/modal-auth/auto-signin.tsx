import { useEffect, useEffectEvent, useRef } from 'react';

import { toaster } from '@/components/toaster';
import { useSignInJwtMutation, type Stage } from '@/generated/graphql-gateway';
import { autoSignInEvent } from '@/state/amplitude/auth-events';
import { AuthenticationPhases, CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useAuthContext } from '@/state/auth';
import { useLocationContext } from '@/state/auth/location';
import { useFormatMessage } from '@/state/intl/format-message';
import { platform, welcomeEmailDomain } from '@/utils/environment';
import { useIsMounted } from '@/utils/hooks/use-is-mounted';

import { useConfirmJwt } from './use-confirm-jwt';

/** An account is ready within seconds. */
const LONGEST_WAIT_MS = 30_000;

interface Props {
  email: string;
  /** The sign-up's token; empty until there is one. */
  signUpJwt: string;
  /** The latest answer to whether the account is ready. */
  signUpCompleteData?: { signUpComplete?: unknown };
  stopPolling: () => void;
  /** The token has led nowhere: the guest can use the form again. */
  onFailure: () => void;
}

/** Signs a new guest in as soon as the account is ready, without a code. Shows nothing. */
export function AutoSignin({
  email,
  signUpJwt,
  signUpCompleteData,
  stopPolling,
  onFailure,
}: Props) {
  const formatMessage = useFormatMessage();
  const { isAuthenticated, onSignInSuccess, openSignInModal, signIn } = useAuthContext();
  const { setSignUpEmail } = useLocationContext();
  const confirmJwt = useConfirmJwt();
  const [sendSignIn] = useSignInJwtMutation();
  /** Each sign-up has one try, also a second one in the same form. */
  const triedJwt = useRef('');
  const isMounted = useIsMounted();

  /** The account exists: a code by e-mail is the other way in. */
  const sendCode = async () => {
    // Whoever has left the form may be typing a code that they have asked for themselves.
    if (!isMounted.current) return;
    // An account that isn't ready may not be known yet: then there is no code either.
    const isSent = await signIn({ email }).catch(() => false);
    if (!isSent && isMounted.current) {
      setSignUpEmail(email);
      openSignInModal({ errorMessage: formatMessage({ id: 'signUpSuccessSignInFail' }) });
    }
    onFailure();
  };

  const begin = useEffectEvent(async () => {
    stopPolling();
    try {
      await sendSignIn({
        variables: { input: { email, stage: welcomeEmailDomain() as Stage, platform: platform() } },
      });
    } catch {
      await sendCode();
      return;
    }
    try {
      await confirmJwt(signUpJwt, email);
    } catch {
      // A dialog has told the guest already, and leads to the sign-in.
      setSignUpEmail(email);
      onFailure();
      return;
    }
    logEvent(CustomEventNames.AUTO_SIGN_IN, EventTypes.Other, {
      signUpType: email ? 'Email' : 'Phone Number',
    });
    autoSignInEvent({ phase: AuthenticationPhases.COMPLETE });
    toaster.positive(formatMessage({ id: 'autoSignInSuccess' }));
    onSignInSuccess();
  });

  const isReady = !isAuthenticated && Boolean(signUpJwt && signUpCompleteData?.signUpComplete);
  useEffect(() => {
    if (!isReady || triedJwt.current === signUpJwt) return;
    triedJwt.current = signUpJwt;
    void begin();
  }, [isReady, signUpJwt]);

  const giveUp = useEffectEvent(() => {
    if (triedJwt.current === signUpJwt) return;
    triedJwt.current = signUpJwt;
    stopPolling();
    autoSignInEvent({ phase: AuthenticationPhases.ERROR, message: 'Account not ready in time' });
    void sendCode();
  });
  const isWaiting = !isAuthenticated && Boolean(signUpJwt);
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => giveUp(), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  return null;
}
