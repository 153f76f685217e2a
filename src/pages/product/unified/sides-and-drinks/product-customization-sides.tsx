import { useEffect, useEffectEvent } from 'react';

import { SelectorContainer } from '../../frame/step-frame';
import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { ProductCustomizationModifiers } from '../customize/product-customization-modifiers';

import { SlotItemGrid } from './slot-item-grid';
import { useSlotItems } from './use-slot-items';

/** The choice for any slot but a drink's. */
export function ProductCustomizationSides({
  shouldRenderModifiers,
}: {
  shouldRenderModifiers: boolean;
}) {
  const items = useSlotItems();
  const { slotsSelections, selectComboSlotItem } = useProductWizardContext();
  const { slotKey } = useProductWizardFlow().currentFlowStep;
  const [only, ...others] = items;
  const isEmpty = slotsSelections[slotKey] === undefined;

  // At this time of day there may be one thing left, which nobody has to tap.
  const takeOnlyItem = useEffectEvent(() => {
    if (only && others.length === 0 && isEmpty) selectComboSlotItem(slotKey, only.id);
  });
  useEffect(() => takeOnlyItem(), [slotKey]);

  if (others.length === 0) {
    return shouldRenderModifiers ? <ProductCustomizationModifiers forceGroupModifiers /> : null;
  }
  return (
    <SelectorContainer>
      <SlotItemGrid items={items} hasModifiers={shouldRenderModifiers} />
    </SelectorContainer>
  );
}
