/** The front door to the helpers of the older menu's products: screens take them all from here. */
export { isCombo, isItem, isItemOption, isPicker, isSection } from './menu-object-types';
export {
  filterExcludedItemOptions,
  getDefaultModifiersForMenuItem,
  groupItemOptionsUsingDisplayGroups,
  isDefaultOrLess,
  makeItemOptionModifier,
  ModifierComponentStyle,
  modifiersForItem,
  onlyDefaultModifierIsAvailable,
  shouldDisplayItemOption,
  shouldDisplayItemOptionGroup,
} from './documents/modifiers';
export {
  curriedModifierMultiplierNameFromIndex,
  getSelectorSelectionIndex,
  getStepperSelectionIndex,
  isModifierSelected,
  modifierSelectedQuantity,
} from './documents/modifier-choices';
export {
  computeSelectedOption,
  defaultPickerAspect,
  getDefaultPickerSelection,
  pickerAspectOptHasResolution,
} from './documents/pickers';
export {
  assignInclusionComboSlotSelections,
  partitionComboSlots,
  partitionModalState,
} from './documents/combo-slot-partition';
export {
  daypartDaytimeTransformer,
  excludeDisabledMenuSections,
  filterWithChannelExclusions,
  getTabbedMenuData,
  isDayPartOutOfTimeInterval,
  reduceMenuSectionOptions,
  separateBreakfastMenu,
} from './documents/main-menu-sections';
export {
  getCartEntryRef,
  getType,
  isDesktopMediumViewPort,
  maybeGetPickerIdFromCartEntry,
  maybeMapCartEntryToEntryTypeAndId,
  maybeMapCartEntryToMenuObjectIdentifier,
  optionToUrl,
} from './menu-object-helpers';
export { priceForCartEntry } from '@/state/cart/cart-entry';
export {
  computePluForItemOptionModifier,
  priceForItemOptionModifierBooleanOrStepper,
  priceForItemOptionModifierPlu,
  priceForItemOptionModifierSelection,
} from './pricing/modifier-prices';
export { isOptionInComboSlot } from './pricing/plu-pricing';
export {
  collectComboSlotSelections,
  computeCurrentCalories,
  formatCalorieRange,
  getCaloriesRange,
  getDefaultModifiers,
  getFormattedCalorieDefault,
  getFormattedCalorieRange,
  getItemCalories,
  updateMinMax,
  zeroCals,
} from './calories/calories';
export {
  buildCalorieMapForPickerPossibilities,
  formattedCalorieMapForPickerAspectCalorieMap,
  minMaxCaloriesForPickerAspectCalorieMap,
  reducePickerCalorieMapToRanges,
} from './calories/picker-calories';
export { computeSodium, hasExcessSodium, isOverSodiumLimit } from './calories/sodium';
export { getUnitForNutrient, units } from './calories/units';
