import { router } from 'expo-router';

import { toaster } from '@/components/toaster';
import { logEvent, logTOVAREvent } from '@/state/amplitude/log-event';
import type { OrderStoreSelection } from '@/state/order/use-select-order-store';
import { ServiceMode } from '@/state/service-mode/modes';
import { useDefaultServiceMode } from '@/state/store-locator/use-default-service-mode';
import { createTestStore, hoursOf } from '@/state/store/test-store';
import type { StoreChoice } from '@/state/store/use-store-selection';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';
import { addOnceEventListener, EventName } from '@/utils/performance/event-bus';
import { setStaticPath } from '@/utils/route-path-keeper';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { closeLocator } from './close-locator';
import { useSelectStore } from './use-select-store';
import { useStoreActions } from './use-store-actions';

jest.mock('@/components/toaster', () => ({ toaster: { negative: jest.fn() } }));
jest.mock('@/state/amplitude/log-event');

const { DRIVE_THRU, EAT_IN, TAKEOUT, MOBILE_ORDER_DRIVE_THRU } = ServiceMode;
const at = (time: string) => ({ localTime: `2026-07-08T${time}:00.000-04:00` });

beforeEach(() => jest.clearAllMocks());

it.each([
  ['DISABLED', {}, DRIVE_THRU],
  [EAT_IN, {}, EAT_IN],
  [EAT_IN, at('08:00'), DRIVE_THRU],
  ['DISABLED', { hasDriveThru: false }, TAKEOUT],
  ['DISABLED', at('03:00'), MOBILE_ORDER_DRIVE_THRU],
])('with the preference %s chooses a restaurant %o for %s', (preference, state, mode) => {
  const flags = { delivery: true, defaultServiceModeInStore: preference };
  const { result } = renderHookInApp(useDefaultServiceMode, { flags });
  expect(result.current(createTestStore(state))).toBe(mode);
});

describe('an order press', () => {
  const selectOrderStore = jest.fn<Promise<StoreChoice>, [OrderStoreSelection]>();
  const selectServiceMode = jest.fn();
  const setShouldHandleReorder = jest.fn();

  const press = (pendingReorder?: object) => {
    const restaurant = createTestStore({ id: 'gateway-id' });
    const { result } = renderHookInApp(() => useStoreActions({ restaurant }), {
      order: { selectOrderStore, reorder: { pendingReorder, setShouldHandleReorder } },
      serviceMode: { selectServiceMode },
      store: { store: { _id: 'other' } },
    });
    result.current.onOrderPress();
  };

  it.each([
    ['keeps the prompt for the nearest restaurant away', undefined, true],
    ['carries out the waiting reorder', {}, null],
  ])('closes the locator once the restaurant is chosen and %s', async (_name, reorder, skips) => {
    WebLocalStorage.removeItem(StorageKeys.SKIP_AUTO_SELECT_PROMPT);
    let choose = (_choice: StoreChoice) => {};
    selectOrderStore.mockReturnValue(new Promise((resolve) => void (choose = resolve)));
    setStaticPath('/store-locator');
    const onSelected = jest.fn();
    addOnceEventListener(EventName.RESTAURANT_SELECTED_ON_ORDER, onSelected);
    press(reorder);
    expect(onSelected).toHaveBeenCalledWith({
      isStoreChange: true,
      attributes: [{ name: 'restaurant_id', value: 'gateway-id' }],
    });
    expect(logEvent).toHaveBeenCalledWith('Store Button Clicked', expect.anything(), {
      Name: 'order',
      StoreID: '1101',
    });
    expect(logTOVAREvent).toHaveBeenCalledWith(
      expect.objectContaining({
        name: 'Store Selected',
        attributes: expect.objectContaining({ restaurantCity: 'Miami', restaurantZip: '' }),
      }),
    );
    expect(router.dismiss).not.toHaveBeenCalled();

    choose('chosen');
    await new Promise(process.nextTick);
    expect(router.dismiss).toHaveBeenCalledTimes(1);
    expect(selectServiceMode).toHaveBeenCalledWith(DRIVE_THRU);
    expect(WebLocalStorage.getItem(StorageKeys.SKIP_AUTO_SELECT_PROMPT)).toBe(skips);
    expect(setShouldHandleReorder).toHaveBeenCalledTimes(reorder ? 1 : 0);
  });

  it.each([
    ['refused', 1],
    ['declined', 0],
  ] as const)('keeps the service mode when the restaurant was %s', async (choice, closed) => {
    selectOrderStore.mockResolvedValue(choice);
    press({});
    await new Promise(process.nextTick);
    expect(router.dismiss).toHaveBeenCalledTimes(closed);
    expect(selectServiceMode).not.toHaveBeenCalled();
    expect(setShouldHandleReorder).not.toHaveBeenCalled();
  });

  it.each([
    ['open', {}, DRIVE_THRU],
    ['closed', { serviceModeHours: [hoursOf(EAT_IN, '10:00', '22:00')] }, EAT_IN],
  ])('that asks for the drive-thru, which is %s', async (_name, state, mode) => {
    selectOrderStore.mockResolvedValue('chosen');
    const { result } = renderHookInApp(useSelectStore, {
      flags: { defaultServiceModeInStore: EAT_IN },
      order: { selectOrderStore, reorder: {} },
      serviceMode: { selectServiceMode },
    });
    await result.current({ newStore: createTestStore(state), requestedServiceMode: DRIVE_THRU });
    expect(selectServiceMode).toHaveBeenCalledWith(mode);
  });

  it('leaves the locator open and says so when the gateway fails', async () => {
    jest.spyOn(logger, 'error').mockReturnValue(undefined);
    selectOrderStore.mockRejectedValue(new Error('cut'));
    press();
    await new Promise(process.nextTick);
    expect(toaster.negative).toHaveBeenCalledWith(expect.stringMatching(/try again/));
    expect(router.dismiss).not.toHaveBeenCalled();
  });
});

it.each([
  ['/store-locator/store/7', '', ['dismissTo /store-locator', 'dismiss']],
  ['/delivery-address', '', ['dismiss']],
  // The nearer restaurant was offered over the cart.
  ['/cart', '', []],
  ['/store-locator', '?redirectUrl=%2Fcart', ['dismissTo /cart']],
  ['/store-locator', '?redirectUrl=https%3A%2F%2Fevil.example', ['dismiss']],
  ['/store-locator', '?redirectUrl=%2F%2Fevil.example', ['dismiss']],
])('leads back from %s%s', (path, search, steps) => {
  setStaticPath(path, search);
  const taken: string[] = [];
  for (const name of ['dismiss', 'dismissTo'] as const) {
    jest.mocked(router[name]).mockImplementation((to?: unknown) => {
      const path = typeof to === 'object' ? (to as { pathname: string }).pathname : to;
      taken.push([name, path].filter(Boolean).join(' '));
    });
  }
  closeLocator();
  expect(taken).toEqual(steps);
});
