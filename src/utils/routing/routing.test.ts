import { renderHook } from '@testing-library/react-native';
import { useLocalSearchParams } from 'expo-router';

import { isItemPickerOrComboRoute, isOfferItemRoute, isSectionRoute } from './route-predicates';
import { stringToBool } from './string-to-bool';
import { useRoute } from './use-route';

const UUID = '0A1b2c3d-0000-4000-8000-00000000000F';

it.each([
  [isSectionRoute, '/menu/section/', true],
  [isSectionRoute, '/menu/section', false],
  [isItemPickerOrComboRoute, '/menu/combo/1', true],
  [isItemPickerOrComboRoute, '/menu/item', false],
  [isOfferItemRoute, `/offers/${UUID}/more`, true],
  [isOfferItemRoute, `/offers/group/${UUID}`, false],
])('%p of %s is %s', (predicate, path, expected) => {
  expect(predicate(path)).toBe(expected);
});

it.each([
  ['TRUE', true],
  [true, true],
  ['yes', false],
  [undefined, false],
  [['true', 'true'], false],
])('reads the parameter %p as %s', (value, expected) => {
  expect(stringToBool(value)).toBe(expected);
});

it('gives a screen a text also where a link names a parameter twice', () => {
  jest.mocked(useLocalSearchParams).mockReturnValue({ offerEngineId: ['fries', 'shake'], a: '1' });
  const { result } = renderHook(() => useRoute());
  expect(result.current.params).toEqual({ offerEngineId: 'fries,shake', a: '1' });
});
