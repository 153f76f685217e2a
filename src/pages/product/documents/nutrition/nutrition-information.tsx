import { useState } from 'react';

import { getAllergenGroups } from '@/components/product/nutrition/allergen-groups';
import { AllergensDisclaimer } from '@/components/product/nutrition/allergens-disclaimer';
import { LegalDisclaimers } from '@/components/product/nutrition/legal-disclaimers';
import { Nutrition } from '@/components/product/nutrition/nutrition';
import { TextWithArrowButton } from '@/components/product/nutrition/text-with-arrow-button';
import { VStack } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { useProductWizardContext } from '../context';

import { getProductItems } from './product-items';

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
        <Nutrition
          nutritionFacts={items.map((item) => ({
            itemName: item.name?.locale ?? '',
            itemImage: item.image,
            facts: item.nutritionWithModifiers ?? {},
            allergenGroups: getAllergenGroups(item.allergens, formatMessage),
            ingredients: item.ingredients,
          }))}
          onDismiss={() => setIsOpen(false)}
        />
      ) : null}
    </VStack>
  );
}
