import { randomUUID } from 'node:crypto';

import { findProduct } from '../../brand/menu';
import { findRestaurant } from '../../brand/restaurants';

import { priceOfLine } from './cart';
import type { Line, OrderRecord, Time } from './records';
import { vendorConfigsOf } from '../../brand/vendor-configs';

const DAY = 86_400_000;

const line = (id: string, quantity = 1): Line => {
  const product = findProduct(id);
  return {
    lineId: randomUUID(),
    sanityId: id,
    name: product?.name.en ?? id,
    type: product?.kind === 'combo' ? 'Combo' : 'Item',
    price: product && 'price' in product ? product.price : 0,
    quantity,
    url: `/menu/${product?.kind ?? 'item'}-${id}`,
    vendorConfigs: vendorConfigsOf(id),
    children: [],
  };
};

const PAST: readonly [daysAgo: number, restaurant: string, lines: () => Line[]][] = [
  [3, '1101', () => [line('item-flame-classic'), line('item-fries')]],
  [12, '1102', () => [line('item-garden'), line('item-lemonade', 2)]],
  [40, '1101', () => [line('item-flame-double', 2), line('item-shake')]],
];

/** What a member has ordered before. */
export function seedOrders(time: Time, customerName: string): OrderRecord[] {
  return PAST.map(([daysAgo, number, makeLines]) => {
    const at = time.now().getTime() - daysAgo * DAY;
    const iso = new Date(at).toISOString();
    const restaurant = findRestaurant(number)!;
    const lines = makeLines();
    const subTotalCents = lines.reduce(
      (sum, one) => sum + priceOfLine(one, restaurant, 'pickup'),
      0,
    );
    const taxCents = Math.round(subTotalCents * 0.07);
    return {
      tovarOrderId: randomUUID(),
      createdAt: iso,
      updatedAt: iso,
      lines,
      restaurant,
      serviceMode: 'TAKEOUT',
      customerName,
      fireOrderIn: 0,
      subTotalCents,
      discountCents: 0,
      taxCents,
      totalCents: subTotalCents + taxCents,
      rewardsApplied: [],
      unavailable: [],
      payment: { cardType: 'VISA', ccLast4: '4242', paymentType: 'VAULTED_ACCOUNT' },
      pointsEarned: Math.floor(subTotalCents / 10),
      pointsUsed: 0,
      timeline: [{ status: 'INSERT_SUCCESSFUL', at }],
      delivery: null,
      hasInjectionError: false,
    };
  });
}
