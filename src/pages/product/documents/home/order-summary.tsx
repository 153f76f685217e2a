import { logButtonClick } from '@/state/amplitude/clicks';
import { ClickEventComponentNames } from '@/state/amplitude/event-names';
import { useFormatMessage } from '@/state/intl/format-message';
import { useMenuPricingContext } from '@/state/menu/pricing/context';

import { ProductRows } from '../../frame/product-rows';
import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { ProductWizardStep } from '../steps';

import { transformUserSelectionsToSummaryItems } from './summary-items';

/** All that the product consists of. */
export function OrderSummary() {
  const formatMessage = useFormatMessage();
  const pricing = useMenuPricingContext();
  const wizard = useProductWizardContext();
  const { currentStep, goToCustomizeProduct } = useProductWizardFlow();
  const rows = transformUserSelectionsToSummaryItems(wizard, pricing, formatMessage);
  const isReview = currentStep === ProductWizardStep.ProductReview;
  const open = (slotKey: string) => {
    const { PRODUCT_ORDER_EDIT_ITEM, PRODUCT_HOME_EDIT_ITEM } = ClickEventComponentNames;
    const name = rows.find((row) => row.slotKey === slotKey)?.name ?? '';
    logButtonClick({
      attributes: { component: isReview ? PRODUCT_ORDER_EDIT_ITEM : PRODUCT_HOME_EDIT_ITEM, name },
    });
    goToCustomizeProduct(slotKey);
  };
  return <ProductRows rows={rows} onOpen={open} testID={isReview ? 'order-summary' : undefined} />;
}
