import type { ReactNode } from 'react';

import { Span, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { AllergenIncludes } from '@/state/menu/menu-object-types';

import { getAllergenGroups, type AllergenLevels } from './allergen-groups';

const { CookedInSameEquipment, MayContain, Contains } = AllergenIncludes;

/** By what is said of some allergen: that it may be on the equipment, may be in, and is in. */
const COMBINATION_TO_DISCLAIMER_ID = {
  '000': 'allergensDisclaimerUnknown',
  '001': 'allergensDisclaimerContains',
  '010': 'allergensDisclaimerMayContain',
  '100': 'allergensDisclaimerMayBeCookedOn',
  '110': 'allergensDisclaimerMayContainAndMayBeCookedOn',
  '101': 'allergensDisclaimerContainsAndMayBeCookedOn',
  '011': 'allergensDisclaimerContainsAndMayContain',
  '111': 'allergensDisclaimerContainsAndMayContainAndMayBeCooked',
} as const;
type Combination = keyof typeof COMBINATION_TO_DISCLAIMER_ID;

/** The product's allergens in one sentence. */
export function AllergensDisclaimer({ allergens }: { allergens?: AllergenLevels | null }) {
  const formatMessage = useFormatMessage();
  if (!allergens) return null;
  const groups = getAllergenGroups(allergens, formatMessage);
  const find = (level: AllergenIncludes) =>
    groups.find(({ allergenIncludes }) => allergenIncludes === level);
  const draw = (level: AllergenIncludes): ReactNode => (
    <Span bold>{find(level)?.allergenNames.join(', ')}</Span>
  );
  const combination = [CookedInSameEquipment, MayContain, Contains]
    .map((level) => (find(level) ? '1' : '0'))
    .join('') as Combination;
  const values = {
    allergens: draw(Contains),
    maybeAllergens: draw(MayContain),
    maybeCookedOnAllergens: draw(CookedInSameEquipment),
  };
  return (
    <Text variant="copyTwo" testID="allergens-disclaimer">
      {formatMessage({ id: COMBINATION_TO_DISCLAIMER_ID[combination] }, values)}
    </Text>
  );
}
