import type { OrderFragment, UserOrderFragment } from '@/generated/graphql-gateway';
import { CartPaymentCardType } from '@/generated/graphql-gateway/enums';
import { createFormatter } from '@/state/intl/format-message';
import messagesEnUS from '@/state/intl/messages/en-us';
import { orderPollSuccessful } from '@/state/order/order-polls';
import { progressOf } from '@/state/order/placement/progress';
import { ServiceMode } from '@/state/service-mode/modes';

import { getOrderConfirmationInstructions } from './confirmation/header';
import { getMapUrl } from './confirmation/map-card';
import { getOrderView, SETTLED } from './confirmation/order-view';
import { getPickupDate } from './confirmation/pickup-time';
import { getOrderAction } from './history/order-action';
import { describePayment } from './confirmation/delivery/delivery-order-details';
import { getArrival } from './confirmation/delivery/eta';

jest.mock('@/platform/map', () => ({}));
jest.mock('@/platform/video', () => ({}));

const at = (time: string) => `2026-07-08T${time}:00.000Z`;
const now = Date.parse(at('12:00'));
const orderOf = (serviceMode: string, status: string, delivery?: string, more = {}) =>
  ({
    status,
    createdAt: at('11:50'),
    cart: { serviceMode },
    delivery: delivery ? { status: delivery } : null,
    ...more,
  }) as OrderFragment & UserOrderFragment;

it.each([
  ['TAKEOUT', 'PAYMENT_SUCCESSFUL', undefined, 'confirming'],
  ['TAKEOUT', 'INSERT_SUCCESSFUL', undefined, 'confirmed'],
  ['EAT_IN', 'UPDATE_ERROR', undefined, 'confirmed'],
  ['TAKEOUT', 'REFUND_SUCCESSFUL', undefined, 'refunded'],
  ['DELIVERY', 'INSERT_SUCCESSFUL', 'QUOTE_SUCCESSFUL', 'confirming'],
  // Opened late.
  ['DELIVERY', 'INSERT_SUCCESSFUL', 'ORDER_PICKED_UP', 'delivery'],
  ['DELIVERY', 'REFUND_SUCCESSFUL', 'ORDER_CANCELLED', 'delivery'],
  // No courier was found.
  ['DELIVERY', 'REFUND_SUCCESSFUL', 'QUOTE_SUCCESSFUL', 'refunded'],
])('confirms a %s order at %s, %s', (serviceMode, status, delivery, view) => {
  const order = orderOf(serviceMode, status, delivery);
  const isSettled = orderPollSuccessful({
    order,
    orderSuccessStatus: SETTLED.pos,
    deliverySuccessStatus: SETTLED.delivery,
  });
  expect(getOrderView(order, !isSettled)).toBe(view);
});

it.each([
  [ServiceMode.TAKEOUT, true, /order number/],
  [ServiceMode.TAKEOUT, false, /your name/],
  [ServiceMode.MOBILE_ORDER_DRIVE_THRU, false, /mobile order lane and give your name/],
  [ServiceMode.DELIVERY, false, /your door/],
])('tells how to get a %s order, numbered: %s', (serviceMode, hasNumber, expected) => {
  const { formatMessage } = createFormatter('en-US', messagesEnUS);
  expect(
    getOrderConfirmationInstructions({
      serviceMode,
      hasNumber,
      formatMessage,
      isMobileOrderForDriveThruLaneEnabled: false,
    }),
  ).toMatch(expected);
});

it.each([
  ['as soon as possible', 0, '12:00'],
  ['held by the restaurant', null, '12:00'],
  ['later', 600, '12:14'],
])('knows when to pick an order up: %s', (_name, fireOrderIn, time) => {
  const order = { updatedAt: at('12:00'), fireOrderIn };
  expect(getPickupDate(order, 240).toISOString()).toBe(at(time));
});

it.each([
  ['DRIVER_ASSIGNED', '12:20', '12:30', '12:30'],
  ['DRIVER_ASSIGNED', '12:40', '12:30', '12:40'],
  ['ORDER_PICKED_UP', '12:20', '12:30', '12:20'],
  ['ORDER_PICKED_UP', '11:59', '12:30', undefined],
] as const)('promises an arrival: %s, %s or %s', (status, arrival, before, expected) => {
  const dropoff = { arrivalTime: at(arrival), beforeTime: at(before) };
  expect(getArrival(status, dropoff, now)).toBe(expected && Date.parse(at(expected)));
});

it.each([
  ['track', orderOf('DELIVERY', 'INSERT_SUCCESSFUL', 'DRIVER_AT_STORE')],
  ['reorder', orderOf('DELIVERY', 'INSERT_SUCCESSFUL', 'ORDER_DROPPED_OFF')],
  ['reorder', orderOf('DELIVERY', 'REFUND_REQUESTED', 'QUOTE_REQUESTED')],
  ['finish', orderOf('TAKEOUT', 'INSERT_SUCCESSFUL', undefined, { fireOrderIn: 900 })],
  ['reorder', orderOf('TAKEOUT', 'INSERT_SUCCESSFUL', undefined, { fireOrderIn: 300 })],
  ['reorder', orderOf('TAKEOUT', 'REFUND_SUCCESSFUL', undefined, { fireOrderIn: 900 })],
])('offers to %s an earlier order', (action, order) => {
  expect(getOrderAction(order, now)).toBe(action);
});

it('waits for no courier once the money goes back', () => {
  expect(progressOf(orderOf('DELIVERY', 'INSERT_SUCCESSFUL', 'QUOTE_SUCCESSFUL'))).toBe(
    'under way',
  );
  expect(progressOf(orderOf('DELIVERY', 'REFUND_SUCCESSFUL', 'QUOTE_SUCCESSFUL'))).toBe('placed');
});

it.each([
  [CartPaymentCardType.VISA, '4242', 'VISA ending in 4242'],
  [CartPaymentCardType.DINERS_CLUB, '4242', 'DINERS CLUB ending in 4242'],
  [CartPaymentCardType.GIFT_CARD, '4242', 'Gift Card ending in 4242'],
  [CartPaymentCardType.CASHAPP, '', 'Cash App Pay'],
  [CartPaymentCardType.CASH, '', undefined],
])('names what has paid for a delivery: %s', (cardType, ccLast4, text) => {
  const { formatMessage } = createFormatter('en-US', messagesEnUS);
  expect(describePayment({ cardType, ccLast4 }, formatMessage)).toBe(text);
});

it('hands a maps app the whole place, whatever stands in its address', () => {
  const url = getMapUrl({ coordinates: '25.8,-80.2', label: '5th & Main St #4' });
  expect(url).toBe('geo:0,0?q=25.8,-80.2(5th Main St 4)');
});
