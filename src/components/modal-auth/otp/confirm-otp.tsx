import { useEffect, useState } from 'react';

import { graphQLClient } from '@/remote/graphql/client';

import { Box } from '@/ruv/components/box';
import { LinkBase } from '@/ruv/components/link-base';
import { Header, Text } from '@/ruv/components/text';
import { ModalAuthScreen, useAuthContext } from '@/state/auth';
import { getStoredOtpCredentials } from '@/state/auth/pending-otp';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { LogUserErrorSeverity, logUserErrorMessage } from '@/utils/logger/log-user-error-message';
import { isBadNetworkError } from '@/utils/network/bad-network-error';
import { HttpErrorCodes } from '@/utils/network/http-error-codes';
import { noop } from '@/utils/noop';

import { getGatewayStatus } from '../gateway-status';

import { OtpForm } from './otp-form';
import { useOtpRequests } from './use-otp-requests';

const { Irrecoverable, Recoverable } = LogUserErrorSeverity;
const Note = Text.withConfig({ textAlign: 'center', mt: '$2' });

/** What to say of a refused code, and whether only a new one can help. */
interface Judgement {
  id: MessageId;
  severity: LogUserErrorSeverity;
  needsNewCode: boolean;
}

/** The network, the gateway or the identity service failed: nobody has called the code wrong. */
function isOutage(error: unknown): boolean {
  const { statusCode = 0, code } = error as { statusCode?: number; code?: string };
  return isBadNetworkError(error) || statusCode >= 500 || code === 'ServerError';
}

function judgeFailure(error: unknown, isNewCodeNext: boolean): Judgement {
  if (!getStoredOtpCredentials()?.sessionId) {
    return { id: 'differentDeviceError', severity: Recoverable, needsNewCode: true };
  }
  switch (isOutage(error) ? HttpErrorCodes.InternalServerError : getGatewayStatus(error)) {
    case HttpErrorCodes.InternalServerError:
      return {
        id: 'looksLikeWereExperiencingIssues',
        severity: Irrecoverable,
        needsNewCode: false,
      };
    case HttpErrorCodes.TooManyRequests:
      return { id: 'maxAttemptsReachedRequestNewCode', severity: Recoverable, needsNewCode: true };
    default:
      return { id: 'invalidOtpProvided', severity: Recoverable, needsNewCode: isNewCodeNext };
  }
}

/** The guest types the code from their mailbox. */
export function ConfirmOtp() {
  const formatMessage = useFormatMessage();
  const isSameCodeSentOnce = Boolean(useFlag(LaunchDarklyFlag.ENABLE_SEND_SAME_OTP_CODE_ONCE));
  const { validateLoginOtp, setOtpAuthError, setModalAuthState, onSignInSuccess } =
    useAuthContext();
  const [isValidating, setIsValidating] = useState(false);
  const [needsNewCode, setNeedsNewCode] = useState(false);
  const [codeError, setCodeError] = useState('');
  const [lastSent, setLastSent] = useState<'new' | 'same' | null>(null);
  const email = getStoredOtpCredentials()?.email;

  useEffect(() => {
    if (!email) setModalAuthState({ screen: ModalAuthScreen.SIGN_IN });
  }, [email, setModalAuthState]);

  const clear = () => {
    setLastSent(null);
    setCodeError('');
    setOtpAuthError(null);
  };
  const requests = useOtpRequests({
    onStart: clear,
    onSent: (kind) => {
      setLastSent(kind);
      setNeedsNewCode(kind === 'same' && isSameCodeSentOnce);
    },
  });

  const validate = async (otpCode: string) => {
    setIsValidating(true);
    clear();
    requests.clearError();
    try {
      await validateLoginOtp({ otpCode });
    } catch (error) {
      const failure = judgeFailure(error, isSameCodeSentOnce);
      const message = formatMessage({ id: failure.id });
      logUserErrorMessage({ message, severity: failure.severity });
      setCodeError(message);
      setOtpAuthError(message);
      setNeedsNewCode(failure.needsNewCode);
      setIsValidating(false);
      return;
    }
    // The screens beneath were asked for as nobody.
    graphQLClient.refetchQueries({ include: 'active' }).catch(noop);
    onSignInSuccess();
  };

  return (
    <Box>
      <Header variant="headerThree" textAlign="center" role="heading">
        {formatMessage({ id: 'authVerifyWithCode' })}
      </Header>
      {email ? (
        <Note
          accessible
          aria-label={formatMessage({ id: 'visuallyHiddenSignInCodeSentToEmail' }, { email })}
        >
          {formatMessage({ id: 'authEmailSentEmail' })}
          {'\u00a0'}
          <Text fontWeight="bold" testID="otp-email" data-private>
            {email}
          </Text>
        </Note>
      ) : null}
      <OtpForm
        errorMessage={codeError}
        loading={isValidating}
        onSubmit={(code) => void validate(code)}
      />
      {lastSent === 'new' && email ? (
        <Note mt="$0" mb="$2" aria-live="polite">
          {formatMessage({ id: 'newCodeSent' })}
        </Note>
      ) : null}
      {needsNewCode ? (
        <LinkBase
          isUnderlined
          alignSelf="center"
          testID="otp-send-new-form"
          isDisabled={requests.isSendingNew || isValidating}
          onPress={() => void requests.sendNewOtp()}
        >
          {formatMessage({ id: 'sendNewCode' })}
        </LinkBase>
      ) : (
        <Box alignItems="center">
          <Text>{formatMessage({ id: 'didNotReceiveCodeHeading' })}</Text>
          <LinkBase
            isUnderlined
            alignSelf="center"
            testID="otp-resend-form"
            isDisabled={requests.isResending || isValidating}
            onPress={() => void requests.resendOtp()}
          >
            {formatMessage({ id: 'resendCode' })}
          </LinkBase>
        </Box>
      )}
      {/* The toast may lie beneath the sheet. */}
      {lastSent === 'same' && email ? (
        <Note testID="otp-resend-success" aria-live="polite">
          {formatMessage({ id: 'signInCodeSentToEmailAgain' })}
        </Note>
      ) : null}
      {requests.error ? (
        <Note testID="otp-resend-or-send-new-error" role="alert" color="token.text-error">
          {requests.error}
        </Note>
      ) : null}
    </Box>
  );
}
