import { useState } from 'react';

import { logButtonClick } from '@/state/amplitude/clicks';
import { ClickEventComponentNames } from '@/state/amplitude/event-names';
import { getDrinkCategory, type DrinkCategory } from '@/state/menu/unified/classify';

import { ProductCustomizationDrinksTabs } from '../../frame/drinks-tabs';
import { SlideInView, type FlowDirection } from '../../frame/slide-in-view';
import { SelectorContainer } from '../../frame/step-frame';
import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';

import { SlotItemGrid } from './slot-item-grid';
import { useSlotItems } from './use-slot-items';

interface Shown {
  category: DrinkCategory;
  /** Absent until the guest has changed the tab. */
  direction?: FlowDirection;
}

/** The drinks of a meal, a tab for each kind. */
export function ProductCustomizationDrinks() {
  const items = useSlotItems();
  const { slotsSelections, removeSlotSelection } = useProductWizardContext();
  const { slotKey } = useProductWizardFlow().currentFlowStep;
  const categories = [...new Set(items.map(getDrinkCategory))].toSorted((a, b) => a - b);
  const chosen = items.find(({ id }) => id === slotsSelections[slotKey]?.itemId);
  const [shown, setShown] = useState<Shown | undefined>(
    () => chosen && { category: getDrinkCategory(chosen) },
  );
  const category = shown?.category ?? categories[0];
  if (category === undefined) return null;

  const handleDrinksTabChange = (next: DrinkCategory) => {
    setShown({ category: next, direction: next >= category ? 'forward' : 'backward' });
    logButtonClick({
      attributes: {
        component: ClickEventComponentNames.PRODUCT_DRINKS_CATEGORY_VIEW,
        name: String(next),
      },
    });
  };
  return (
    <SelectorContainer>
      <ProductCustomizationDrinksTabs
        categories={categories}
        activeTab={category}
        onTabPress={(next) => {
          removeSlotSelection(slotKey);
          handleDrinksTabChange(next);
        }}
      />
      <SlideInView key={category} direction={shown?.direction}>
        <SlotItemGrid
          hasModifiers
          unknownCalories={0}
          items={items.filter((item) => getDrinkCategory(item) === category)}
        />
      </SlideInView>
    </SelectorContainer>
  );
}
