import { Box } from '@/ruv/components/box';
import { Span, Text } from '@/ruv/components/text';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { AllergenIncludes } from '@/state/menu/menu-object-types';

import type { AllergenGroup } from './allergen-groups';

const LINES = {
  [AllergenIncludes.Contains]: 'containsAllergens',
  [AllergenIncludes.MayContain]: 'mayContainAllergens',
  [AllergenIncludes.CookedInSameEquipment]: 'mayContainAllergensViaSharedEquipment',
} as const satisfies Partial<Record<AllergenIncludes, MessageId>>;

/** A line for each degree to which allergens are in a product. */
export function Allergens({ allergenGroups }: { allergenGroups: readonly AllergenGroup[] }) {
  const formatMessage = useFormatMessage();
  if (allergenGroups.length === 0) return null;
  return (
    <Box testID="allergens" gap="$1">
      {allergenGroups.map(({ allergenIncludes, allergenNames }) => {
        if (allergenIncludes === AllergenIncludes.FreeFrom) return null;
        return (
          <Text key={allergenIncludes} variant="copyTwo" bold>
            {formatMessage(
              { id: LINES[allergenIncludes] },
              {
                allergens: (
                  <Span fontWeight="normal" textTransform="capitalize">
                    {allergenNames.join(', ')}
                  </Span>
                ),
              },
            )}
          </Text>
        );
      })}
    </Box>
  );
}
