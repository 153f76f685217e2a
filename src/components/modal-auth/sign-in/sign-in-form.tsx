import { useState } from 'react';

import { useErrorModal } from '@/components/error-modal';
import { ProviderType } from '@/generated/graphql-gateway';
import { useAuthContext } from '@/state/auth';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { logger } from '@/utils/logger';

import { WayInButton } from '../auth-button';
import { EmailIcon } from '../auth-icons';
import { hasTooManyTries } from '../gateway-status';

import { EmailSignIn } from './email-sign-in';
import { AppleAuthButton, GoogleAuthButton } from './social-buttons';
import { useSignInDialog } from './use-sign-in-dialog';
import { useSocialSignIn } from './use-social-sign-in';

/** The ways in. A guest without an account finds out here, and goes on to sign up. */
export function SignInForm() {
  const formatMessage = useFormatMessage();
  const hasGoogle = useFlag(LaunchDarklyFlag.ENABLE_SOCIAL_LOGIN_GOOGLE);
  const hasApple = useFlag(LaunchDarklyFlag.ENABLE_SOCIAL_LOGIN_APPLE);
  const hasEmail = useFlag(LaunchDarklyFlag.ENABLE_OTP_LOGIN);
  const { signIn, modalAuthState } = useAuthContext();
  // The sheet's error is about the address, and shows at its field.
  const [isEmailChosen, setIsEmailChosen] = useState(Boolean(modalAuthState.errorMessage));
  const [isBusy, setIsBusy] = useState(false);
  const [isEmailLoading, setIsEmailLoading] = useState(false);

  const { SignInDialog, open, openForSocial } = useSignInDialog();
  const [DifferentEmailDialog, openDifferentEmailDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Social login attempt with different email',
  });
  const getButtonProps = useSocialSignIn({
    isBusy,
    setIsBusy,
    openForSocial,
    openDifferentEmailDialog: () =>
      openDifferentEmailDialog({ message: formatMessage({ id: 'emailAddressDoesNotMatch' }) }),
  });

  const sendCode = async (email: string) => {
    setIsEmailLoading(true);
    setIsBusy(true);
    try {
      await modalAuthState.onPreSignIn?.();
      // The sheet moves on: until then, nothing more can be pressed.
      await signIn({ email });
      setIsEmailLoading(false);
    } catch (error) {
      setIsEmailLoading(false);
      setIsBusy(false);
      const ids: MessageId[] = hasTooManyTries(error)
        ? ['maxAttemptsReached', 'pleaseTryAgainLater']
        : ['authError'];
      open({ error, message: ids.map((id) => formatMessage({ id })).join(' ') });
      logger.warn({ error, message: 'Sign-in by e-mail failed' });
    }
  };

  return (
    <>
      {hasGoogle ? <GoogleAuthButton {...getButtonProps(ProviderType.GOOGLE)} /> : null}
      {hasApple ? <AppleAuthButton {...getButtonProps(ProviderType.APPLE)} /> : null}
      {hasEmail && !isEmailChosen ? (
        <WayInButton
          leftIcon={<EmailIcon />}
          testID="continue-with-email"
          disabled={isBusy}
          eventAttributes={{ Name: 'Continue with Email' }}
          onPress={() => setIsEmailChosen(true)}
        >
          {formatMessage({ id: 'continueWithEmail' })}
        </WayInButton>
      ) : null}
      {hasEmail && isEmailChosen ? (
        <EmailSignIn
          isLoading={isEmailLoading}
          isDisabled={isBusy}
          onSubmit={(email) => void sendCode(email)}
        />
      ) : null}
      <SignInDialog />
      <DifferentEmailDialog />
    </>
  );
}
