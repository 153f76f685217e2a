import type { MenuItem, MenuProduct } from '@/state/menu/documents/menu-data';
import { isCombo } from '@/state/menu/menu-utils';

/** The steps of the product page, as its route numbers them. */
export enum ProductWizardStep {
  ProductHome = 0,
  /** One aspect of a picker, or one part of the product. */
  ProductCustomization = 1,
  ProductReview = 2,
  /** One part of the product, opened from the review. */
  ProductEditOrder = 3,
}

/** As analytics knows the step. */
export const transformProductWizardStepToEventAttr = (step: ProductWizardStep): string =>
  ProductWizardStep[step].replaceAll(/([a-z])([A-Z])/g, '$1 $2');

/** What stands above the review. */
export const getReviewTitleId = (product: MenuProduct) =>
  isCombo(product) ? 'reviewYourMeal' : 'reviewYourSelection';

/** The place of an item by itself, and of a meal's main item. */
export const DEFAULT_SLOT_KEY = 'slot_0';

/** How a part of a meal is chosen; one without a kind shows what can be changed on its item. */
export enum ComboSlotType {
  DRINKS = 'drinks',
  SIDES = 'sides',
}

/** As analytics knows the kinds. */
export const COMBO_SLOT_TYPE_NAMES = {
  [ComboSlotType.SIDES]: 'Sides',
  [ComboSlotType.DRINKS]: 'Drinks',
} as const;

export function getComboSlotType(item: MenuItem | null | undefined): ComboSlotType | undefined {
  const { L1, L2, L3 } = item?.productHierarchy ?? {};
  if (L1 !== 'ANCILLARIES') return undefined;
  if (L2 === 'SIDES/SNACKS') return ComboSlotType.SIDES;
  const isDrink = L2 === 'BEVERAGES' || (L2 === 'DESSERTS' && L3 === 'SHAKES');
  return isDrink ? ComboSlotType.DRINKS : undefined;
}
