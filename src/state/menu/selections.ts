import type {
  MenuComboSlot,
  MenuComboSlotOption,
  MenuItem,
  MenuItemOption,
  MenuModifier,
  MenuPicker,
} from './documents/menu-data';

/** What a guest has chosen of a product that came from the content service. */

export type ChosenModifier = MenuModifier & { quantity: number };

/** One chosen modifier with the group and the item that it was chosen in. */
export interface ModifierAction {
  /** The item that owns the group. */
  itemId: string;
  option: MenuItemOption;
  item: MenuItem;
  /** Absent for an item of its own and for a combo's main item. */
  comboSlotId?: string;
  modifier: ChosenModifier;
}

/** The same choice as prices and the cart take it: two choices of one group share its `_key`. */
export interface ModifierSelection extends Pick<
  MenuItemOption,
  | '_key'
  | 'name'
  | 'upsellModifier'
  | 'componentStyle'
  | 'allowMultipleSelections'
  | 'injectDefaultSelection'
> {
  _type: string;
  comboSlotId?: string;
  itemId: string;
  modifier: ChosenModifier;
  fifoPositions: number[];
}

/** An item (or a picker) that a combo's slot offers, with the number chosen of it. */
export interface ComboSlotSelection {
  option: Omit<MenuComboSlotOption, 'option'> & { option?: MenuItem | MenuPicker | null };
  quantity: number;
}

/** By the combo slot's `_id`. A slot with an empty list is one without choices. */
export type ComboSlotSelections = Record<
  string,
  { data: Omit<MenuComboSlot, 'options'>; selections: ComboSlotSelection[] }
>;
