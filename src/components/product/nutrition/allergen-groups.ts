import type { FormatMessage } from '@/state/intl/format-message';
import { AllergenIncludes } from '@/state/menu/menu-object-types';
import type { AllergenName } from '@/state/menu/unified/menu-entry';

/** Allergens that are in a product to the same degree. */
export interface AllergenGroup {
  allergenIncludes: AllergenIncludes;
  /** In the guest's language. */
  allergenNames: string[];
}

/** The content service has levels as numbers, the gateway as "_3". */
export type AllergenLevels = Partial<Record<AllergenName, number | string | null>>;

const LEVELS = [
  AllergenIncludes.Contains,
  AllergenIncludes.MayContain,
  AllergenIncludes.CookedInSameEquipment,
];

const ALLERGENS: readonly AllergenName[] = [
  'milk',
  'eggs',
  'fish',
  'peanuts',
  'shellfish',
  'treeNuts',
  'soy',
  'wheat',
  'mustard',
  'sesame',
  'celery',
  'lupin',
  'gluten',
  'sulphurDioxide',
];

const toLevel = (level: number | string): number => Number(String(level).replace('_', ''));

/** What a guest with an allergy has to know, the worst first. */
export function getAllergenGroups(
  allergens: AllergenLevels | null | undefined,
  formatMessage: FormatMessage,
): AllergenGroup[] {
  return LEVELS.flatMap((allergenIncludes) => {
    const allergenNames = ALLERGENS.filter(
      (name) => toLevel(allergens?.[name] ?? AllergenIncludes.FreeFrom) === allergenIncludes,
    ).map((id) => formatMessage({ id }));
    return allergenNames.length > 0 ? { allergenIncludes, allergenNames } : [];
  });
}
