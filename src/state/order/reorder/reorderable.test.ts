import type { GatewayLine } from '@/state/cart/hydration/merge';
import type { RewardContent } from '@/state/loyalty/offers/types';

import type { ReorderableOrder } from '../order-details';
import { hasNothingToReorder, makeOrderReorderable } from './reorderable';

const line = (type: string, sanityId: string, more: Partial<GatewayLine> = {}) =>
  ({ lineId: `line-${sanityId}`, type, sanityId, name: sanityId, ...more }) as GatewayLine;
const orderOf = (...cartEntries: GatewayLine[]) =>
  ({ tovarOrderId: 'order', cart: { cartEntries } }) as unknown as ReorderableOrder;

const burger = line('Item', 'burger');
const reward = line('OfferItem', 'reward', {
  children: [
    line('ComboSlot', 'slot', { children: [line('Item', 'x', { name: 'Combo Sides' }), burger] }),
  ],
});
const rewards = { reward: { _id: 'reward', incentives: [] } as unknown as RewardContent };

it.each([
  ['a product', [burger], ['/menu/item-burger']],
  [
    'not what came beside it',
    [
      line('Item', 'napkin', { isExtra: true }),
      line('Item', 'gift', { isDonation: true }),
      line('Item', 'side', { name: ' COMBO meals ' }),
      line('Item', 'old'),
      line('Combo', 'meal'),
    ],
    ['/menu/combo-meal'],
  ],
  [
    'what an offer brought',
    [line('OfferCombo', 'offer', { children: [line('ComboSlot', 's', { children: [burger] })] })],
    ['/menu/item-burger'],
  ],
  ['what a reward paid for', [reward], ['/menu/item-burger']],
  [
    'the rest beside a reward without a product',
    [{ ...reward, children: [] }, line('Item', 'fries')],
    ['/menu/item-fries'],
  ],
  ['a product within its parent', [line('Item', 'meal$cola')], ['/menu/item-cola']],
])('orders again: %s', (_name, lines, urls) => {
  const { cart } = makeOrderReorderable({
    order: orderOf(...lines),
    sanityIdsExcludedFromReordering: ['old'],
    isFoodware: () => false,
    allRewardsMap: rewards,
    isUnifiedMenuEnabled: false,
  });
  expect(cart.reorderCartEntries?.map((entry) => entry?.url)).toEqual(urls);
});

it('offers nothing for an order that holds nothing', () => {
  const old = line('Item', 'old');
  const excluded = ['old'];
  expect(hasNothingToReorder(undefined, excluded)).toBe(true);
  expect(hasNothingToReorder(orderOf(old), excluded)).toBe(true);
  expect(hasNothingToReorder(orderOf(old, burger), excluded)).toBe(false);
  expect(hasNothingToReorder(orderOf(reward), excluded)).toBe(false);
  expect(hasNothingToReorder(orderOf(reward, burger), excluded)).toBe(true);
});
