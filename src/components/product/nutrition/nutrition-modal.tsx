import { ProductTypeDto } from '@/generated/graphql-gateway/enums';
import { isDummyItem } from '@/state/cart/minimal/menu-selections';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { mapImageResourceToSanityImage } from '@/state/menu/unified/images';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import {
  getEnglishName,
  getKeysWithoutTypename,
  isItem,
  type IngredientDto,
  type MenuEntryDto,
  type NutritionDto,
} from '@/state/menu/unified/menu-entry';
import type { SlotsSelections } from '@/state/menu/unified/slot-selections';

import { getAllergenGroups } from './allergen-groups';
import type { Ingredient } from './item-ingredients';
import { ItemPanel, type Nutrient } from './item-panel';
import { NutritionPage } from './nutrition-page';

/** Calories are said of all food, also when there are none; of nutrients only what is there. */
function getNutrients(nutrition: NutritionDto | null | undefined, isFood: boolean) {
  const nutrients = nutrition?.nutrients ?? {};
  const rows = getKeysWithoutTypename(nutrients).flatMap((nutrient) => {
    const value = nutrients[nutrient];
    return value ? [[nutrient, value] as const] : [];
  });
  const calories: readonly [Nutrient, number] = ['calories', nutrition?.calories?.def ?? 0];
  return isFood ? [calories, ...rows] : rows;
}

const getIngredients = (
  { ingredients }: MenuEntryDto,
  known: readonly IngredientDto[],
  language: 'en' | 'fr',
): Ingredient[] =>
  (ingredients ?? []).flatMap(({ entryId }) => {
    const ingredient = known.find(({ id }) => id === entryId);
    if (!ingredient) return [];
    const { name, components } = ingredient;
    const parts = components?.[language] ?? components?.en;
    return { name: name?.[language] ?? name?.en ?? '', ingredients: parts ? [parts] : [] };
  });

function ItemNutritionInformation({ item }: { item: MenuEntryDto }) {
  const formatMessage = useFormatMessage();
  const { language } = useLocale();
  const { ingredients = [] } = useUnifiedMenuContext();
  const { name, image, nutrition, productType } = item;
  const isFood = productType?.[0] !== ProductTypeDto.NON_FOOD;
  return (
    <ItemPanel
      name={name?.locale ?? ''}
      image={image?.resource ? mapImageResourceToSanityImage(image.resource) : undefined}
      hasServings={isFood}
      nutrients={getNutrients(nutrition, isFood)}
      ingredients={getIngredients(item, ingredients, language === 'fr' ? 'fr' : 'en')}
      allergenGroups={getAllergenGroups(nutrition?.allergens, formatMessage)}
    />
  );
}

/** What the product consists of: the items in the slots of a meal. */
function getItems(
  menu: IndexedMenu,
  product: MenuEntryDto,
  slotsSelections: SlotsSelections,
): MenuEntryDto[] {
  if (isItem(product)) return [product];
  return (product.options?.entries ?? []).flatMap(({ entryId: slotId }) => {
    const item = menu.find(slotsSelections[slotId]?.itemId);
    return item && !isDummyItem(getEnglishName(item)) ? item : [];
  });
}

interface Props {
  selectedProduct: MenuEntryDto;
  /** With the usual item in each slot that the guest left alone. */
  slotsSelections: SlotsSelections;
  onDismiss: () => void;
}

/** What is in the product as the guest has put it together, item by item. */
export function NutritionModal({ selectedProduct, slotsSelections, onDismiss }: Props) {
  const { indexedMenu } = useUnifiedMenuContext();
  return (
    <NutritionPage onDismiss={onDismiss}>
      {getItems(indexedMenu, selectedProduct, slotsSelections).map((item, position) => (
        <ItemNutritionInformation key={`${item.id}-${position}`} item={item} />
      ))}
    </NutritionPage>
  );
}
