import { useState } from 'react';

import { getAllergenGroups } from '@/components/product/nutrition/allergen-groups';
import { Allergens } from '@/components/product/nutrition/allergens';
import { Card } from '@/components/product/nutrition/card';
import { Nutrition } from '@/components/product/nutrition/nutrition';
import { VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useFormatCalories } from '@/state/menu/calories/format-calories';

import type { ExplorerProduct } from './products';

/** A product with its calories and allergens; the rest opens over the page. */
export function ProductCard({ product }: { product: ExplorerProduct }) {
  const { name, image, nutritionWithModifiers, allergens, ingredients } = product;
  const formatMessage = useFormatMessage();
  const formatCalories = useFormatCalories();
  const hasAllergens = useFlag(LaunchDarklyFlag.ENABLE_NUTRITION_EXPLORER_ALLERGENS);
  const [isOpen, setIsOpen] = useState(false);
  const calories = formatCalories(nutritionWithModifiers.calories);
  const allergenGroups = hasAllergens ? getAllergenGroups(allergens, formatMessage) : [];
  return (
    <>
      <Card image={image} onPress={() => setIsOpen(true)}>
        <VStack p="$4" gap="$1">
          <Header variant="headerThree" accessibilityLevel={3} numberOfLines={3} mb="$0">
            {name}
          </Header>
          {calories ? <Text variant="copyTwo">{calories}</Text> : null}
          <Allergens allergenGroups={allergenGroups} />
        </VStack>
      </Card>
      {isOpen ? (
        <Nutrition
          nutritionFacts={[
            {
              itemName: name,
              itemImage: image,
              facts: nutritionWithModifiers,
              allergenGroups,
              ingredients,
            },
          ]}
          onDismiss={() => setIsOpen(false)}
        />
      ) : null}
    </>
  );
}
