import { findProduct } from '../../brand/menu';
import { findRestaurant } from '../../brand/restaurants';
import { vendorConfigsOf } from '../../brand/vendor-configs';

import type { Line, OrderRecord, Time } from './records';
import { sumUp } from './sums';

const DAY = 86_400_000;

const line = (id: string, quantity = 1): Line => {
  const product = findProduct(id);
  return {
    lineId: id,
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
  return PAST.map(([daysAgo, number, makeLines], index) => {
    const at = time.now().getTime() - daysAgo * DAY;
    const iso = new Date(at).toISOString();
    const tovarOrderId = `7c${index}e41d8-52ab-4c39-9d07-1f6a3b8e5c0${index}`;
    const restaurant = findRestaurant(number)!;
    const lines = makeLines().map((one, row) => ({ ...one, lineId: `${tovarOrderId}-${row}` }));
    return {
      ...sumUp({ lines, restaurant, channel: 'pickup' }),
      tovarOrderId,
      createdAt: iso,
      updatedAt: iso,
      lines,
      restaurant,
      serviceMode: 'TAKEOUT',
      customerName,
      fireOrderIn: 0,
      rewardsApplied: [],
      offersApplied: [],
      offersFeedback: [],
      unavailable: [],
      payment: { cardType: 'VISA', ccLast4: '4242', paymentType: 'VAULTED_ACCOUNT' },
      giftCardId: null,
      bonusPointsEarned: 0,
      pointsUsed: 0,
      pointsBalance: null,
      timeline: [{ status: 'INSERT_SUCCESSFUL', at }],
      delivery: null,
      injectionError: null,
    };
  });
}
