import { useState } from 'react';

import { ListCardGroup } from '@/components/product/product-card/list-card-group';
import { ProductCard } from '@/components/product/product-card/product-card';
import { useFormatCalories } from '@/state/menu/calories/format-calories';
import { stringifySanityImage } from '@/state/menu/unified/images';
import type { MenuEntryDto } from '@/state/menu/unified/menu-entry';
import { getEntryPrice } from '@/state/menu/unified/products';
import { useMenuQueryOptions } from '@/state/menu/use-menu-query-options';

import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { ProductCustomizationModifiers } from '../customize/product-customization-modifiers';

/** The sides or drinks of a slot. What can be changed on the chosen one opens below its row. */
export function SlotItemGrid({
  items,
  hasModifiers,
  unknownCalories,
}: {
  items: MenuEntryDto[];
  hasModifiers: boolean;
  /** What counts for an item whose calories nobody knows; without it the card says nothing. */
  unknownCalories?: number;
}) {
  const formatCalories = useFormatCalories();
  const { posServiceMode } = useMenuQueryOptions();
  const { slotsSelections, selectComboSlotItem } = useProductWizardContext();
  const { slotKey } = useProductWizardFlow().currentFlowStep;
  const [selectedRow, setSelectedRow] = useState<number>();
  const chosenId = slotsSelections[slotKey]?.itemId;
  return (
    <ListCardGroup
      items={items}
      selectedRow={selectedRow}
      ItemCustomizationComponent={hasModifiers ? <ProductCustomizationModifiers /> : undefined}
      renderItem={({ item, rowIndex }) => (
        <ProductCard
          key={item.id}
          isFlippable={false}
          isSelected={item.id === chosenId}
          accessibilityRole="radio"
          accessibilitySelected={item.id === chosenId}
          productProps={{
            name: item.name?.locale ?? '',
            image: stringifySanityImage(item.image),
            price: getEntryPrice(item, posServiceMode),
            calories: formatCalories(item.nutrition?.calories?.def ?? unknownCalories),
          }}
          onProductPress={() => {
            selectComboSlotItem(slotKey, item.id);
            setSelectedRow(rowIndex);
          }}
        />
      )}
    />
  );
}
