import { StorePermissions } from '@/state/store/record';
import { createTestStore, hoursOf } from '@/state/store/test-store';

import { ServiceMode } from './modes';
import {
  createStoreAvailabilityFns,
  curriedGetStoreStatusV1,
  type AvailabilitySettings,
} from './statuses';

const { DELIVERY, DRIVE_THRU, EAT_IN, MOBILE_ORDER_DRIVE_THRU, TAKEOUT } = ServiceMode;
const switches = {
  [DELIVERY]: true,
  [DRIVE_THRU]: true,
  [EAT_IN]: true,
  [MOBILE_ORDER_DRIVE_THRU]: false,
  [TAKEOUT]: true,
};
const createFns = (settings: Partial<AvailabilitySettings> = {}) =>
  createStoreAvailabilityFns({
    switches,
    mobileOrderDriveThruStores: '',
    validMobileOrderingEnvs: ['live'],
    ...settings,
  });
const at = (time: string) => `2026-07-08T${time}:00.000-04:00`;

it.each([
  ['05:59', []],
  ['06:00', [DRIVE_THRU]],
  // Take-out follows the dining room, whatever its own hours say.
  ['10:00', [DRIVE_THRU, EAT_IN, TAKEOUT]],
  ['22:00', [DRIVE_THRU]],
  ['23:00', []],
])('knows at %s how orders can be picked up', (time, modes) => {
  const { getPickupAvailableServiceModes, isStoreAvailableForPickup } = createFns();
  const store = createTestStore({ localTime: at(time) });
  expect(getPickupAvailableServiceModes(store)).toEqual(modes);
  expect(isStoreAvailableForPickup(store)).toBe(modes.length > 0);
});

it('judges the time as an instant: across midnight, zones and the end of summer time', () => {
  const { isOpenByServiceMode } = createFns();
  const store = createTestStore({
    serviceModeHours: [
      hoursOf(EAT_IN, '2026-10-31T18:00:00-04:00', '2026-11-01T01:30:00-05:00'),
      hoursOf(DRIVE_THRU, '2026-11-01T04:00:00Z', '2026-11-01T05:20:00Z'),
    ],
  });
  const isOpen = (mode: ServiceMode, time: string) => isOpenByServiceMode(store, mode, time);
  expect(isOpen(EAT_IN, '2026-11-01T00:30:00-04:00')).toBe(true);
  // The clock shows 1:45, and then goes back to 1:00.
  expect(isOpen(EAT_IN, '2026-11-01T01:45:00-04:00')).toBe(true);
  expect(isOpen(EAT_IN, '2026-11-01T01:30:00-05:00')).toBe(false);
  expect(isOpen(DRIVE_THRU, '2026-11-01T01:15:00-04:00')).toBe(true);
  expect(isOpen(DRIVE_THRU, '2026-11-01T01:15:00-05:00')).toBe(false);
});

it.each([
  ['off', '1101', false, [DRIVE_THRU, EAT_IN, TAKEOUT]],
  ['on, restaurant listed', '7,1101', true, [EAT_IN, MOBILE_ORDER_DRIVE_THRU, TAKEOUT]],
  ['on, listed with a blank', '7, 1101', true, [DRIVE_THRU, EAT_IN, TAKEOUT]],
])('opens one drive-thru lane at a time: mobile lane %s', (_name, list, isOn, modes) => {
  const { getPickupAvailableServiceModes } = createFns({
    switches: { ...switches, [MOBILE_ORDER_DRIVE_THRU]: isOn },
    mobileOrderDriveThruStores: list,
  });
  expect(getPickupAvailableServiceModes(createTestStore())).toEqual(modes);
});

it('needs a till, app orders and a way that is switched on', () => {
  const fns = createFns();
  const store = createTestStore();
  expect(fns.isStoreAvailable(store, EAT_IN)).toBe(true);
  expect(fns.isStoreAvailable(store, DELIVERY)).toBe(true);
  expect(fns.isStoreAvailable({ ...store, available: false }, EAT_IN)).toBe(false);
  expect(fns.isStoreAvailable({ ...store, mobileOrderingStatus: 'beta' }, EAT_IN)).toBe(false);
  expect(fns.isStoreAvailable({ ...store, hasDineIn: false }, EAT_IN)).toBe(false);
  expect(fns.isStoreAvailable({ ...store, hasDelivery: false })).toBe(true);
  expect(fns.isServiceModeAvailable(store, ServiceMode.CURBSIDE)).toBe(false);

  const allOff = { [DELIVERY]: false, [DRIVE_THRU]: false, [EAT_IN]: false, [TAKEOUT]: false };
  const off = createFns({ switches: { ...switches, ...allOff } });
  expect(off.isStoreAvailableForPickup(store)).toBe(false);
  expect(off.isStoreAvailableForDelivery(store)).toBe(false);
  expect(off.isStoreAvailable(store)).toBe(true);
});

it('gives the permission to order', () => {
  const store = createTestStore();
  const permissionOf = (changes: object, mode: ServiceMode | null) => {
    const asked = { ...store, ...changes };
    return curriedGetStoreStatusV1({
      store: asked,
      serviceModeStatuses: createFns().getStoreServiceModeStatuses(asked),
      selectedServiceMode: mode,
    })();
  };
  const { hasMobileOrdering: _left, ...outdated } = store;
  expect(permissionOf({}, EAT_IN)).toBe(StorePermissions.OPEN_AND_AVAILABLE);
  expect(permissionOf({ localTime: at('22:30') }, EAT_IN)).toBe(StorePermissions.CLOSED);
  expect(permissionOf({}, null)).toBe(StorePermissions.NO_STORE_SELECTED);
  expect(
    curriedGetStoreStatusV1({
      store: outdated,
      serviceModeStatuses: [],
      selectedServiceMode: EAT_IN,
    })(),
  ).toBe(StorePermissions.OPEN_AND_UNAVAILABLE);
});
