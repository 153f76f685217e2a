/** @jest-environment node */
import type { World } from '../../../../sandbox/core/service';
import { startSandbox, type Sandbox } from '../../../../sandbox/server';
import { REFUSED_ANSWERS, userPoolOf } from '../../../../sandbox/services/identity/user-pool';
import { realFetch } from '../../../../tools/jest/real-fetch';

import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { addEventListener, EventName } from '@/utils/performance/event-bus';

import { signOut, signUp, updateUserAttributes, validateLogin } from '.';
import {
  checkForUnexpectedSignOut,
  forceRefreshGetCurrentSession,
  getCurrentSession,
  isGuestKnown,
} from './session';
import { Cognito } from './user-pool';

let mockAddress = '';
jest.mock('@/utils/environment/service-addresses', () => ({
  getServiceAddress: () => mockAddress,
}));
jest.mock('@/utils/environment', () => ({
  ...jest.requireActual('@/utils/environment'),
  minDevLogLevel: () => 'error',
}));
jest.mock('@/platform/random', () => ({
  randomUUID: jest.requireActual('node:crypto').randomUUID,
}));
jest.mock('@/platform/secure-storage', () => ({
  secureStorage: {
    loadAll: async () => ({}),
    setItem: async () => undefined,
    removeItem: async () => undefined,
  },
}));

const GUEST = 'guest@velkaro.example';
const HOUR = 60 * 60 * 1000;

let sandbox: Sandbox;
const pool = () => userPoolOf(sandbox.world as World);
const userName = () => Cognito.storage.getItem(StorageKeys.USER_AUTH_TOKEN);
const actions = () =>
  sandbox.received('identity').map(({ headers }) => headers['x-amz-target']?.split('.')[1]);

/** The phone's clock and the service's go on together. */
function pass(milliseconds: number) {
  const now = Date.now() + milliseconds;
  sandbox.world.clock.advance(milliseconds);
  jest.spyOn(Date, 'now').mockReturnValue(now);
}

/** The sessions that the app is told of from now on. */
function listen() {
  const heard: unknown[] = [];
  addEventListener(EventName.SET_CURRENT_USER, (session) => heard.push(session ?? 'none'));
  return heard;
}

/** As after the gateway has checked the guest's code. */
function signIn(email = GUEST) {
  const { challengeCode: code, sessionId } = pool().startChallenge(email.trim().toLowerCase());
  return validateLogin({ username: email, code, sessionId });
}

beforeAll(async () => {
  global.fetch = realFetch as typeof fetch;
  sandbox = await startSandbox();
  mockAddress = `${sandbox.url}/identity`;
});
afterAll(() => sandbox.close());
beforeEach(() => {
  jest.restoreAllMocks();
  jest.spyOn(console, 'error').mockReturnValue();
  sandbox.reset();
  Cognito.storage.clear();
  WebLocalStorage.clear();
});

test('a session is kept, renewed once for all who ask, and ends here', async () => {
  const { username } = (await signIn(` ${GUEST.toUpperCase()} `)).getAccessToken().payload;
  const [first, second] = await Promise.all([getCurrentSession(), getCurrentSession()]);
  expect(first).toBe(second);
  expect(userName()).toBe(username);
  expect(actions()).toEqual(['RespondToAuthChallenge']);

  pass(2 * HOUR);
  const [renewed] = await Promise.all([getCurrentSession(), getCurrentSession()]);
  expect(actions().slice(1)).toEqual(['InitiateAuth']);
  const token = renewed!.getIdToken().getJwtToken();
  expect(pool().readAuthorization(`Bearer ${token}`)?.email).toBe(GUEST);

  await signOut();
  expect(pool().readAuthorization(`Bearer ${token}`)).toBeUndefined();
  expect(await getCurrentSession()).toBeNull();
  expect(userName()).toBeNull();
});

test('every missing session is logged, but a developer sees only those that were lost', async () => {
  const logged: unknown[] = [];
  addEventListener(EventName.LOGGER_ERROR, (record) => logged.push(record));
  expect(await getCurrentSession()).toBeNull();
  expect(logged).toHaveLength(1);
  expect(console.error).not.toHaveBeenCalled();

  await signIn();
  pool().signOutEverywhere(pool().findUser(GUEST)!);
  pass(2 * HOUR);
  expect(await getCurrentSession()).toBeNull();
  expect(logged).toHaveLength(2);
  expect(console.error).toHaveBeenCalledTimes(1);
});

test('signing out here works without the service, everywhere does not', async () => {
  await signIn();
  sandbox.faults.add({ service: 'identity', mode: 'error' });
  await expect(signOut(true)).rejects.toThrow('The identity service failed');
  expect(await getCurrentSession()).not.toBeNull();
  await signOut();
  expect(await getCurrentSession()).toBeNull();
  await expect(signOut()).rejects.toThrow('No current user');
});

test.each([0, 2 * HOUR])(
  'a session that was ended elsewhere needs no end (%s ms later)',
  async (ms) => {
    await signIn();
    pool().signOutEverywhere(pool().findUser(GUEST)!);
    pass(ms);
    await signOut(true);
    expect(isGuestKnown()).toBe(false);
  },
);

test('a service in trouble is asked again for a session, never for a sign-up or an answer', async () => {
  const { sessionId } = pool().startChallenge(GUEST);
  for (const attempt of [
    () => signUp({ username: 'new@guest.example' }),
    () => validateLogin({ username: GUEST, code: 'any', sessionId }),
  ]) {
    sandbox.faults.add({ service: 'identity', mode: 'error', times: 1 });
    await expect(attempt()).rejects.toMatchObject({ code: 'ServerError' });
  }
  expect(actions()).toEqual(['SignUp', 'RespondToAuthChallenge']);

  await signIn();
  pass(2 * HOUR);
  sandbox.faults.add({ service: 'identity', mode: 'error', times: 1 });
  expect(await getCurrentSession()).not.toBeNull();
});

test('a renewal that comes back after the sign-out signs nobody in again', async () => {
  await signIn();
  pass(2 * HOUR);
  sandbox.faults.add({
    service: 'identity',
    mode: 'slow',
    delayMs: 50,
    match: 'REFRESH_TOKEN_AUTH',
  });
  const renewal = getCurrentSession();
  await signOut();
  expect(await renewal).toBeNull();
  expect(await getCurrentSession()).toBeNull();
});

test.each(Object.entries(REFUSED_ANSWERS))('the answer "%s" is refused', async (code, refusal) => {
  const { sessionId } = pool().startChallenge(GUEST);
  const attempt = validateLogin({ username: GUEST, code, sessionId });
  await expect(attempt).rejects.toMatchObject({ code: refusal.type, message: refusal.message });
  expect(await getCurrentSession()).toBeNull();
});

test('a forced refresh gives new tokens', async () => {
  const heard = listen();
  const old = await signIn();
  const [one, other] = await Promise.all([
    forceRefreshGetCurrentSession(),
    forceRefreshGetCurrentSession(),
  ]);
  expect(one).toBe(other);
  expect(one.getIdToken().getJwtToken()).not.toBe(old.getIdToken().getJwtToken());
  expect(heard).toEqual([one]);
});

describe.each([
  ['a request needs it', () => getCurrentSession()],
  ['the gateway has refused it', () => forceRefreshGetCurrentSession().catch(() => null)],
  ['the profile changes', () => updateUserAttributes({ name: 'Kim' }).catch(() => null)],
])('a session that can’t be renewed when %s', (_when, ask) => {
  test('is over once the service says so, and the app hears it', async () => {
    await signIn();
    pass(2 * HOUR);
    pool().signOutEverywhere(pool().findUser(GUEST)!);
    const heard = listen();
    expect(await ask()).toBeNull();
    expect([heard, isGuestKnown()]).toEqual([['none'], false]);
  });

  test.each(['error', 'absent'] as const)(
    'stays while the service is in trouble: %s',
    async (mode) => {
      await signIn();
      pass(2 * HOUR);
      sandbox.faults.add({ service: 'identity', mode });
      const heard = listen();
      const { setTimeout } = global;
      jest
        .spyOn(global, 'setTimeout')
        .mockImplementation(((run: () => void, ms = 0) => setTimeout(run, ms / 100)) as never);
      expect(await ask()).toBeNull();
      expect([heard, isGuestKnown()]).toEqual([[], true]);
    },
  );
});

test('a lost session is told once, and only where one had worked', async () => {
  expect(await checkForUnexpectedSignOut()).toBeNull();
  await signIn();
  expect(await checkForUnexpectedSignOut()).toBeNull();
  pass(40 * 24 * HOUR);
  // Another request hears of it first.
  expect(await getCurrentSession()).toBeNull();
  expect(await checkForUnexpectedSignOut()).toMatchObject({ message: 'Refresh Token has expired' });
  expect(await checkForUnexpectedSignOut()).toBeNull();
});

test('registration and updates send the attributes that there are', async () => {
  await signUp({ username: ' New@Guest.example', name: 'Kim', country: 'USA', phoneNumber: '' });
  expect(pool().findUser('new@guest.example')?.attributes).toEqual({
    nickname: 'false',
    name: 'Kim',
    locale: 'USA',
    phone_number: '',
  });
  await signIn('new@guest.example');
  await updateUserAttributes({ name: 'Kim Lee', phoneNumber: '', dob: '1999-01-31' });
  expect(pool().findUser('new@guest.example')?.attributes).toMatchObject({
    name: 'Kim Lee',
    birthdate: '1999-01-31',
  });
  await expect(signUp({ username: 'new@guest.example' })).rejects.toMatchObject({
    code: 'UsernameExistsException',
  });
});
