import { isPicker } from '../menu-object-types';
import type { MenuObject, MenuPicker, MenuPickerOption, MenuProduct } from './menu-data';

/** By the picker aspect's `_id`: the identifier of what is chosen in it, such as a size. */
export type PickerSelections = Record<string, string>;

const getOptions = ({ options }: Pick<MenuPicker, 'options'>): MenuPickerOption[] =>
  options?.filter((option) => option !== null) ?? [];

const toSelections = (
  mappings: MenuPickerOption['pickerItemMappings'] | MenuPicker['pickerDefaults'],
): PickerSelections =>
  Object.fromEntries(
    (mappings ?? []).flatMap(({ pickerAspect, pickerAspectValueIdentifier }) =>
      pickerAspect && pickerAspectValueIdentifier
        ? [[pickerAspect._id, pickerAspectValueIdentifier]]
        : [],
    ),
  );

const isReached = ({ pickerItemMappings }: MenuPickerOption, selections: PickerSelections) =>
  (pickerItemMappings ?? []).every(
    ({ pickerAspect, pickerAspectValueIdentifier }) =>
      selections[pickerAspect?._id ?? ''] === pickerAspectValueIdentifier,
  );

/** The product that the choices lead to. An item or a meal leads to itself. */
export function computeSelectedOption(
  pickerSelections: PickerSelections,
  menuObject: MenuObject | null | undefined,
): MenuProduct | undefined {
  if (!menuObject) return undefined;
  if (!isPicker(menuObject)) return menuObject as MenuProduct;
  const option = getOptions(menuObject).find((one) => isReached(one, pickerSelections));
  return option?.option ?? undefined;
}

/** The choices that a picker opens with; those of its first product if what editors set is gone. */
export function defaultPickerAspect(
  picker: Pick<MenuPicker, 'options' | 'pickerDefaults'>,
): PickerSelections {
  const options = getOptions(picker).filter(({ option }) => option);
  const set = toSelections(picker.pickerDefaults);
  if (options.some((option) => isReached(option, set))) return set;
  const usual = options.find((option) => option.default) ?? options[0];
  return toSelections(usual?.pickerItemMappings);
}

export const getDefaultPickerSelection = (picker: MenuPicker): MenuProduct | undefined =>
  computeSelectedOption(defaultPickerAspect(picker), picker);

/** Whether a value still leads to a product, after what was chosen in the aspects before. */
export const pickerAspectOptHasResolution = (
  identifier: string,
  earlierIdentifiers: readonly string[],
  options: MenuPicker['options'],
): boolean =>
  getOptions({ options }).some(({ pickerItemMappings, option }) => {
    const leading = pickerItemMappings?.map((mapping) => mapping.pickerAspectValueIdentifier);
    return (
      Boolean(option) && [...earlierIdentifiers, identifier].every((one) => leading?.includes(one))
    );
  });
