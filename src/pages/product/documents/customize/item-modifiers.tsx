import { useMenuPricingContext } from '@/state/menu/pricing/context';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { FlatCustomizationModifiers, GroupsCustomizationModifiers } from '../../modifiers/layouts';
import { logProductModifierCustomization } from '../../modifiers/log-customization';
import type { ModifierProps } from '../../modifiers/modifier-props';
import { useProductWizardContext } from '../context';
import { mapItemOptions } from '../item-options';
import { getPickerAspectExclusions } from '../selections';

interface Props {
  slotKey: string;
  /** In one frame, below the side or drink that they belong to. */
  isFlat?: boolean;
}

/** What can be changed on the item in one part of the product. */
export function ItemModifiers({ slotKey, isFlat = false }: Props) {
  const { priceForItemOptionModifier } = useMenuPricingContext();
  const { menuObject, userSelections, selectModifiers } = useProductWizardContext();
  const item = userSelections.comboSlot[slotKey]?.selectedItem;
  const exclusions = getPickerAspectExclusions(menuObject);
  const modifiers = item ? mapItemOptions(item, exclusions, priceForItemOptionModifier) : [];
  // It keeps its identity, so that a tap redraws only the modifier that it changes.
  const change = useStableCallback<Parameters<ModifierProps['onSelectionsChange']>, void>(
    (quantities, { id, name }, { chosen, quantity }) => {
      logProductModifierCustomization(chosen.name, name, chosen.id, quantity);
      selectModifiers(slotKey, id, quantities);
    },
  );
  if (!item || modifiers.length === 0) return null;
  const Layout = isFlat ? FlatCustomizationModifiers : GroupsCustomizationModifiers;
  return (
    <Layout
      // Another item begins anew, also with a list that both have.
      key={item._id}
      modifiers={modifiers}
      slotSelections={{ itemId: item._id, modifiers: userSelections.modifiers[slotKey] ?? {} }}
      onModifierSelectionChange={change}
      areChoicesFirst
    />
  );
}
