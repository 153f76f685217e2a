import { MenuObjectTypes } from '../../menu-object-types';
import type { ModifierAction, ModifierSelection } from '../../selections';
import type { MenuModifier } from '../menu-data';

/** From what product pages hold to what prices and the cart take. */
export function convertModActionToSelection(
  { option, modifier, itemId, comboSlotId }: ModifierAction,
  {
    modifierOverride = modifier,
    quantityOverride = modifier.quantity,
    fifoPositions = [],
  }: {
    modifierOverride?: MenuModifier;
    quantityOverride?: number;
    fifoPositions?: number[];
  } = {},
): ModifierSelection {
  return {
    _key: option._key,
    _type: option._type ?? option.type ?? MenuObjectTypes.ITEM_OPTION,
    name: option.name,
    upsellModifier: option.upsellModifier,
    componentStyle: option.componentStyle,
    allowMultipleSelections: option.allowMultipleSelections,
    injectDefaultSelection: option.injectDefaultSelection,
    itemId,
    ...(comboSlotId ? { comboSlotId } : undefined),
    modifier: { ...modifierOverride, quantity: quantityOverride || 1 },
    fifoPositions,
  };
}

export const convertModActionsToSelections = (
  actions: readonly ModifierAction[],
): ModifierSelection[] => actions.map((action) => convertModActionToSelection(action));
