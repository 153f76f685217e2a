import { ListCardGroup, NUM_COLUMNS } from '@/components/product/product-card/list-card-group';
import { ProductCard } from '@/components/product/product-card/product-card';
import { logButtonClick } from '@/state/amplitude/clicks';
import { useFormatCalories } from '@/state/menu/calories/format-calories';
import type { MenuComboSlotOption, MenuItem } from '@/state/menu/documents/menu-data';
import { isCombo } from '@/state/menu/menu-utils';
import { useMenuPricingContext } from '@/state/menu/pricing/context';

import { useProductWizardContext } from '../context';

import { ItemModifiers } from './item-modifiers';

export type ItemChoice = MenuComboSlotOption & { option: MenuItem };

interface Props {
  slotKey: string;
  choices: readonly ItemChoice[];
  /** What can be changed on the chosen item opens below its row. */
  hasModifiers: boolean;
  onChoose?: (item: MenuItem) => void;
}

/** The items of which the guest takes one. */
export function ProductCustomizationOptions({ slotKey, choices, hasModifiers, onChoose }: Props) {
  const formatCalories = useFormatCalories();
  const { priceForComboSlotSelection } = useMenuPricingContext();
  const { menuObject, selectedProduct, userSelections, answered, selectComboSlotItem } =
    useProductWizardContext();
  const { comboSlot, selectedItem } = userSelections.comboSlot[slotKey] ?? {};
  // In a picker nothing is chosen until the guest has said so.
  const chosenId =
    isCombo(menuObject) || answered.includes(slotKey) ? selectedItem?._id : undefined;
  const chosenAt = choices.findIndex(({ option }) => option._id === chosenId);
  const combo = isCombo(selectedProduct) ? selectedProduct : null;

  const choose = (item: MenuItem) => {
    const attributes = { component: 'Combo Slot Selection Update', name: item.name?.locale ?? '' };
    logButtonClick({ attributes: { ...attributes, Id: item._id } });
    selectComboSlotItem(slotKey, item);
    onChoose?.(item);
  };
  return (
    <ListCardGroup
      items={choices}
      selectedRow={Math.floor(chosenAt / NUM_COLUMNS)}
      ItemCustomizationComponent={hasModifiers ? <ItemModifiers slotKey={slotKey} isFlat /> : null}
      renderItem={({ item: choice }) => {
        const { _id, name, image, nutrition } = choice.option;
        return (
          <ProductCard
            key={_id}
            isFlippable={false}
            isSelected={_id === chosenId}
            accessibilityRole="radio"
            accessibilitySelected={_id === chosenId}
            productProps={{
              name: name?.locale ?? '',
              image: image ? JSON.stringify(image) : undefined,
              price: priceForComboSlotSelection({ combo, comboSlot, selectedOption: choice }),
              calories: formatCalories(nutrition?.calories),
            }}
            onProductPress={() => choose(choice.option)}
          />
        );
      }}
    />
  );
}
