import type {
  ComboPlusFragment,
  ComboSlotOptionFragment,
  ComboSlotPlusFragment,
  ItemOptionModifierPlusFragment,
  ItemOptionPlusFragment,
  ItemPlusFragment,
  PickerOptionFragment,
  PickerPlusFragment,
  SectionAvailabilityFragment,
  SectionFragment,
} from '@/generated/sanity-graphql';

/**
 * The objects of the content-fetched menu, with the codes that a price takes. Options and modifiers
 * come with their kind under `type`; `fixTypes` puts it where all others have it.
 */
interface Kind {
  _type?: string;
  type?: string;
}
type List<T> = (T | null)[] | null;

export type MenuModifier = Omit<ItemOptionModifierPlusFragment, 'type'> & Kind;

export type MenuItemOption = Omit<ItemOptionPlusFragment, 'type' | 'options'> &
  Kind & { options?: List<MenuModifier> };

export type MenuItem = Omit<ItemPlusFragment, 'options'> & {
  options?: List<MenuItemOption>;
  hideCalories?: boolean | null;
  hideNutritionLegalDisclaimer?: boolean | null;
};

export type MenuComboSlotOption = ComboSlotOptionFragment & {
  maxAmount?: number | null;
  option?: MenuItem | null;
};

export type MenuComboSlot = Omit<ComboSlotPlusFragment, 'options'> & {
  options?: List<MenuComboSlotOption>;
};

export type MenuCombo = Omit<ComboPlusFragment, 'mainItem' | 'options'> & {
  mainItem?: MenuItem | null;
  options?: List<MenuComboSlot>;
};

/** What a picker leads to. */
export type MenuProduct = MenuItem | MenuCombo;

export type MenuPickerOption = Omit<PickerOptionFragment, 'type'> &
  Kind & { option?: MenuProduct | null };

export type MenuPicker = Omit<PickerPlusFragment, 'options'> & {
  options?: List<MenuPickerOption>;
  hideCalories?: boolean | null;
  hideNutritionLegalDisclaimer?: boolean | null;
};

export type MenuSection = Omit<SectionFragment, 'options'> &
  Omit<SectionAvailabilityFragment, 'options'> & { options?: List<MenuData> };

/** What a page of the menu opens with. */
export type MenuObject = MenuProduct | MenuPicker;
export type MenuData = MenuObject | MenuSection;
