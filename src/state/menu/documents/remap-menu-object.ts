import type {
  GetComboPlusQuery,
  GetItemPlusQuery,
  GetPickerPlusQuery,
} from '@/generated/sanity-graphql';

import { isCombo, isItem, isPicker } from '../menu-object-types';
import { fixTypes } from './fix-types';
import type { MenuCombo, MenuItem, MenuObject, MenuProduct } from './menu-data';
import { makeItemOptionModifier } from './modifiers';
import type { GetVariantContentOptions } from './variant-content';

type Maybe<T> = T | null | undefined;

/** A product as this guest's variant of the menu shows it, with whole modifiers. */
export function remapMenuObject({
  menuObject,
  getVariantContentOptions,
}: {
  menuObject: Maybe<MenuObject>;
  getVariantContentOptions: GetVariantContentOptions;
}): MenuObject | null {
  const remapItem = (item: MenuItem): MenuItem => ({
    ...item,
    ...getVariantContentOptions(item),
    options: item.options?.map(
      (option) =>
        option && {
          ...option,
          options: (option.options ?? []).map(
            (modifier) =>
              modifier && { ...modifier, ...makeItemOptionModifier({ ...modifier, quantity: 1 }) },
          ),
        },
    ),
  });
  const remapCombo = (combo: MenuCombo): MenuCombo => ({
    ...combo,
    ...getVariantContentOptions(combo),
    mainItem: combo.mainItem ? remapItem(combo.mainItem) : null,
    options: combo.options?.map(
      (slot) =>
        slot && {
          ...slot,
          options: slot.options?.map(
            (choice) => choice && { ...choice, option: choice.option && remapItem(choice.option) },
          ),
        },
    ),
  });
  const remapProduct = (product: Maybe<MenuProduct>): MenuProduct | null => {
    if (!product) return null;
    if (isItem(product)) return remapItem(product);
    return isCombo(product) ? remapCombo(product) : null;
  };

  if (!menuObject || !isPicker(menuObject)) return remapProduct(menuObject);
  return {
    ...menuObject,
    ...getVariantContentOptions(menuObject),
    options: menuObject.options?.map(
      (choice) => choice && { ...choice, option: remapProduct(choice.option) },
    ),
  };
}

/** The product in an answer of the content service; nothing when there is none. */
export function getValidDataFromQuery(
  result: Maybe<GetItemPlusQuery | GetComboPlusQuery | GetPickerPlusQuery>,
  getVariantContentOptions: GetVariantContentOptions,
): MenuObject | null {
  const { Picker, Combo, Item } = (result ?? {}) as GetPickerPlusQuery &
    GetComboPlusQuery &
    GetItemPlusQuery;
  const received: Maybe<MenuObject> = Picker ?? Combo ?? Item;
  return received
    ? remapMenuObject({ menuObject: fixTypes(received), getVariantContentOptions })
    : null;
}
