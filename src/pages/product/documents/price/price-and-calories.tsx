import { SodiumFlag } from '@/components/product/nutrition/sodium-flag';
import { useIsMobileBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { getItemCalories, hasExcessSodium } from '@/state/menu/menu-utils';
import { useFormatCalories } from '@/state/menu/calories/format-calories';

import { PriceLine } from '../../frame/price-line';
import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { getComboSlotSelections } from '../selections';

import { useProductPrice } from './use-product-price';

/** Where points pay for one unit only, the price is that of the next. */
function usePricedQuantity(): number {
  const isUnstacking = useFlag(LaunchDarklyFlag.ENABLE_REWARD_UNSTACKING);
  const { rewardBenefitId } = useProductWizardFlow();
  const { productQuantity } = useProductWizardContext();
  return rewardBenefitId && isUnstacking ? Math.min(productQuantity, 2) : 1;
}

/** What one unit costs as it is put together, its calories, and a warning of too much salt. */
export function PriceAndCalories() {
  const formatMessage = useFormatMessage();
  const formatCalories = useFormatCalories();
  const isMobile = useIsMobileBreakpoint();
  const { selectedProduct, userSelections } = useProductWizardContext();
  const { formattedProductPrice: price } = useProductPrice(usePricedQuantity());
  const isHidden = 'hideCalories' in selectedProduct && selectedProduct.hideCalories;
  const isSalty = hasExcessSodium({
    selectedOpt: selectedProduct,
    comboSlotSelections: getComboSlotSelections(userSelections.comboSlot, selectedProduct),
  });
  return (
    <PriceLine
      price={price}
      priceLabel={price && formatMessage({ id: 'totalPrice' }, { price })}
      calories={isHidden ? '' : formatCalories(getItemCalories(selectedProduct))}
      icon={isSalty ? <SodiumFlag size={isMobile ? '20px' : '26px'} /> : null}
    />
  );
}
