import type { MappedModifier } from '@/state/menu/unified/modifiers';
import type { ModifierQuantities } from '@/state/menu/unified/slot-selections';

export interface ModifierProps {
  modifier: MappedModifier;
  /** Empty while the guest has left it as it comes. */
  selections: ModifierQuantities;
  /** Hands back all that is chosen in the modifier now. */
  onSelectionsChange: (selections: ModifierQuantities, modifier: MappedModifier) => void;
}
