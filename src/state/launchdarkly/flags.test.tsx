import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';

import { LaunchDarklyFlag, LDProvider, useFlag, useLDContext } from '.';
import defaultFlagValues from './default-flag-values';
import { staticLDContextUserAttrs, staticLDFlags } from './static-flags';

const mockService = {
  flags: {} as Record<string, unknown>,
  contexts: [] as Record<string, unknown>[],
  announceChange: () => {},
};

jest.mock('@/platform/launchdarkly', () => ({
  FlagClient: class {
    close() {}
    async configure(_options: unknown, context: Record<string, unknown>) {
      mockService.contexts.push(context);
    }
    async identify(context: Record<string, unknown>) {
      mockService.contexts.push(context);
    }
    async allFlags() {
      return { ...mockService.flags };
    }
    registerAllFlagsListener(_id: string, listener: () => void) {
      mockService.announceChange = listener;
    }
    unregisterAllFlagsListener() {}
  },
}));
jest.mock('@/platform/device-storage', () => ({
  deviceStorage: {
    getAllKeys: async () => ['TOVAR::LAUNCH_DARKLY_USER_ATTRIBUTES'],
    // What the last run of a signed-in guest left.
    multiGet: async ([key]: string[]) => [
      [key, '{"anonymous":false,"key":"guest-1","appVersion":"7.0.0","customOld":1}'],
    ],
    setItem: async () => {},
  },
}));

const { ENABLE_UNIFIED_MENU, ENABLE_OFFERS, ORDER_LOCATOR_TABS } = LaunchDarklyFlag;
mockService.flags = { [ENABLE_UNIFIED_MENU]: true, [ORDER_LOCATOR_TABS]: null };

const wrapper = ({ children }: { children: ReactNode }) => <LDProvider>{children}</LDProvider>;
const settle = () => act(async () => {});
const latest = () => mockService.contexts.at(-1);

beforeAll(() => jest.useFakeTimers());

test('every flag of the table has a default', () => {
  expect(Object.keys(defaultFlagValues).toSorted()).toEqual(
    Object.values(LaunchDarklyFlag).toSorted(),
  );
  expect(Object.keys(defaultFlagValues)).toHaveLength(162);
  expect(defaultFlagValues).toMatchObject({
    'enable-paypal-payments': true,
    'enable-pypestream': true,
    'enable-marquell-plus-integration': true,
  });
});

test('a screen reads what the service sends, null too, and the default of what it leaves out', async () => {
  const warn = jest.spyOn(logger, 'warn').mockImplementation(() => {});
  const { result } = renderHook(
    () => ({
      menu: useFlag(ENABLE_UNIFIED_MENU),
      tabs: useFlag(ORDER_LOCATOR_TABS),
      offers: useFlag(ENABLE_OFFERS),
      context: useLDContext(),
    }),
    { wrapper },
  );
  await settle();
  expect(result.current).toMatchObject({ menu: true, tabs: null, offers: true });
  expect(result.current.context).toMatchObject({
    flagsLoadStatus: 'network',
    areFlagsFullyLoaded: true,
    ldUserIsAuthenticated: true,
  });
  expect(latest()).toMatchObject({ key: 'guest-1', anonymous: false, appVersion: '8.0.0' });
  expect(latest()).not.toHaveProperty('customOld');

  // The service changes one flag and stops sending another.
  mockService.flags = { [ENABLE_OFFERS]: false };
  await act(async () => mockService.announceChange());
  expect(result.current).toMatchObject({ menu: true, offers: false });
  expect(staticLDFlags.current).toEqual({ [ENABLE_OFFERS]: false });
  expect(WebLocalStorage.getItem(StorageKeys.LAUNCH_DARKLY_FLAGS)).toEqual(staticLDFlags.current);
  expect(warn).not.toHaveBeenCalled();
});

test('mounted anew, the app has the flags of now, not those of its start', async () => {
  const openApp = async () => {
    const app = renderHook(() => useFlag(ENABLE_UNIFIED_MENU), { wrapper });
    await settle();
    return app;
  };
  const { unmount } = await openApp();
  mockService.flags = { [ENABLE_UNIFIED_MENU]: false };
  await act(async () => mockService.announceChange());
  unmount();
  expect((await openApp()).result.current).toBe(false);
});

test('flags outside their provider fall to the defaults, with one warning a run', () => {
  const warn = jest.spyOn(logger, 'warn').mockImplementation(() => {});
  renderHook(() => [useFlag(ENABLE_OFFERS), useFlag(ENABLE_UNIFIED_MENU)]);
  jest.advanceTimersByTime(5000);
  renderHook(() => useFlag(ORDER_LOCATOR_TABS));
  jest.advanceTimersByTime(5000);
  expect(warn).toHaveBeenCalledTimes(1);
  expect(warn).toHaveBeenCalledWith({
    message: expect.stringMatching(/^2 flag\(s\) are not defined from LD\./),
    isUndefinedFlagError: true,
    undefinedFlagsData: expect.objectContaining({
      undefinedFlagsAndDefaultsUsed: { [ENABLE_OFFERS]: true, [ENABLE_UNIFIED_MENU]: false },
      flagsLoadStatus: 'loading',
    }),
  });
});

test('the service hears of the guest, once for each change, and forgets them at sign-out', async () => {
  const { result } = renderHook(useLDContext, { wrapper });
  await settle();
  const { login, logout, updateLDUser, updateUserStore } = result.current;

  await act(async () =>
    login({
      cognitoId: 'guest-2',
      details: { name: 'Ana Maria Ruiz', email: ' Ana@Example.COM ' },
    }),
  );
  expect(latest()).toMatchObject({
    key: 'guest-2',
    firstName: 'Ana',
    lastName: 'Maria Ruiz',
    email: 'ana@example.com',
  });

  const before = mockService.contexts.length;
  await act(async () => void (await updateLDUser({ email: 'ANA@example.com' })));
  expect(mockService.contexts).toHaveLength(before);

  await act(async () => updateUserStore(null));
  expect(latest()).toMatchObject({ key: 'guest-2', storeNumber: '', storeVatNumber: '' });
  expect(WebLocalStorage.getItem(StorageKeys.LAUNCH_DARKLY_USER_ATTRIBUTES)).toMatchObject({
    key: 'guest-2',
    storeNumber: '',
  });

  await act(async () => logout());
  expect(result.current.ldUserIsAuthenticated).toBe(false);
  expect(latest()).toEqual(staticLDContextUserAttrs.current);
  expect(latest()).toMatchObject({ anonymous: true, country: 'US', sanityDataset: 'dev_zu_us' });
  expect(latest()).not.toHaveProperty('key');
  expect(latest()).not.toHaveProperty('storeNumber');
  expect(WebLocalStorage.getItem(StorageKeys.LAUNCH_DARKLY_USER_ATTRIBUTES)).toEqual({});
});
