import type { UserOrderFragment } from '@/generated/graphql-gateway';
import type { FormatMessage } from '@/state/intl/format-message';
import { isNews } from '@/state/order/latest-order';
import { ServiceMode } from '@/state/service-mode/modes';
import { createTestStore } from '@/state/store/test-store';

import { describeOrder, isRouteWithNotification } from './notification';
import { getServiceModeDetails } from './use-top-service-mode-details';

const { CATERING_PICKUP, DELIVERY, DRIVE_THRU, TAKEOUT } = ServiceMode;
const formatMessage = (({ id }: { id: string }) => id) as FormatMessage;
const home = { addressLine1: '7 Bay Road', city: 'Miami', state: 'FL', zip: '33132' };
const closed = { hasMobileOrdering: false };

it.each([
  ['pickup', TAKEOUT, {}, 'pickUp', '1 Ocean Drive'],
  ['a delivery', DELIVERY, {}, 'delivery', '7 Bay Road Miami, FL 33132'],
  ['a restaurant without orders', TAKEOUT, closed, 'yourSelectedStore', '1 Ocean Drive'],
  ['no restaurant', null, { _id: '' }, 'forItemAvailability', undefined],
])('says how and where: %s', (_name, serviceMode, changes, heading, details) => {
  const store = createTestStore(changes);
  const shown = getServiceModeDetails({ store, serviceMode, deliveryAddress: home }, formatMessage);
  expect([shown.heading, shown.details]).toEqual([heading, details]);
});

const orderOf = (serviceMode: ServiceMode, delivery?: string) =>
  ({
    status: 'INSERT_SUCCESSFUL',
    updatedAt: new Date().toISOString(),
    cart: { serviceMode },
    delivery: delivery ? { status: delivery } : null,
  }) as UserOrderFragment;

it.each([
  [orderOf(TAKEOUT), false, ['pickUpOrderPlaced', 'tapToSeeDetails']],
  [orderOf(DRIVE_THRU), true, ['driveThruMobileOrderPlaced', 'tapToSeeDetails']],
  [
    orderOf(DELIVERY, 'DRIVER_AT_STORE'),
    false,
    ['deliveryOrderBeingPrepared', 'deliveryStatusDriverAtStore'],
  ],
  [orderOf(CATERING_PICKUP), false, [undefined, undefined]],
])('announces an order', (order, isLaneOn, texts) => {
  const content = describeOrder(order, isLaneOn);
  expect([content?.headingId, content?.detailsId]).toEqual(texts);
});

it('forgets an order that was refunded, or is two hours old', () => {
  const order = orderOf(TAKEOUT);
  const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();
  expect(isNews({ ...order, updatedAt: minutesAgo(120) }, 120)).toBe(true);
  expect(isNews({ ...order, updatedAt: minutesAgo(121) }, 120)).toBe(false);
  expect(isNews({ ...order, status: 'REFUND_SUCCESSFUL' }, 120)).toBe(false);
});

it.each([
  ['/', true],
  ['/menu/recent-items', true],
  ['/menu/recent-items/1', false],
  ['/menu/section/burgers', true],
  ['/menu/item-1', false],
  ['/offers/1', true],
  ['/cart', false],
  ['/account', false],
])('announces it on %s: %s', (path, expected) => {
  expect(isRouteWithNotification(path, false)).toBe(expected);
});
