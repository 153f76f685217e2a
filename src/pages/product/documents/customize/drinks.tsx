import type { MenuItem } from '@/state/menu/documents/menu-data';
import { DrinkCategory } from '@/state/menu/unified/classify';

import { DrinksByCategory } from '../../frame/drinks-by-category';
import { useProductWizardContext } from '../context';

import { ProductCustomizationOptions, type ItemChoice } from './product-customization-options';

const CATEGORIES: Partial<Record<string, DrinkCategory>> = {
  'SOFT DRINKS': DrinkCategory.SOFTS,
  SHAKES: DrinkCategory.SHAKES,
  'FROZEN DRINKS': DrinkCategory.FROZENS,
};

export const getItemCategory = ({ productHierarchy }: MenuItem): DrinkCategory =>
  CATEGORIES[productHierarchy?.L3 ?? ''] ?? DrinkCategory.OTHERS;

/** As analytics knows the tabs. */
const getEventName = (category: DrinkCategory): string =>
  category === DrinkCategory.SOFTS ? 'SOFT_DRINKS' : DrinkCategory[category];

interface Props {
  slotKey: string;
  choices: readonly ItemChoice[];
}

/** The drinks of a meal. */
export function ProductCustomizationDrinks({ slotKey, choices }: Props) {
  const { selectedItem } = useProductWizardContext().userSelections.comboSlot[slotKey] ?? {};
  return (
    <DrinksByCategory
      drinks={choices}
      getCategory={({ option }) => getItemCategory(option)}
      chosen={choices.find(({ option }) => option._id === selectedItem?._id)}
      getEventName={getEventName}
    >
      {(drinks) => <ProductCustomizationOptions hasModifiers slotKey={slotKey} choices={drinks} />}
    </DrinksByCategory>
  );
}
