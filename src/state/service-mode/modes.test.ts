import type { FormatMessage } from '@/state/intl/format-message';
import { createTestStore } from '@/state/store/test-store';

import {
  getAddressMessage,
  getHeadingForServiceMode,
  getTsmBarHeadingForServiceMode,
  ServiceMode,
} from './modes';

const formatMessage = (({ id }: { id: string }, values?: { storeAddress: string }) =>
  values ? `${id} ${values.storeAddress}` : id) as FormatMessage;
const { CATERING_PICKUP, DELIVERY, DRIVE_THRU, EAT_IN, TAKEOUT } = ServiceMode;

it.each([
  ['dine in', { serviceMode: EAT_IN }, 'dineInAt 1 Ocean Drive'],
  ['delivery', { serviceMode: DELIVERY }, 'deliverTo 7 Bay Road'],
  ['no mode', { serviceMode: null }, 'orderingFrom 1 Ocean Drive'],
  ['no restaurant', { noStoreSelected: true }, 'howWouldYouLikeToReceiveThisOrder'],
  [
    'a restaurant without orders',
    { isStoreOpenAndUnavailable: true },
    'yourSelectedRestaurantIs 1 Ocean Drive',
  ],
])('says where the order goes: %s', (_name, state, text) => {
  const order = {
    store: createTestStore(),
    noStoreSelected: false,
    isStoreOpenAndUnavailable: false,
    serviceMode: EAT_IN,
    userAddress: '7 Bay Road, Miami',
    formatMessage,
    ...state,
  };
  expect(getAddressMessage(order)).toBe(text);
});

it('heads modes by the lanes of the day', () => {
  const headingOf = (mode: ServiceMode, fastLane: boolean, mobileOrderLane: boolean) =>
    getHeadingForServiceMode(formatMessage, fastLane, mobileOrderLane, mode)?.heading;
  expect(headingOf(TAKEOUT, true, true)).toBe('fastLaneDriveThru');
  expect(headingOf(DRIVE_THRU, true, true)).toBe('mobileOrderLane');
  expect(headingOf(DRIVE_THRU, true, false)).toBe('driveThru');
  expect(headingOf(CATERING_PICKUP, true, true)).toBeUndefined();
  expect(getTsmBarHeadingForServiceMode(formatMessage, CATERING_PICKUP)?.heading).toBe('delivery');
});
