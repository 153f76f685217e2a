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
