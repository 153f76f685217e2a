import { analytics } from '@/platform/amplitude';
import { deepLinkService } from '@/platform/branch';
import { marketing } from '@/platform/braze';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { StorageKeys } from '@/utils/local-storage/constants';

import { autoSignInEvent, logSignInEvent, logSignUpEvent, signOutEvent } from './auth-events';
import { AuthenticationMethod, AuthenticationPhases } from './event-names';
import { loginCRM, setUTMParamsFromUrl, updateAmplitudeUserAttributes } from './identity';

const { START, COMPLETE, CANCEL } = AuthenticationPhases;
const { OTP } = AuthenticationMethod;

let calls: string[] = [];
const attributes: Record<string, unknown> = {};

beforeEach(() => {
  calls = [];
  const note = (call: string) => void calls.push(call);
  jest.spyOn(analytics, 'track').mockImplementation(note);
  jest.spyOn(analytics, 'setUserId').mockImplementation((id) => note(`analytics user ${id}`));
  jest.spyOn(analytics, 'identify').mockImplementation(() => note('identify'));
  jest.spyOn(marketing, 'logCustomEvent').mockImplementation();
  jest
    .spyOn(marketing, 'setCustomUserAttribute')
    .mockImplementation((name, value) => void (attributes[name] = value));
  jest.spyOn(deepLinkService, 'setIdentity').mockImplementation((id) => note(`link user ${id}`));
  jest.spyOn(deepLinkService, 'logEvent').mockImplementation(async (name) => note(`link ${name}`));
  NativeAuthStorage.removeItem(StorageKeys.USER_AUTH_TOKEN);
});
const signIn = () => NativeAuthStorage.setItem(StorageKeys.USER_AUTH_TOKEN, 'guest-1');

test('signing in: the services know the guest before they hear of it', () => {
  logSignInEvent({ phase: START, authenticationMethod: OTP });
  logSignInEvent({ phase: COMPLETE });
  signIn();
  logSignInEvent({ phase: COMPLETE });
  autoSignInEvent({ phase: CANCEL });
  expect(calls).toEqual([
    'Sign in with OTP Attempt',
    'Sign In Start',
    'Sign In Complete',
    'analytics user guest-1',
    'link user guest-1',
    'link LOGIN',
    'Sign In Complete',
  ]);
});

test('a new account is told of at each sign-in until the guest leaves', () => {
  signIn();
  logSignUpEvent({ phase: COMPLETE });
  expect(calls).toEqual([
    'link COMPLETE_REGISTRATION',
    'Sign Up Successful',
    'analytics user guest-1',
    'link user guest-1',
    'Sign Up Complete',
  ]);
  calls = [];
  loginCRM({});
  expect(calls).toEqual([
    'analytics user guest-1',
    'link user guest-1',
    'Sign Up Complete',
    'Sign Up Flow Successful',
  ]);
  signOutEvent(true);
  calls = [];
  loginCRM({ customerId: 'c' });
  expect(calls).toEqual(['analytics user c', 'link user c']);
});

test("only a signed-in guest's profile goes out, and each service gets its own part", () => {
  const details = { name: 'Ana Ruiz', email: 'ana@b.example', dob: '2000-01-31', cognitoId: 'x' };
  updateAmplitudeUserAttributes(details);
  setUTMParamsFromUrl('velkaro://menu?utm_source=sms%20blast');
  expect(calls).toEqual([]);

  signIn();
  updateAmplitudeUserAttributes(details);
  expect(analytics.identify).toHaveBeenCalledWith({
    set: { brand: 'ZU', env: 'dev', region: 'US' },
    unset: [],
  });
  expect(attributes).toMatchObject({ email: 'ana@b.example', 'Date of Birth': '2000-01-31' });
  expect(attributes).not.toHaveProperty('cognitoId');
});
