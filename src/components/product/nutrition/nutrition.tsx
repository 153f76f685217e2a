import type { IngredientsItemsFragment, NutritionFragment } from '@/generated/sanity-graphql';
import type { ImageReference } from '@/remote/build-image-url';
import { useLocale } from '@/state/intl';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { isDummyItem } from '@/state/cart/minimal/menu-selections';

import type { AllergenGroup } from './allergen-groups';
import type { Ingredient } from './item-ingredients';
import { ItemPanel } from './item-panel';
import { NutritionPage } from './nutrition-page';

const NUTRIENTS = [
  'calories',
  'carbohydrates',
  'cholesterol',
  'fat',
  'fiber',
  'proteins',
  'saturatedFat',
  'sodium',
  'sugar',
  'transFat',
  'weight',
] as const;

export interface NutritionFactsEntry {
  itemName: string;
  itemImage?: ImageReference | null;
  facts: Partial<NutritionFragment>;
  allergenGroups?: readonly AllergenGroup[];
  ingredients?: readonly IngredientsItemsFragment[] | null;
}

export function getIngredients(
  { name, ingredients, ingredientsFrLocale }: IngredientsItemsFragment,
  language: string,
): Ingredient {
  const ownLanguage = language === 'fr' ? ingredientsFrLocale : null;
  return { name: name?.locale ?? '', ingredients: ownLanguage ?? ingredients ?? [] };
}

function ItemNutrition({
  itemName,
  itemImage,
  facts,
  allergenGroups = [],
  ingredients,
}: NutritionFactsEntry) {
  const { language } = useLocale();
  const hidden = useFlag(LaunchDarklyFlag.HIDE_ITEMS_FROM_NUTRITION_INFO);
  const shown = NUTRIENTS.filter(
    (nutrient) => !hidden?.[nutrient] && !(nutrient === 'weight' && !facts.weight),
  );
  return (
    <ItemPanel
      name={itemName}
      image={itemImage}
      nutrients={shown.map((nutrient) => [nutrient, facts[nutrient] ?? 0] as const)}
      ingredients={(ingredients ?? []).map((ingredient) => getIngredients(ingredient, language))}
      allergenGroups={allergenGroups}
    />
  );
}

interface Props {
  /** One entry for each item of the product. */
  nutritionFacts: readonly NutritionFactsEntry[];
  onDismiss: () => void;
}

/** What is in a product of the content-fetched menu. */
export const Nutrition = ({ nutritionFacts, onDismiss }: Props) => (
  <NutritionPage onDismiss={onDismiss}>
    {nutritionFacts
      .filter(({ itemName }) => !isDummyItem(itemName))
      .map((entry, position) => (
        // A meal can have the same drink twice.
        <ItemNutrition key={`${entry.itemName}-${position}`} {...entry} />
      ))}
  </NutritionPage>
);
