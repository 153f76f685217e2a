import { DeliveryFeesStripe } from '@/components/product/delivery-fees-stripe/delivery-fees-stripe';

import { ProductOverviewFrame } from '../../frame/overview-frame';
import { ProductPicture } from '../../frame/product-picture';
import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { ProductPriceCalories } from '../price-and-calories/product-price-calories';
import { ProductWizardStep } from '../steps';

/** What the guest is about to have, and what it costs. */
export function ProductOverview({ productTitle }: { productTitle?: string }) {
  const { selectedProductImage: image } = useProductWizardContext();
  const { currentFlowStep } = useProductWizardFlow();
  return (
    <ProductOverviewFrame
      productTitle={productTitle}
      picture={<ProductPicture image={image} description={image.locale?.imageDescription} />}
    >
      <ProductPriceCalories />
      {currentFlowStep.step === ProductWizardStep.ProductHome ? <DeliveryFeesStripe /> : null}
    </ProductOverviewFrame>
  );
}
