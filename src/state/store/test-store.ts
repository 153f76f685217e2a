import { ServiceMode } from '@/state/service-mode/modes';

import type { ServiceModeHours, Store } from './record';

/** The day's opening of one mode, from a time to another as "10:00" or with a date of its own. */
export const hoursOf = (
  serviceMode: ServiceMode,
  open: string,
  close: string,
  rest: Partial<ServiceModeHours> = {},
): ServiceModeHours => ({
  serviceMode,
  open: toMoment(open),
  close: toMoment(close),
  nextOpen: toMoment(open).replace('-08T', '-09T'),
  nextClose: toMoment(close).replace('-08T', '-09T'),
  ...rest,
});

const toMoment = (time: string) => (time.includes('T') ? time : `2026-07-08T${time}:00.000-04:00`);

/** A restaurant that takes orders in every way but the mobile lane, at noon. */
export const createTestStore = (changes: Partial<Store> = {}): Store => ({
  _id: 'restaurant-1101',
  number: '1101',
  physicalAddress: { address1: '1 Ocean Drive', city: 'Miami' },
  timezone: 'America/New_York',
  localTime: toMoment('12:00'),
  hasDelivery: true,
  hasDriveThru: true,
  hasDineIn: true,
  hasTakeOut: true,
  hasMobileOrderDriveThru: true,
  hasMobileOrdering: true,
  mobileOrderingStatus: 'live',
  available: true,
  serviceModeHours: [
    hoursOf(ServiceMode.DELIVERY, '11:00', '21:00'),
    hoursOf(ServiceMode.DRIVE_THRU, '06:00', '23:00'),
    hoursOf(ServiceMode.EAT_IN, '10:00', '22:00'),
    hoursOf(ServiceMode.TAKEOUT, '06:00', '07:00'),
    hoursOf(ServiceMode.MOBILE_ORDER_DRIVE_THRU, '10:00', '20:00'),
  ],
  ...changes,
});
