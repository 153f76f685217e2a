import { InnerLayout } from '@/components/layout-container';
import { Upsell } from '@/pages/cart/upsell';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { isCombo, isItem } from '@/state/menu/unified/menu-entry';
import { getFirstOption } from '@/state/menu/unified/products';

import { ProductDescription, ProductInformationSection } from '../../frame/product-information';
import { ProductScroll } from '../../frame/product-scroll';
import { useProductWizardContext } from '../context';
import { ProductDetailHeader } from '../customize/product-detail-header';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { PickerAspectSelector } from '../picker-aspects/picker-aspect-selector';
import { ProductWizardStep } from '../steps';

import { ProductCombo } from './product-combo';
import { ProductItem } from './product-item';
import { ProductNutrition } from './product-nutrition';
import { ProductOverview } from './product-overview';

/** What can be decided about the product on this step. */
function ProductHomeContent() {
  const { menuObject } = useProductWizardContext();
  const { currentFlowStep, cartIdEditing } = useProductWizardFlow();
  const { step, pickerAspectKey } = currentFlowStep;
  if (isItem(menuObject)) return <ProductItem />;
  if (isCombo(menuObject) || step === ProductWizardStep.PickerReview || cartIdEditing) {
    return <ProductCombo />;
  }
  return (
    <PickerAspectSelector
      pickerAspectId={pickerAspectKey || getFirstOption(menuObject).entryId}
      isFirstAspect={step === ProductWizardStep.ProductHome}
    />
  );
}

function useTitle(): string {
  const formatMessage = useFormatMessage();
  const { selectedProduct } = useProductWizardContext();
  const { step } = useProductWizardFlow().currentFlowStep;
  if (step !== ProductWizardStep.PickerReview) return selectedProduct.name?.locale ?? '';
  return formatMessage({ id: isCombo(selectedProduct) ? 'reviewYourMeal' : 'reviewYourSelection' });
}

/** The product itself: its picture, what can be decided about it, and what is in it. */
export function ProductHome() {
  const title = useTitle();
  const { menuObject, selectedProduct } = useProductWizardContext();
  const { cartIdEditing, currentFlowStep } = useProductWizardFlow();
  const { step } = currentFlowStep;
  const description = selectedProduct.description?.locale;
  const isReview = step === ProductWizardStep.PickerReview;
  const isHome = step === ProductWizardStep.ProductHome;
  const isAboutProduct = isHome || isReview || cartIdEditing !== '';
  return (
    <>
      <ProductDetailHeader title={title} />
      <ProductScroll>
        {isAboutProduct ? (
          <ProductOverview
            productTitle={isReview ? (selectedProduct.name?.locale ?? '') : undefined}
          />
        ) : null}
        <InnerLayout py="$0" flexGrow={0} testID="product-home-customization-panel">
          <ProductHomeContent />
        </InnerLayout>
        {isAboutProduct ? (
          <ProductInformationSection>
            {isReview || isCombo(menuObject) || isItem(menuObject) ? <Upsell /> : null}
            {isHome && description ? (
              <ProductDescription>
                <Text variant="copyTwo">{description}</Text>
              </ProductDescription>
            ) : null}
            <ProductNutrition />
          </ProductInformationSection>
        ) : null}
      </ProductScroll>
    </>
  );
}
