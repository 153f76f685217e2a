import type { MenuObject } from '@/state/menu/documents/menu-data';

import type { Configuration } from '../configuration';
import { asPicker, getAspects } from '../picker-choices';
import { isCustomizable } from '../selections';
import { ProductWizardStep } from '../steps';

/** One page of the product. */
export interface FlowStep {
  currentStep: ProductWizardStep;
  /** The aspect of a picker, or the part of the product, that the page is about. */
  slotKeyToCustomize: string;
}

/** The pages of a picker in their order. An item or a meal has only its own page, which is none. */
export function buildFlow(
  menuObject: MenuObject,
  { userSelections: { comboSlot } }: Configuration,
): FlowStep[] {
  const [first, ...others] = getAspects(asPicker(menuObject)).map(({ _id }) => _id);
  if (!first) return [];
  const slots = Object.keys(comboSlot).filter((key) => isCustomizable(comboSlot[key]!));
  const between = [...others, ...slots];
  // What is chosen on the first page alone needs no review.
  if (between.length === 0) return [];
  const { ProductHome, ProductCustomization, ProductReview } = ProductWizardStep;
  return [
    { currentStep: ProductHome, slotKeyToCustomize: '' },
    ...between.map((key) => ({ currentStep: ProductCustomization, slotKeyToCustomize: key })),
    { currentStep: ProductReview, slotKeyToCustomize: '' },
  ];
}
