import { MenuAcceleratorPromotionBanner } from '@/components/loyalty/accelerator/menu-accelerator-promotion-banner';
import { InnerLayout } from '@/components/layout-container';
import { DeliveryFeesStripe } from '@/components/product/delivery-fees-stripe/delivery-fees-stripe';
import { SanityBlockRenderer } from '@/components/rich-text';
import { Upsell } from '@/pages/cart/upsell';
import { Box } from '@/ruv/components/box';
import type { TextProps } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { isCombo, isItem } from '@/state/menu/menu-utils';
import { blockContentToPlainText } from '@/utils/intl/content-locale';

import { ProductOverviewFrame } from '../../frame/overview-frame';
import { ProductDescription, ProductInformationSection } from '../../frame/product-information';
import { ProductPicture } from '../../frame/product-picture';
import { ProductScroll } from '../../frame/product-scroll';
import { useProductWizardContext } from '../context';
import { ItemModifiers } from '../customize/item-modifiers';
import { ProductPickerFlow } from '../customize/product-picker-flow';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { NutritionInformation } from '../nutrition/nutrition-information';
import { asPicker, getAspects } from '../picker-choices';
import { PriceAndCalories } from '../price/price-and-calories';
import { ProductDetailHeader } from '../product-detail-header';
import { isCustomizable } from '../selections';
import { DEFAULT_SLOT_KEY, getReviewTitleId, ProductWizardStep } from '../steps';

import { MenuAcceleratorBadgePDP } from './accelerator-badge';
import { OrderSummary } from './order-summary';

const SMALL: TextProps = { variant: 'copyTwo' };

function ProductOverview({ productTitle }: { productTitle?: string }) {
  const { menuObject, selectedProduct } = useProductWizardContext();
  const isPickerImageForced = useFlag(LaunchDarklyFlag.ENABLE_FORCE_PICKER_IMAGE);
  const { image, imageDescription } = isPickerImageForced ? menuObject : selectedProduct;
  return (
    <ProductOverviewFrame
      productTitle={productTitle}
      picture={
        <>
          <ProductPicture image={image} description={imageDescription?.locale} />
          <MenuAcceleratorBadgePDP />
        </>
      }
    >
      <PriceAndCalories />
      {productTitle ? (
        <MenuAcceleratorPromotionBanner entries={[selectedProduct._id]} />
      ) : (
        <DeliveryFeesStripe />
      )}
    </ProductOverviewFrame>
  );
}

/** What can be decided about the product on this step. */
function ProductChoices() {
  const { menuObject } = useProductWizardContext();
  const { currentStep } = useProductWizardFlow();
  if (currentStep === ProductWizardStep.ProductReview || isCombo(menuObject)) {
    return <OrderSummary />;
  }
  return isItem(menuObject) ? (
    <Box width="full" testID="product-item-flow">
      <ItemModifiers slotKey={DEFAULT_SLOT_KEY} />
    </Box>
  ) : (
    <ProductPickerFlow />
  );
}

function ProductInformation() {
  const description = useProductWizardContext().selectedProduct.description?.localeRaw;
  if (!blockContentToPlainText(description).trim()) return null;
  return (
    <ProductDescription>
      <SanityBlockRenderer content={description} textProps={SMALL} />
    </ProductDescription>
  );
}

/** More is offered where the product can go into the cart, not on the way there. */
function useIsUpsellShown(): boolean {
  const { menuObject, selectedProduct } = useProductWizardContext();
  const { currentStep } = useProductWizardFlow();
  const picker = asPicker(menuObject);
  if (!picker || currentStep === ProductWizardStep.ProductReview) return true;
  const isPlain = isItem(selectedProduct) && !isCustomizable({ selectedItem: selectedProduct });
  return isPlain && getAspects(picker).length < 2;
}

function useTitles() {
  const formatMessage = useFormatMessage();
  const { selectedProduct } = useProductWizardContext();
  const isReview = useProductWizardFlow().currentStep === ProductWizardStep.ProductReview;
  const name = selectedProduct.name?.locale ?? '';
  if (!isReview) return { title: name };
  return { title: formatMessage({ id: getReviewTitleId(selectedProduct) }), productTitle: name };
}

/** The product itself: its picture, what can be decided about it, and what is in it. */
export function ProductDetailHome() {
  const { title, productTitle } = useTitles();
  const isUpsellShown = useIsUpsellShown();
  return (
    <>
      <ProductDetailHeader title={title} />
      <ProductScroll>
        <Box testID={productTitle === undefined ? undefined : 'order-review'}>
          <ProductOverview productTitle={productTitle} />
          <InnerLayout py="$0" flexGrow={0} testID="product-home-customization-panel">
            <ProductChoices />
          </InnerLayout>
        </Box>
        <ProductInformationSection>
          {isUpsellShown ? <Upsell /> : null}
          {productTitle ? null : <ProductInformation />}
          <NutritionInformation />
        </ProductInformationSection>
      </ProductScroll>
    </>
  );
}
