import { CartEntryType, type CartEntry } from '@/state/cart/cart-entry';

import { composeCartItem, getHiddenIds } from './compose-cart-item';
import { getEditUrl } from './edit-url';
import { getPriceDifference, getSelectionsText } from './line-description';
import { getMissingProducts } from './offers/required-products';

const { combo, comboSlot, item, itemOption, itemOptionModifier } = CartEntryType;

/** `of('Bacon', itemOptionModifier, [], { price: 100 })` is a line with what matters to the test. */
const of = (
  name: string,
  type: CartEntryType,
  children: CartEntry[] = [],
  more: Partial<CartEntry> = {},
): CartEntry => ({ cartId: name, _id: name, name, type, children, quantity: 1, ...more });
const slot = (name: string, holds: CartEntry[], more?: Partial<CartEntry>) =>
  of(name, comboSlot, holds, { _id: `meal$${name}`, ...more });

describe('what a guest sees of a line', () => {
  test('a meal shows what is in its slots, but nothing that no guest has chosen', () => {
    const meal = of('Meal', combo, [
      of('Burger', item),
      slot('side', [
        of(' Combo Sides ', item, [of('Fries', item, [], { price: 100 })]),
        of('Rings', item),
      ]),
      slot('cup', [of('Cup', item)], { uiPattern: 'hidden' }),
      slot('ketchup', [of('Ketchup', item)]),
      of('Mix n Match', item),
    ]);
    const hidden = getHiddenIds(meal.children, [{ _id: 'ketchup', uiPattern: 'collapsed' }]);
    const { children } = composeCartItem(meal, hidden);
    expect(children.map(({ name }) => name)).toEqual(['Burger', 'Fries', 'Rings']);
    expect(getPriceDifference(children[1]!, false)).toBe(100);
  });

  test('choices are read in one row, the most of something first, and cost what they add', () => {
    const burger = of('Burger', item, [
      of('Onion', itemOption, [of('  No  onion ', itemOptionModifier)]),
      of('Nothing chosen', itemOption),
      of('Cheese', itemOption, [
        of('Extra cheese', itemOptionModifier, [], {
          price: 80,
          modifierMultiplier: { multiplier: 2 } as CartEntry['modifierMultiplier'],
        }),
      ]),
    ]);
    const shown = composeCartItem({ ...burger, price: 599 }, new Set());
    expect(getSelectionsText(shown)).toBe('Extra cheese, No onion');
    expect(getPriceDifference(shown, true)).toBe(80);
  });

  test('a meal that a reward brings is the product that the guest gets', () => {
    const wrapped = slot('Combo item', [of('Shake', item)], { cartId: 'loyalty' });
    expect(composeCartItem(of('Free shake', combo, [wrapped]), new Set()).name).toBe('Shake');
  });
});

test.each<[string, Partial<CartEntry>, string, Record<string, string>]>([
  ['its own page', { url: '/menu/item/1?offerId=o1' }, '/menu/item/1', { offerId: 'o1' }],
  ['a picker', { url: '/menu/picker-2' }, '/menu/picker-2', { isProductReviewFromCart: 'true' }],
  ['an earlier order', { reorder: true, url: '/old' }, '/menu/item-Burger', {}],
])('a line from %s is edited there', (_name, more, path, query) => {
  const url = getEditUrl(of('Burger', item, [], more), { isFromCart: true });
  const edit = { isEdit: 'true', cartIdEditing: 'Burger', isFromCart: 'true' };
  const [actual, parameters] = url.split('?');
  expect(actual).toBe(path);
  expect(Object.fromEntries(new URLSearchParams(parameters))).toEqual({
    ...edit,
    isProductReviewFromCart: 'false',
    ...query,
  });
});

test('an offer names what the cart still lacks, one product of each group', () => {
  const one = (id: string, quantity = 1) => ({ id, quantity });
  const requirement = {
    targetValue: [[one('a'), one('a')], [one('b'), one('c')], [one('gone')]],
    currentValue: { a: 1, b: 1 },
  };
  const missing = getMissingProducts(requirement, (id) =>
    id === 'gone' ? undefined : { name: id, onPress: jest.fn() },
  );
  expect(missing.map((group) => group.map(({ name, quantity }) => [name, quantity]))).toEqual([
    [['a', 1]],
  ]);
});
