import type { IdentitySession } from '@/platform/identity';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';
import { withNetworkRetries } from '@/utils/network/call-retries';
import { emitEvent, EventName } from '@/utils/performance/event-bus';

import { Cognito, endOfSession, getCognitoRetryConfig } from './user-pool';

export type { IdentitySession };

/** Keeps the name of whoever is signed in where analytics and experiments look for it. */
export function storeUserName(session: IdentitySession | null | undefined): void {
  const name = session?.getAccessToken().payload.username ?? null;
  if (NativeAuthStorage.getItem(StorageKeys.USER_AUTH_TOKEN) === name) return;
  if (name) NativeAuthStorage.setItem(StorageKeys.USER_AUTH_TOKEN, name);
  else NativeAuthStorage.removeItem(StorageKeys.USER_AUTH_TOKEN);
}

/** While a call is under way, everyone who asks gets its answer. */
function oneAtATime<T>(call: () => Promise<T>): () => Promise<T> {
  let pending: Promise<T> | null = null;
  return () => {
    pending ??= call().finally(() => {
      pending = null;
    });
    return pending;
  };
}

/** Every start without a guest meets it, so it is no news to a developer. */
class SignedOutError extends Error {}

function currentUser() {
  const user = Cognito.userPool().getCurrentUser();
  if (!user) throw new SignedOutError('No current user for userPool.');
  return user;
}

/** Whether somebody is signed in here, also while their session can't be renewed. */
export const isGuestKnown = (): boolean => Cognito.userPool().getCurrentUser() !== null;

/** Every gateway request asks for the session, so a burst of them costs one call. */
export const getCurrentSessionWrapper = oneAtATime(() =>
  withNetworkRetries(
    async () => currentUser().getSession(),
    getCognitoRetryConfig('currentSession'),
  ),
);

/** The guest's session, renewed when it has run out; null when there is none. */
export async function getCurrentSession(): Promise<IdentitySession | null> {
  try {
    const session = await getCurrentSessionWrapper();
    // An earlier failure may have taken the name away.
    storeUserName(session);
    return session;
  } catch (error) {
    logger.error(
      { error, message: 'An error occurred while getting the auth session.' },
      { isQuiet: error instanceof SignedOutError },
    );
    storeUserName(null);
    return null;
  }
}

/** For a token that the gateway refuses although it looks valid here. */
export const forceRefreshGetCurrentSession = oneAtATime(async () => {
  try {
    const session = await withNetworkRetries(
      async () => currentUser().refreshSession(),
      getCognitoRetryConfig('forceRefreshGetCurrentSession'),
    );
    const idToken = session.getIdToken();
    logger.info({
      message: 'forceRefreshGetCurrentSession succeeded',
      isForceRefreshUserSession: true,
      jwtLength: idToken.getJwtToken().length,
      jwtExp: idToken.payload.exp,
      jwtIat: idToken.payload.iat,
    });
    emitEvent(EventName.SET_CURRENT_USER, session);
    return session;
  } catch (error) {
    logger.error({
      error,
      message: 'forceRefreshGetCurrentSession failed',
      isForceRefreshUserSession: true,
    });
    throw error;
  }
});

/** Why a session that had worked on this device is gone; tells it once, and else null. */
export async function checkForUnexpectedSignOut(): Promise<unknown> {
  const { USER_SIGNED_IN_SUCCESSFULLY } = StorageKeys;
  try {
    await getCurrentSessionWrapper();
    WebLocalStorage.setItem(USER_SIGNED_IN_SUCCESSFULLY, true);
    return null;
  } catch (error) {
    if (WebLocalStorage.getItem(USER_SIGNED_IN_SUCCESSFULLY) !== true) return null;
    WebLocalStorage.removeItem(USER_SIGNED_IN_SUCCESSFULLY);
    const { reason } = endOfSession;
    endOfSession.reason = undefined;
    return (error instanceof SignedOutError && reason) || error;
  }
}
