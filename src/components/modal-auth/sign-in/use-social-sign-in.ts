import { useState } from 'react';

import { ProviderType } from '@/generated/graphql-gateway';
import type { SocialIdentity } from '@/remote/auth/social-accounts';
import { GraphQLErrorCodes, getGraphQLErrors } from '@/remote/graphql/errors';
import {
  logSignInEvent,
  logSignUpEvent,
  logSocialSignInError,
} from '@/state/amplitude/auth-events';
import {
  AuthenticationMethod,
  AuthenticationPhases,
  CustomEventNames,
  EventTypes,
} from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { ModalAuthScreen, useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';

import { hasTooManyTries } from '../gateway-status';

import type { SocialButtonProps } from './social-buttons';
import type { useSignInDialog } from './use-sign-in-dialog';

const PROVIDERS = {
  [ProviderType.GOOGLE]: {
    name: 'Google',
    click: CustomEventNames.SOCIAL_LOGIN_GOOGLE_CLICK,
    success: CustomEventNames.SOCIAL_LOGIN_GOOGLE_SUCCESS,
  },
  [ProviderType.APPLE]: {
    name: 'Apple',
    click: CustomEventNames.SOCIAL_LOGIN_APPLE_CLICK,
    success: CustomEventNames.SOCIAL_LOGIN_APPLE_SUCCESS,
  },
};
export type SocialProvider = keyof typeof PROVIDERS;

const { SOCIAL_LOGIN_USER_EMAIL, SOCIAL_LOGIN_USER_NAME } = StorageKeys;

const messageOf = (error: unknown) => (error instanceof Error ? error.message : '');

/** Apple tells name and address at the first sign-in only; a second try needs them still. */
function keepIdentity({ email, name }: SocialIdentity) {
  if (WebLocalStorage.getItem(SOCIAL_LOGIN_USER_EMAIL) !== email) {
    WebLocalStorage.setItem(SOCIAL_LOGIN_USER_EMAIL, email);
    WebLocalStorage.removeItem(SOCIAL_LOGIN_USER_NAME);
  }
  if (name.trim()) WebLocalStorage.setItem(SOCIAL_LOGIN_USER_NAME, name);
}

interface Options {
  isBusy: boolean;
  setIsBusy: (isBusy: boolean) => void;
  openForSocial: ReturnType<typeof useSignInDialog>['openForSocial'];
  openDifferentEmailDialog: () => void;
}

/** What the provider buttons do: the provider says who the guest is, the gateway lets them in. */
export function useSocialSignIn({
  isBusy,
  setIsBusy,
  openForSocial,
  openDifferentEmailDialog,
}: Options) {
  const formatMessage = useFormatMessage();
  const { isAuthenticated, user, socialLogin, modalAuthState, setModalAuthState, onSignInSuccess } =
    useAuthContext();
  const [loadingProvider, setLoadingProvider] = useState<SocialProvider | null>(null);

  /** Someone without an account goes on to sign up with what the provider has told. */
  const goToSignUp = (error: unknown, providerType: SocialProvider): boolean => {
    const missing = getGraphQLErrors(error).find(
      ({ extensions }) => extensions?.code === GraphQLErrorCodes.USER_NOT_FOUND,
    );
    if (!missing) return false;
    const told = (missing.extensions?.user ?? {}) as { name?: unknown; email?: unknown };
    const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);
    logSocialSignInError(messageOf(error), providerType);
    setModalAuthState({
      screen: ModalAuthScreen.SIGN_UP,
      shouldDisplaySignInSuccessMessage: false,
      providerType,
      user: {
        name: WebLocalStorage.getItem<string>(SOCIAL_LOGIN_USER_NAME) ?? textOf(told.name),
        email: WebLocalStorage.getItem<string>(SOCIAL_LOGIN_USER_EMAIL) ?? textOf(told.email),
      },
    });
    logSignUpEvent({
      phase: AuthenticationPhases.START,
      authenticationMethod: AuthenticationMethod.SOCIAL,
      socialAuthenticationType: providerType,
    });
    return true;
  };

  const describe = (error: unknown, providerType: SocialProvider): string => {
    const codes = getGraphQLErrors(error).map(({ extensions }) => extensions?.code);
    if (codes.includes(GraphQLErrorCodes.EMAIL_NOT_VERIFIED)) {
      return formatMessage({ id: 'userAuthEmailNotVerified' });
    }
    if (codes.includes(GraphQLErrorCodes.EMAIL_MISSING_FROM_TOKEN)) {
      return describeMissingEmail(providerType);
    }
    if (hasTooManyTries(error)) {
      return `${formatMessage({ id: 'maxAttemptsReached' })} ${formatMessage({ id: 'pleaseTryAgainLater' })}`;
    }
    return formatMessage({ id: 'authError' });
  };
  const describeMissingEmail = (providerType: SocialProvider) =>
    formatMessage(
      { id: 'userSocialLoginEmailUnavailable' },
      { providerType: PROVIDERS[providerType].name },
    );

  /** Whose account this is: of a guest who signs in again, also once they are signed out. */
  const ownEmail =
    modalAuthState.guestEmail ?? (isAuthenticated ? (user?.details?.email ?? '') : undefined);

  const enter = async (identity: SocialIdentity, providerType: SocialProvider): Promise<void> => {
    try {
      if (!identity.email) {
        const message = describeMissingEmail(providerType);
        openForSocial({ message });
        logSocialSignInError(message, providerType);
        setIsBusy(false);
        return;
      }
      if (ownEmail !== undefined && ownEmail !== identity.email) {
        setIsBusy(false);
        openDifferentEmailDialog();
        logSocialSignInError(formatMessage({ id: 'emailAddressDoesNotMatch' }), providerType);
        return;
      }
      // Only now: it signs the guest out, which a wrong account is no reason for.
      await modalAuthState.onPreSignIn?.();
      keepIdentity(identity);
      await socialLogin({ providerType, providerToken: identity.token });
      WebLocalStorage.removeItem(SOCIAL_LOGIN_USER_NAME);
      onSignInSuccess();
    } catch (error) {
      if (goToSignUp(error, providerType)) return;
      const message = describe(error, providerType);
      logSocialSignInError(message, providerType);
      setIsBusy(false);
      openForSocial({ error, message, retry: () => void start(identity, providerType) });
      logger.warn({ error, message: 'Social sign-in failed' });
    }
  };
  const start = async (identity: SocialIdentity, providerType: SocialProvider) => {
    setLoadingProvider(providerType);
    setIsBusy(true);
    await enter(identity, providerType);
    setLoadingProvider(null);
  };

  const getButtonProps = (providerType: SocialProvider): SocialButtonProps => {
    const provider = PROVIDERS[providerType];
    const event = {
      authenticationMethod: AuthenticationMethod.SOCIAL,
      socialAuthenticationType: providerType,
    };
    const rest = () => {
      setLoadingProvider(null);
      setIsBusy(false);
    };
    return {
      isLoading: loadingProvider === providerType,
      isDisabled: isBusy,
      onStart: () => {
        logEvent(provider.click, EventTypes.Other);
        setLoadingProvider(providerType);
        setIsBusy(true);
        logSignInEvent({ ...event, phase: AuthenticationPhases.START });
      },
      onCancel: () => {
        rest();
        logSignInEvent({ ...event, phase: AuthenticationPhases.CANCEL, message: '' });
      },
      onSuccess: (identity) => {
        logEvent(provider.success, EventTypes.Other);
        void start(identity, providerType);
      },
      onError: (error) => {
        rest();
        logSocialSignInError(messageOf(error), providerType);
        openForSocial({
          error,
          message: formatMessage({ id: 'userSocialLoginGenericErrorDescription' }),
        });
      },
    };
  };

  return getButtonProps;
}
