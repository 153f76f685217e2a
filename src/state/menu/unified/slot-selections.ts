/** The quantity of each chosen modifier by its id. */
export type ModifierQuantities = Record<string, number>;

/** Always the same one, so that nothing is drawn anew for it. */
export const NO_SELECTIONS: ModifierQuantities = Object.freeze({});

/** What is chosen in one slot of a combo, or of an item that is ordered by itself. */
export interface SlotSelection {
  itemId: string;
  /** By modifier group. */
  modifiers: Record<string, ModifierQuantities>;
}

/** By the id of the combo's slot; an item by itself has the one slot `DEFAULT_SLOT_KEY`. */
export type SlotsSelections = Record<string, SlotSelection | undefined>;

export const DEFAULT_SLOT_KEY = 'slot_0';
