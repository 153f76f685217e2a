import { isCombo, isItem, isPicker, isSection, MenuObjectTypes } from '../menu-object-types';
import type { MenuData, MenuItem } from './menu-data';

const withKind = <T extends object>(
  { type: _type, ...rest }: T & { type?: string },
  kind: string,
) => ({ ...rest, _type: kind }) as Omit<T, 'type'> & { _type: string };

const fixItem = <T extends MenuItem>(item: T): T => ({
  ...item,
  options: item.options?.map(
    (option) =>
      option && {
        ...withKind(option, MenuObjectTypes.ITEM_OPTION),
        options: option.options?.map(
          (modifier) => modifier && withKind(modifier, MenuObjectTypes.ITEM_OPTION_MODIFIER),
        ),
      },
  ),
});

/**
 * Options and modifiers come with their kind under `type`: here it moves to `_type`, where all other
 * records have it. The query's cache hands out the same records again, so these stay as they are.
 */
export function fixTypes<T extends MenuData>(data: T): T;
export function fixTypes(data: MenuData): MenuData {
  if (isItem(data)) return fixItem(data);
  if (isPicker(data)) {
    return {
      ...data,
      options: data.options?.map(
        (choice) =>
          choice && {
            ...withKind(choice, MenuObjectTypes.PICKER_OPTION),
            option: choice.option && fixTypes(choice.option),
          },
      ),
    };
  }
  if (isCombo(data)) {
    return {
      ...data,
      mainItem: data.mainItem && fixItem(data.mainItem),
      options: data.options?.map(
        (slot) =>
          slot && {
            ...slot,
            options: slot.options?.map(
              (choice) => choice && { ...choice, option: choice.option && fixItem(choice.option) },
            ),
          },
      ),
    };
  }
  if (isSection(data)) {
    return { ...data, options: (data.options ?? []).map((option) => option && fixTypes(option)) };
  }
  return data;
}
