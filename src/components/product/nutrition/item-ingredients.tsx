import { VStack } from '@/ruv/components/box';
import { Span, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { TableHeader } from './table-header';

export interface Ingredient {
  name: string;
  /** What it is made of in turn. */
  ingredients?: readonly string[];
}

function IngredientLine({ name, ingredients = [] }: Ingredient) {
  const parts = ingredients.filter(Boolean);
  const isNameAlone = parts.length === 0 || (parts.length === 1 && parts[0] === name);
  return (
    <Text variant="copyTwo" bold>
      {`• ${name}`}
      {isNameAlone ? null : (
        <>
          {': '}
          <Span fontWeight="normal" textTransform="capitalize">
            {parts.join(', ')}
          </Span>
        </>
      )}
    </Text>
  );
}

/** What is in a product, what is simple first. */
export function ItemIngredients({ ingredients }: { ingredients: readonly Ingredient[] }) {
  const formatMessage = useFormatMessage();
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_FEATURE_ITEM_NUTRITION_INGREDIENTS);
  if (!isEnabled || ingredients.length === 0) return null;
  const countParts = (ingredient: Ingredient) => ingredient.ingredients?.length ?? 0;
  return (
    <VStack maxWidth="900px" gap="$1">
      <TableHeader
        title={formatMessage({ id: 'additionalInfoIngredients' })}
        testID="nutrition-ingredients-header"
      />
      {ingredients
        .toSorted((one, other) => countParts(one) - countParts(other))
        .map((ingredient, position) => (
          <IngredientLine key={position} {...ingredient} />
        ))}
    </VStack>
  );
}
