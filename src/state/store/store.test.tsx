import { act } from '@testing-library/react-native';
import { useGlobalSearchParams } from 'expo-router';

import { ServiceModeProvider, useServiceModeContext } from '@/state/service-mode';
import { ServiceMode } from '@/state/service-mode/modes';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';
import { emitEvent, EventName } from '@/utils/performance/event-bus';
import { WebSessionStorage } from '@/utils/session-storage';
import { nativeSplashScreenHiddenDeferred } from '@/utils/splash-screen';

import { renderHookInApp, type AppAround } from '../../../tools/jest/render-in-app';

import { StoreProvider, useStoreContext } from '.';
import { StoreClosedReason, type Store } from './record';
import { getRestaurantsByStoreNumber } from './restaurant-documents';
import { createTestStore } from './test-store';
import { useGetStoreFn } from './use-get-store-fn';

jest.mock('@/state/amplitude/log-event');
jest.mock('@/utils/environment', () => ({
  ...jest.requireActual('@/utils/environment'),
  getConfigValue: () => ({ validMobileOrderingEnvs: ['live'] }),
}));
jest.mock('./restaurant-documents');
jest.mock('./use-get-store-fn');
jest.mock('./use-pos-data-query', () => ({ usePosDataQuery: () => ({ data: {} }) }));

const { EAT_IN, DELIVERY } = ServiceMode;
const flags: NonNullable<AppAround['flags']> = {};
const ui = { setIsStoreOrderUnavailableDialogOpen: jest.fn() };
const getStore = jest.fn();
const answer = (store: Store | undefined) =>
  getStore.mockResolvedValue(store && { ...store, available: store.available ?? true });

async function start() {
  const view = renderHookInApp(() => ({ ...useServiceModeContext(), ...useStoreContext() }), {
    flags,
    ui,
    money: {},
    network: { sanityEndpoints: {} },
    providers: [ServiceModeProvider, StoreProvider],
  });
  await act(async () => {});
  return view;
}
async function startWith(store: Store, mode: ServiceMode = EAT_IN) {
  WebLocalStorage.setItem(StorageKeys.SERVICE_MODE, { serviceMode: mode });
  WebLocalStorage.setItem(StorageKeys.STORE, { store });
  answer(store);
  return start();
}

const lastChoice = () => WebLocalStorage.getItem(StorageKeys.LAST_TIME_STORE_UPDATED);

const miami = createTestStore();
const boston = createTestStore({ _id: 'restaurant-2201', number: '2201', name: 'Boston' });

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-07-08T12:00:00-04:00') });
  WebLocalStorage.clear();
  WebSessionStorage.clearAll();
  nativeSplashScreenHiddenDeferred.resolve();
  Object.assign(flags, { delivery: true, 'enable-delivery-only': false });
  jest.mocked(useGlobalSearchParams).mockReturnValue({});
  jest.mocked(useGetStoreFn).mockReturnValue(getStore);
  jest.mocked(getRestaurantsByStoreNumber).mockRejectedValue(new Error('no content'));
  jest.spyOn(logger, 'warn').mockReturnValue(undefined);
  jest.spyOn(logger, 'error').mockReturnValue(undefined);
});

it('finds the choice of the last run again, and what has become of the restaurant', async () => {
  const first = await start();
  answer(miami);
  await act(async () => {
    first.result.current.selectServiceMode(EAT_IN);
    const choice = await first.result.current.selectStore({
      sanityStore: miami,
      requestedServiceMode: EAT_IN,
      hasCartItems: false,
      unavailableCartEntries: [],
    });
    expect(choice).toBe('chosen');
  });
  first.unmount();
  expect(lastChoice()).toBe(Date.now());

  answer({ ...miami, available: false });
  jest.advanceTimersByTime(60_000);
  const { result } = await start();
  // Nobody chose anything: after a long absence the restaurant is to be forgotten.
  expect(lastChoice()).toBe(Date.now() - 60_000);
  expect(result.current).toMatchObject({ serviceMode: EAT_IN, isStoreOpenAndAvailable: true });
  expect(result.current.store).toMatchObject({ number: '1101', available: false });
  expect(result.current.isStoreAvailable).toBe(false);
});

it.each(['answers', 'does not answer'])(
  'notices while the app is open that the restaurant closes, when the gateway %s',
  async (how) => {
    const { result } = await startWith(createTestStore({ localTime: '2026-07-08T21:00:00-04:00' }));
    expect(result.current.isStoreAvailable).toBe(true);
    answer(how === 'answers' ? { ...miami, localTime: '2026-07-08T22:00:00-04:00' } : undefined);
    await act(() => jest.advanceTimersByTimeAsync(59 * 60_000));
    expect(result.current.isStoreAvailable).toBe(true);
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    expect(result.current).toMatchObject({ isStoreAvailable: false, isStoreClosed: true });
  },
);

it('asks what the new day is like before it calls anything closed, when the phone has slept', async () => {
  const { result } = await startWith(createTestStore({ localTime: '2026-07-08T21:00:00-04:00' }));
  getStore.mockReturnValue(new Promise(() => {}));
  jest.setSystemTime(Date.now() + 14 * 60 * 60_000);
  await act(() => jest.advanceTimersByTimeAsync(60 * 60_000));
  expect(result.current).toMatchObject({ isFetchingStore: true, isStoreOpenAndAvailable: true });
});

it('goes by what is known of the chosen restaurant when the gateway answers without it', async () => {
  const { result } = await startWith({ ...miami, isOneMenu: true });
  getStore.mockResolvedValue({ available: true, isAvailable: true });
  await act(() => result.current.fetchStore('1101'));
  expect(result.current).toMatchObject({ isStoreAvailable: true, store: { isOneMenu: true } });
  // Nothing says that another one is open now.
  const wish = { sanityStore: boston, hasCartItems: false, unavailableCartEntries: [] };
  await act(async () => expect(await result.current.selectStore(wish)).toBe('refused'));
  expect(result.current).toMatchObject({ isStoreAvailable: true, store: { number: '1101' } });
});

it('drops the refreshed record of a restaurant that was given up meanwhile', async () => {
  const { result } = await startWith(miami);
  let arrive = (_store: Store) => {};
  getStore.mockReturnValue(new Promise((resolve) => void (arrive = resolve)));
  await act(async () => {
    void result.current.fetchStore('1101');
    result.current.resetStore();
  });
  expect(result.current.isFetchingStore).toBe(true);
  await act(async () => arrive({ ...miami, available: true }));
  expect(result.current).toMatchObject({ isFetchingStore: false, noStoreSelected: true });
  expect(WebLocalStorage.getItem(StorageKeys.STORE)).toMatchObject({ store: { _id: null } });
});

describe('another restaurant', () => {
  /** Picks it and waits as long as a question needs to appear; gives who hears of the choice. */
  const select = async (
    { result }: Awaited<ReturnType<typeof start>>,
    changes: Partial<Parameters<typeof result.current.selectStore>[0]> = {},
  ) => {
    const choice = jest.fn();
    await act(async () => {
      void result.current
        .selectStore({
          sanityStore: boston,
          requestedServiceMode: EAT_IN,
          hasCartItems: true,
          unavailableCartEntries: [],
          ...changes,
        })
        .then(choice);
      await jest.advanceTimersByTimeAsync(300);
    });
    return choice;
  };

  it('is asked about once a run while the cart has items', async () => {
    const view = await startWith(miami);
    const { result } = view;
    const choice = await select(view);
    expect(result.current).toMatchObject({ isSelectingStore: false, store: { number: '1101' } });
    expect(choice).not.toHaveBeenCalled();
    await act(async () => result.current.storeChangeQuestion?.answer(false));
    expect(choice).toHaveBeenCalledWith('declined');
    expect(result.current).toMatchObject({ storeChangeQuestion: null, store: { number: '1101' } });

    expect(await select(view)).toHaveBeenCalledWith('chosen');
    expect(result.current.store.number).toBe('2201');
  });

  it('waits each time until the guest gives up what it cannot make', async () => {
    const view = await startWith(miami);
    const unavailableCartEntries = [{ cartId: '1' }] as never;
    const first = await select(view, { unavailableCartEntries });
    const second = await select(view, { unavailableCartEntries });
    expect(first).toHaveBeenCalledWith('declined');
    const { storeChangeQuestion } = view.result.current;
    expect(storeChangeQuestion).toMatchObject({ unavailableCartEntries });
    expect(view.result.current.store.number).toBe('1101');
    await act(async () => storeChangeQuestion?.answer(true));
    expect(second).toHaveBeenCalledWith('chosen');
    expect(view.result.current.store.number).toBe('2201');
  });

  it('is none when it is the same one', async () => {
    const view = await startWith(miami);
    const held = view.result.current.store;
    const choice = await select(view, { sanityStore: { ...miami, name: 'New' } });
    expect(choice).toHaveBeenCalledWith('chosen');
    expect(view.result.current.store).toBe(held);
  });

  const night = { localTime: '2026-07-08T23:30:00-04:00' };
  it.each([
    [EAT_IN, night, StoreClosedReason.PICKUP_HOURS_CLOSED],
    [DELIVERY, night, StoreClosedReason.DELIVERY_HOURS_CLOSED],
    [EAT_IN, { available: false }, StoreClosedReason.POS_UNAVAILABLE],
    [EAT_IN, { mobileOrderingStatus: 'beta' }, StoreClosedReason.MOBILE_ORDERING_DISABLED],
  ] as const)('is refused for %s when it is %o', async (mode, state, reason) => {
    const view = await startWith(miami);
    const sanityStore = { ...boston, ...state };
    answer(sanityStore);
    const choice = await select(view, { sanityStore, requestedServiceMode: mode });
    expect(ui.setIsStoreOrderUnavailableDialogOpen).toHaveBeenCalledWith(true);
    expect(logger.warn).toHaveBeenCalledWith({
      message: 'Store error while selecting store',
      reason,
    });
    expect(choice).toHaveBeenCalledWith('refused');
    expect(view.result.current.store.number).toBe('1101');
  });
});

describe('service mode', () => {
  it('follows a link once each time that it is opened, and leaves the guest the choice', async () => {
    jest.mocked(useGlobalSearchParams).mockReturnValue({ 'service-mode': 'DELIVERY' });
    const { result, rerender } = await startWith(miami);
    expect(result.current.serviceMode).toBe(DELIVERY);
    act(() => result.current.selectServiceMode(EAT_IN));
    expect(result.current.serviceMode).toBe(EAT_IN);
    for (const mode of ['delivery', undefined, 'DELIVERY']) {
      jest.mocked(useGlobalSearchParams).mockReturnValue({ 'service-mode': mode } as never);
      rerender({});
      expect(result.current.serviceMode).toBe(EAT_IN);
    }
    // Opened from outside once more.
    act(() => emitEvent(EventName.SERVICE_MODE_LINKED));
    expect(result.current.serviceMode).toBe(DELIVERY);
  });

  it.each([
    ['with', '900 Brickell Ave', DELIVERY],
    ['without', undefined, null],
  ])('is a delivery of the last run only %s its address', async (_with, addressLine1, expected) => {
    WebLocalStorage.setItem(StorageKeys.ORDER, {
      deliveryAddress: { addressLine1 },
      deliveryInstructions: '',
      quoteId: '',
      orderPhoneNumber: '',
    });
    const { result } = await startWith(miami, DELIVERY);
    expect(result.current.serviceMode).toBe(expected);
  });

  it('is delivery or none at times of delivery only', async () => {
    flags['enable-delivery-only'] = true;
    const { result } = await startWith(miami);
    expect(result.current.serviceMode).toBeNull();
    expect(WebLocalStorage.getItem(StorageKeys.SERVICE_MODE)).toEqual({ serviceMode: null });
  });

  it('is offered as three cards, with the one lane that is open', async () => {
    Object.assign(flags, {
      'enable-mobile-drive-thru-service-mode': true,
      'mobile-order-drive-thru-stores': '1101',
    });
    const { result } = await startWith(miami);
    const cardsAt = (time: string) =>
      result.current
        .getServiceModeOptions({ ...miami, localTime: `2026-07-08T${time}:00-04:00` })
        .map(({ name, isSelected, isAvailable }) => [name, isSelected, isAvailable]);
    expect(cardsAt('12:00')).toEqual([
      ['TAKEOUT', false, true],
      ['MOBILE_ORDER_DRIVE_THRU', false, true],
      ['EAT_IN', true, true],
    ]);
    expect(cardsAt('22:30')[1]).toEqual(['DRIVE_THRU', false, true]);
  });
});
