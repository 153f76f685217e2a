import { deviceStorage } from '@/platform/device-storage';
import { selectors, store } from '@/state/global-state';
import { StorageKeys } from '@/utils/local-storage';

jest.mock('@/state/amplitude/start', () => ({ initializeAmplitudePromise: Promise.resolve() }));
jest.mock('@/state/experiments', () => ({ experimentsFetchPromise: Promise.resolve() }));
jest.mock('@/state/launchdarkly', () => ({
  initLaunchDarklyAndGetAllFlagsPromise: Promise.resolve(),
}));
jest.mock('@/utils/datadog', () => ({ initDatadog: jest.fn(), dataDogLogger: jest.fn() }));
jest.mock('@/platform/secure-storage', () => ({
  secureStorage: { loadAll: () => Promise.reject(new Error('The key is lost')) },
}));
jest.mock('@/platform/fonts', () => ({ loadFonts: () => Promise.reject(new Error('No file')) }));

it('has the stored cart in the store before any screen can show, also without fonts or a session', async () => {
  const cart = [{ cartId: '1', _id: '1', name: 'A', type: 'item', quantity: 2, children: [] }];
  await deviceStorage.setItem(StorageKeys.CART, JSON.stringify(cart));

  const { areRequiredInitsDone, requiredInits } = await import('./start-up');
  expect(areRequiredInitsDone()).toBe(false);
  await requiredInits;
  expect(areRequiredInitsDone()).toBe(true);
  expect(selectors.ordering.selectCartEntries(store.getState())).toEqual(cart);
});
