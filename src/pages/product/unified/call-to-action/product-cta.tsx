import { QUANTITY_DEFAULTS } from '@/state/menu/unified/modifiers';

import { CtaFooter } from '../../frame/cta-footer';
import { MissingModifierSelectionCta } from '../../frame/missing-modifier-selection-cta';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { ProductWizardStep } from '../steps';

import { AddToCartCta } from './add-to-cart-cta';
import { GoNextCta } from './go-next-cta';
import { UpdateItemCta } from './update-item-cta';
import { useMissingModifier } from './use-missing-modifier';

function CurrentCta() {
  const { currentFlowStep, nextFlowStep } = useProductWizardFlow();
  const missing = useMissingModifier();
  if (missing) {
    const { modifier, modifierQuantity, modifierRemainingSelections } = missing;
    return (
      <MissingModifierSelectionCta
        name={modifier.name?.locale ?? ''}
        min={modifierQuantity.min ?? 0}
        max={modifierQuantity.max ?? QUANTITY_DEFAULTS.max}
        remaining={modifierRemainingSelections}
      />
    );
  }
  if (currentFlowStep.step === ProductWizardStep.ProductCustomization) return <UpdateItemCta />;
  return nextFlowStep ? <GoNextCta nextFlowStep={nextFlowStep} /> : <AddToCartCta />;
}

/** The one thing to do next, always in reach of a thumb. */
export const ProductCta = () => (
  <CtaFooter>
    <CurrentCta />
  </CtaFooter>
);
