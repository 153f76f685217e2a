import type { MappedModifier, ModifierMultiplier } from '@/state/menu/unified/modifiers';
import type { ModifierQuantities } from '@/state/menu/unified/slot-selections';

export interface ModifierPress {
  /** What the pressed card showed. */
  shown: ModifierMultiplier | undefined;
  chosen: ModifierMultiplier;
  /** Where it can be had more than once. */
  quantity?: number;
}

export interface ModifierProps {
  modifier: MappedModifier;
  /** Empty while the guest has left it as it comes. */
  selections: ModifierQuantities;
  /** Hands back all that is chosen in the modifier now. */
  onSelectionsChange: (
    selections: ModifierQuantities,
    modifier: MappedModifier,
    press: ModifierPress,
  ) => void;
}
