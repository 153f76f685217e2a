import { router } from 'expo-router';

import { isCombo } from '@/state/menu/menu-utils';
import { goBackOrHome } from '@/utils/routing/go-back-or-home';
import { stringToBool } from '@/utils/routing/string-to-bool';
import { useRoute } from '@/utils/routing/use-route';

import type { FlowDirection } from '../../frame/slide-in-view';
import { useProductWizardContext } from '../context';
import { asPicker, getAspects } from '../picker-choices';
import { ProductWizardStep } from '../steps';

import type { FlowStep } from './build-flow';

type WizardParams = Record<
  | 'id'
  | 'isEdit'
  | 'cartIdEditing'
  | 'isFavorite'
  | 'isFromCart'
  | 'isProductReviewFromCart'
  | 'rewardBenefitId'
  | 'currentStep'
  | 'slotKeyToCustomize',
  string
>;

/** What the page was opened for. */
export function useProductRoute() {
  const { params } = useRoute<WizardParams>();
  return {
    id: params.id ?? '',
    isEdit: stringToBool(params.isEdit),
    cartIdEditing: params.cartIdEditing ?? '',
    isFavorite: stringToBool(params.isFavorite),
    isFromCart: stringToBool(params.isFromCart),
    isProductReviewFromCart: stringToBool(params.isProductReviewFromCart),
    rewardBenefitId: params.rewardBenefitId,
    currentStep: params.currentStep,
    slotKeyToCustomize: params.slotKeyToCustomize ?? '',
  };
}

const { ProductHome, ProductCustomization, ProductReview, ProductEditOrder } = ProductWizardStep;

/** Which step of the product page the route names, and the ways to the others. */
export function useProductWizardFlow() {
  const route = useProductRoute();
  const { isProductReviewFromCart, slotKeyToCustomize } = route;
  const {
    menuObject,
    editedEntry,
    answered,
    userSelections,
    flow,
    hasUnsavedChanges,
    saveSlotsSelectionSnapshot,
    clearSlotsSelectionSnapshot,
    handleCloseDialog,
    setFlowDirection,
  } = useProductWizardContext();

  const [firstAspect] = getAspects(asPicker(menuObject));
  const isReviewed = isProductReviewFromCart && editedEntry !== undefined;
  const getCurrentStep = (): ProductWizardStep => {
    const named = Number(route.currentStep ?? (isReviewed ? ProductReview : ProductHome));
    const isKnown =
      slotKeyToCustomize in userSelections.comboSlot ||
      slotKeyToCustomize in userSelections.pickerAspects;
    const hasPlace = named === ProductReview ? flow.length > 0 || isReviewed : isKnown;
    // After a reload, nothing is left of what a later step was built on.
    const isBegun = !firstAspect || editedEntry || answered.includes(firstAspect._id);
    return named in ProductWizardStep && hasPlace && isBegun ? named : ProductHome;
  };
  const currentStep = getCurrentStep();

  /** One part of the product, opened by itself: it leads back to where it was opened. */
  const isSingleSlot =
    currentStep === ProductEditOrder ||
    (currentStep === ProductCustomization && isCombo(menuObject));
  const index =
    currentStep === ProductHome
      ? 0
      : flow.findIndex(
          (step) =>
            step.currentStep === currentStep &&
            (currentStep === ProductReview || step.slotKeyToCustomize === slotKeyToCustomize),
        );
  // A line of the cart has been through all steps.
  const nextFlowStep = editedEntry || isSingleSlot ? undefined : flow[index + 1];
  const getPreviousFlowStep = (): FlowStep | undefined => {
    if (isSingleSlot) {
      const opener = currentStep === ProductEditOrder ? ProductReview : ProductHome;
      return { currentStep: opener, slotKeyToCustomize: '' };
    }
    return currentStep === ProductHome || editedEntry ? undefined : flow[index - 1];
  };
  const previousFlowStep = getPreviousFlowStep();

  const moveTo = (target: FlowStep, direction: FlowDirection) => {
    setFlowDirection(direction);
    router.setParams({ ...target, currentStep: String(target.currentStep) });
  };

  return {
    ...route,
    currentStep,
    /** The route names a step that can't be shown: it has to forget it before the guest goes on. */
    isLost: route.currentStep !== undefined && Number(route.currentStep) !== currentStep,
    isSingleSlot,
    nextFlowStep,
    /** Where the way back leads; from the first page, and from a line of the cart, it leads out. */
    previousFlowStep,
    closeWizard: goBackOrHome,
    goToHome: () => moveTo({ currentStep: ProductHome, slotKeyToCustomize: '' }, 'backward'),
    goToNextStep: () => {
      if (nextFlowStep) moveTo(nextFlowStep, 'forward');
    },
    /** Opens what can be chosen in one part, with a way back to how it was. */
    goToCustomizeProduct: (slotKey: string) => {
      saveSlotsSelectionSnapshot();
      const target = currentStep === ProductReview ? ProductEditOrder : ProductCustomization;
      moveTo({ currentStep: target, slotKeyToCustomize: slotKey }, 'forward');
    },
    goToPreviousStep: () => {
      if (isSingleSlot && hasUnsavedChanges()) return handleCloseDialog(true);
      clearSlotsSelectionSnapshot();
      if (previousFlowStep) moveTo(previousFlowStep, 'backward');
      else goBackOrHome();
    },
  };
}
