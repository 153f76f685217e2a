/*
 * Answers the app's identity requests out of the user pool that belongs to the world it is given.
 * Requests for the key set or the sign-in page are told by their path; the rest name a call in a
 * header, and the name picks a function from a table. That function takes the pool and the parsed
 * body and returns the response body, or throws a PoolError, which becomes a 400 response.
 * Accounts and sessions are kept in the pool alone.
 */
import type { CreateService, SandboxResponse } from '../../core/service';

import { showSocialPage } from './social-page';
import { PoolError, userPoolOf, type PoolUser, type Tokens, type UserPool } from './user-pool';

interface Attribute {
  Name: string;
  Value: string;
}

interface Input {
  AuthFlow?: string;
  AuthParameters?: Record<string, string>;
  ChallengeName?: string;
  ChallengeResponses?: Record<string, string>;
  Session?: string;
  AccessToken?: string;
  Token?: string;
  Username?: string;
  UserAttributes?: Attribute[];
}

const TARGET = 'AWSCognitoIdentityProviderService.';

const signedIn = (tokens: Tokens) => ({ AuthenticationResult: tokens, ChallengeParameters: {} });

const toRecord = (attributes: Attribute[] = []) =>
  Object.fromEntries(attributes.map(({ Name, Value }) => [Name, Value]));

/**
 * Stored attributes are spread last, so one called `sub` or `email` takes the place of the pool's
 * own value in the list.
 */
const toList = ({ id, email, attributes }: PoolUser): Attribute[] =>
  Object.entries({ sub: id, email, ...attributes }).map(([Name, Value]) => ({ Name, Value }));

/**
 * An expired token, one of the wrong kind and one whose session has ended all come back from
 * `readToken` as undefined, so they share this refusal.
 */
function userOf(pool: UserPool, { AccessToken = '' }: Input): PoolUser {
  const user = pool.readToken(AccessToken, 'access');
  if (!user) throw new PoolError('NotAuthorizedException', 'Access Token has been revoked');
  return user;
}

const wrongRequest = (message: string) => new PoolError('InvalidParameterException', message);

/** The calls of the identity service that the app makes, under the service's own names. */
const actions: Record<string, (pool: UserPool, input: Input) => object> = {
  InitiateAuth(pool, { AuthFlow, AuthParameters = {} }) {
    if (AuthFlow !== 'REFRESH_TOKEN_AUTH') throw wrongRequest(`${AuthFlow} is not enabled`);
    // `refresh` returns no new refresh token, so the app has to keep the one it sent.
    return signedIn(pool.refresh(AuthParameters.REFRESH_TOKEN ?? ''));
  },
  RespondToAuthChallenge(pool, { ChallengeName, ChallengeResponses = {}, Session = '' }) {
    if (ChallengeName !== 'CUSTOM_CHALLENGE') throw wrongRequest('Missing CUSTOM_CHALLENGE');
    const { USERNAME = '', ANSWER = '' } = ChallengeResponses;
    return signedIn(pool.answerChallenge(USERNAME, Session, ANSWER));
  },
  GetUser(pool, input) {
    const user = userOf(pool, input);
    return { Username: user.id, UserAttributes: toList(user) };
  },
  UpdateUserAttributes(pool, input) {
    // `userOf` returns the pool's own object, so assigning to its attributes is the whole update;
    // attributes that the request doesn't name stay as they were.
    Object.assign(userOf(pool, input).attributes, toRecord(input.UserAttributes));
    return { CodeDeliveryDetailsList: [] };
  },
  GlobalSignOut(pool, input) {
    pool.signOutEverywhere(userOf(pool, input));
    return {};
  },
  RevokeToken(pool, { Token = '' }) {
    pool.revoke(Token);
    return {};
  },
  SignUp(pool, { Username = '', UserAttributes }) {
    const { id } = pool.createUser(Username, toRecord(UserAttributes));
    return { UserConfirmed: true, UserSub: id };
  },
};

/**
 * The identity service's user pool over its web protocol: sign-in by custom challenge, renewal of
 * tokens, sign-out here and everywhere, registration. `REFUSED_ANSWERS` lists the answers that it
 * always refuses. It plays the sign-in pages of the social providers too.
 */
export const createIdentityService: CreateService = (world) => {
  const pool = userPoolOf(world);

  return {
    handle(request): SandboxResponse {
      const { path, headers, json } = request;
      if (path.endsWith('/.well-known/jwks.json')) return { body: pool.keySet() };
      if (path.endsWith('/authorize')) return showSocialPage(pool, request);
      // `AWSCognitoIdentityProviderService.GetUser` becomes `GetUser`, the key in the table.
      const name = headers['x-amz-target']?.replace(TARGET, '') ?? '';
      const action = actions[name];
      const input = json<Input>();
      if (!action || !input) return refuse(new PoolError('UnknownOperationException', name));
      try {
        return {
          headers: { 'content-type': 'application/x-amz-json-1.1' },
          body: action(pool, input),
        };
      } catch (error) {
        // Only refusals become responses; other errors are passed on, so a bug in an action isn't
        // mistaken for a refused sign-in.
        if (error instanceof PoolError) return refuse(error);
        throw error;
      }
    },
    /** POST /__control/identity/end-sessions {email}: as if the guest had signed out elsewhere. */
    control({ path, json }) {
      const user = pool.findUser(json<{ email: string }>()?.email ?? '');
      if (path !== '/end-sessions' || !user) return { status: 404 };
      pool.signOutEverywhere(user);
      return { status: 204 };
    },
    // Other callers of `userPoolOf` with this world hold the same pool, so this resets their view
    // of the guests as well.
    reset: () => pool.reset(),
  };
};

const refuse = ({ type, message }: PoolError): SandboxResponse => ({
  status: 400,
  headers: { 'content-type': 'application/x-amz-json-1.1', 'x-amzn-errortype': type },
  body: { __type: type, message },
});
