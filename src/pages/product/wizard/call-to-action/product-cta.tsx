import { HStack } from '@/ruv/components/box';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { isItem } from '@/state/menu/unified/menu-entry';
import { DEFAULT_SLOT_KEY } from '@/state/menu/unified/slot-selections';
import { useMenuQueryOptions } from '@/state/menu/use-menu-query-options';
import { WEB_APP_CTA_MAX_WIDTH } from '@/utils/constants';

import { MissingChoiceCta } from '../../frame/missing-choice-cta';
import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { isCustomization, ProductWizardStep } from '../steps';

import { AddToCartCta } from './add-to-cart-cta';
import { GoNextCta } from './go-next-cta';
import { getRequiredModifierInformation } from './required-modifier';
import { UpdateItemCta } from './update-item-cta';

/** What the step on screen still asks for, where it shows the modifiers to choose from. */
function useMissingModifier() {
  const { indexedMenu } = useUnifiedMenuContext();
  const { posServiceMode } = useMenuQueryOptions();
  const { menuObject, slotsSelections } = useProductWizardContext();
  const { step, slotKey } = useProductWizardFlow().currentFlowStep;

  const isItemPage = step === ProductWizardStep.ProductHome && isItem(menuObject);
  const slot = slotsSelections[slotKey || DEFAULT_SLOT_KEY];
  if (!slot?.itemId || (!isItemPage && !isCustomization(step))) return undefined;
  const information = getRequiredModifierInformation(
    indexedMenu,
    slot.itemId,
    slot,
    posServiceMode,
  );
  return information && information.modifierRemainingSelections > 0 ? information : undefined;
}

function CurrentCta() {
  const { currentFlowStep, nextFlowStep } = useProductWizardFlow();
  const missing = useMissingModifier();
  if (missing) {
    const { modifier, modifierQuantity, modifierRemainingSelections } = missing;
    return (
      <MissingChoiceCta
        name={modifier.name?.locale ?? ''}
        min={modifierQuantity.min ?? 0}
        max={modifierQuantity.max ?? 0}
        remaining={modifierRemainingSelections}
      />
    );
  }
  if (currentFlowStep.step === ProductWizardStep.ProductCustomization) return <UpdateItemCta />;
  return nextFlowStep ? <GoNextCta nextFlowStep={nextFlowStep} /> : <AddToCartCta />;
}

const ActionsWrapper = HStack.withConfig({
  width: 'full',
  maxWidth: `${WEB_APP_CTA_MAX_WIDTH}px`,
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: '$2',
});

/** The one thing to do next, always in reach of a thumb. */
export const ProductCta = () => (
  <ActionsWrapper testID="product-cta-footer-banner">
    <CurrentCta />
  </ActionsWrapper>
);
