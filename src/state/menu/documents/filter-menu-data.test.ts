import { PluTypes } from '../pos-vendors';
import { getAvailabilityStatus } from './availability';
import { applyFiltersForAvailability } from './filter-menu-data';
import { fixTypes } from './fix-types';
import type { MenuData, MenuItem, MenuSection } from './menu-data';
import {
  comboOf,
  itemOf,
  pickerOf,
  rungAs,
  slotOf,
  stepperOf,
  TEST_VENDOR,
} from './test-menu-objects';

const FOR_BREAKFAST = 'Zedozid ave Roziduvuv';
const prices = { burger: 500, fries: 200, meal: 900, 'cheese-2': 50, p2: 180 };
const dayParts = ['Breakfast', FOR_BREAKFAST, 'Main Menu'];
type Filter = Parameters<typeof applyFiltersForAvailability>[0];
const filterWith = (changes: Partial<Filter> = {}) =>
  applyFiltersForAvailability({ prices, vendor: TEST_VENDOR, dayParts, ...changes });

const sectionOf = (...options: MenuData[]): MenuSection => ({
  _id: 'section',
  _type: 'section',
  options: options as MenuSection['options'],
});
const burger = itemOf('burger', {
  options: [stepperOf('cheese'), stepperOf('gone', { injectDefaultSelection: true })],
});
const fries = itemOf('fries');
const gone = itemOf('gone');

it('leaves what the restaurant can ring up', () => {
  const meal = comboOf('meal', [slotOf('side', [gone, fries])], { mainItem: burger });
  const section = sectionOf(
    burger,
    gone,
    meal,
    pickerOf('sizes', [gone, fries]),
    pickerOf('none', [gone]),
  );
  const filtered = filterWith()(section);
  const read = (object: object | null | undefined): unknown => {
    const { _id, _key, options, option } = (object ?? {}) as Record<string, unknown>;
    if (option) return read(option);
    return [_id ?? _key, ...((options as object[] | undefined) ?? []).map(read)];
  };
  // Of cheese, only the usual and the double: the till has no code for none of it.
  const burgerLeft = ['burger', ['cheese', ['cheese-1'], ['cheese-2']]];
  expect(read(filtered)).toEqual([
    'section',
    burgerLeft,
    ['meal', ['side', ['fries']]],
    ['sizes', ['fries']],
  ]);
  expect(section.options).toHaveLength(5);
});

it('counts what can be had of a slot', () => {
  const pair = itemOf('pair', {
    vendorConfigs: rungAs({
      pluType: PluTypes.QUANTITY,
      quantityBasedPlu: [{ quantity: 2, plu: 'p2' }],
    }),
  });
  const isSold = (minAmount: number, ...items: MenuItem[]) =>
    filterWith()(comboOf('meal', [slotOf('slot', items, { minAmount })])) !== null;
  expect(isSold(2, fries, burger)).toBe(true);
  expect(isSold(2, fries, gone)).toBe(false);
  expect(isSold(1, pair)).toBe(false);
  expect(isSold(0, gone)).toBe(true);
});

it.each([
  [['Breakfast'], 'Main Menu', false, false],
  [['Breakfast'], 'Breakfast', false, true],
  [[], 'Breakfast', false, true],
  [[FOR_BREAKFAST], FOR_BREAKFAST, false, false],
  [[FOR_BREAKFAST], FOR_BREAKFAST, true, true],
  [[FOR_BREAKFAST, 'breakfast'], 'Breakfast', false, true],
])('of %j at "%s", burgers in the morning: %s, sells: %s', (daypart, key, isOffered, expected) => {
  const item = itemOf('burger', { operationalItem: { daypart } });
  const filter = filterWith({
    activeDayParts: [{ key }],
    storeHasVizirasForBreakfast: isOffered,
  });
  expect(filter(item) !== null).toBe(expected);
  expect(filterWith()(item)).not.toBeNull();
});

it('says why something can not be ordered', () => {
  const verdict = (data: MenuData | null, changes = {}) =>
    getAvailabilityStatus({ data, prices, vendor: TEST_VENDOR, ...changes });
  const unpricedMeal = comboOf('gone', []);
  expect([
    verdict(null),
    verdict(burger),
    verdict(gone),
    verdict(burger, { prices: null }),
    verdict(unpricedMeal),
    verdict(unpricedMeal, { isReward: true }),
    verdict(pickerOf('picker', [gone])),
    verdict(itemOf('burger', { operationalItem: { daypart: ['Breakfast'] } }), {
      activeDayParts: [{ key: 'Main Menu' }],
    }),
  ]).toEqual([
    'OUT_OF_MENU',
    'AVAILABLE',
    'UNAVAILABLE',
    'STORE_NOT_SELECTED',
    'UNAVAILABLE',
    'AVAILABLE',
    'AVAILABLE',
    'OUT_OF_DAYPART',
  ]);
});

it('puts the kind of options where all others have it, and leaves the answer as it is', () => {
  const { _type, ...option } = stepperOf('cheese');
  const received = itemOf('burger', { options: [{ ...option, type: 'itemOption' }] });
  const before = structuredClone(received);
  const [fixed] = fixTypes(sectionOf(received)).options as MenuItem[];
  expect(fixed?.options?.[0]).toMatchObject({ _type: 'itemOption', _key: 'cheese' });
  expect(fixed?.options?.[0]).not.toHaveProperty('type');
  expect(received).toEqual(before);
});
