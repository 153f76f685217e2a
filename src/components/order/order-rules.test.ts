import type { GatewayLine } from '@/state/cart/hydration/merge';
import { DeliveryStatus } from '@/state/order/statuses';

import { composeDescription } from './compose-description';
import { getDeliveryFees } from './delivery-fees';
import { getCheckpoints, getDeliveryHeading } from './delivery-progress/status';
import { getOrderNumber } from './order-number';

it.each([
  ['a till without ticket numbers', 'NCR', '7', '#7', false, null],
  ['the same with numbers of our own', 'NCR', '7', '#7', true, '#7'],
  ['no number of our own yet', 'HALVERN', '7', '', true, '7'],
  ['nothing', 'HALVERN', '', null, true, null],
])('numbers an order: %s', (_name, posVendor, ticketNumber, formatted, isUsed, expected) => {
  const order = { orderNumberFormatted: formatted, cart: { posVendor, ticketNumber } };
  expect(getOrderNumber(order, isUsed)).toBe(expected);
});

it('takes the other fees out of what a delivery cost', () => {
  const fees = getDeliveryFees({
    delivery: { feeCents: 799, serviceFeeCents: 200, smallCartFeeCents: 100 },
  });
  expect(fees).toMatchObject({ feeCents: 499, isFreeDelivery: false, serviceFeeCents: 200 });
  const free = getDeliveryFees({ delivery: { feeCents: 300, feeDiscountCents: 500 } });
  expect(free).toMatchObject({ feeCents: 0, isFreeDelivery: true });
});

it.each([
  [DeliveryStatus.QUOTE_SUCCESSFUL, 0, 'deliveryOrderPlaced'],
  [DeliveryStatus.DRIVER_STARTING, 2, 'deliveryOrderPlaced'],
  [DeliveryStatus.DRIVER_AT_STORE, 2, 'deliveryOrderBeingPrepared'],
  [DeliveryStatus.DRIVER_AT_CUSTOMER, 3, 'deliveryDriverEnroute'],
  [DeliveryStatus.ORDER_ABANDONED, 0, 'deliveryOrderPlaced'],
  [DeliveryStatus.ORDER_CANCELLED, 0, 'deliveryOrderPlaced'],
])('shows how far a delivery is: %s', (deliveryStatus, reached, heading) => {
  const active = getCheckpoints(deliveryStatus).filter(({ isActive }) => isActive);
  expect(active).toHaveLength(reached);
  expect(getDeliveryHeading({ deliveryStatus })).toBe(heading);
});

describe('what is in a line', () => {
  const line = (type: string, more: Partial<GatewayLine> = {}) =>
    ({ lineId: 'line', type, quantity: 1, ...more }) as GatewayLine;
  const slot = (id: string, ...children: GatewayLine[]) =>
    line('ComboSlot', { sanityId: id, children });
  const display = { freeChoices: new Set(['dip']), patterns: new Map([['secret', 'hidden']]) };
  const wishes = { includeModifiers: true, includeQuantity: true };
  const dollars = (cents: number) => `$${(cents / 100).toFixed(2)}`;

  it('says how much of it there is, and what it cost beyond the usual', () => {
    const cheese = line('ItemOptionModifier', { name: 'extra CHEESE', price: 50 });
    const combo = line('Combo', {
      quantity: 2,
      children: [
        slot('main', line('Item', { name: 'flame classic', price: 150, children: [cheese] })),
        slot('side', line('Item', { name: 'Fries', children: [cheese] })),
        slot('dips', line('Item', { name: 'Honey dip', sanityId: 'dip', price: 40 })),
        slot('secret', line('Item', { name: 'Not to be seen' })),
        line('Item', { name: ' Combo Sides', children: [] }),
      ],
    });
    expect(composeDescription(combo, display, wishes, dollars).map((text) => text.trim())).toEqual([
      '2 Flame Classic +$3.00',
      '4 Extra Cheese +$2.00',
      '2 Fries',
      '2 Honey Dip',
    ]);
  });
});
