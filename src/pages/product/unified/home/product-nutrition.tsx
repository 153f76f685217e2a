import { ProductNutritionInformation } from '@/components/product/nutrition/product-nutrition-information';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { useMenuQueryOptions } from '@/state/menu/use-menu-query-options';

import { useProductWizardContext } from '../context';
import { fillEmptySlots } from '../slot-defaults';

/** What is in the product as the page shows it. */
export function ProductNutrition() {
  const { indexedMenu } = useUnifiedMenuContext();
  const { posServiceMode } = useMenuQueryOptions();
  const { selectedProduct, slotsSelections } = useProductWizardContext();
  return (
    <ProductNutritionInformation
      selectedProduct={selectedProduct}
      slotsSelections={fillEmptySlots(
        selectedProduct,
        indexedMenu,
        slotsSelections,
        posServiceMode,
      )}
    />
  );
}
