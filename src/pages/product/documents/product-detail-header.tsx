import { primitive } from '@/ruv/themes/zu/primitives';
import { ClickEventComponentNames } from '@/state/amplitude/event-names';
import { useFormatMessage } from '@/state/intl/format-message';
import { isCombo } from '@/state/menu/menu-utils';

import { ProductHeaderBar } from '../frame/header-bar';

import { useProductWizardContext } from './context';
import { useProductWizardFlow } from './flow/use-product-wizard-flow';
import { logHeaderClick } from './log-clicks';
import { asPicker, getAspects } from './picker-choices';
import { COMBO_SLOT_TYPE_NAMES, getReviewTitleId, ProductWizardStep } from './steps';

/** Where the way back leads. Nothing when it leads out of the product. */
function useBackNavigationLabel(): string | undefined {
  const formatMessage = useFormatMessage();
  const { menuObject, selectedProduct, userSelections } = useProductWizardContext();
  const { previousFlowStep } = useProductWizardFlow();
  if (!previousFlowStep) return undefined;
  const { currentStep, slotKeyToCustomize } = previousFlowStep;
  if (currentStep === ProductWizardStep.ProductReview) {
    const screen = formatMessage({ id: getReviewTitleId(selectedProduct) });
    return formatMessage({ id: 'productDetailGoBack' }, { screen });
  }
  if (currentStep === ProductWizardStep.ProductHome) {
    const id = isCombo(menuObject) ? 'productDetailGoBack' : 'productDetailPickerGoBack';
    return formatMessage({ id }, { screen: selectedProduct.name?.locale ?? '' });
  }
  const aspect = getAspects(asPicker(menuObject)).find(({ _id }) => _id === slotKeyToCustomize);
  const { name } = aspect ?? userSelections.comboSlot[slotKeyToCustomize]?.selectedItem ?? {};
  const id = 'productDetailPickerCustomizationGoBack';
  return formatMessage({ id }, { screen: name?.locale ?? '' });
}

/** The bar of the current step. A single part is left by the way back alone. */
export function ProductDetailHeader({
  title,
  comboSlotType,
}: {
  title: string;
  /** Names for analytics what is chosen on the step. */
  comboSlotType?: string;
}) {
  const { editedEntry, handleCloseDialog } = useProductWizardContext();
  const { currentStep, isSingleSlot, isProductReviewFromCart, goToPreviousStep } =
    useProductWizardFlow();
  const backNavigationLabel = useBackNavigationLabel();
  const isHome = currentStep === ProductWizardStep.ProductHome;
  // The way back leads to the cart, too.
  const isCartReview = isProductReviewFromCart && currentStep === ProductWizardStep.ProductReview;
  const { PRODUCT_DETAIL_BACK_NAVIGATION, PRODUCT_DETAIL_CLOSE } = ClickEventComponentNames;
  // Sides and drinks are one step for analytics, wherever they were opened.
  const isOfKind = Object.values<string | undefined>(COMBO_SLOT_TYPE_NAMES).includes(comboSlotType);
  const loggedStep = isOfKind ? ProductWizardStep.ProductCustomization : currentStep;
  const goBack = () => {
    logHeaderClick(PRODUCT_DETAIL_BACK_NAVIGATION, loggedStep, comboSlotType);
    goToPreviousStep();
  };
  const close = () => {
    logHeaderClick(PRODUCT_DETAIL_CLOSE, currentStep, comboSlotType);
    if (isHome || editedEntry) goToPreviousStep();
    else handleCloseDialog(true);
  };
  return (
    <ProductHeaderBar
      title={title}
      backgroundColor={isHome ? primitive.zu.$mayoEggWhite : primitive.$white}
      onBack={isHome ? undefined : goBack}
      onClose={isSingleSlot || isCartReview ? undefined : close}
      backNavigationLabel={backNavigationLabel}
    />
  );
}
