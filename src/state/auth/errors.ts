import type { ProviderType } from '@/generated/graphql-gateway';

/** The `code` of a failed request for a sign-in code: the account itself may well exist by then. */
export const SIGN_IN_FAIL = 'SIGN_IN_FAIL';

export const ACCESS_TOKEN_NOT_RETRIEVED_ERROR_MESSAGE = 'Could not retrieve access token';

export class JwtValidationError extends Error {
  constructor() {
    super('JWT validation unsuccessful');
  }
}

export class UserNotFoundError extends Error {
  constructor() {
    super('user not found');
  }
}

export class OtpValidationError extends Error {
  constructor(reason: string) {
    super(`OTP validation unsuccessful: ${reason}`);
  }
}

export class SocialLoginError extends Error {
  constructor(
    message: string,
    readonly providerType: ProviderType,
  ) {
    super(message);
  }
}
