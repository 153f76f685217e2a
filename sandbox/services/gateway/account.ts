/*
 * Resolves the account and sign-in fields of the gateway against memory shared by its calls.
 * Signing in goes in steps: a sign-up token, a one-time code or a social token is checked first,
 * and then the user pool starts a challenge whose result goes back with the email. Account fields
 * find the guest through guestOf and change that guest's details in place, so later calls see the
 * change. Failures are thrown as errors made by refuse.
 */
import { randomUUID } from 'node:crypto';

import { userPoolOf, type SocialProvider } from '../identity/user-pool';

import { advanceQuests } from './achievements';
import { guestOf, type Call } from './context';
import { refuse } from './refuse';

/** One-time codes: one is right, the others say how they fail. */
export const RIGHT_CODE = '123456';
const EXPIRED = '111111';
const TOO_MANY = '999999';
/**
 * Stands for any code that is neither right nor listed below.
 */
const WRONG = ['INVALID_OTP', 401] as const;
const REFUSED_CODES: Record<string, readonly [code: string, statusCode: number]> = {
  [EXPIRED]: ['EXPIRED_OTP', 401],
  [TOO_MANY]: ['TOO_MANY_REQUESTS', 429],
  '500500': ['INTERNAL_SERVER_ERROR', 500],
};

/** What stands before the @ of an address that can't sign up, and why. */
const REFUSED_SIGN_UPS: Record<string, string> = {
  fraud: 'SIGNUP_VALIDATION_ERROR',
  undeliverable: 'ZERO_BOUNCE_VALIDATION_FAILED',
};

/**
 * A new account reports itself complete only after this many milliseconds, so a client that polls
 * first gets false.
 */
const ACCOUNT_READY_MS = 1000;
/**
 * The ttl is in seconds and is multiplied by 1000 where it meets the clock.
 */
const OTP = { maxValidateAttempts: 3, ttl: 600 };
const MARKETING_PHONE = '+13055550142';

interface SignUpInput {
  country: string;
  dob?: string | null;
  name: string;
  phoneNumber?: string | null;
  userName: string;
  wantsPromotionalEmails?: boolean | null;
  zipcode?: string | null;
  favoriteStores?: { storeId: string; storeNumber: string }[] | null;
}

/** The sign-up token, readable as any token is; what it stands for stays here. */
const makeSignUpToken = (email: string): string =>
  [{ alg: 'none' }, { platform: 'app', email, jti: randomUUID() }]
    .map((part) => Buffer.from(JSON.stringify(part)).toString('base64url'))
    .concat('')
    .join('.');

/**
 * Keys for sent codes go through this, so the same address in other capitals or with spaces around
 * it finds its code.
 */
const nameOf = (email: string) => email.trim().toLowerCase();

/**
 * Only the street line and the unit count, not city or postcode. A missing, null or empty unit are
 * all the same.
 */
const isSame = (a: Record<string, unknown>, b: Record<string, unknown>) =>
  a.addressLine1 === b.addressLine1 && (a.addressLine2 ?? '') === (b.addressLine2 ?? '');

type Address = Record<string, unknown>;

export const accountFields = {
  me(_args: unknown, call: Call) {
    const { user, details, loyaltyId } = guestOf(call);
    return { cognitoId: user.id, kxLegacyCognitoId: null, details, loyaltyId };
  },
  // The merge is shallow: a field that isn't sent stays, while a nested object is replaced whole.
  // Quests are advanced after it, so they work from the new details, and the answer is read back
  // through me.
  updateMe({ details }: { details: Record<string, unknown> }, call: Call) {
    const guest = guestOf(call);
    Object.assign(guest.details, details);
    advanceQuests(guest);
    return accountFields.me(undefined, call);
  },
  // The user lives in the pool and the guest in memory under the user's id; both have to go, or
  // one would outlive the other.
  deleteMe(_args: unknown, call: Call) {
    const { user } = guestOf(call);
    userPoolOf(call.memory.world).deleteUser(user);
    call.memory.guests.delete(user.id);
    return true;
  },
  userGeo: (_args: unknown, { region }: Call) =>
    region === 'CA'
      ? { city: 'Toronto', state: 'ON', country: 'CA' }
      : { city: 'Miami', state: 'FL', country: 'US' },
  /** Marketing knows some numbers that the account doesn't; it tells each guest only the own one. */
  userPhoneFromBraze: ({ brazeId }: { brazeId: string }, { user }: Call) => ({
    phone: user?.id === brazeId ? (user.attributes.phone_number ?? MARKETING_PHONE) : null,
  }),
  createLoyaltyUser: ({ cognitoId }: { cognitoId: string }, call: Call) => ({
    loyaltyId: guestOf(call, cognitoId).loyaltyId,
  }),
  createLoginForVendor: ({ vendor }: { vendor: string }, call: Call) =>
    `${vendor}-${guestOf(call).user.id}`,

  syncUserCommunicationPreferences: (_args: unknown, call: Call) => guestOf(call).consents,
  updateUserCommunicationPreferences(
    {
      input,
    }: {
      input: {
        communicationPreferenceType: 'marketingEmail' | 'marketingPush' | 'marketingSms';
        newStatus: boolean;
      };
    },
    call: Call,
  ) {
    const guest = guestOf(call);
    const { consents } = guest;
    // This changes the guest's own consents object, so syncUserCommunicationPreferences returns
    // the new status from then on.
    consents[input.communicationPreferenceType] = input.newStatus;
    advanceQuests(guest);
    return consents;
  },

  // Records no code. verifyPhoneNumber compares with the fixed codes directly, so neither the time
  // limit nor the count of tries applies to phones.
  sendPhoneVerification(_args: unknown, call: Call) {
    guestOf(call);
    return true;
  },
  verifyPhoneNumber({ input }: { input: { code: string } }, call: Call) {
    const { details } = guestOf(call);
    // Throws on a wrong code, so the flag below is set only after the right one.
    checkCode(input.code);
    details.phoneVerified = true;
    return true;
  },

  // Saving an address again doesn't duplicate it: the old entry is dropped and the new one goes to
  // the end of the list.
  saveDeliveryAddress({ input }: { input: Address }, call: Call) {
    const { details } = guestOf(call);
    const others = details.deliveryAddresses.filter((one) => !isSame(one, input));
    details.deliveryAddresses = [...others, input];
    return details;
  },
  editDeliveryAddress({ input }: { input: Address }, call: Call) {
    const { details } = guestOf(call);
    const saved = details.deliveryAddresses;
    // An exact match wins. If unit 2 is saved and unit 3 of the same street comes in, nothing
    // matches exactly, so the first entry with that street is taken and its unit overwritten. With
    // no match at all the list keeps its entries as they were.
    const edited =
      saved.find((one) => isSame(one, input)) ??
      // Its unit is what changed.
      saved.find(({ addressLine1 }) => addressLine1 === input.addressLine1);
    details.deliveryAddresses = saved.map((one) => (one === edited ? { ...one, ...input } : one));
    return details;
  },
  removeDeliveryAddress({ input }: { input: Address }, call: Call) {
    const { details } = guestOf(call);
    details.deliveryAddresses = details.deliveryAddresses.filter((one) => !isSame(one, input));
    return details;
  },
};

/**
 * Returns silently for the right code and throws for everything else, so callers need no result.
 * The code 999999, for example, is refused with TOO_MANY_REQUESTS and status 429.
 */
function checkCode(code: string): void {
  if (code === RIGHT_CODE) return;
  const [name, statusCode] = REFUSED_CODES[code] ?? WRONG;
  throw refuse(name, name, { statusCode });
}

/**
 * Sending again replaces the entry, which gives a fresh ten minutes and three new tries. Without
 * an email nothing is stored, though the same limits are returned.
 */
function sendCode({ email }: { email?: string | null }, { memory }: Call) {
  const expires = memory.now().getTime() + OTP.ttl * 1000;
  if (email) memory.codes.set(nameOf(email), { expires, triesLeft: OTP.maxValidateAttempts });
  return OTP;
}

/** The code that was sent last holds for ten minutes and three tries. */
function checkSentCode(email: string, code: string, { memory }: Call): void {
  const sent = memory.codes.get(nameOf(email));
  const isOver = !sent || sent.expires <= memory.now().getTime();
  // No code sent and a code past its time look the same to the client. At exactly 600 seconds it
  // is already over. The constant passed here makes checkCode throw, so the lines below always
  // have a live entry.
  if (isOver) return checkCode(EXPIRED);
  if (sent.triesLeft <= 0) return checkCode(TOO_MANY);
  // Only unknown codes use up a try; the listed ones just fail in their own way. Three wrong
  // guesses take the count from 3 to 0, each refused as INVALID_OTP, and from the fourth on even
  // the right code gets TOO_MANY_REQUESTS until a new one is sent.
  if (code !== RIGHT_CODE && !REFUSED_CODES[code]) sent.triesLeft -= 1;
  checkCode(code);
}

export const signInFields = {
  // Both refusals come before createUser, so a failed sign-up leaves neither a user nor a token
  // behind.
  signUp({ userInfo }: { userInfo: SignUpInput }, { memory }: Call) {
    const email = nameOf(userInfo.userName);
    // The part before the @ picks the outcome, so a test chooses a failure by the address it signs
    // up with.
    const refusal = REFUSED_SIGN_UPS[email.slice(0, email.indexOf('@'))];
    if (refusal) throw refuse(refusal);
    const pool = userPoolOf(memory.world);
    if (pool.findUser(email)) throw refuse('AUTH_EMAIL_ALREADY_EXIST');
    const user = pool.createUser(email, {
      name: userInfo.name,
      locale: userInfo.country,
      birthdate: userInfo.dob ?? '',
      phone_number: userInfo.phoneNumber ?? '',
      zipcode: userInfo.zipcode ?? '',
      wantsPromotionalEmails: String(Boolean(userInfo.wantsPromotionalEmails)),
    });
    const guest = memory.guestOf(user);
    guest.details.favoriteStores = userInfo.favoriteStores ?? [];
    const token = makeSignUpToken(email);
    memory.signUps.set(token, { email, readyAt: memory.now().getTime() + ACCOUNT_READY_MS });
    return token;
  },
  // False means either too early or unknown. Once validateAuthJwt has used a token up, it is
  // unknown here as well.
  signUpComplete({ jwt }: { jwt: string }, { memory }: Call) {
    const signUp = memory.signUps.get(jwt);
    return Boolean(signUp && signUp.readyAt <= memory.now().getTime());
  },
  // Checks only that the user exists; it sends no code and starts no challenge.
  signInJWT({ userInfo }: { userInfo: { email: string } }, { memory }: Call) {
    if (!userPoolOf(memory.world).findUser(userInfo.email)) throw refuse('USER_NOT_FOUND');
    return true;
  },
  validateAuthJwt({ authInput }: { authInput: { jwt: string } }, { memory }: Call) {
    const signUp = memory.signUps.get(authInput.jwt);
    if (!signUp) throw refuse('INVALID_JWT', 'Token refused', { statusCode: 401 });
    // It signs in once.
    memory.signUps.delete(authInput.jwt);
    return { email: signUp.email, ...userPoolOf(memory.world).startChallenge(signUp.email) };
  },

  createOTP: ({ input }: { input: { email?: string | null } }, call: Call) => sendCode(input, call),
  // An unknown address isn't an error here: success is false, otp is null and no code is recorded.
  createOTPIfUserExists({ input }: { input: { email?: string | null } }, call: Call) {
    const exists = Boolean(input.email && userPoolOf(call.memory.world).findUser(input.email));
    return { success: exists, otp: exists ? sendCode(input, call) : null };
  },
  resendCurrentLoginOTP: ({ input }: { input: { email?: string | null } }, call: Call) =>
    sendCode(input, call),
  exchangeOTPCodeForCognitoCredentials(
    { input }: { input: { code: string; email?: string | null; phoneNumber?: string | null } },
    call: Call,
  ) {
    const pool = userPoolOf(call.memory.world);
    const user = pool.findUser(input.email ?? '');
    if (!user) throw refuse('USER_NOT_FOUND', undefined, { statusCode: 404 });
    // The user is looked up first, so an unknown address gets a 404 and no try is counted. The
    // pool's own email is used for the code, not the text that was typed.
    checkSentCode(user.email, input.code, call);
    return { email: user.email, ...pool.startChallenge(user.email) };
  },
  resendVerificationEmail(_args: unknown, call: Call) {
    guestOf(call);
    return true;
  },

  // The checks run from the token inwards: unreadable token, no email, unverified email, no
  // account. The order matters, as each relies on what the one before it established.
  socialLogin(
    { input }: { input: { providerToken: string; providerType: string } },
    { memory }: Call,
  ) {
    const pool = userPoolOf(memory.world);
    const claims = pool.readSocialToken(input.providerToken, input.providerType as SocialProvider);
    if (!claims) throw refuse('INVALID_TOKEN', 'Token refused', { statusCode: 401 });
    const { email, email_verified: isVerified, given_name: name } = claims;
    if (!email) throw refuse('EMAIL_MISSING_FROM_TOKEN');
    if (!isVerified) throw refuse('EMAIL_NOT_VERIFIED');
    if (!pool.findUser(email)) {
      // The error carries the email and name from the token, so the caller still has them although
      // no account exists.
      throw refuse('USER_NOT_FOUND', undefined, { user: { email, name } });
    }
    return { email, ...pool.startChallenge(email) };
  },
};
