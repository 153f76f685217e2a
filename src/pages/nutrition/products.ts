import type {
  AllergensFragment,
  IngredientsItemsFragment,
  NutritionFragment,
} from '@/generated/sanity-graphql';
import type { ImageReference } from '@/remote/build-image-url';
import type { MenuPicker } from '@/state/menu/documents/menu-data';
import { computeSelectedOption, defaultPickerAspect } from '@/state/menu/menu-utils';
import { MenuObjectTypes } from '@/state/menu/menu-object-types';
import { logger } from '@/utils/logger';

type List<T> = readonly (T | null)[] | null;

/** A menu object as the explorer asks for it; its kind says which fields there are. */
export interface ExplorerMenuObject {
  _id?: string;
  _type?: string;
  name?: { locale?: string | null } | null;
  image?: ImageReference | null;
  /** What stands for a section in a list. */
  carouselImage?: ImageReference | null;
  options?: List<object>;
  /** Of a combo. */
  mainItem?: ExplorerMenuObject | null;
  nutritionWithModifiers?: NutritionFragment | null;
  allergens?: AllergensFragment | null;
  ingredients?: List<IngredientsItemsFragment>;
}

export interface ExplorerProduct {
  _id: string;
  name: string;
  image?: ImageReference | null;
  nutritionWithModifiers: NutritionFragment;
  allergens?: AllergensFragment | null;
  ingredients: IngredientsItemsFragment[];
}

export interface Category {
  parentMenuObject: ExplorerMenuObject;
  products: ExplorerProduct[];
}

interface Options {
  /** Then an item without allergens isn't listed: nobody may take it for free of them. */
  enableNutritionExplorerAllergens: boolean;
}

const valuesOf = (record: object | null | undefined) =>
  Object.entries(record ?? {}).flatMap(([name, value]) =>
    name === '__typename' || value === null || value === undefined ? [] : [value as unknown],
  );

function getProductsForItem(
  item: ExplorerMenuObject,
  { enableNutritionExplorerAllergens }: Options,
): ExplorerProduct[] {
  const { _id = '', name, image, nutritionWithModifiers, allergens, ingredients } = item;
  if (!nutritionWithModifiers || !valuesOf(nutritionWithModifiers).some((value) => value !== 0)) {
    logger.warn(`No nutrition info available for Item ${_id}`);
    return [];
  }
  if (enableNutritionExplorerAllergens && valuesOf(allergens).length === 0) {
    logger.warn(`No allergen info available for Item ${_id}`);
    return [];
  }
  return [
    {
      _id,
      name: name?.locale ?? '',
      image,
      nutritionWithModifiers,
      allergens,
      ingredients: ingredients?.filter((one) => one !== null) ?? [],
    },
  ];
}

/** The products that a menu object stands for: those of a section, the usual one of a picker. */
export function getProductsForMenuObject(
  data: ExplorerMenuObject | null | undefined,
  options: Options,
): ExplorerProduct[] {
  switch (data?._type) {
    case MenuObjectTypes.SECTION:
      return (data.options ?? []).flatMap((option) => getProductsForMenuObject(option, options));
    case MenuObjectTypes.PICKER: {
      const picker = data as MenuPicker;
      const chosen = computeSelectedOption(defaultPickerAspect(picker), picker);
      if (chosen) return getProductsForMenuObject(chosen as ExplorerMenuObject, options);
      logger.warn(`Unable to resolve default picker selection for Picker ${data._id}`);
      return [];
    }
    case MenuObjectTypes.COMBO:
      if (data.mainItem) return getProductsForItem(data.mainItem, options);
      logger.warn(`Did not have main item on Combo ${data._id}`);
      return [];
    case MenuObjectTypes.ITEM:
      return getProductsForItem(data, options);
    default:
      return [];
  }
}

interface Menu {
  menu: { options?: List<ExplorerMenuObject> } | null | undefined;
  /** Without one, all of the menu's categories count. */
  categoryWhitelist?: List<{ _id?: string }>;
}

/** The menu's categories, each with its products. */
export function getParsedMenuData({ menu, categoryWhitelist }: Menu, options: Options): Category[] {
  const wanted = new Set(categoryWhitelist?.map((category) => category?._id));
  return (menu?.options ?? [])
    .filter((option) => option !== null)
    .filter(({ _id }) => wanted.size === 0 || wanted.has(_id))
    .map((parentMenuObject) => ({
      parentMenuObject,
      products: getProductsForMenuObject(parentMenuObject, options),
    }));
}
