import type { CalorieBounds } from '@/state/menu/calories/calories';
import {
  getCaloriesRange,
  isPicker,
  pickerAspectOptHasResolution,
  updateMinMax,
  zeroCals,
} from '@/state/menu/menu-utils';
import type {
  MenuObject,
  MenuPicker,
  MenuPickerOption,
  MenuProduct,
} from '@/state/menu/documents/menu-data';
import type { PickerSelections } from '@/state/menu/documents/pickers';
import type { MenuPricing } from '@/state/menu/pricing/context';

/** What a picker asks, such as the size, and what leads to a product. */
export type PickerAspect = NonNullable<NonNullable<MenuPicker['pickerAspects']>[number]>;

type ReachingOption = MenuPickerOption & { option: MenuProduct };

export const asPicker = (menuObject: MenuObject): MenuPicker | undefined =>
  isPicker(menuObject) ? (menuObject as MenuPicker) : undefined;

export const getAspects = (picker: MenuPicker | undefined): PickerAspect[] =>
  picker?.pickerAspects?.filter((aspect) => aspect !== null) ?? [];

const getOptions = ({ options }: MenuPicker): ReachingOption[] =>
  (options ?? []).filter((option): option is ReachingOption => Boolean(option?.option));

const getValue = ({ pickerItemMappings }: MenuPickerOption, aspectId: string) =>
  pickerItemMappings?.find(({ pickerAspect }) => pickerAspect?._id === aspectId)
    ?.pickerAspectValueIdentifier ?? undefined;

const isReachedBy =
  (selections: PickerSelections) =>
  (option: MenuPickerOption): boolean =>
    Object.entries(selections).every(([id, identifier]) => getValue(option, id) === identifier);

/** What was chosen in the aspects that come before one. */
function getEarlier(picker: MenuPicker, selections: PickerSelections, aspectId: string) {
  const aspects = getAspects(picker);
  const at = aspects.findIndex(({ _id }) => _id === aspectId);
  return Object.fromEntries(
    aspects.slice(0, at).flatMap(({ _id }) => (selections[_id] ? [[_id, selections[_id]]] : [])),
  );
}

/** The aspects with what can still be chosen in each after those before it. */
export const getFilteredPickerAspects = (
  picker: MenuPicker | undefined,
  selections: PickerSelections,
): PickerAspect[] =>
  getAspects(picker).map((aspect) => {
    const earlier = Object.values(getEarlier(picker!, selections, aspect._id));
    const pickerAspectOptions = aspect.pickerAspectOptions?.filter(({ identifier }) =>
      pickerAspectOptHasResolution(identifier ?? '', earlier, picker!.options),
    );
    return { ...aspect, pickerAspectOptions };
  });

/** Another value in one aspect. Those after it keep theirs as far as they still lead to a product. */
export function changeAspect(
  picker: MenuPicker,
  selections: PickerSelections,
  aspectId: string,
  identifier: string,
): PickerSelections {
  const fixed = { ...getEarlier(picker, selections, aspectId), [aspectId]: identifier };
  let reached = getOptions(picker).filter(isReachedBy(fixed));
  for (const { _id } of getAspects(picker)) {
    const kept = reached.filter((option) => getValue(option, _id) === selections[_id]);
    if (!(_id in fixed) && kept.length > 0) reached = kept;
  }
  const [option] = reached;
  if (!option) return selections;
  return Object.fromEntries(
    getAspects(picker).flatMap(({ _id }) => {
      const value = getValue(option, _id);
      return value ? [[_id, value]] : [];
    }),
  );
}

/** The product that stands for a value: with all else as it is chosen, or the first that has it. */
export function findMatchingPickerOption(
  picker: MenuPicker,
  selections: PickerSelections,
  aspectId: string,
  identifier: string,
): ReachingOption | undefined {
  const options = getOptions(picker);
  return (
    options.find(isReachedBy({ ...selections, [aspectId]: identifier })) ??
    options.find(isReachedBy({ [aspectId]: identifier }))
  );
}

/** All that a value can lead to. */
export const getReachableProducts = (
  picker: MenuPicker,
  aspectId: string,
  identifier: string,
): MenuProduct[] =>
  getOptions(picker)
    .filter(isReachedBy({ [aspectId]: identifier }))
    .map(({ option }) => option);

type GetPrice = MenuPricing['pricingFunction'];

function findLowestPrice(
  picker: MenuPicker,
  selections: PickerSelections,
  pricingFunction: GetPrice,
): number {
  const prices = getOptions(picker)
    .filter(isReachedBy(selections))
    .map(({ option }) => pricingFunction({ item: option }));
  return prices.length > 0 ? Math.min(...prices) : 0;
}

/** What the first aspect's value costs at least. */
export const findCheapestPickerOption = (
  picker: MenuPicker,
  aspectId: string,
  identifier: string,
  pricingFunction: GetPrice,
): number => findLowestPrice(picker, { [aspectId]: identifier }, pricingFunction);

/** What a value of a later aspect costs more than the cheapest product beside it. */
export function getPickerOptionPriceFromSelections(
  picker: MenuPicker,
  selections: PickerSelections,
  aspectId: string,
  identifier: string,
  pricingFunction: GetPrice,
): number {
  const match = findMatchingPickerOption(picker, selections, aspectId, identifier);
  if (!match) return 0;
  const baseline = findLowestPrice(
    picker,
    getEarlier(picker, selections, aspectId),
    pricingFunction,
  );
  return Math.max(0, pricingFunction({ item: match.option }) - baseline);
}

/** From the lightest to the richest product that a value still leads to. */
export const getAspectCalories = (
  picker: MenuPicker,
  selections: PickerSelections,
  aspectId: string,
  identifier: string,
): CalorieBounds =>
  getOptions(picker)
    .filter(isReachedBy({ ...getEarlier(picker, selections, aspectId), [aspectId]: identifier }))
    .map(({ option }) => getCaloriesRange(option))
    .reduce(updateMinMax, zeroCals);
