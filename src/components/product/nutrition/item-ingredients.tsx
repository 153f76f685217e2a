import { Picture } from '@/components/picture';
import { HStack, VStack } from '@/ruv/components/box';
import { Span, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { TableHeader } from './table-header';

export interface Ingredient {
  name: string;
  /** What it is made of in turn. */
  ingredients?: readonly string[];
  /** The id of its picture in the content service. */
  image?: string;
}

function IngredientLine({ name, ingredients = [], image }: Ingredient) {
  const parts = ingredients.filter(Boolean);
  const isNameAlone = parts.length === 0 || (parts.length === 1 && parts[0] === name);
  const line = (
    <Text variant="copyTwo" bold flexShrink={1}>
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
  if (!image) return line;
  return (
    <HStack alignItems="center" gap="$2">
      <Picture
        image={{ asset: { _id: image } }}
        alt=""
        objectFitContain
        width="100px"
        height="100px"
      />
      {line}
    </HStack>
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
