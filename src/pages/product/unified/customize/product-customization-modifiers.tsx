import { mapAvailableOptions } from '@/state/menu/unified/availability';
import { ComboSlotType, getComboSlotType } from '@/state/menu/unified/classify';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import type { PosServiceMode } from '@/state/menu/unified/menu-entry';
import {
  getValidModifiersForSelection,
  mapModifier,
  type MappedModifier,
} from '@/state/menu/unified/modifiers';
import { DEFAULT_SLOT_KEY } from '@/state/menu/unified/slot-selections';
import { useMenuQueryOptions } from '@/state/menu/use-menu-query-options';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { FlatCustomizationModifiers, GroupsCustomizationModifiers } from '../../modifiers/layouts';
import { logProductModifierCustomization } from '../../modifiers/log-customization';
import type { ModifierProps } from '../../modifiers/modifier-props';
import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';

/** What can be changed on an item. */
export function getItemModifiers(
  menu: IndexedMenu,
  itemId: string | undefined,
  posServiceMode: PosServiceMode,
): MappedModifier[] {
  const references = menu.find(itemId)?.options?.entries ?? [];
  return getValidModifiersForSelection(
    mapAvailableOptions(menu, posServiceMode, references, ({ entryId, quantity }) => {
      const modifier = mapModifier(menu, entryId, references.length, posServiceMode, quantity);
      return modifier?.multipliers.length ? modifier : undefined;
    }),
  );
}

/** The controls for the item that is in the slot on screen. */
export function ProductCustomizationModifiers({
  forceGroupModifiers = false,
}: {
  forceGroupModifiers?: boolean;
}) {
  const { indexedMenu } = useUnifiedMenuContext();
  const { posServiceMode } = useMenuQueryOptions();
  const { slotsSelections, selectModifierMultiplier } = useProductWizardContext();
  const slotKey = useProductWizardFlow().currentFlowStep.slotKey || DEFAULT_SLOT_KEY;
  const slot = slotsSelections[slotKey];
  const itemId = slot?.itemId;
  const modifiers = getItemModifiers(indexedMenu, itemId, posServiceMode);
  // It keeps its identity, so that a tap redraws only the modifier that it changes.
  const change = useStableCallback<Parameters<ModifierProps['onSelectionsChange']>, void>(
    (quantities, { id, name }, { shown, chosen }) => {
      logProductModifierCustomization(shown?.name ?? name, name, chosen.id);
      if (itemId) selectModifierMultiplier(slotKey, itemId, id, quantities);
    },
  );
  if (!slot || modifiers.length === 0) return null;

  const isGrouped =
    forceGroupModifiers || getComboSlotType(indexedMenu, slotKey) === ComboSlotType.PICKER_ASPECT;
  const Layout = isGrouped ? GroupsCustomizationModifiers : FlatCustomizationModifiers;
  return (
    <Layout
      // Another item begins anew, also with a list that both have.
      key={itemId}
      modifiers={modifiers}
      slotSelections={slot}
      onModifierSelectionChange={change}
    />
  );
}
