import { renderHookInApp } from '../../../../tools/jest/render-in-app';
import { comboOf, itemOf, pickerOf, slotOf, stepperOf } from '../documents/test-menu-objects';
import {
  formatCalorieRange,
  getCaloriesRange,
  getFormattedCalorieDefault,
  getItemCalories,
} from './calories';
import { useFormatCalories } from './format-calories';
import {
  buildCalorieMapForPickerPossibilities,
  formattedCalorieMapForPickerAspectCalorieMap,
  reducePickerCalorieMapToRanges,
} from './picker-calories';
import { getUnitForNutrient } from './units';

const itemWith = (calories: number, id = `item-${calories}`) =>
  itemOf(id, { nutritionWithModifiers: { calories }, options: [stepperOf('cheese')] });

it('words calories as each language does', () => {
  const { result, changeApp } = renderHookInApp(useFormatCalories);
  expect([1234.9, 0, 1_234_567, NaN, null].map((value) => result.current(value))).toEqual([
    '1,234 Cal',
    '0 Cal',
    '1,234,567 Cal',
    '',
    '',
  ]);
  expect(result.current(250, 'none')).toBe('250');
  changeApp({ locale: 'en-CA' });
  expect(result.current(1234)).toBe('1,234 Cals');
  changeApp({ locale: 'fr-CA' });
  expect(result.current(1234)).toBe('1 234 cal');
});

it.each([
  [{ min: 250, max: 250 }, '250c'],
  [{ min: 250, max: 0 }, '250c'],
  [{ min: 250, max: 540 }, '250 - 540c'],
  [{ min: 250, max: 540, length: 2 }, '250/540c'],
  [{ min: Infinity, max: 540 }, ''],
])('words the range %j', (range, expected) => {
  const formatFn = (value?: number | null, unit?: string) =>
    `${value}${unit === 'none' ? '' : 'c'}`;
  expect(formatCalorieRange({ ...range, formatFn })).toBe(expected);
});

it('adds up what can be in a meal', () => {
  const free = (calories: number) => ({
    _key: `${calories}`,
    minAmount: 0,
    option: itemWith(calories),
  });
  const slot = slotOf('side', [free(300), free(100)], { minAmount: 1, maxAmount: 2 });
  const hidden = slotOf('dip', [itemWith(20)], { uiPattern: 'hidden' });
  const meal = comboOf('meal', [slot, hidden], { mainItem: itemWith(500) });
  expect(getCaloriesRange(meal)).toEqual({ min: 500 + 100 + 20, max: 500 + 600 + 20, length: 2 });
  expect(getItemCalories(meal)).toBe(520);
});

it.each([
  ['the usual side, wherever it is listed', [0, 1], 900],
  ['the first one where none is the usual', [0, 0], 800],
])('counts in a meal %s', (_name, amounts, calories) => {
  const sides = amounts.map((defaultAmount, at) => ({
    _key: `${at}`,
    minAmount: 0,
    defaultAmount,
    option: itemWith(300 + at * 100),
  }));
  const meal = comboOf('meal', [slotOf('side', sides)], { mainItem: itemWith(500) });
  expect(getItemCalories(meal)).toBe(calories);
});

it('shows beside each choice of a picker what it leads to', () => {
  const picker = pickerOf('sizes', [itemWith(300), itemWith(500)]);
  const format = (value?: number | null) => String(value);
  const ranges = reducePickerCalorieMapToRanges(buildCalorieMapForPickerPossibilities(picker));
  expect(formattedCalorieMapForPickerAspectCalorieMap(ranges, format)).toEqual({
    'item-300': '300',
    'item-500': '500',
  });
  expect(getFormattedCalorieDefault(picker, format)).toBe('300');
  expect(getCaloriesRange(picker)).toEqual({ min: 300, max: 500, length: Infinity });
});

it('knows the unit of a nutrient however it is written', () => {
  expect(
    ['calories', 'saturatedFat', 'Saturated Fat', 'sodium', 'luck'].map(getUnitForNutrient),
  ).toEqual(['Cal', 'g', 'g', 'mg', undefined]);
});
