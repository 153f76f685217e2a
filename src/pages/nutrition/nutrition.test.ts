import { logger } from '@/utils/logger';

import { filterData, getFilter, getFilterGroup } from './filters';
import { getParsedMenuData, type ExplorerMenuObject } from './products';

const item = (
  _id: string,
  calories: number | null,
  allergens: object | null = { milk: 0 },
): ExplorerMenuObject => ({
  _id,
  _type: 'item',
  name: { locale: _id },
  nutritionWithModifiers: { __typename: 'Nutrition', calories, fat: 0 },
  allergens: allergens && { __typename: 'OpAllergen', ...allergens },
});
const section = (_id: string, options: (object | null)[]) => ({ _id, _type: 'section', options });

const cola = item('cola', 200);
const small = { pickerAspect: { _id: 'size' }, pickerAspectValueIdentifier: 'small' };
const menu = {
  options: [
    section('burgers', [
      section('beef', [item('classic', 660, { milk: 3 }), item('plain', 0), { _type: undefined }]),
      { _id: 'meal', _type: 'combo', mainItem: item('classic', 660, { milk: 3 }) },
      { _id: 'no-main', _type: 'combo' },
    ]),
    section('drinks', [
      {
        _id: 'colas',
        _type: 'picker',
        pickerDefaults: [small],
        options: [{ pickerItemMappings: [small], option: cola }],
      },
      { _id: 'empty', _type: 'picker', options: [] },
      cola,
      item('water', 1, { milk: null }),
    ]),
  ],
};

const list = (categories: ReturnType<typeof filterData>) =>
  categories.map(({ parentMenuObject, products }) =>
    [parentMenuObject._id, ...products.map(({ _id }) => _id)].join(' '),
  );
const options = { enableNutritionExplorerAllergens: false };

it('lists each product once in its category, and says in the log what is left out', () => {
  const warn = jest.spyOn(logger, 'warn').mockImplementation();
  expect(list(filterData(getParsedMenuData({ menu }, options), []))).toEqual([
    'burgers classic',
    'drinks cola water',
  ]);
  expect(warn.mock.calls.flat()).toEqual([
    'No nutrition info available for Item plain',
    'Did not have main item on Combo no-main',
    'Unable to resolve default picker selection for Picker empty',
  ]);
  const withAllergens = { enableNutritionExplorerAllergens: true };
  const categoryWhitelist = [{ _id: 'drinks' }, { _id: 'gone' }];
  expect(
    list(filterData(getParsedMenuData({ menu, categoryWhitelist }, withAllergens), [])),
  ).toEqual(['drinks cola']);
  warn.mockRestore();
});

const below = { _type: 'conditionNutrition', nutritionIdentifier: 'calories' };
const milk = { _type: 'conditionAllergen', allergenIdentifier: 'milk', comparisonValue: 0 };

it.each([
  ['no condition', [], ['burgers classic', 'drinks cola water']],
  [
    'few calories',
    [{ ...below, comparisonOperator: 'lessThan', comparisonValue: 200 }],
    ['burgers', 'drinks water'],
  ],
  ['no milk', [{ ...milk, comparisonOperator: 'equalTo' }], ['burgers', 'drinks cola']],
  ['an operator that is missing', [milk], ['burgers', 'drinks']],
  [
    'both a category and an item',
    [
      { _type: 'conditionParentCategory', parentCategory: { _id: 'drinks' } },
      { _type: 'conditionItemOneOf', items: [{ _id: 'classic' }, { _id: 'cola' }] },
    ],
    ['burgers', 'drinks cola'],
  ],
  ['no items', [{ _type: 'conditionItemOneOf', items: null }], ['burgers', 'drinks']],
  ['a kind that came later', [{ _type: 'conditionPrice' }], ['burgers', 'drinks']],
])('a filter for %s', (_name, conditions, expected) => {
  const warn = jest.spyOn(logger, 'warn').mockImplementation();
  const data = getParsedMenuData({ menu }, options);
  expect(list(filterData(data, [getFilter({ conditions })]))).toEqual(expected);
  warn.mockRestore();
});

it('knows a filter by its words', () => {
  const description = { locale: 'No milk' };
  const group = getFilterGroup({
    _type: 'filterGroup',
    filters: [{ _type: 'filter', description }],
  });
  expect(group.filters[0]?._id).toBe('filter-No milk');
});
