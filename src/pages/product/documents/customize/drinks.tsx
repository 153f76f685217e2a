import { useState } from 'react';

import { logButtonClick } from '@/state/amplitude/clicks';
import { ClickEventComponentNames } from '@/state/amplitude/event-names';
import type { MenuItem } from '@/state/menu/documents/menu-data';
import { DrinkCategory } from '@/state/menu/unified/classify';

import { ProductCustomizationDrinksTabs } from '../../frame/drinks-tabs';
import { SlideInView, type FlowDirection } from '../../frame/slide-in-view';
import { useProductWizardContext } from '../context';

import { SlotOptions, type ItemChoice } from './slot-options';

const CATEGORIES: Partial<Record<string, DrinkCategory>> = {
  'SOFT DRINKS': DrinkCategory.SOFTS,
  SHAKES: DrinkCategory.SHAKES,
  'FROZEN DRINKS': DrinkCategory.FROZENS,
};

export const getItemCategory = ({ productHierarchy }: MenuItem): DrinkCategory =>
  CATEGORIES[productHierarchy?.L3 ?? ''] ?? DrinkCategory.OTHERS;

interface Props {
  slotKey: string;
  choices: readonly ItemChoice[];
}

/** The drinks of a meal, a tab for each kind. */
export function ProductCustomizationDrinks({ slotKey, choices }: Props) {
  const { selectedItem } = useProductWizardContext().userSelections.comboSlot[slotKey] ?? {};
  const categories = [...new Set(choices.map(({ option }) => getItemCategory(option)))].toSorted(
    (one, other) => one - other,
  );
  const [shown, setShown] = useState<{ category?: DrinkCategory; direction?: FlowDirection }>(
    () => ({ category: selectedItem && getItemCategory(selectedItem) }),
  );
  const category = categories.find((one) => one === shown.category) ?? categories[0];
  if (category === undefined) return null;

  const handleDrinksTabChange = (next: DrinkCategory) => {
    setShown({ category: next, direction: next >= category ? 'forward' : 'backward' });
    logButtonClick({
      attributes: {
        component: ClickEventComponentNames.PRODUCT_DRINKS_CATEGORY_VIEW,
        name: DrinkCategory[next],
      },
    });
  };
  return (
    <>
      <ProductCustomizationDrinksTabs
        categories={categories}
        activeTab={category}
        onTabPress={handleDrinksTabChange}
      />
      <SlideInView key={category} direction={shown.direction}>
        <SlotOptions
          hasModifiers
          slotKey={slotKey}
          choices={choices.filter(({ option }) => getItemCategory(option) === category)}
        />
      </SlideInView>
    </>
  );
}
