import { CartEntryType, type CartEntry } from '@/state/cart/cart-entry';

import { cartEntryIsAvailable, isCartEntryAvailableOneMenu } from './availability';
import { rungAs, TEST_VENDOR } from './documents/test-menu-objects';
import { getCartEntryRef, maybeMapCartEntryToMenuObjectIdentifier } from './menu-object-helpers';
import { indexTestMenu } from './unified/test-menu';

const { combo, comboSlot, item, itemOption, itemOptionModifier, donation } = CartEntryType;

const line = (type: CartEntryType, _id: string, ...children: CartEntry[]): CartEntry => ({
  cartId: _id,
  _id,
  type,
  name: _id,
  quantity: 1,
  children,
  vendorConfigs: rungAs(_id),
});
const withModifier = (id: string, modifier: string) =>
  line(item, id, line(itemOption, 'option', line(itemOptionModifier, modifier)));

it('finds what a till can not ring up, however deep in a line', () => {
  const prices = { meal: 900, burger: 500, fries: 200, cheese: 50, 'fries-salt': 0 };
  const isAvailable = (entry: CartEntry) => cartEntryIsAvailable(entry, TEST_VENDOR, prices);
  const mealWith = (side: CartEntry) =>
    line(combo, 'meal', line(item, 'burger'), line(comboSlot, 'side', side));
  expect(isAvailable(mealWith(withModifier('fries', 'cheese')))).toBe(true);
  // Salt has a price on fries only.
  expect(isAvailable(mealWith(withModifier('fries', 'salt')))).toBe(true);
  expect(isAvailable(withModifier('burger', 'salt'))).toBe(false);
  expect(isAvailable(mealWith(line(item, 'gone')))).toBe(false);
  expect(isAvailable(line(donation, 'burger'))).toBe(false);
});

it('finds what is not in the unified menu now', () => {
  const menu = indexTestMenu();
  const isAvailable = (entry: CartEntry, dayPart = 'Main Menu') =>
    isCartEntryAvailableOneMenu(entry, menu, 'pickup', [dayPart]);
  const placeholder = line(item, 'combo sides', line(item, 'salad'));
  const meal = line(combo, 'meal', line(comboSlot, 'any-slot', placeholder));
  expect(isAvailable(meal)).toBe(true);
  expect(isAvailable(line(combo, 'meal', line(item, 'burger')), 'Breakfast')).toBe(false);
  expect(isAvailable(withModifier('burger', 'gone'))).toBe(false);
});

it('names the same product in the same way', () => {
  const [fries, cola] = [line(item, 'fries'), line(item, 'cola')];
  expect(getCartEntryRef(line(combo, 'meal', fries, cola))).toBe('meal(1)[cola(1)[],fries(1)[]]');
  expect(maybeMapCartEntryToMenuObjectIdentifier(fries)).toBe('item-fries');
  expect(maybeMapCartEntryToMenuObjectIdentifier(line(donation, 'gift'))).toBeUndefined();
});
