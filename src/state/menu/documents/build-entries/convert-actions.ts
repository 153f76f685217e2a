import { MenuObjectTypes } from '../../menu-object-types';
import type { ModifierAction, ModifierSelection } from '../../selections';

/** From what product pages hold to what prices and the cart take. */
export function convertModActionToSelection({
  option,
  modifier,
  itemId,
  comboSlotId,
}: ModifierAction): ModifierSelection {
  // Beside other things from a list, the usual one has to be said as well.
  const isUsual = Boolean(modifier.default) && modifier.quantity >= (option.maxAmount || 1);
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
    modifier: { ...modifier, default: isUsual, quantity: modifier.quantity || 1 },
    fifoPositions: [],
  };
}

export const convertModActionsToSelections = (
  actions: readonly ModifierAction[],
): ModifierSelection[] => actions.map((action) => convertModActionToSelection(action));
