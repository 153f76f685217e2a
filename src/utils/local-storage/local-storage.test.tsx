import { act, renderHook } from '@testing-library/react-native';

import { deviceStorage } from '@/platform/device-storage';
import { createDeferred } from '@/utils/deferred';
import { setLoggerSink } from '@/utils/logger/no-circular-logger';

import { StorageKeys } from './constants';
import { isListOf, isRecord, readStored } from './read-stored';
import { useLocalStorageState } from './use-local-storage-state';
import { WebLocalStorage } from './web-local-storage';

const mockDevice = new Map<string, string>();
const mockBulkRead = createDeferred();

jest.mock('@/platform/device-storage', () => ({
  deviceStorage: {
    getAllKeys: async () => [...mockDevice.keys()],
    multiGet: async (keys: string[]) => {
      const read = keys.map((key) => [key, mockDevice.get(key) ?? null]);
      await mockBulkRead.promise;
      return read;
    },
    setItem: async (key: string, value: string) => void mockDevice.set(key, value),
    multiSet: async (entries: [string, string][]) =>
      entries.forEach(([key, value]) => mockDevice.set(key, value)),
    removeItem: async (key: string) => void mockDevice.delete(key),
    multiRemove: async (keys: string[]) => keys.forEach((key) => mockDevice.delete(key)),
    clear: async () => mockDevice.clear(),
  },
}));

const { CART, LANGUAGE, LOGIN, ORDER_ID, PAYMENT, STORAGE_VERSION } = StorageKeys;
const records: unknown[] = [];
setLoggerSink((level, record) => records.push([level, record.message]));
const settle = () => act(async () => {});

test('the first load keeps what was written meanwhile and drops what is no JSON', async () => {
  mockDevice.set(LANGUAGE, '"fr"').set(CART, '[1]').set(LOGIN, '"old"').set(ORDER_ID, '');
  mockDevice.set('someone-else', 'no JSON').set('TOVAR::custom', '7');

  const sync = WebLocalStorage.sync();
  expect(WebLocalStorage.sync()).toBe(sync);
  await settle();
  WebLocalStorage.setItem(CART, [1, 2]);
  WebLocalStorage.removeItem(LOGIN);
  mockBulkRead.resolve();
  await sync;

  expect(
    [LANGUAGE, CART, LOGIN, ORDER_ID, 'someone-else', 'TOVAR::custom'].map((key) =>
      WebLocalStorage.getItem(key),
    ),
  ).toEqual(['fr', [1, 2], null, null, null, 7]);
  expect(mockDevice.get('someone-else')).toBe('no JSON');
  expect(records).toEqual([['warn', '[RN LocalStorage]: No JSON under key: someone-else']]);
});

test('writes change memory at once and the device behind it, also when the device fails', async () => {
  records.length = 0;
  const loop: Record<string, unknown> = {};
  loop.self = loop;
  expect(WebLocalStorage.setItem(PAYMENT, loop)).toBe(loop);
  expect(WebLocalStorage.getItem(PAYMENT)).toBe(loop);
  expect(mockDevice.has(PAYMENT)).toBe(false);
  await settle();
  expect(records).toEqual([['error', '[RN LocalStorage]: setItem Error']]);

  WebLocalStorage.setItem(LOGIN, 'ana@example.com');
  expect(mockDevice.get(LOGIN)).toBe('"ana@example.com"');
  expect(WebLocalStorage.setItem(LOGIN)).toBe(true);
  expect(mockDevice.has(LOGIN)).toBe(false);
  expect(WebLocalStorage.getItem(LOGIN)).toBeNull();
});

test('several entries go in one write, and come back only in the shape that is asked for', () => {
  const entries = { [CART]: [{ id: 1 }], [ORDER_ID]: '[{"id":2}]', [PAYMENT]: [{ id: 3 }, 'old'] };
  WebLocalStorage.setItems(entries);
  expect(mockDevice.get(CART)).toBe('[{"id":1}]');
  const read = (key: string) => readStored(key, isListOf(isRecord), []);
  expect([CART, ORDER_ID, PAYMENT, LOGIN].map(read)).toEqual([[{ id: 1 }], [{ id: 2 }], [], []]);
});

test('clearing spares the excluded entries, the version and what is not the app’s', async () => {
  WebLocalStorage.setCurrentVersion();
  WebLocalStorage.setItem(LOGIN, 'ana@example.com');
  WebLocalStorage.clear({ excludeKeys: [LANGUAGE] });
  expect(WebLocalStorage.isCurrentVersion()).toBe(true);
  expect([...mockDevice.keys()].toSorted()).toEqual(
    ['TOVAR::custom', LANGUAGE, STORAGE_VERSION, 'someone-else'].toSorted(),
  );
  expect(await WebLocalStorage.getAll()).toMatchObject({ [LANGUAGE]: 'fr', [LOGIN]: null });

  WebLocalStorage.clearAll();
  expect(WebLocalStorage.getItem(LANGUAGE)).toBeNull();
  expect(mockDevice.size).toBe(0);
});

test('an expiring entry goes when its days are over', () => {
  jest.useFakeTimers({ now: 0 });
  const key = StorageKeys.MARKETING_SMS_SUBSCRIPTION_REQUESTED;
  WebLocalStorage.setItemWithExpiration(key, true, 3);
  jest.setSystemTime(3 * 86_400_000 - 1);
  expect(WebLocalStorage.getItemWithExp(key)).toBe(true);
  jest.setSystemTime(3 * 86_400_000);
  expect(WebLocalStorage.getItemWithExp(key)).toBeUndefined();
  expect(mockDevice.has(key)).toBe(false);
  jest.useRealTimers();
});

test('screen state outlives its screen, even one that closes right after the change', () => {
  const mount = () =>
    renderHook(() => useLocalStorageState({ key: ORDER_ID, defaultReturnValue: 1 }));
  const first = mount();
  const [, set] = first.result.current;
  act(() => {
    set((current) => current + 1);
    set((current) => current + 1);
    first.unmount();
  });

  const second = mount();
  expect(second.result.current[0]).toBe(3);
  act(() => second.result.current[1](null as never));
  expect(second.result.current[0]).toBeNull();
  expect(mount().result.current[0]).toBe(3);
  act(() => second.result.current[2]());
  expect(second.result.current[0]).toBe(1);
  expect(mount().result.current[0]).toBe(1);
});

test('an entry that spoils the load leaves the app what it needs to recover', async () => {
  const { LAST_ERROR_BOUNDARY_CRASH_TIME } = StorageKeys;
  mockDevice.set(CART, 'too large').set(LAST_ERROR_BOUNDARY_CRASH_TIME, '1');
  const readAll = deviceStorage.multiGet;
  jest.spyOn(deviceStorage, 'multiGet').mockImplementation(async (keys) => {
    if (keys.includes(CART)) throw new Error('Row too big');
    return readAll(keys);
  });
  WebLocalStorage.syncPromise = null;
  await expect(WebLocalStorage.sync()).rejects.toThrow('Row too big');
  expect(WebLocalStorage.getItem(LAST_ERROR_BOUNDARY_CRASH_TIME)).toBe(1);
});
