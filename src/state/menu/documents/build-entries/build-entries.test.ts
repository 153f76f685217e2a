import type { CartEntry } from '@/state/cart/cart-entry';

import type { MenuObject } from '../menu-data';
import { comboOf, itemOf, modifierOf, pickerOf, slotOf, stepperOf } from '../test-menu-objects';
import { convertModActionsToSelections } from './convert-actions';
import { getSelectionsFromMenuData } from './selections';
import { calculateTotalSteps } from './total-steps';
import { transformMenuObjectToCartItem } from './transform-menu-object';

const burger = itemOf('burger', { options: [stepperOf('cheese'), stepperOf('onions')] });
const fries = itemOf('fries');
const salad = itemOf('salad', { options: [stepperOf('bacon')] });
const meal = comboOf('meal', [slotOf('side', [fries, salad])], { mainItem: burger });
const sizes = pickerOf('sizes', [burger, meal]);

type Options = Parameters<typeof transformMenuObjectToCartItem>[1];

/** The way of an earlier order's line back into the cart. */
function build(data: MenuObject, selectionsEntry?: CartEntry, options?: Options) {
  const {
    modifierSelections = [],
    pickerSelection,
    ...chosen
  } = getSelectionsFromMenuData({
    data,
    selectionsEntry,
  });
  return transformMenuObjectToCartItem(pickerSelection ?? data, {
    ...chosen,
    modifierSelections: convertModActionsToSelections(modifierSelections),
    ...options,
  });
}

const read = ({ _id, quantity, children }: CartEntry): unknown[] => [
  _id,
  quantity,
  ...children.map(read),
];
const entry = (
  type: CartEntry['type'],
  _id: string,
  children: CartEntry[] = [],
  quantity = 1,
): CartEntry => ({ cartId: _id, _id, type, name: _id, quantity, children });
const withModifier = (option: string, modifier: string, quantity = 1) =>
  entry('ItemOption', option, [entry('ItemOptionModifier', modifier, [], quantity)]);

it('makes a line of a product as it comes', () => {
  expect(read(build(burger).mainEntry!)).toEqual(['burger', 1]);
  expect(read(build(meal).mainEntry!)).toEqual([
    'meal',
    1,
    ['burger', 1],
    ['side', 1, ['fries', 1]],
  ]);
  expect(transformMenuObjectToCartItem(sizes)).toEqual({
    upsellEntries: [],
    modifiersInjected: [],
  });
});

it('takes over what was chosen, as far as it is still offered', () => {
  const chosen = entry(
    'Combo',
    'meal',
    [
      entry('Item', 'burger', [withModifier('cheese', 'cheese-2'), withModifier('onions', 'old')]),
      entry('ComboSlot', 'side', [entry('Item', 'salad', [withModifier('bacon', 'bacon-0')])]),
    ],
    12,
  );
  const expected = [
    'meal',
    9,
    ['burger', 1, ['cheese', 1, ['cheese-2', 1]]],
    ['side', 1, ['salad', 1, ['bacon', 1, ['bacon-0', 1]]]],
  ];
  const { mainEntry } = build(meal, chosen, { existingCartId: 'line' });
  expect(read(mainEntry!)).toEqual(expected);
  expect(mainEntry?.cartId).toBe('line');

  const [mainItem, side] = chosen.children;
  const ofUnifiedMenu = { ...chosen, children: [mainItem!, { ...side!, _id: 'meal$side' }] };
  expect(read(build(meal, ofUnifiedMenu).mainEntry!)).toEqual(expected);

  const ofPicker = { ...chosen, pickerSelections: { size: 'meal' } };
  expect(read(build(sizes, ofPicker).mainEntry!)).toEqual(expected);
  const overridden = getSelectionsFromMenuData({
    data: sizes,
    selectionsEntry: ofPicker,
    pickerSelectionOverrides: { size: 'burger' },
  });
  expect(overridden).toMatchObject({ quantity: 9, pickerSelection: { _id: 'burger' } });
  expect(overridden.modifierSelections?.map(({ modifier }) => modifier._key)).toEqual([
    'cheese-1',
    'onions-1',
  ]);
});

it('names the usual thing from a list beside another', () => {
  const dips = [modifierOf('barbecue', { default: true }), modifierOf('mustard')];
  const nuggets = itemOf('nuggets', {
    options: [{ ...stepperOf('dips'), maxAmount: 2, options: dips }],
  });
  const order = (...chosen: CartEntry[]) =>
    read(
      build(nuggets, entry('Item', 'nuggets', [entry('ItemOption', 'dips', chosen)])).mainEntry!,
    );
  const barbecue = entry('ItemOptionModifier', 'barbecue');
  expect(order(barbecue, entry('ItemOptionModifier', 'mustard'))).toEqual([
    'nuggets',
    1,
    ['dips', 1, ['barbecue', 1], ['mustard', 1]],
  ]);
  expect(order({ ...barbecue, quantity: 2 })).toEqual(['nuggets', 1]);
});

it('sells what is beyond the maximum of a slot by itself', () => {
  const two = slotOf('side', [fries, salad], { maxAmount: 2 });
  const comboSlotSelections = {
    side: {
      data: two,
      selections: two.options!.map((option, at) => ({ option: option!, quantity: at + 1 })),
    },
  };
  const { mainEntry, upsellEntries } = build(comboOf('meal', [two]), undefined, {
    comboSlotSelections,
    existingCartId: 'line',
  });
  expect(read(mainEntry!)).toEqual(['meal', 1, ['side', 1, ['fries', 1], ['salad', 1]]]);
  expect(upsellEntries.map(read)).toEqual([['salad', 1]]);
  expect(upsellEntries[0]?.cartId).not.toBe('line');
});

it('tells the till of what comes with an item only where it wants to hear of it', () => {
  const sauce = stepperOf('sauce', { injectDefaultSelection: true });
  const plain = { ...stepperOf('salt'), options: [modifierOf('salt-1', { default: true })] };
  const { modifiersInjected } = build(itemOf('nuggets', { options: [sauce, plain] }));
  expect(modifiersInjected.map(({ modifier }) => modifier._key)).toEqual(['sauce-1']);
});

it('counts the steps of choosing', () => {
  const series = (more: object) => ({ ...meal, uiPattern: 'series', ...more });
  const picker = { ...sizes, uiPattern: 'series' };
  expect(calculateTotalSteps(meal, {})).toBe(0);
  expect(calculateTotalSteps(series({}), {})).toBe(1);
  expect(calculateTotalSteps(series({ mainItem: fries }), {})).toBe(0);
  expect(calculateTotalSteps(picker, { size: 'burger' })).toBe(1);
});
