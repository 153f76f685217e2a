import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { useMenuQueryOptions } from '@/state/menu/use-menu-query-options';

import { ProductRows } from '../../frame/product-rows';
import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';

import { createProductDetailListItemProps } from './slot-rows';

/** All that a meal consists of. */
export function ProductCombo() {
  const { indexedMenu } = useUnifiedMenuContext();
  const { posServiceMode } = useMenuQueryOptions();
  const { selectedProduct, slotsSelections } = useProductWizardContext();
  const { goToCustomization } = useProductWizardFlow();
  return (
    <ProductRows
      rows={createProductDetailListItemProps(
        indexedMenu,
        posServiceMode,
        selectedProduct,
        slotsSelections,
      )}
      onOpen={goToCustomization}
    />
  );
}
