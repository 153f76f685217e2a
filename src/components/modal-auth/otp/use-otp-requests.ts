import { useState } from 'react';

import { toaster } from '@/components/toaster';
import { useResendCurrentLoginOtpMutation } from '@/generated/graphql-gateway';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useAuthContext } from '@/state/auth';
import { getStoredOtpCredentials } from '@/state/auth/pending-otp';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { platform } from '@/utils/environment';
import { LogUserErrorSeverity, logUserErrorMessage } from '@/utils/logger/log-user-error-message';

import { hasTooManyTries } from '../gateway-status';

const { Irrecoverable, Recoverable } = LogUserErrorSeverity;

interface Options {
  /** Clears what the screen says of the code that was typed. */
  onStart: () => void;
  onSent: (kind: 'new' | 'same') => void;
}

/** The two ways to another mail: with the same code, or with a new one. */
export function useOtpRequests({ onStart, onSent }: Options) {
  const formatMessage = useFormatMessage();
  const { signIn } = useAuthContext();
  const [error, setError] = useState('');
  const [isSendingNew, setIsSendingNew] = useState(false);
  const [sendSame, { loading: isResending }] = useResendCurrentLoginOtpMutation();

  const report = (cause: unknown, idsForTooMany: readonly MessageId[]) => {
    const isOver = hasTooManyTries(cause);
    const message = (isOver ? idsForTooMany : (['authError'] as const))
      .map((id) => formatMessage({ id }))
      .join(' ');
    setError(logUserErrorMessage({ message, severity: isOver ? Irrecoverable : Recoverable }));
  };
  const confirm = (kind: 'new' | 'same') => {
    setError('');
    onSent(kind);
    toaster.positive(formatMessage({ id: 'resendCodeSuccess' }));
  };

  const sendNewOtp = async () => {
    setIsSendingNew(true);
    onStart();
    try {
      await signIn({ email: getStoredOtpCredentials()?.email ?? '' });
      confirm('new');
    } catch (cause) {
      report(cause, ['maxAttemptsReached', 'pleaseTryAgainLater']);
    } finally {
      setIsSendingNew(false);
    }
  };

  const resendOtp = async () => {
    onStart();
    logEvent(CustomEventNames.SIGN_IN_OTP_RE_REQUEST, EventTypes.Other);
    const { email, phoneNumber } = getStoredOtpCredentials() ?? {};
    try {
      await sendSame({ variables: { input: { email, phoneNumber, platform: platform() } } });
      confirm('same');
    } catch (cause) {
      report(cause, ['pleaseTryAgainLater']);
    }
  };

  return {
    error,
    clearError: () => setError(''),
    isSendingNew,
    isResending,
    sendNewOtp,
    resendOtp,
  };
}
