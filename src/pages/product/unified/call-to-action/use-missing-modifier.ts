import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { isItem } from '@/state/menu/unified/menu-entry';
import { DEFAULT_SLOT_KEY } from '@/state/menu/unified/slot-selections';
import { useMenuQueryOptions } from '@/state/menu/use-menu-query-options';

import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { isCustomization, ProductWizardStep } from '../steps';

import { getRequiredModifierInformation } from './required-modifier';

/** What the step on screen still asks for, where it shows the modifiers to choose from. */
export function useMissingModifier() {
  const { indexedMenu } = useUnifiedMenuContext();
  const { posServiceMode } = useMenuQueryOptions();
  const { menuObject, slotsSelections } = useProductWizardContext();
  const { step, slotKey } = useProductWizardFlow().currentFlowStep;

  const isItemPage = step === ProductWizardStep.ProductHome && isItem(menuObject);
  const slot = slotsSelections[slotKey || DEFAULT_SLOT_KEY];
  if (!slot?.itemId || (!isItemPage && !isCustomization(step))) return undefined;
  const information = getRequiredModifierInformation(
    indexedMenu,
    slot.itemId,
    slot,
    posServiceMode,
  );
  return information && information.modifierRemainingSelections > 0 ? information : undefined;
}
