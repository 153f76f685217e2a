import type { CartEntry } from '@/state/cart/cart-entry';

import {
  findSurplus,
  getAddOnLimit,
  getSelections,
  getSellableSections,
  type AddOnSection,
} from './add-ons';

const choice = (id: string, more = {}) => ({
  _key: `key-${id}`,
  option: {
    _id: id,
    _type: 'item',
    vendorConfigs: { brink: { pluType: 'constantPlu', constantPlu: id } },
    ...more,
  },
});
const sections = [
  {
    _id: 'sweets',
    maxAmount: 3,
    options: [
      choice('pie'),
      choice('sundae', { operationalItem: { daypart: ['Main Menu'] } }),
      choice('shake', { vendorConfigs: { ncr: null } }),
    ],
  },
  { _id: 'sauces', options: [choice('mayo')] },
] as unknown as AddOnSection[];

const sell = (restaurant: Partial<Parameters<typeof getSellableSections>[1]>) =>
  getSellableSections(sections, { vendor: 'brink', activeDayParts: [], ...restaurant }).map(
    ({ _id, options }) => `${_id}: ${options.map(({ option }) => option._id).join()}`,
  );

it.each([
  ['what has a code there', {}, ['sweets: pie,sundae', 'sauces: mayo']],
  ['what has a price', { prices: { pie: 199 } }, ['sweets: pie']],
  [
    'what is served now',
    { activeDayParts: [{ key: 'Breakfast' }] },
    ['sweets: pie', 'sauces: mayo'],
  ],
  ['nothing without a till', { vendor: null }, []],
])('a restaurant sells %s', (_name, restaurant, expected) => {
  expect(sell(restaurant)).toEqual(expected);
});

const extra = (id: string, cartId: string) =>
  ({ _id: id, cartId, quantity: 1, isExtra: true }) as CartEntry;

it('keeps what the guest is about to change while the cart changes', () => {
  const quantities = (extras: CartEntry[]) =>
    Object.entries(getSelections(sections, extras, { 'key-mayo': 2, 'key-sundae': 0 })).map(
      ([key, { quantity }]) => `${key} ${quantity}`,
    );
  const inCart = [extra('pie', '1'), extra('sundae', '2'), extra('pie', '3')];
  expect(quantities(inCart)).toEqual(['key-pie 2', 'key-mayo 2']);
  expect(quantities([])).toEqual(['key-mayo 2']);
  expect(findSurplus(inCart, 'pie', 1)).toEqual(['1']);
  expect(findSurplus(inCart, 'pie', 5)).toEqual([]);
});

it.each([
  ['its own limit', { maxAmount: 4 }, {}, 4],
  ['a usual one', {}, {}, 6],
  ['as many as the cart takes', { maxAmount: 12 }, {}, 9],
  ['no more when the section is full', {}, { pie: 1, sundae: 2 }, 1],
  ['none when others have filled it', {}, { sundae: 3 }, 0],
  ['more when there is room left', {}, { pie: 1, sundae: 1 }, 6],
])('an extra has %s', (_name, own, chosen, expected) => {
  const [section] = sections;
  const selections = getSelections(
    [section!],
    [],
    Object.fromEntries(Object.entries(chosen).map(([id, quantity]) => [`key-${id}`, quantity])),
  );
  expect(getAddOnLimit({ _key: 'key-pie', ...own }, section!, selections)).toBe(expected);
});
