import type { ModifierSelection } from '@/state/menu/selections';

import { createCartEntry } from './build-entry';
import { getSelectionsListFromEntry } from './selection-labels';
import { createCartEntriesFromQuantity } from './units';

jest.mock('@/platform/random', () => ({
  randomUUID: jest.requireActual<typeof import('node:crypto')>('node:crypto').randomUUID,
}));
jest.mock('@/utils/logger', () => ({ logger: { error: jest.fn() } }));

const named = (locale: string) => ({ name: { locale } });
const modifier = (name: string, more = {}) => ({
  _key: name,
  type: 'itemOptionModifier',
  ...named(name),
  ...more,
});
const item = (id: string, more = {}) => ({ _id: id, _type: 'item', ...named(id), ...more });

const cheese = {
  _key: 'cheese',
  type: 'itemOption',
  ...named('Cheese'),
  injectDefaultSelection: true,
  minAmount: 2,
  options: [modifier('Cheddar', { default: true }), modifier('Blue')],
};
const burger = item('burger', { options: [cheese] });
const slot = {
  _id: 'side',
  _type: 'comboSlot',
  ...named('Side'),
  options: [{ _key: 'fries', enableUpsellPricing: true, option: item('fries') }],
};
const meal = { _id: 'meal', _type: 'combo', ...named('Meal'), mainItem: burger, options: [slot] };

const choose = (name: string, more: Partial<ModifierSelection> = {}): ModifierSelection => ({
  _key: 'cheese',
  _type: 'itemOption',
  itemId: 'burger',
  ...named('Cheese'),
  modifier: { ...modifier(name), quantity: 1 },
  fifoPositions: [],
  ...more,
});

it('builds a meal with what was chosen in it, and tells the till of the least it must hear', () => {
  const entry = createCartEntry({
    item: meal,
    cartId: 'line',
    quantity: 0,
    price: Number.NaN,
    pathname: '/menu/combo-meal',
    modifierSelections: [choose('Blue'), choose('Cheddar', { comboSlotId: 'other' })],
    comboSlotSelections: {
      side: { data: slot, selections: [{ option: slot.options[0]!, quantity: 2 }] },
    },
  });
  expect(entry).toMatchObject({
    cartId: 'line',
    lineId: 'line',
    _id: 'meal',
    type: 'Combo',
    quantity: 1,
    url: '/menu/combo-meal',
    children: [
      {
        _id: 'burger',
        url: '',
        children: [
          { _id: 'cheese', children: [{ _id: 'Blue', quantity: 1, price: 0 }] },
          { _id: 'cheese', children: [{ _id: 'Cheddar', quantity: 1, price: 0 }] },
        ],
      },
      { _id: 'side', children: [{ _id: 'fries', quantity: 2, price: 0 }] },
    ],
  });
  expect(entry).not.toHaveProperty('price');
  const option = entry.children[0]!.children[0]!;
  expect(option.vendorConfigs).toMatchObject({
    brink: { pluType: 'ignore' },
    sicomDelivery: { pluType: 'ignore' },
  });

  const labels = (line = entry) => getSelectionsListFromEntry(line).map(({ element }) => element);
  // What the guest didn't choose isn't listed.
  expect(labels()).toEqual(['burger', 'Blue', 'fries']);
  const [main, side] = entry.children;
  expect(labels({ ...entry, children: [main!, { ...side!, uiPattern: 'collapsed' }] })).toEqual([
    'burger',
    'Blue',
  ]);
});

it('refuses what it does not know how to build', () => {
  expect(() => createCartEntry({ item: { _id: 'size', _type: 'picker' } })).toThrow('non-defined');
  expect(() => createCartEntry({ item: { _id: 'nothing' } })).toThrow('missing');
});

it('splits a line into units, of which the first is still found by its reward', () => {
  const units = createCartEntriesFromQuantity(
    createCartEntry({ item: burger, cartId: 'line', quantity: 3, price: 2097 }),
  );
  expect(units.map(({ quantity, price }) => [quantity, price])).toEqual([
    [1, 699],
    [1, 699],
    [1, 699],
  ]);
  expect(units[0]!.cartId).toBe('line');
  expect(new Set(units.map(({ lineId }) => lineId)).size).toBe(3);
});
