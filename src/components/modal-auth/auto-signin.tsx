import { useEffect, useEffectEvent, useRef } from 'react';

import { toaster } from '@/components/toaster';
import { useSignInJwtMutation, type Stage } from '@/generated/graphql-gateway';
import { autoSignInEvent } from '@/state/amplitude/auth-events';
import { AuthenticationPhases, CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';
import { platform, welcomeEmailDomain } from '@/utils/environment';

import { useConfirmJwt } from './use-confirm-jwt';

interface Props {
  email: string;
  /** The sign-up's token; empty until there is one. */
  signUpJwt: string;
  /** The latest answer to whether the account is ready. */
  signUpCompleteData?: { signUpComplete?: unknown };
  stopPolling: () => void;
  /** The token was refused: the guest can use the form again. */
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
  const confirmJwt = useConfirmJwt();
  const [sendSignIn] = useSignInJwtMutation();
  const hasBegun = useRef(false);

  const begin = useEffectEvent(async () => {
    stopPolling();
    try {
      await sendSignIn({
        variables: { input: { email, stage: welcomeEmailDomain() as Stage, platform: platform() } },
      });
    } catch {
      // The account exists: a code by e-mail is the other way in.
      await signIn({ email }).catch(() =>
        openSignInModal({ errorMessage: formatMessage({ id: 'authError' }) }),
      );
      return;
    }
    try {
      await confirmJwt(signUpJwt, email);
    } catch {
      // A dialog has told the guest already.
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
    if (!isReady || hasBegun.current) return;
    hasBegun.current = true;
    void begin();
  }, [isReady]);

  return null;
}
