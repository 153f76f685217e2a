import type { MenuPicker, MenuPickerOption } from '../documents/menu-data';
import { isItem } from '../menu-object-types';
import {
  formatCalorieRange,
  getCaloriesRange,
  updateMinMax,
  zeroCals,
  type CalorieRange,
} from './calories';
import type { FormatCalories } from './format-calories';

/** What can still be reached after each choice, a level for each aspect. */
export interface PickerCalorieMap {
  [aspectOptionIdentifier: string]: PickerCalorieNode;
}
export type PickerCalorieNode = PickerCalorieMap | CalorieRange;

const isRange = (node: PickerCalorieNode): node is CalorieRange => typeof node.length === 'number';

const fold = (ranges: readonly CalorieRange[]): CalorieRange => ({
  ...ranges.reduce(updateMinMax, zeroCals),
  length: ranges.reduce((sum, { length }) => sum + length, 0),
});

function getProductRange({ option }: MenuPickerOption): CalorieRange {
  const range = getCaloriesRange(option);
  return option && isItem(option) ? { ...range, length: 1 } : range;
}

const isReachedBy = ({ pickerItemMappings }: MenuPickerOption, identifier: string): boolean =>
  Boolean(
    pickerItemMappings?.some((mapping) => mapping.pickerAspectValueIdentifier === identifier),
  );

export function buildCalorieMapForPickerPossibilities(
  picker: Pick<MenuPicker, 'pickerAspects' | 'options'>,
): PickerCalorieMap | undefined {
  const aspects = picker.pickerAspects?.filter((aspect) => aspect !== null) ?? [];
  const options = picker.options?.filter((option) => option !== null) ?? [];

  const build = (level: number, remaining: readonly MenuPickerOption[]): PickerCalorieNode => {
    const aspect = aspects[level];
    if (!aspect) return fold(remaining.map(getProductRange));
    const map: PickerCalorieMap = {};
    for (const { identifier } of aspect.pickerAspectOptions ?? []) {
      const reached = identifier ? remaining.filter((one) => isReachedBy(one, identifier)) : [];
      if (identifier && reached.length > 0) map[identifier] = build(level + 1, reached);
    }
    return map;
  };
  return aspects.length > 0 && options.length > 0
    ? (build(0, options) as PickerCalorieMap)
    : undefined;
}

export const minMaxCaloriesForPickerAspectCalorieMap = (node: PickerCalorieNode): CalorieRange =>
  isRange(node) ? node : fold(Object.values(node).map(minMaxCaloriesForPickerAspectCalorieMap));

const mapValues = <T, Result>(record: Record<string, T>, map: (value: T) => Result) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, map(value)]));

/** What is behind each option of the first aspect. */
export const reducePickerCalorieMapToRanges = (
  map: PickerCalorieMap | undefined,
): Record<string, CalorieRange> | undefined =>
  map && mapValues(map, minMaxCaloriesForPickerAspectCalorieMap);

export const formattedCalorieMapForPickerAspectCalorieMap = (
  ranges: Record<string, CalorieRange> | undefined,
  formatFn: FormatCalories,
): Record<string, string> | undefined =>
  ranges &&
  mapValues(ranges, ({ min, max }) =>
    formatCalorieRange({ min, max, length: min === max ? 1 : Infinity, formatFn }),
  );
