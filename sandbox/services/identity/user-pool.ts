/*
 * Keeps the guests' accounts, open challenges and grants in memory and makes the tokens that
 * depend on them. A sign-in starts with `startChallenge`, whose session id and code must come back
 * through `answerChallenge`; that stores a grant under a new refresh token and issues an access
 * and an ID token bearing the grant's id. Reading such a token looks for the grant again, so
 * deleting the grant ends its tokens at once, before they expire. One pool is kept per world,
 * whose clock decides what has expired.
 */
import { randomInt, randomUUID } from 'node:crypto';

import type { World } from '../../core/service';

import { createTokenSigner, type TokenSigner } from './tokens';

export interface PoolUser {
  /** The user name that the tokens carry. */
  id: string;
  email: string;
  attributes: Record<string, string>;
}

export interface Tokens {
  AccessToken: string;
  IdToken: string;
  ExpiresIn: number;
  TokenType: 'Bearer';
  RefreshToken?: string;
}

/** A refusal, with the name that the real service gives it. */
export class PoolError extends Error {
  constructor(
    readonly type: string,
    message: string,
  ) {
    super(message);
  }
}

/** These accounts exist from the start. */
export const SEED_USERS: readonly PoolUser[] = [
  {
    id: '7a0e6c1c-52f1-4a53-8c1f-0d3b7c6f2a11',
    email: 'guest@velkaro.example',
    attributes: { name: 'Robin Baker', locale: 'USA', birthdate: '1990-05-17' },
  },
  {
    id: '2d9b8f34-9c1e-4a7b-b7de-5e0a4f1c9b22',
    email: 'invitee@velkaro.example',
    attributes: { name: 'Amélie Tremblay', locale: 'CAN', birthdate: '1988-11-02' },
  },
  {
    id: '9c4f2d70-1b7e-4d2a-a3f5-6b8e0c2d7f33',
    email: 'newcomer@velkaro.example',
    attributes: { name: 'Sasha Lee', locale: 'USA', birthdate: '2001-03-09' },
  },
  {
    id: '4e1a7b92-8d35-4f06-bc47-7c9f1d3e8a44',
    email: 'cooldown@velkaro.example',
    attributes: { name: 'Jamie Fox', locale: 'USA', birthdate: '1979-08-21' },
  },
  {
    id: '6b5d3c81-7e24-4c19-9a86-2f0e8b4d1c55',
    email: 'regular@velkaro.example',
    attributes: { name: 'Alex Moreno', locale: 'USA', birthdate: '1995-01-30' },
  },
];

/** Challenge answers that are always refused, and how. */
export const REFUSED_ANSWERS: Record<string, PoolError> = {
  'wrong-code': new PoolError('NotAuthorizedException', 'Incorrect username or password.'),
  'expired-code': new PoolError(
    'NotAuthorizedException',
    'Invalid session for the user, session is expired.',
  ),
  'too-many-tries': new PoolError('TooManyRequestsException', 'Too many requests'),
  'unknown-user': new PoolError('UserNotFoundException', 'User does not exist.'),
};

const TOKEN_SECONDS = 60 * 60;
const REFRESH_SECONDS = 30 * 24 * 60 * 60;
const CHALLENGE_SECONDS = 3 * 60;
const CHALLENGE_TRIES = 3;

interface Challenge {
  email: string;
  code: string;
  /**
   * In whole seconds of the world's clock; from that second on the challenge no longer counts.
   */
  expires: number;
  triesLeft: number;
}

interface Grant {
  userId: string;
  expires: number;
}

/** The guests' accounts and sessions; the gateway asks it who is calling. */
export class UserPool {
  private users = new Map<string, PoolUser>();
  private challenges = new Map<string, Challenge>();
  /** By refresh token; the tokens made from one carry its id and end with it. */
  private grants = new Map<string, Grant & { id: string }>();
  /**
   * The key outlives `reset`; access and ID tokens from before it fail all the same, because their
   * grants are gone.
   */
  private readonly signer: TokenSigner = createTokenSigner();

  constructor(private readonly world: World) {
    this.reset();
  }

  reset(): void {
    // The seed users are cloned because updates write into a user's `attributes`; without the
    // copy, changes would survive a reset.
    this.users = new Map(SEED_USERS.map((user) => [user.id, structuredClone(user)]));
    this.challenges.clear();
    this.grants.clear();
  }

  keySet = () => this.signer.keySet();

  private seconds = () => Math.floor(this.world.clock.now().getTime() / 1000);

  /** By e-mail address or id. */
  findUser(name: string): PoolUser | undefined {
    const email = name.trim().toLowerCase();
    // Ids have to match exactly, while addresses are compared trimmed and in lower case, the form
    // in which `createUser` stores them.
    return this.users.get(name) ?? [...this.users.values()].find((user) => user.email === email);
  }

  createUser(email: string, attributes: Record<string, string>): PoolUser {
    if (this.findUser(email)) {
      throw new PoolError(
        'UsernameExistsException',
        'An account with the given email already exists.',
      );
    }
    const user = { id: randomUUID(), email: email.trim().toLowerCase(), attributes };
    this.users.set(user.id, user);
    return user;
  }

  /** What the gateway hands the app once it has checked the guest's code or token. */
  startChallenge(email: string): { challengeCode: string; sessionId: string } {
    // The upper bound is excluded, so codes run from 100000 to 999999 and always have six digits.
    const code = String(randomInt(100_000, 1_000_000));
    const sessionId = randomUUID();
    this.challenges.set(sessionId, {
      email: email.trim().toLowerCase(),
      code,
      expires: this.seconds() + CHALLENGE_SECONDS,
      triesLeft: CHALLENGE_TRIES,
    });
    return { challengeCode: code, sessionId };
  }

  answerChallenge(email: string, sessionId: string, answer: string): Tokens {
    // The fixed refusals come before the user and session are looked up, so they work without a
    // valid session and use up no try.
    const refusal = REFUSED_ANSWERS[answer];
    if (refusal) throw refusal;
    const user = this.findUser(email);
    if (!user) throw REFUSED_ANSWERS['unknown-user']!;
    const challenge = this.challenges.get(sessionId);
    // The session must have been started for the same address. One started at second 1000 expires
    // at 1180: it still counts at 1179 and is refused at 1180.
    if (!challenge || challenge.email !== user.email || challenge.expires <= this.seconds()) {
      throw REFUSED_ANSWERS['expired-code']!;
    }
    // Three wrong answers take `triesLeft` from 3 to 0 and are each refused as a wrong code; the
    // fourth answer is refused as one too many, even if it is right.
    if (challenge.triesLeft <= 0) throw REFUSED_ANSWERS['too-many-tries']!;
    if (challenge.code !== answer) {
      challenge.triesLeft -= 1;
      throw REFUSED_ANSWERS['wrong-code']!;
    }
    // A code works once: the same answer sent again finds no challenge and is refused as an
    // expired session.
    this.challenges.delete(sessionId);
    const refreshToken = randomUUID();
    const grant = { id: randomUUID(), userId: user.id, expires: this.seconds() + REFRESH_SECONDS };
    this.grants.set(refreshToken, grant);
    return { ...this.issue(user, grant.id), RefreshToken: refreshToken };
  }

  refresh(refreshToken: string): Tokens {
    const grant = this.grants.get(refreshToken);
    const user = grant && this.users.get(grant.userId);
    if (!user) throw new PoolError('NotAuthorizedException', 'Refresh Token has been revoked');
    if (grant.expires <= this.seconds()) {
      throw new PoolError('NotAuthorizedException', 'Refresh Token has expired');
    }
    // The grant keeps its id and its end, so renewal doesn't prolong the session past the 30 days
    // counted from sign-in.
    return this.issue(user, grant.id);
  }

  revoke(refreshToken: string): void {
    this.grants.delete(refreshToken);
  }

  /** Ends the user's sessions on all devices. */
  signOutEverywhere(user: PoolUser): void {
    // A Map may lose entries while it is being iterated, so no copy of the grants is needed.
    for (const [token, { userId }] of this.grants) {
      if (userId === user.id) this.grants.delete(token);
    }
  }

  deleteUser(user: PoolUser): void {
    this.signOutEverywhere(user);
    this.users.delete(user.id);
  }

  private issue(user: PoolUser, grantId: string): Tokens {
    const now = this.seconds();
    const common = {
      sub: user.id,
      origin_jti: grantId,
      auth_time: now,
      iat: now,
      exp: now + TOKEN_SECONDS,
      iss: 'https://identity.sandbox',
    };
    return {
      AccessToken: this.signer.sign({
        ...common,
        token_use: 'access',
        username: user.id,
        jti: randomUUID(),
      }),
      IdToken: this.signer.sign({
        ...common,
        token_use: 'id',
        'cognito:username': user.id,
        email: user.email,
        jti: randomUUID(),
      }),
      ExpiresIn: TOKEN_SECONDS,
      TokenType: 'Bearer',
    };
  }

  /** The user that a valid token of this kind speaks for. */
  readToken(token: string, use: 'id' | 'access'): PoolUser | undefined {
    const claims = this.signer.verify(token);
    // Social tokens are signed with the same key but carry no `token_use`, so they are turned away
    // here.
    if (!claims || claims.token_use !== use || Number(claims.exp) <= this.seconds()) {
      return undefined;
    }
    // Grants are stored by refresh token, which the claims don't contain, so `origin_jti` is
    // searched for among the grant ids.
    const isAlive = [...this.grants.values()].some(({ id }) => id === claims.origin_jti);
    return isAlive ? this.users.get(String(claims.sub)) : undefined;
  }

  issueSocialToken(claims: SocialClaims): string {
    return this.signer.sign({ ...claims, exp: this.seconds() + TOKEN_SECONDS });
  }

  /** What a provider's token says, or undefined when it isn't the provider's or has run out. */
  readSocialToken(token: string, provider: SocialProvider): SocialClaims | undefined {
    const claims = this.signer.verify(token);
    // The pool's own tokens carry a different `iss`, so they don't pass for a provider's.
    if (claims?.iss !== provider || Number(claims.exp) <= this.seconds()) return undefined;
    return claims as unknown as SocialClaims;
  }

  /** The guest behind a request's "authorization" header. */
  readAuthorization(header: string | undefined): PoolUser | undefined {
    const [, token] = /^Bearer (.+)$/.exec(header ?? '') ?? [];
    // Only an ID token counts here, whereas the identity service's own calls take the access
    // token.
    return token ? this.readToken(token, 'id') : undefined;
  }
}

/** What the token of a Google or Apple account says of its owner. */
export interface SocialClaims {
  iss: SocialProvider;
  sub: string;
  email?: string;
  email_verified?: boolean;
  given_name?: string;
  nonce?: string;
}
export type SocialProvider = 'GOOGLE' | 'APPLE';

/**
 * Held weakly, so that a pool can be collected along with its world.
 */
const pools = new WeakMap<World, UserPool>();

/** The one user pool of a sandbox, for every service that needs to know its guests. */
export function userPoolOf(world: World): UserPool {
  let pool = pools.get(world);
  if (!pool) pools.set(world, (pool = new UserPool(world)));
  return pool;
}
