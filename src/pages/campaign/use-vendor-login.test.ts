import { act, renderHook } from '@testing-library/react-native';

import { useCreateLoginForVendorMutation } from '@/generated/graphql-gateway';
import { useAuthContext } from '@/state/auth';
import { logger } from '@/utils/logger';

import { useVendorLogin } from './use-vendor-login';

jest.mock('@/generated/graphql-gateway', () => ({ useCreateLoginForVendorMutation: jest.fn() }));
jest.mock('@/state/auth', () => ({ useAuthContext: jest.fn() }));

const openSignInModal = jest.fn();
const setModalAuthState = jest.fn();
/** The vendor's answers, in the order in which they were asked for. */
let answers: { resolve: (token: string) => void; reject: (error: Error) => void }[];
let heard: string[];

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(logger, 'error').mockImplementation(() => {});
  answers = [];
  heard = [];
  const ask = () =>
    new Promise((resolve, reject) => {
      answers.push({
        resolve: (token) => resolve({ data: { createLoginForVendor: token } }),
        reject,
      });
    });
  jest.mocked(useCreateLoginForVendorMutation).mockReturnValue([ask] as never);
});

function openPage(guest: string | null, vendor: string | null = 'game') {
  const isNow = (cognitoId: string | null, loading = false) =>
    jest.mocked(useAuthContext).mockReturnValue({
      user: cognitoId ? { cognitoId } : null,
      loading,
      openSignInModal,
      setModalAuthState,
    } as never);
  isNow(guest);
  const post = (message: string) => heard.push(message.replace(/^APP::/, ''));
  const { result, rerender, unmount } = renderHook(() =>
    useVendorLogin({ vendor, isPageLoaded: true, post }),
  );
  const become = (...now: Parameters<typeof isNow>) => {
    isNow(...now);
    rerender({});
  };
  return { login: result, become, unmount };
}

const settle = (run: () => void) => act(async () => run());

test('a guest’s login reaches the page, also when their record is read again meanwhile', async () => {
  const { login, become } = openPage('ann');
  expect(heard).toEqual(['LOADING::true', expect.stringMatching('PLATFORM'), 'DEVICE::']);
  become('ann', true);
  become('ann');
  await settle(() => answers[0]!.resolve('for-ann'));
  expect(heard.slice(3)).toEqual(['USER::for-ann', 'LOADING::false']);
  expect(setModalAuthState).toHaveBeenLastCalledWith({ loginForVendorIsLoading: false });
  login.current.initiateLogin();
  expect(answers).toHaveLength(1);
  expect(openSignInModal).not.toHaveBeenCalled();
});

test('nobody plays as the guest before them', async () => {
  const { login, become } = openPage('ann');
  await settle(() => answers[0]!.resolve('for-ann'));
  become(null);
  expect(heard.at(-1)).toBe('USER::');
  expect(login.current.getToken()).toBe('');
  login.current.initiateLogin();
  expect(openSignInModal).toHaveBeenCalledTimes(1);

  become('bob');
  become('cid');
  await settle(() => answers[2]!.resolve('for-cid'));
  await settle(() => answers[1]!.resolve('for-bob'));
  expect(login.current.getToken()).toBe('for-cid');
  expect(heard).not.toContain('USER::for-bob');
});

test('a failed login ends the waiting, and is asked for again', async () => {
  const { login } = openPage('ann');
  await settle(() => answers[0]!.reject(new Error('away')));
  expect(heard.slice(3)).toEqual(['USER::', 'LOADING::false']);
  expect(setModalAuthState).toHaveBeenLastCalledWith({ loginForVendorIsLoading: false });
  login.current.initiateLogin();
  await settle(() => answers[1]!.resolve('for-ann'));
  expect(login.current.getToken()).toBe('for-ann');
  expect(openSignInModal).not.toHaveBeenCalled();
});

test('a page without a vendor hears nothing until it asks', () => {
  openPage('ann', null);
  expect([heard, answers]).toEqual([[], []]);
});
