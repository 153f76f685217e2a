import type { IdentityAttribute, IdentitySession } from '@/platform/identity';
import { randomUUID } from '@/platform/random';
import { withNetworkRetries } from '@/utils/network/call-retries';
import { noop } from '@/utils/noop';

import { isGuestKnown } from './session';
import { Cognito, getCognitoRetryConfig, normalizeString } from './user-pool';

type AttributeValue = string | null | undefined;

const toAttributes = (values: Record<string, AttributeValue>): IdentityAttribute[] =>
  Object.entries(values).flatMap(([Name, Value]) =>
    Value === null || Value === undefined ? [] : [{ Name, Value }],
  );

function currentUser() {
  const user = Cognito.userPool().getCurrentUser();
  if (!user) throw new Error('No current user');
  return user;
}

/**
 * Ends the session here, or everywhere. Here always succeeds for a signed-in guest: one who gives
 * the phone away must not stay signed in because the network is down.
 */
export async function signOut(global = false): Promise<void> {
  const user = currentUser();
  if (!global) return user.signOut();
  try {
    await user.signOutEverywhere(await user.getSession());
  } catch (error) {
    // It may have been ended elsewhere before: then there is nothing to renew, and nothing to end.
    await user.refreshSession().catch(noop);
    if (isGuestKnown()) throw error;
  }
}

export interface CognitoSignUp {
  username: string;
  wantsPromotionalEmails?: boolean | null;
  name?: AttributeValue;
  phoneNumber?: AttributeValue;
  country?: AttributeValue;
  dob?: AttributeValue;
}

export async function signUp({
  username,
  wantsPromotionalEmails,
  name,
  phoneNumber,
  country,
  dob,
}: CognitoSignUp): Promise<{ UserSub: string }> {
  const attributes = toAttributes({
    nickname: wantsPromotionalEmails ? 'true' : 'false',
    name,
    locale: country,
    phone_number: phoneNumber,
    birthdate: dob,
  });
  // The pool wants a password; guests sign in by code, so nobody ever needs to know it.
  const password = randomUUID();
  const result = await withNetworkRetries(
    () => Cognito.userPool().signUp(normalizeString(username), password, attributes),
    getCognitoRetryConfig('Auth.signUp'),
  );
  if (!result) throw new Error('The sign-up gave no result');
  return result;
}

/** Completes a sign-in for which the gateway has checked the guest's code or token. */
export const validateLogin = ({
  username,
  code,
  sessionId,
}: {
  username: string;
  code: string;
  sessionId: string;
}): Promise<IdentitySession> =>
  withNetworkRetries(
    () =>
      Cognito.userPool().getUser(normalizeString(username)).answerCustomChallenge(sessionId, code),
    getCognitoRetryConfig('Auth.sendCustomChallengeAnswer'),
  );

export async function updateUserAttributes({
  name,
  phoneNumber,
  dob,
}: {
  name?: AttributeValue;
  phoneNumber?: AttributeValue;
  dob?: AttributeValue;
}): Promise<void> {
  const user = currentUser();
  const attributes = toAttributes({ name, phone_number: phoneNumber || null, birthdate: dob });
  const result = await user.updateAttributes(await user.getSession(), attributes);
  if (!result) throw new Error('The update gave no result');
}
