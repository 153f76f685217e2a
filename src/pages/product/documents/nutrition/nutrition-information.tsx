import { useState } from 'react';

import { getAllergenGroups } from '@/components/product/nutrition/allergen-groups';
import { AllergensDisclaimer } from '@/components/product/nutrition/allergens-disclaimer';
import { ItemPanel, type Nutrient } from '@/components/product/nutrition/item-panel';
import { LegalDisclaimers } from '@/components/product/nutrition/legal-disclaimers';
import { NutritionPage } from '@/components/product/nutrition/nutrition-page';
import { TextWithArrowButton } from '@/components/product/nutrition/text-with-arrow-button';
import { VStack } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import type { MenuItem } from '@/state/menu/documents/menu-data';

import { useProductWizardContext } from '../context';

import { getProductItems } from './product-items';

const NUTRIENTS: readonly Exclude<Nutrient, 'calories' | 'energyKJ'>[] = [
  'fat',
  'saturatedFat',
  'transFat',
  'cholesterol',
  'sodium',
  'salt',
  'carbohydrates',
  'fiber',
  'sugar',
  'proteins',
  'weight',
];

function NutritionOfItem({ item }: { item: MenuItem }) {
  const formatMessage = useFormatMessage();
  const isFrench = useLocale().language === 'fr';
  const { name, image, nutritionWithModifiers: facts, ingredients, allergens } = item;
  return (
    <ItemPanel
      name={name?.locale ?? ''}
      image={image}
      nutrients={[
        ['calories', facts?.calories ?? 0],
        ...NUTRIENTS.flatMap((nutrient) => {
          const value = facts?.[nutrient];
          return value ? [[nutrient, value] as const] : [];
        }),
      ]}
      ingredients={(ingredients ?? []).map((one) => ({
        name: one.name?.locale ?? '',
        ingredients: (isFrench && one.ingredientsFrLocale) || one.ingredients || [],
      }))}
      allergenGroups={getAllergenGroups(allergens, formatMessage)}
    />
  );
}

/** The end of a product's page: what is in it, and what has to be said of it. */
export function NutritionInformation() {
  const formatMessage = useFormatMessage();
  const hasAllergensSentence = useFlag(LaunchDarklyFlag.ENABLE_ALLERGENS_DISCLAIMER);
  const { selectedProduct, userSelections } = useProductWizardContext();
  const [isOpen, setIsOpen] = useState(false);
  const items = getProductItems(selectedProduct, userSelections.comboSlot);
  const { hideCalories = false, hideNutritionLegalDisclaimer = false } =
    'hideCalories' in selectedProduct ? selectedProduct : {};
  return (
    <VStack gap="$2">
      {hideCalories ? null : (
        <TextWithArrowButton
          messageId="nutritionalInformationAndAllergen"
          onPress={() => setIsOpen(true)}
        />
      )}
      {hideNutritionLegalDisclaimer ? null : (
        <Header variant="headerThree" accessibilityLevel={3} mb="$0">
          {formatMessage({ id: 'information' })}
        </Header>
      )}
      {hasAllergensSentence ? <AllergensDisclaimer allergens={items[0]?.allergens} /> : null}
      <LegalDisclaimers hideNutritionLegalDisclaimer={Boolean(hideNutritionLegalDisclaimer)} />
      {isOpen ? (
        <NutritionPage onDismiss={() => setIsOpen(false)}>
          {items.map((item, position) => (
            <NutritionOfItem key={`${item._id}-${position}`} item={item} />
          ))}
        </NutritionPage>
      ) : null}
    </VStack>
  );
}
