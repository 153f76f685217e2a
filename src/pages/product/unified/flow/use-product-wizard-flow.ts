import { router } from 'expo-router';

import { selectors, useAppSelector } from '@/state/global-state';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { isItem, type MenuEntryDto } from '@/state/menu/unified/menu-entry';
import { DEFAULT_SLOT_KEY } from '@/state/menu/unified/slot-selections';
import { goBackOrHome } from '@/utils/routing/go-back-or-home';
import { stringToBool } from '@/utils/routing/string-to-bool';
import { useRoute } from '@/utils/routing/use-route';

import type { FlowDirection } from '../../frame/slide-in-view';
import { useIsForFavorite } from '../../frame/use-is-for-favorite';
import { useProductWizardContext, type ProductWizard } from '../context';
import { ProductWizardStep } from '../steps';
import type { FlowStep } from './build-flow';

type WizardParams = Record<
  | 'id'
  | 'cartIdEditing'
  | 'isProductReviewFromCart'
  | 'step'
  | 'slotKey'
  | 'pickerAspectKey'
  | 'rewardBenefitId'
  | 'rewardId'
  | 'offerId',
  string
>;

const isStep = (name: string | undefined): name is ProductWizardStep =>
  name !== undefined && Object.hasOwn(ProductWizardStep, name);

const hasSlot = (product: MenuEntryDto, slotKey: string): boolean =>
  isItem(product)
    ? slotKey === DEFAULT_SLOT_KEY
    : Boolean(product.options?.entries?.some(({ entryId }) => entryId === slotKey));

/** The place of the current step among those of a picker; -1 for one that isn't among them. */
export const findStepIndex = (flow: readonly FlowStep[], current: Required<FlowStep>): number =>
  current.step === ProductWizardStep.ProductHome
    ? 0
    : flow.findIndex(
        ({ step, slotKey, pickerAspectKey }) =>
          step === current.step &&
          (slotKey === undefined || slotKey === current.slotKey) &&
          (pickerAspectKey === undefined || pickerAspectKey === current.pickerAspectKey),
      );

/** The first page stands in for a place that the open product doesn't have: a link may name any. */
export function findPlace(
  { flow, selectedProduct }: Pick<ProductWizard, 'flow' | 'selectedProduct'>,
  named: Required<FlowStep>,
  firstStep: ProductWizardStep,
): Required<FlowStep> {
  const { ProductCustomization, ProductHome } = ProductWizardStep;
  const isThere =
    named.step === ProductCustomization
      ? hasSlot(selectedProduct, named.slotKey)
      : findStepIndex(flow, named) > 0;
  if (isThere) return named;
  return {
    step: named.step === ProductHome ? ProductHome : firstStep,
    slotKey: '',
    pickerAspectKey: '',
  };
}

/** Which step of the product page the route names, and the ways to the others. */
export function useProductWizardFlow() {
  const { params } = useRoute<WizardParams>();
  const { indexedOffers } = useUnifiedMenuContext();
  const appliedRewards = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewards);
  const isForFavorite = useIsForFavorite();
  const {
    flow,
    selectedProduct,
    setFlowDirection,
    hasUnsavedChanges,
    saveSlotsSelectionSnapshot,
    clearSlotsSelectionSnapshot,
    setShowCloseDialog,
  } = useProductWizardContext();

  const { id = '', cartIdEditing = '', slotKey = '', pickerAspectKey = '' } = params;
  const firstStep =
    cartIdEditing && stringToBool(params.isProductReviewFromCart)
      ? ProductWizardStep.PickerReview
      : ProductWizardStep.ProductHome;
  const currentFlowStep = findPlace(
    { flow, selectedProduct },
    { step: isStep(params.step) ? params.step : firstStep, slotKey, pickerAspectKey },
    firstStep,
  );
  const index = findStepIndex(flow, currentFlowStep);
  // A line of the cart has been through all steps: what it shows can be changed from where it is.
  const nextFlowStep = cartIdEditing ? undefined : flow[index + 1];
  // A favourite that was made from a line of the cart has the same id, but no reward.
  const rewardOfLine = isForFavorite ? undefined : appliedRewards[cartIdEditing];

  const moveTo = (target: FlowStep, direction: FlowDirection) => {
    setFlowDirection(direction);
    router.setParams({
      step: target.step,
      slotKey: target.slotKey ?? '',
      pickerAspectKey: target.pickerAspectKey ?? '',
    });
  };

  const leaveCustomization = () => {
    if (hasUnsavedChanges()) return setShowCloseDialog(true);
    clearSlotsSelectionSnapshot();
    const { PickerReview, ProductHome } = ProductWizardStep;
    moveTo({ step: flow.length > 0 ? PickerReview : ProductHome }, 'backward');
  };

  return {
    id,
    cartIdEditing,
    currentFlowStep,
    nextFlowStep,
    offerId: [params.offerId, id].find((offerId) => indexedOffers.find(offerId)),
    rewardBenefitId: params.rewardBenefitId,
    rewardId: params.rewardId ?? rewardOfLine?.sanityId,
    closeWizard: goBackOrHome,
    goToNextStep: () => {
      if (nextFlowStep) moveTo(nextFlowStep, 'forward');
    },
    /** Opens what can be chosen in one slot, with a way back to how it was. */
    goToCustomization: (target: string) => {
      saveSlotsSelectionSnapshot();
      moveTo({ step: ProductWizardStep.ProductCustomization, slotKey: target }, 'forward');
    },
    /** From the first page, and from a line of the cart, the way back leads out. */
    goToPreviousStep: () => {
      const { step } = currentFlowStep;
      if (step === ProductWizardStep.ProductCustomization) return leaveCustomization();
      const isFirst = step === ProductWizardStep.ProductHome || cartIdEditing;
      const previous = isFirst ? undefined : flow[index - 1];
      if (previous) moveTo(previous, 'backward');
      else goBackOrHome();
    },
  };
}
