import { InnerLayout } from '@/components/layout-container';
import { Upsell } from '@/pages/cart/upsell';
import { VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useAppTakeoverPdp } from '@/state/app-takeover';
import { useFormatMessage } from '@/state/intl/format-message';
import { isCombo, isItem, type MenuEntryDto } from '@/state/menu/unified/menu-entry';
import { getFirstOption } from '@/state/menu/unified/products';

import { ProductScroll } from '../../frame/product-scroll';
import { useProductWizardContext } from '../context';
import { ProductDetailHeader } from '../customize/product-detail-header';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { ProductCombo } from '../flows/product-combo';
import { ProductItem } from '../flows/product-item';
import { PickerAspectSelector } from '../picker-aspects/picker-aspect-selector';
import { ProductWizardStep } from '../steps';

import { ProductNutrition } from './product-nutrition';
import { ProductOverview } from './product-overview';

const ProductInformationSection = VStack.withConfig({
  width: 'full',
  flexGrow: 1,
  px: '$4',
  py: '$6',
  gap: '$6',
});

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

function ProductInformation({ selectedProduct }: { selectedProduct: MenuEntryDto }) {
  const formatMessage = useFormatMessage();
  const description = selectedProduct.description?.locale;
  if (!description) return null;
  return (
    <VStack accessible>
      <Header variant="headerThree" accessibilityLevel={3}>
        {formatMessage({ id: 'productInformation' })}
      </Header>
      <Text variant="copyTwo">{description}</Text>
    </VStack>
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
  const { id, cartIdEditing, currentFlowStep } = useProductWizardFlow();
  const { backgroundColor } = useAppTakeoverPdp(id);
  const { step } = currentFlowStep;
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
          <ProductInformationSection
            style={{ backgroundColor: backgroundColor ?? primitive.zu.$mayoEggWhite }}
          >
            {isReview || isCombo(menuObject) || isItem(menuObject) ? <Upsell /> : null}
            {isHome ? <ProductInformation selectedProduct={selectedProduct} /> : null}
            <ProductNutrition />
          </ProductInformationSection>
        ) : null}
      </ProductScroll>
    </>
  );
}
