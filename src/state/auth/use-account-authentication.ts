import { useState } from 'react';

import {
  useCreateOtpIfUserExistsMutation,
  useSignUpMutation,
  useSocialLoginMutation,
  useValidateAuthJwtMutation,
  useValidateOtpMutation,
  type ProviderType,
  type SignUpUserInput,
  type SocialLoginInput,
  type Stage,
} from '@/generated/graphql-gateway';
import { randomUUID } from '@/platform/random';
import * as cognito from '@/remote/auth/cognito';
import { storeUserName, type IdentitySession } from '@/remote/auth/cognito/session';
import { getGraphQLErrors } from '@/remote/graphql/errors';
import { keepOnlyRequestsOf } from '@/remote/graphql/links/guest-requests';
import {
  logSignInEvent,
  logSignUpEvent,
  signOutEvent,
  type AuthenticationEvent,
} from '@/state/amplitude/auth-events';
import {
  AuthenticationMethod,
  AuthenticationPath,
  AuthenticationPhases,
  CustomEventNames,
  EventTypes,
} from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { platform, welcomeEmailDomain } from '@/utils/environment';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

import { JwtValidationError, OtpValidationError, SIGN_IN_FAIL, UserNotFoundError } from './errors';
import { getStoredOtpCredentials, storeOtpCredentials } from './pending-otp';
import { ModalAuthScreen, type ModalAuthState } from './sheet';
import type { SessionSurroundings } from './surroundings';

export interface SignUpValues extends Pick<
  SignUpUserInput,
  | 'country'
  | 'dob'
  | 'name'
  | 'phoneNumber'
  | 'wantsPromotionalEmails'
  | 'zipcode'
  | 'favoriteStores'
  | 'crmAttributes'
> {
  email: string;
}

export interface SignOutOptions {
  /** Whether the guest signs in again at once, and finds all as it was. Asked once they are out. */
  isComingBack?: () => boolean;
}

interface Surroundings extends Pick<SessionSurroundings, 'openErrorDialog' | 'signOutSteps'> {
  setCurrentUser: (session: IdentitySession | null) => Promise<void>;
  refreshCurrentUser: () => Promise<void>;
  setModalAuthState: (patch: Partial<ModalAuthState>) => void;
  modalAuthIsOpen: boolean;
}

const messageOf = (error: unknown): string => (error instanceof Error ? error.message : '');

const noteSuccess = () =>
  void WebLocalStorage.setItem(StorageKeys.USER_SIGNED_IN_SUCCESSFULLY, true);

/**
 * The ways in and out. The gateway checks the guest's code or token; what it answers completes the
 * sign-in at the identity service.
 */
export function useAccountAuthentication({
  setCurrentUser,
  refreshCurrentUser,
  openErrorDialog,
  signOutSteps,
  setModalAuthState,
  modalAuthIsOpen,
}: Surroundings) {
  const formatMessage = useFormatMessage();
  const isSignUpInBackend = useFlag(LaunchDarklyFlag.ENABLE_COGNITO_SIGNUP_IN_BE);
  const [originLocation, setOriginLoc] = useState<string | null>(
    () =>
      WebLocalStorage.getItem<{ callbackUrl?: string | null }>(StorageKeys.AUTH_REDIRECT)
        ?.callbackUrl ?? null,
  );
  const [isValidating, setIsValidating] = useState(false);
  const [createOtp, { loading: isCreatingOtp }] = useCreateOtpIfUserExistsMutation();
  const [validateOtp, { loading: isValidatingOtp }] = useValidateOtpMutation();
  const [validateJwt, { loading: isValidatingJwt }] = useValidateAuthJwtMutation();
  const [sendSocialLogin, { loading: isSocialLoginRunning }] = useSocialLoginMutation();
  const [sendSignUp] = useSignUpMutation();

  const authenticationPath = modalAuthIsOpen
    ? AuthenticationPath.CONTEXTUAL
    : AuthenticationPath.CONVENTIONAL;

  /** Tells whether a code is on its way: someone without an account gets a sign-up instead. */
  const signIn = useStableCallback(async ({ email }: { email: string }): Promise<boolean> => {
    const event = { authenticationMethod: AuthenticationMethod.OTP, authenticationPath };
    try {
      const sessionId = randomUUID();
      const { data } = await createOtp({
        variables: { input: { email, platform: platform(), sessionId } },
      });
      if (!data?.createOTPIfUserExists?.success) {
        setModalAuthState({
          screen: ModalAuthScreen.SIGN_UP,
          shouldDisplaySignInSuccessMessage: false,
          user: { email },
          // A social account may have been tried before.
          providerType: undefined,
        });
        return false;
      }
      storeOtpCredentials({ email, sessionId });
      setModalAuthState({ screen: ModalAuthScreen.OTP });
      logSignInEvent({ ...event, phase: AuthenticationPhases.START });
      logEvent(CustomEventNames.SIGN_IN_OTP_REQUEST, EventTypes.Other, { signUpType: 'Email' });
      return true;
    } catch (error) {
      const message = messageOf(error);
      logSignInEvent({ ...event, phase: AuthenticationPhases.ERROR, message });
      throw Object.assign(error as Error, { code: SIGN_IN_FAIL });
    }
  });

  const validateLoginOtp = useStableCallback(async ({ otpCode }: { otpCode: string }) => {
    const log = (event: Pick<AuthenticationEvent, 'phase' | 'message'>) =>
      logSignInEvent({
        ...event,
        authenticationMethod: AuthenticationMethod.OTP,
        authenticationPath,
      });
    try {
      log({ phase: AuthenticationPhases.VALIDATION });
      const pending = getStoredOtpCredentials();
      if (!pending?.sessionId) throw new OtpValidationError('Missing sessionId');
      const { email, phoneNumber, sessionId } = pending;
      const { data } = await validateOtp({
        variables: { input: { code: otpCode, email, phoneNumber, sessionId } },
      });
      const challenge = data?.exchangeOTPCodeForCognitoCredentials;
      if (!challenge?.sessionId || !challenge.challengeCode) {
        throw new OtpValidationError('GraphQL validation failed');
      }
      const session = await cognito.validateLogin({
        username: email ?? challenge.email ?? '',
        code: challenge.challengeCode,
        sessionId: challenge.sessionId,
      });
      storeUserName(session);
      log({ phase: AuthenticationPhases.COMPLETE });
      await setCurrentUser(session);
    } catch (error) {
      log({ phase: AuthenticationPhases.ERROR, message: messageOf(error) });
      throw error;
    }
  });

  const socialLogin = useStableCallback(async (input: SocialLoginInput) => {
    const log = (event: Pick<AuthenticationEvent, 'phase' | 'message'>) =>
      logSignInEvent({
        ...event,
        authenticationMethod: AuthenticationMethod.SOCIAL,
        socialAuthenticationType: input.providerType,
        authenticationPath,
      });
    try {
      const { data } = await sendSocialLogin({ variables: { input } });
      log({ phase: AuthenticationPhases.VALIDATION });
      const { email, challengeCode, sessionId } = data?.socialLogin ?? {};
      const session = await cognito.validateLogin({
        username: email ?? '',
        code: challengeCode ?? '',
        sessionId: sessionId ?? '',
      });
      storeUserName(session);
      log({ phase: AuthenticationPhases.COMPLETE });
      await setCurrentUser(session);
      noteSuccess();
    } catch (error) {
      log({ phase: AuthenticationPhases.ERROR, message: messageOf(error) });
      throw error;
    }
  });

  const exchangeJwt = async (jwt: string) => {
    try {
      const { data } = await validateJwt({ variables: { input: { jwt } } });
      const { sessionId, challengeCode } = data?.validateAuthJwt ?? {};
      if (!sessionId || !challengeCode) throw new JwtValidationError();
      return { sessionId, code: challengeCode };
    } catch (error) {
      const [first] = getGraphQLErrors(error);
      if (first?.message.toLowerCase() === 'email not registered') throw new UserNotFoundError();
      throw error;
    }
  };

  /** Signs in with the token that a sign-up has given. */
  const validateLogin = useStableCallback(
    async ({ jwt, username }: { jwt: string; username: string }) => {
      setIsValidating(true);
      try {
        const session = await cognito.validateLogin({ username, ...(await exchangeJwt(jwt)) });
        storeUserName(session);
        logSignInEvent({ phase: AuthenticationPhases.COMPLETE });
        await setCurrentUser(session);
        noteSuccess();
      } catch (error) {
        logSignInEvent({ phase: AuthenticationPhases.ERROR, message: messageOf(error) });
        openErrorDialog({
          error,
          message: formatMessage({ id: 'authError' }),
          modalAppearanceEventMessage: 'Error: JWT Validation Failure',
        });
        throw error;
      } finally {
        setIsValidating(false);
      }
    },
  );

  const register = async (
    { email, crmAttributes, ...values }: SignUpValues,
    providerType: ProviderType | undefined,
    logValidation: () => void,
  ): Promise<string | undefined> => {
    if (!isSignUpInBackend) {
      await cognito.signUp({ username: email, ...values });
      return undefined;
    }
    logValidation();
    const { country, dob, name, phoneNumber, wantsPromotionalEmails, zipcode, favoriteStores } =
      values;
    const { data } = await sendSignUp({
      variables: {
        input: {
          country,
          dob,
          name,
          phoneNumber,
          platform: platform(),
          providerType,
          stage: welcomeEmailDomain() as Stage,
          userName: email,
          wantsPromotionalEmails,
          zipcode,
          favoriteStores,
          ...(crmAttributes ? { crmAttributes } : undefined),
        },
      },
    });
    return data?.signUp ?? undefined;
  };

  /** The form logs its completion: only it knows whether the guest is through. */
  const signUp = useStableCallback(
    async (
      values: SignUpValues,
      afterSignUp: (account: { email: string }) => Promise<unknown> = signIn,
      authenticationMethod?: AuthenticationMethod,
      socialAuthenticationType?: ProviderType,
    ): Promise<{ jwt?: string }> => {
      const log = (event: Pick<AuthenticationEvent, 'phase' | 'message'>) =>
        logSignUpEvent({
          ...event,
          authenticationMethod,
          socialAuthenticationType,
          authenticationPath,
        });
      log({ phase: AuthenticationPhases.START });
      let jwt: string | undefined;
      try {
        jwt = await register(values, socialAuthenticationType, () =>
          log({ phase: AuthenticationPhases.VALIDATION }),
        );
      } catch (error) {
        log({ phase: AuthenticationPhases.ERROR, message: messageOf(error) });
        throw error;
      }
      await afterSignUp({ email: values.email });
      return { jwt };
    },
  );

  const signOut = useStableCallback(
    async (global?: boolean, { isComingBack }: SignOutOptions = {}): Promise<void> => {
      try {
        await cognito.signOut(global);
        keepOnlyRequestsOf(null);
        // Or the loss of the session would be reported as one that nobody wanted.
        WebLocalStorage.removeItem(StorageKeys.USER_SIGNED_IN_SUCCESSFULLY);
        storeUserName(null);
        await setCurrentUser(null);
        signOutEvent(true);
        if (!isComingBack?.()) signOutSteps.forEach((step) => step());
      } catch (error) {
        signOutEvent(false, messageOf(error));
        void refreshCurrentUser();
        throw error;
      }
    },
  );

  return {
    authLoading:
      isCreatingOtp || isValidatingOtp || isValidatingJwt || isSocialLoginRunning || isValidating,
    originLocation,
    setOriginLoc,
    signIn,
    signUp,
    signOut,
    socialLogin,
    validateLogin,
    validateLoginOtp,
  };
}
