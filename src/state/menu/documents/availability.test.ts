import { CartEntryType, type CartEntry } from '@/state/cart/cart-entry';
import { lineOf } from '@/state/cart/test-lines';

import {
  getCartEntryRef,
  getComparableRef,
  maybeMapCartEntryToMenuObjectIdentifier,
} from '../menu-object-helpers';
import { cartEntryIsAvailable } from './availability';
import { rungAs, TEST_VENDOR } from './test-menu-objects';

const { combo, comboSlot, item, itemOption, itemOptionModifier, donation } = CartEntryType;

const line = (type: CartEntryType, _id: string, ...children: CartEntry[]) =>
  lineOf(_id, { type, children, vendorConfigs: rungAs(_id) });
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

it('names the same product in the same way', () => {
  const [fries, cola] = [line(item, 'fries'), line(item, 'cola')];
  expect(getCartEntryRef(line(combo, 'meal', fries, cola))).toBe('meal(1)[cola(1)[],fries(1)[]]');
  // The unified menu names a meal's slots in another way.
  const [here, there] = ['side', 'meal$side'].map((slot) =>
    getCartEntryRef(line(combo, 'meal', line(item, 'nuggets'), line(comboSlot, slot, fries, cola))),
  );
  expect(getComparableRef(here!)).toBe(getComparableRef(there!));
  expect(maybeMapCartEntryToMenuObjectIdentifier(fries)).toBe('item-fries');
  expect(maybeMapCartEntryToMenuObjectIdentifier(line(donation, 'gift'))).toBeUndefined();
});
