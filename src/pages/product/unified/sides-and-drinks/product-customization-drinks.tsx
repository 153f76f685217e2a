import { getDrinkCategory } from '@/state/menu/unified/classify';

import { DrinksByCategory } from '../../frame/drinks-by-category';
import { SelectorContainer } from '../../frame/step-frame';
import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';

import { SlotItemGrid } from './slot-item-grid';
import { useSlotItems } from './use-slot-items';

/** The drinks of a meal. Another tab takes the chosen one back. */
export function ProductCustomizationDrinks() {
  const items = useSlotItems();
  const { slotsSelections, removeSlotSelection } = useProductWizardContext();
  const { slotKey } = useProductWizardFlow().currentFlowStep;
  return (
    <SelectorContainer>
      <DrinksByCategory
        drinks={items}
        getCategory={getDrinkCategory}
        chosen={items.find(({ id }) => id === slotsSelections[slotKey]?.itemId)}
        getEventName={String}
        onTabPress={() => removeSlotSelection(slotKey)}
      >
        {(drinks) => <SlotItemGrid hasModifiers unknownCalories={0} items={drinks} />}
      </DrinksByCategory>
    </SelectorContainer>
  );
}
