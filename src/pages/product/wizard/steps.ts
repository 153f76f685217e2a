import { logButtonClick } from '@/state/amplitude/clicks';
import { ClickEventComponentNames } from '@/state/amplitude/event-names';

/** The steps of the product page, as its route names them. */
export enum ProductWizardStep {
  ProductHome = 'ProductHome',
  ProductCustomization = 'ProductCustomization',
  PickerSelection = 'PickerSelection',
  PickerCustomization = 'PickerCustomization',
  PickerCustomizationSides = 'PickerCustomizationSides',
  PickerCustomizationDrinks = 'PickerCustomizationDrinks',
  PickerReview = 'PickerReview',
}

const CUSTOMIZATIONS: readonly ProductWizardStep[] = [
  ProductWizardStep.ProductCustomization,
  ProductWizardStep.PickerCustomization,
  ProductWizardStep.PickerCustomizationSides,
  ProductWizardStep.PickerCustomizationDrinks,
];

export const isCustomization = (step: ProductWizardStep): boolean => CUSTOMIZATIONS.includes(step);

/** How long a step takes to appear, in milliseconds. */
export const FADE_IN_ANIMATION_DURATION = 700;
export const SLIDE_IN_ANIMATION_DURATION = 300;

export const logProductModifierCustomization = (
  name: string,
  headerText: string,
  componentId: string,
): void =>
  logButtonClick(
    {
      attributes: {
        component: ClickEventComponentNames.PRODUCT_MODIFIER_CUSTOMIZATION,
        componentId,
        headerText,
        name,
      },
    },
    { logDuplicateClickEvent: true },
  );
