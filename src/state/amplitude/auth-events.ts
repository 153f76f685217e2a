import { BranchEventNames, logBranchEvent, setBranchIdentity } from '@/state/branch';
import { LaunchDarklyFlag } from '@/state/launchdarkly/flags';
import { staticLDFlags } from '@/state/launchdarkly/static-flags';
import { logger } from '@/utils/logger';

import {
  AUTH_PHASES_EVENTS,
  AuthenticationMethod,
  AuthenticationPhases,
  CustomEventNames,
  EventTypes,
  type AuthenticationPath,
} from './event-names';
import { getSignedInUserName, signUp, updateAmplitudeUserId } from './identity';
import { logEvent } from './log-event';

export interface AuthenticationEvent {
  phase: AuthenticationPhases;
  authenticationMethod?: AuthenticationMethod;
  socialAuthenticationType?: string;
  authenticationPath?: AuthenticationPath;
  message?: string;
}

const commonAttributes = ({
  authenticationMethod,
  authenticationPath,
  socialAuthenticationType,
}: AuthenticationEvent) => ({
  'Authentication Method': authenticationMethod,
  'Authentication Path': authenticationPath,
  'Social Authentication Type': socialAuthenticationType,
});

function identify() {
  const name = getSignedInUserName();
  if (!name) return false;
  updateAmplitudeUserId(name);
  setBranchIdentity(name);
  return true;
}

export function logSignInEvent(event: AuthenticationEvent): void {
  const { phase, authenticationMethod, message } = event;
  if (phase === AuthenticationPhases.COMPLETE && identify()) {
    void logBranchEvent(BranchEventNames.LOGIN);
  }
  const attributes = { Message: message, ...commonAttributes(event) };
  if (phase === AuthenticationPhases.START && authenticationMethod === AuthenticationMethod.OTP) {
    logEvent(CustomEventNames.SIGN_IN_OTP_ATTEMPT, EventTypes.Other, {
      ...attributes,
      signInType: 'Email',
    });
  }
  logEvent(AUTH_PHASES_EVENTS.SIGN_IN[phase], EventTypes.Other, attributes);
}

export function logSignUpEvent(event: AuthenticationEvent): void {
  try {
    if (event.phase === AuthenticationPhases.COMPLETE) {
      void logBranchEvent(BranchEventNames.COMPLETE_REGISTRATION);
      signUp.isCompleted = true;
      const attributes = { signUpType: 'Email' };
      logEvent(CustomEventNames.SIGN_UP_SUCCESSFUL, EventTypes.Other, attributes);
      identify();
    }
    const isInBackend = staticLDFlags.current[LaunchDarklyFlag.ENABLE_COGNITO_SIGNUP_IN_BE];
    logEvent(AUTH_PHASES_EVENTS.SIGN_UP[event.phase], EventTypes.Other, {
      Type: isInBackend ? 'Backend' : 'Cognito',
      ...commonAttributes(event),
      Message: event.message,
    });
  } catch (error) {
    logger.error(`Error logging CRM Sign Up Event: ${String(error)}`);
  }
}

const AUTO_SIGN_IN_EVENTS: Partial<Record<AuthenticationPhases, CustomEventNames>> = {
  [AuthenticationPhases.START]: CustomEventNames.AUTO_SIGN_IN_START,
  [AuthenticationPhases.COMPLETE]: CustomEventNames.AUTO_SIGN_IN_COMPLETE,
  [AuthenticationPhases.ERROR]: CustomEventNames.AUTO_SIGN_IN_ERROR,
};

export function autoSignInEvent(event: AuthenticationEvent): void {
  const name = AUTO_SIGN_IN_EVENTS[event.phase];
  const { message } = event;
  if (name) logEvent(name, EventTypes.Other, { ...commonAttributes(event), message });
}

export const logSocialSignInError = (message: string, socialAuthenticationType: string): void =>
  logEvent(AUTH_PHASES_EVENTS.SIGN_IN.error, EventTypes.Other, {
    phase: AuthenticationPhases.ERROR,
    authenticationMethod: AuthenticationMethod.SOCIAL,
    socialAuthenticationType,
    message,
  });

export const logOTPSignUpError = (message: string): void =>
  logEvent(AUTH_PHASES_EVENTS.SIGN_UP.error, EventTypes.Other, {
    phase: AuthenticationPhases.ERROR,
    authenticationMethod: AuthenticationMethod.OTP,
    message,
  });

export function signOutEvent(isSuccessful: boolean, description?: string): void {
  signUp.isCompleted = false;
  logEvent(CustomEventNames.SIGN_OUT, EventTypes.Other, {
    Response: isSuccessful ? 'Successful' : 'Failure',
    'Response Description': isSuccessful ? 'Successful' : description,
  });
}
