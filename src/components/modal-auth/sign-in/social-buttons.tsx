import { useEffect, type ReactElement } from 'react';

import { ProviderType } from '@/generated/graphql-gateway';
import {
  prepareGoogleSignIn,
  signInWithApple,
  signInWithGoogle,
  type SocialIdentity,
} from '@/remote/auth/social-accounts';
import { ACCESS_TOKEN_NOT_RETRIEVED_ERROR_MESSAGE, SocialLoginError } from '@/state/auth/errors';
import { useFormatMessage } from '@/state/intl/format-message';

import { AuthButton } from '../auth-button';
import { AppleIcon, GoogleIcon } from '../auth-icons';

export interface SocialButtonProps {
  isLoading: boolean;
  isDisabled: boolean;
  onStart: () => void;
  /** The guest closed the provider's window. */
  onCancel: () => void;
  onSuccess: (identity: SocialIdentity) => void;
  onError: (error: unknown) => void;
}

interface Provider {
  type: ProviderType;
  icon: ReactElement;
  label: string;
  signIn: () => Promise<SocialIdentity | null>;
}

function SocialButton({
  type,
  icon,
  label,
  signIn,
  isLoading,
  isDisabled,
  onStart,
  onCancel,
  onSuccess,
  onError,
}: Provider & SocialButtonProps) {
  const start = async () => {
    onStart();
    let identity: SocialIdentity | null;
    try {
      identity = await signIn();
      if (identity && !identity.token) {
        throw new SocialLoginError(ACCESS_TOKEN_NOT_RETRIEVED_ERROR_MESSAGE, type);
      }
    } catch (error) {
      onError(error);
      return;
    }
    if (identity) onSuccess(identity);
    else onCancel();
  };
  return (
    <AuthButton
      icon={icon}
      label={label}
      loading={isLoading}
      disabled={isDisabled}
      onPress={() => void start()}
    />
  );
}

export function GoogleAuthButton(props: SocialButtonProps) {
  const formatMessage = useFormatMessage();
  useEffect(prepareGoogleSignIn, []);
  return (
    <SocialButton
      type={ProviderType.GOOGLE}
      icon={<GoogleIcon />}
      label={formatMessage({ id: 'logInWithGoogle' })}
      signIn={signInWithGoogle}
      {...props}
    />
  );
}

export function AppleAuthButton(props: SocialButtonProps) {
  const formatMessage = useFormatMessage();
  return (
    <SocialButton
      type={ProviderType.APPLE}
      icon={<AppleIcon />}
      label={formatMessage({ id: 'logInWithApple' })}
      signIn={signInWithApple}
      {...props}
    />
  );
}
