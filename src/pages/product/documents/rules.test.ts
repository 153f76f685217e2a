import type { CartEntry } from '@/state/cart/cart-entry';
import { transformMenuObjectToCartItem } from '@/state/menu/documents/build-entries/transform-menu-object';
import type { MenuItem, MenuItemOption, MenuObject } from '@/state/menu/documents/menu-data';
import {
  comboOf,
  itemOf,
  modifierOf,
  pickerOf,
  rungAs,
  slotOf,
  stepperOf,
  TEST_VENDOR,
} from '@/state/menu/documents/test-menu-objects';
import { createPluPricing } from '@/state/menu/pricing/plu-pricing';

import { findNearestDayPart } from './cart/item-unavailable-message';
import { getMissingChoice } from './cart/missing-choice';
import {
  chooseAspect,
  chooseModifiers,
  chooseSlotItem,
  getUserModifications,
  startConfiguration,
  type Configuration,
} from './configuration';
import { buildFlow } from './flow/build-flow';
import { findCheapestPickerOption, getPickerOptionPriceFromSelections } from './picker-choices';
import { computeDiscountPrice } from './price/discount';
import { getComboSlotSelections, getModifierSelections } from './selections';

const listOf = (key: string, more: Partial<MenuItemOption>): MenuItemOption => ({
  ...stepperOf(key),
  componentStyle: 'selector',
  options: ['garlic', 'honey', 'smoke'].map((id, at) => modifierOf(id, { default: at === 0 })),
  ...more,
});
const dips = listOf('dips', { minAmount: 1, maxAmount: 2, allowMultipleSelections: true });
const ice = listOf('ice', { minAmount: 0, maxAmount: 1, singleChoiceOnly: true });

const burger = itemOf('burger', { options: [stepperOf('cheese')] });
const bites = itemOf('bites', { options: [dips] });
const fries = itemOf('fries');
const cola = itemOf('cola', { options: [ice] });
const toy = itemOf('toy');
const meal = comboOf(
  'meal',
  [
    slotOf('side', [fries, bites], { uiPattern: 'show' }),
    slotOf('drink', [cola], { uiPattern: 'show' }),
    slotOf('surprise', [toy, fries], { uiPattern: 'hidden' }),
  ],
  { mainItem: burger },
);

const start = (menuObject: MenuObject, entry?: CartEntry) => startConfiguration(menuObject, entry)!;

const toLine = ({ selectedProduct, userSelections }: Configuration) =>
  transformMenuObjectToCartItem(selectedProduct, {
    modifierSelections: getModifierSelections(userSelections),
    comboSlotSelections: getComboSlotSelections(userSelections.comboSlot, selectedProduct),
    pickerSelections: userSelections.pickerAspects,
  }).mainEntry!;

const read = ({ _id, quantity, children }: CartEntry): unknown[] => [
  _id,
  quantity,
  ...children.map(read),
];

it('orders what the page shows, and finds it again in the line', () => {
  const asItComes = start(meal);
  expect(read(toLine(asItComes))).toEqual([
    'meal',
    1,
    ['burger', 1],
    ['side', 1, ['fries', 1]],
    ['drink', 1, ['cola', 1]],
    ['surprise', 1, ['toy', 1]],
  ]);

  let changed = chooseModifiers(asItComes, 'slot_0', 'cheese', { 'cheese-2': 1 });
  changed = chooseSlotItem(meal, changed, 'slot_1', bites);
  // The usual dip beside another one has to be said.
  changed = chooseModifiers(changed, 'slot_1', 'dips', { garlic: 1, honey: 1 });
  expect(getUserModifications(meal, changed)).toMatchObject({ comboSlot: true, modifiers: true });
  const line = toLine(changed);
  expect(read(line).slice(2, 4)).toEqual([
    ['burger', 1, ['cheese', 1, ['cheese-2', 1]]],
    ['side', 1, ['bites', 1, ['dips', 1, ['garlic', 1], ['honey', 1]]]],
  ]);
  expect(start(meal, line).userSelections).toEqual(changed.userSelections);
});

it.each<[string, MenuItem, Record<string, number> | undefined, number | undefined, boolean]>([
  ['two of a list', bites, undefined, 2, false],
  ['the second one', bites, { honey: 1 }, 1, false],
  ['nothing more', bites, { honey: 2 }, undefined, false],
  ['one of a list that could be left', cola, undefined, 1, false],
  ['nothing in a meal', bites, {}, undefined, true],
  ['the second one also there', bites, { honey: 1 }, 1, true],
])('asks for %s', (_name, item, chosen, remaining, isInMeal) => {
  const held = start(item);
  const { modifiers } = (chosen ? chooseModifiers(held, 'slot_0', 'dips', chosen) : held)
    .userSelections;
  expect(getMissingChoice(item, modifiers.slot_0, { isInMeal })?.remaining).toBe(remaining);
});

/** Flavours in sizes; strawberry comes small only. */
const shakes = (() => {
  const values = { flavour: ['vanilla', 'strawberry'], size: ['small', 'large'] };
  const rows = ['vanilla small', 'vanilla large', 'strawberry small'];
  const map = (row: string) =>
    row.split(' ').map((pickerAspectValueIdentifier, at) => ({
      pickerAspect: { _id: ['flavour', 'size'][at]! },
      pickerAspectValueIdentifier,
    }));
  return {
    ...pickerOf('shakes', []),
    pickerAspects: Object.entries(values).map(([_id, identifiers]) => ({
      _id,
      _type: 'pickerAspect',
      pickerAspectOptions: identifiers.map((identifier) => ({ identifier })),
    })),
    pickerDefaults: map(rows[0]!),
    options: rows.map((row) => ({
      _type: 'pickerOption',
      pickerItemMappings: map(row),
      option: itemOf(row, { vendorConfigs: rungAs(row) }),
    })),
  };
})();

it('leads through a picker, whose later answers hold as long as they lead to something', () => {
  const steps = (held: Configuration) =>
    buildFlow(shakes, held).map((step) => step.slotKeyToCustomize);
  let held = chooseAspect(shakes, start(shakes), 'flavour', 'vanilla');
  expect(steps(held)).toEqual(['', 'size', '']);
  held = chooseAspect(shakes, held, 'size', 'large');
  expect(held).toMatchObject({ selectedProduct: { _id: 'vanilla large' } });
  held = chooseAspect(shakes, held, 'flavour', 'strawberry');
  expect(held).toMatchObject({
    selectedProduct: { _id: 'strawberry small' },
    answered: ['flavour'],
  });

  const mealPicker = pickerOf('meals', [meal]);
  expect(buildFlow(mealPicker, start(mealPicker)).map((step) => step.slotKeyToCustomize)).toEqual([
    '',
    'slot_0',
    'slot_1',
    'slot_2',
    '',
  ]);
  expect(buildFlow(meal, start(meal))).toEqual([]);
});

it('says what a value costs at least, and a later one how much more', () => {
  const prices = { 'vanilla small': 300, 'vanilla large': 370, 'strawberry small': 350 };
  const { pricingFunction } = createPluPricing({ prices, vendor: TEST_VENDOR });
  const chosen = { flavour: 'vanilla', size: 'small' };
  expect(findCheapestPickerOption(shakes, 'flavour', 'vanilla', pricingFunction)).toBe(300);
  expect(
    ['small', 'large'].map((size) =>
      getPickerOptionPriceFromSelections(shakes, chosen, 'size', size, pricingFunction),
    ),
  ).toEqual([0, 70]);
});

it.each([
  ['as many units as the points pay for', {}, 1000],
  ['no more than the order takes', { rewardsLeft: 1 }, 500],
  ['also those that were paid for before', { timesApplied: 1 }, 1500],
  ['all of a gift', { pointCost: 0 }, 1500],
  ['none without points', { stagedCartPoints: 50 }, 0],
])('takes off %s', (_name, more, discount) => {
  const redemption = {
    unitPrice: 500,
    quantity: 3,
    pointCost: 100,
    stagedCartPoints: 250,
    timesApplied: 0,
    rewardsLeft: Infinity,
  };
  expect(computeDiscountPrice({ ...redemption, ...more })).toBe(discount);
});

it.each([
  ['04:00', true],
  ['14:00', false],
])('tells at %s when breakfast is served', (clock, isEarly) => {
  const dayParts = [
    { key: 'Breakfast', startTime: '05:00', endTime: '10:30' },
    { key: 'Main Menu', startTime: '10:30', endTime: '23:00' },
  ];
  const now = new Date(`2026-05-04T${clock}`);
  expect(findNearestDayPart(dayParts, ['breakfast'], now)).toMatchObject({
    dayPart: { key: 'Breakfast' },
    isEarly,
  });
});
