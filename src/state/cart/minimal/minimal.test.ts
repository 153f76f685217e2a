import { createIndexedOffers } from '@/state/menu/unified/offers';
import { createIndexedRewards } from '@/state/menu/unified/rewards';
import { createTestMenu, indexTestMenu } from '@/state/menu/unified/test-menu';

import { CartEntryType, type CartEntry } from '../cart-entry';
import { buildMinimalCartEntriesLookup } from './lookup';
import {
  findRewardBenefitFromHydratedCartEntry,
  mapHydratedCart,
  type HydratedLine,
} from './map-hydrated-cart';
import {
  getCartEntryId,
  getHydratedEntityId,
  mapLegacyToMenuSelections,
  mapSelectedProductToMenuSelections,
} from './menu-selections';
import {
  mapChildrenPriceToMenuSelectionsPrice,
  mapMenuSelectionsToICartEntry,
  mapMenuSelectionsToMinimalCartEntry,
} from './minimal-entries';
import { calculateCartSubTotal, calculateEntryTotalPrice } from './prices';

const offer = { id: 'offer-1', type: 'CONFIG_OFFER', options: [{ entryId: 'burger-picker' }] };
const rawMenu = createTestMenu({ configOffers: [offer] });
const menu = indexTestMenu(rawMenu);
const context = {
  menu,
  indexedOffers: createIndexedOffers(rawMenu),
  indexedRewards: createIndexedRewards(rawMenu),
  posServiceMode: 'pickup' as const,
  url: '/menu/offer-offer-1',
};

const leaf = (id: string) => ({ id, quantity: 1 });
const meal = mapSelectedProductToMenuSelections(menu.get('meal'), 2, {
  'sides-slot': { itemId: 'salad', modifiers: {} },
  'drinks-slot': { itemId: 'cola', modifiers: {} },
  'sauce-slot': undefined,
});
const burger = mapSelectedProductToMenuSelections(menu.get('burger'), 1, {
  slot_0: {
    itemId: 'burger',
    modifiers: { onions: { 'no-onions': 1 }, bacon: { 'bacon_1-50': 1 } },
  },
});

it('takes over what the product page has put together', () => {
  expect(meal).toEqual([
    {
      id: 'meal',
      quantity: 2,
      menuSelections: [
        { ...leaf('salad'), menuSelections: [] },
        { ...leaf('cola'), menuSelections: [] },
      ],
    },
  ]);
  expect(burger).toEqual([
    { ...leaf('burger'), menuSelections: [leaf('no-onions'), leaf('bacon_1-50')] },
  ]);
});

it('prices what was chosen at its place in the menu', () => {
  const [pricedMeal, pricedBurger] = mapMenuSelectionsToICartEntry([...meal, ...burger], context);
  expect(pricedMeal).toMatchObject({
    type: 'combo',
    price: { amount: 900 },
    children: [{ price: { amount: 150 } }, { price: { amount: 0 } }],
  });
  expect(pricedBurger?.children.map(({ price }) => price?.amount)).toEqual([0, 120]);
  expect(calculateEntryTotalPrice(pricedMeal!)).toBe(2 * 900 + 150);
  expect(mapChildrenPriceToMenuSelectionsPrice(pricedBurger!)).toMatchObject([
    { id: 'no-onions', price: { amount: 0 } },
    { id: 'bacon_1-50', price: { amount: 120 } },
  ]);
  expect(calculateCartSubTotal([{ ...pricedBurger!, type: 'donation' as never }])).toBe(0);
});

it('puts the product chosen for an offer into the offer', () => {
  expect(
    mapMenuSelectionsToMinimalCartEntry(burger, { ...context, offerId: 'offer-1' }),
  ).toMatchObject([
    {
      id: 'offer-1',
      name: 'burger',
      url: '/menu/picker-burger?offerId=offer-1',
      menuSelections: [{ id: 'burger', menuSelections: [leaf('no-onions'), leaf('bacon_1-50')] }],
    },
  ]);
});

const line = (type: CartEntryType, _id: string, children: CartEntry[] = [], more = {}) => ({
  type,
  _id,
  cartId: `line-${_id}`,
  name: _id,
  quantity: 1,
  children,
  ...more,
});

it('leaves out what only holds other lines together', () => {
  const { combo, comboSlot, item, itemOption, itemOptionModifier } = CartEntryType;
  const modifier = line(itemOptionModifier, 'modifier', [], { sanityId: 'no-onions' });
  const dummy = line(item, 'dummy', [line(itemOption, 'group', [modifier])], {
    name: ' Mix N Match ',
  });
  const lines = [line(combo, 'meal', [line(comboSlot, 'slot', [dummy, line(item, 'cola')])])];
  expect(mapLegacyToMenuSelections(lines)).toMatchObject([
    { id: 'meal', menuSelections: [{ id: 'no-onions' }, { id: 'cola' }] },
  ]);
  expect(getCartEntryId({ _id: 'a', sanityId: '  ' })).toBe('a');
  expect(getHydratedEntityId(getHydratedEntityId('b', 'a'), 'a')).toBe('a$b');
});

it('knows the lines again that the gateway has built', () => {
  const entries = mapMenuSelectionsToMinimalCartEntry(burger, context);
  const lookup = buildMinimalCartEntriesLookup([{ ...entries[0]!, cartId: 'mine' }]);
  const built = (sanityId: string, children: HydratedLine[] = []): HydratedLine => ({
    lineId: 'loyalty',
    sanityId,
    type: 'Item',
    children,
  });
  const [known, reward] = mapHydratedCart(
    [built('burger'), built('reward', [built('wrap', [built('burger')])])],
    lookup,
  );
  expect(known).toMatchObject({ cartId: 'mine', quantity: 1, url: context.url });
  expect(known?.image?.asset?._id).toBe('image-burger');
  expect(reward).toMatchObject({ cartId: 'loyalty', url: '' });
  expect(findRewardBenefitFromHydratedCartEntry(reward!)?.cartId).toBe('mine');
  expect(findRewardBenefitFromHydratedCartEntry({ children: [known!] })).toBeUndefined();
});
