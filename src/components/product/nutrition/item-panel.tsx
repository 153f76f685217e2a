import { Picture } from '@/components/picture';
import type { ImageReference } from '@/remote/build-image-url';
import { HStack, VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useLocale } from '@/state/intl';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { getUnitForNutrient } from '@/state/menu/menu-utils';
import type { NutrientName } from '@/state/menu/unified/menu-entry';

import type { AllergenGroup } from './allergen-groups';
import { Allergens } from './allergens';
import { ItemIngredients, type Ingredient } from './item-ingredients';
import { TableHeader } from './table-header';

export type Nutrient = NutrientName | 'calories';

function NutrientRow({ nutrient, value }: { nutrient: Nutrient; value: number }) {
  const formatMessage = useFormatMessage();
  const { locale } = useLocale();
  const amount = new Intl.NumberFormat(locale, { maximumFractionDigits: 1 }).format(value);
  const unit = getUnitForNutrient(nutrient);
  return (
    <HStack justifyContent="space-between" gap="$4" py="$1">
      <Text variant="copyTwo" bold>
        {formatMessage({ id: `us-${nutrient}` satisfies MessageId })}
      </Text>
      <Text variant="copyTwo">{unit ? `${amount} ${unit}` : amount}</Text>
    </HStack>
  );
}

export interface ItemPanelProps {
  name: string;
  image?: ImageReference | null;
  /** Not everything that is sold is food. */
  hasServings?: boolean;
  /** In the order in which they are shown. */
  nutrients: readonly (readonly [nutrient: Nutrient, value: number])[];
  ingredients: readonly Ingredient[];
  allergenGroups: readonly AllergenGroup[];
}

/** All that is known of what is in one item. */
export function ItemPanel({
  name,
  image,
  hasServings = true,
  nutrients,
  ingredients,
  allergenGroups,
}: ItemPanelProps) {
  const formatMessage = useFormatMessage();
  return (
    <VStack width="full" pb="$6">
      <Picture
        image={image}
        alt={name}
        objectFitContain
        width="300px"
        height="300px"
        alignSelf="center"
      />
      <Header variant="headerTwo" accessibilityLevel={2} accessible textAlign="center">
        {name}
      </Header>
      {hasServings ? (
        <TableHeader title={formatMessage({ id: 'perServing' })} testID="per-serving-header" />
      ) : null}
      {nutrients.map(([nutrient, value]) => (
        <NutrientRow key={nutrient} nutrient={nutrient} value={value} />
      ))}
      <ItemIngredients ingredients={ingredients} />
      {allergenGroups.length > 0 ? (
        <TableHeader
          title={formatMessage({ id: 'allergenInformation' })}
          testID="allergens-header"
        />
      ) : null}
      <Allergens allergenGroups={allergenGroups} />
    </VStack>
  );
}
