import { randomUUID } from 'node:crypto';

import { userPoolOf, type SocialProvider } from '../identity/user-pool';

import { guestOf, type Call } from './context';
import { refuse } from './refuse';

/** One-time codes: one is right, the others say how they fail. */
export const RIGHT_CODE = '123456';
const REFUSED_CODES: Record<string, [code: string, statusCode: number]> = {
  '111111': ['EXPIRED_OTP', 401],
  '999999': ['TOO_MANY_REQUESTS', 429],
  '500500': ['INTERNAL_SERVER_ERROR', 500],
};

/** What stands before the @ of an address that can't sign up, and why. */
const REFUSED_SIGN_UPS: Record<string, string> = {
  fraud: 'SIGNUP_VALIDATION_ERROR',
  undeliverable: 'ZERO_BOUNCE_VALIDATION_FAILED',
};

const ACCOUNT_READY_MS = 1000;
const OTP = { maxValidateAttempts: 3, ttl: 600 };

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

const isSame = (a: Record<string, unknown>, b: Record<string, unknown>) =>
  a.addressLine1 === b.addressLine1 && (a.addressLine2 ?? '') === (b.addressLine2 ?? '');

type Address = Record<string, unknown>;

export const accountFields = {
  me(_args: unknown, call: Call) {
    const { user, details, loyaltyId } = guestOf(call);
    return { cognitoId: user.id, kxLegacyCognitoId: null, details, loyaltyId };
  },
  updateMe({ details }: { details: Record<string, unknown> }, call: Call) {
    const guest = guestOf(call);
    Object.assign(guest.details, details);
    return accountFields.me(undefined, call);
  },
  deleteMe(_args: unknown, call: Call) {
    const { user } = guestOf(call);
    userPoolOf(call.memory.world).signOutEverywhere(user);
    call.memory.guests.delete(user.id);
    return true;
  },
  userGeo: (_args: unknown, { region }: Call) =>
    region === 'CA'
      ? { city: 'Toronto', state: 'ON', country: 'CA' }
      : { city: 'Miami', state: 'FL', country: 'US' },
  userPhoneFromBraze: ({ brazeId }: { brazeId: string }, { memory }: Call) => ({
    phone: userPoolOf(memory.world).findUser(brazeId)?.attributes.phone_number ?? null,
  }),
  createLoyaltyUser: (_args: unknown, call: Call) => ({ loyaltyId: guestOf(call).loyaltyId }),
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
    const { consents } = guestOf(call);
    consents[input.communicationPreferenceType] = input.newStatus;
    return consents;
  },

  sendPhoneVerification(_args: unknown, call: Call) {
    guestOf(call);
    return true;
  },
  verifyPhoneNumber({ input }: { input: { code: string } }, call: Call) {
    const { details } = guestOf(call);
    checkCode(input.code);
    details.phoneVerified = true;
    return true;
  },

  saveDeliveryAddress({ input }: { input: Address }, call: Call) {
    const { details } = guestOf(call);
    const others = details.deliveryAddresses.filter((one) => !isSame(one, input));
    details.deliveryAddresses = [...others, input];
    return details;
  },
  editDeliveryAddress({ input }: { input: Address }, call: Call) {
    const { details } = guestOf(call);
    details.deliveryAddresses = details.deliveryAddresses.map((one) =>
      isSame(one, input) ? { ...one, ...input } : one,
    );
    return details;
  },
  removeDeliveryAddress({ input }: { input: Address }, call: Call) {
    const { details } = guestOf(call);
    details.deliveryAddresses = details.deliveryAddresses.filter((one) => !isSame(one, input));
    return details;
  },
};

function checkCode(code: string): void {
  if (code === RIGHT_CODE) return;
  const [name, statusCode] = REFUSED_CODES[code] ?? ['INVALID_OTP', 401];
  throw refuse(name, name, { statusCode });
}

export const signInFields = {
  signUp({ userInfo }: { userInfo: SignUpInput }, { memory }: Call) {
    const email = userInfo.userName.trim().toLowerCase();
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
  signUpComplete({ jwt }: { jwt: string }, { memory }: Call) {
    const signUp = memory.signUps.get(jwt);
    return Boolean(signUp && signUp.readyAt <= memory.now().getTime());
  },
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

  createOTP: () => OTP,
  createOTPIfUserExists({ input }: { input: { email?: string | null } }, { memory }: Call) {
    const exists = Boolean(input.email && userPoolOf(memory.world).findUser(input.email));
    return { success: exists, otp: exists ? OTP : null };
  },
  resendCurrentLoginOTP: () => OTP,
  exchangeOTPCodeForCognitoCredentials(
    { input }: { input: { code: string; email?: string | null; phoneNumber?: string | null } },
    { memory }: Call,
  ) {
    const pool = userPoolOf(memory.world);
    const user = pool.findUser(input.email ?? '');
    if (!user) throw refuse('USER_NOT_FOUND', undefined, { statusCode: 404 });
    checkCode(input.code);
    return { email: user.email, ...pool.startChallenge(user.email) };
  },
  resendVerificationEmail(_args: unknown, call: Call) {
    guestOf(call);
    return true;
  },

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
      throw refuse('USER_NOT_FOUND', undefined, { user: { email, name } });
    }
    return { email, ...pool.startChallenge(email) };
  },
};
