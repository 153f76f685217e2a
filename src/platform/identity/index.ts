import { IdentitySession, type TokenTexts } from './session';

export { IdentitySession };

/** A refusal of the identity service under the service's own code, "ServerError" or "NetworkError". */
export class IdentityError extends Error {
  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message);
    this.name = code;
  }
}

export interface IdentityStorage {
  getItem(key: string): string | null;
  setItem(key: string, value: string): unknown;
  removeItem(key: string): unknown;
}

export interface IdentityAttribute {
  Name: string;
  Value: string;
}

export interface UserPoolOptions {
  clientId: string;
  endpoint: string;
  storage: IdentityStorage;
  /** The service has refused to renew the guest's session, which is forgotten by then. */
  onSessionOver?: (reason: unknown) => void;
}

interface AuthenticationResult {
  IdToken: string;
  AccessToken: string;
  /** A renewal keeps the old one. */
  RefreshToken?: string;
}

const NOT_AUTHORIZED = 'NotAuthorizedException';
const SERVER_ERROR = 'ServerError';
const NETWORK_ERROR = 'NetworkError';

/** Every request to the gateway waits for the session: no lost answer may hold it up for long. */
const ANSWER_LIMIT_MS = 20_000;

/**
 * The identity service's user pool over its web protocol, with just the calls that the app makes.
 * The vendor's own package reckons through a password protocol that nobody signs in with here, which
 * takes a phone without its native half seconds.
 */
export class UserPool {
  constructor(readonly options: UserPoolOptions) {}

  async request<Answer>(action: string, input: object): Promise<Answer> {
    let response: Response;
    let answer: { __type?: string; message?: string };
    const controller = new AbortController();
    const limit = setTimeout(() => controller.abort(), ANSWER_LIMIT_MS);
    try {
      response = await fetch(this.options.endpoint, {
        method: 'POST',
        headers: {
          'Content-Type': 'application/x-amz-json-1.1',
          'X-Amz-Target': `AWSCognitoIdentityProviderService.${action}`,
          'Cache-Control': 'no-store',
        },
        body: JSON.stringify(input),
        signal: controller.signal,
      });
      // Its body may be anybody's.
      answer = response.status < 500 ? ((await response.json()) as typeof answer) : {};
    } catch (error) {
      // Nobody answered, or not the service itself.
      throw new IdentityError(NETWORK_ERROR, `Network error: ${String(error)}`);
    } finally {
      clearTimeout(limit);
    }
    if (response.status >= 500) {
      throw new IdentityError(SERVER_ERROR, `The identity service failed: ${response.status}`);
    }
    if (response.ok) return answer as Answer;
    const code = answer.__type?.split('#').pop() ?? `Status${response.status}`;
    throw new IdentityError(code, answer.message ?? code);
  }

  signUp(
    username: string,
    password: string,
    attributes: readonly IdentityAttribute[],
  ): Promise<{ UserSub: string } | undefined> {
    return this.request('SignUp', {
      ClientId: this.options.clientId,
      Username: username,
      Password: password,
      UserAttributes: attributes,
      ValidationData: [],
    });
  }

  getUser = (username: string): PoolUser => new PoolUser(this, username);

  /** Whoever signed in last on this device and has not signed out. */
  getCurrentUser(): PoolUser | null {
    const username = this.options.storage.getItem(this.entryName('LastAuthUser'));
    return username ? this.getUser(username) : null;
  }

  entryName = (name: string): string =>
    `CognitoIdentityServiceProvider.${this.options.clientId}.${name}`;
}

const ENTRIES = ['idToken', 'accessToken', 'refreshToken', 'clockDrift'] as const;

export class PoolUser {
  constructor(
    private readonly pool: UserPool,
    readonly username: string,
  ) {}

  private entry = (name: (typeof ENTRIES)[number]) =>
    this.pool.entryName(`${this.username}.${name}`);
  private read = (name: (typeof ENTRIES)[number]) =>
    this.pool.options.storage.getItem(this.entry(name));

  /** Completes a sign-in that the gateway has begun. The user is the pool's current one from then on. */
  async answerCustomChallenge(sessionId: string, answer: string): Promise<IdentitySession> {
    const { AuthenticationResult: result } = await this.pool.request<{
      AuthenticationResult?: AuthenticationResult;
    }>('RespondToAuthChallenge', {
      ClientId: this.pool.options.clientId,
      ChallengeName: 'CUSTOM_CHALLENGE',
      ChallengeResponses: { USERNAME: this.username, ANSWER: answer },
      Session: sessionId,
    });
    // The service asks again instead of refusing while it allows another try.
    if (!result) throw new IdentityError(NOT_AUTHORIZED, 'Incorrect username or password.');
    const session = toSession(result);
    const { username = this.username } = session.getAccessToken().payload;
    this.pool.getUser(username).keep(session);
    return session;
  }

  private keep({ texts, clockDrift }: IdentitySession) {
    const { storage } = this.pool.options;
    const values = { ...texts, clockDrift: String(clockDrift) };
    ENTRIES.forEach((name) => storage.setItem(this.entry(name), values[name]));
    storage.setItem(this.pool.entryName('LastAuthUser'), this.username);
  }

  forget(): void {
    const { storage } = this.pool.options;
    ENTRIES.forEach((name) => storage.removeItem(this.entry(name)));
    storage.removeItem(this.pool.entryName('LastAuthUser'));
  }

  private readSession(): IdentitySession | null {
    const [idToken, accessToken, refreshToken, clockDrift] = ENTRIES.map(this.read);
    if (!idToken || !accessToken || !refreshToken) return null;
    try {
      const texts = { idToken, accessToken, refreshToken };
      return new IdentitySession(texts, Number(clockDrift) || 0);
    } catch {
      // A damaged entry: the refresh token gives new ones.
      return null;
    }
  }

  /** The stored session, renewed when it has run out. */
  async getSession(): Promise<IdentitySession> {
    const session = this.readSession();
    return session?.isValid() ? session : this.refreshSession();
  }

  async refreshSession(): Promise<IdentitySession> {
    const refreshToken = this.read('refreshToken');
    if (!refreshToken) throw new IdentityError(NOT_AUTHORIZED, 'No session on this device');
    try {
      const { AuthenticationResult: result } = await this.pool.request<{
        AuthenticationResult: AuthenticationResult;
      }>('InitiateAuth', {
        ClientId: this.pool.options.clientId,
        AuthFlow: 'REFRESH_TOKEN_AUTH',
        AuthParameters: { REFRESH_TOKEN: refreshToken },
      });
      const session = toSession(result, refreshToken);
      if (this.read('refreshToken') !== refreshToken) {
        throw new IdentityError(NOT_AUTHORIZED, 'Signed out meanwhile');
      }
      this.keep(session);
      return session;
    } catch (error) {
      // A service in trouble is no reason to end the guest's session, so it is asked again.
      if (error instanceof IdentityError && error.code === SERVER_ERROR) {
        throw new IdentityError(NETWORK_ERROR, `Network error: ${error.message}`);
      }
      const isOver = error instanceof IdentityError && error.code === NOT_AUTHORIZED;
      if (isOver && this.read('refreshToken') === refreshToken) {
        this.forget();
        this.pool.options.onSessionOver?.(error);
      }
      throw error;
    }
  }

  updateAttributes(
    { texts }: IdentitySession,
    attributes: readonly IdentityAttribute[],
  ): Promise<object | undefined> {
    return this.pool.request('UpdateUserAttributes', {
      AccessToken: texts.accessToken,
      UserAttributes: attributes,
    });
  }

  /** Ends the guest's sessions on all devices. */
  async signOutEverywhere({ texts }: IdentitySession): Promise<void> {
    await this.pool.request('GlobalSignOut', { AccessToken: texts.accessToken });
    this.forget();
  }

  /** Ends this device's session. It is forgotten here even when the service can't be told. */
  async signOut(): Promise<void> {
    const refreshToken = this.read('refreshToken');
    this.forget();
    if (!refreshToken) return;
    await this.pool
      .request('RevokeToken', { ClientId: this.pool.options.clientId, Token: refreshToken })
      .catch(() => undefined);
  }
}

function toSession(result: AuthenticationResult, oldRefreshToken = ''): IdentitySession {
  const texts: TokenTexts = {
    idToken: result.IdToken,
    accessToken: result.AccessToken,
    refreshToken: result.RefreshToken ?? oldRefreshToken,
  };
  return new IdentitySession(texts);
}
