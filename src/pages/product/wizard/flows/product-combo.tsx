import { InnerLayout } from '@/components/layout-container';
import { ProductDetailListItem } from '@/components/product/detail-list/product-detail-list-item';
import { ProductDetailListItemGroup } from '@/components/product/detail-list/product-detail-list-item-group';
import { Box } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { useAppTakeoverPdp } from '@/state/app-takeover';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { useMenuQueryOptions } from '@/state/menu/use-menu-query-options';

import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';

import { createSlotRows } from './slot-rows';

/** All that a meal consists of. A press on a part leads to what can be chosen there. */
export function ProductCombo() {
  const { indexedMenu } = useUnifiedMenuContext();
  const { posServiceMode } = useMenuQueryOptions();
  const { selectedProduct, slotsSelections } = useProductWizardContext();
  const { id, goToCustomization } = useProductWizardFlow();
  const { fontFamily } = useAppTakeoverPdp(id);
  const rows = createSlotRows(indexedMenu, posServiceMode, selectedProduct, slotsSelections);
  return (
    <Box width="full" testID="product-combo-flow">
      <InnerLayout py="$0">
        <ProductDetailListItemGroup
          items={rows.map(({ slotKey, isCustomizable, ...product }) => (
            <ProductDetailListItem
              key={slotKey}
              isClickable={isCustomizable}
              productProps={{ ...product, fontFamily }}
              controls={isCustomizable ? <Icon variant="next" testID="next-icon" /> : undefined}
              onNavigate={() => goToCustomization(slotKey)}
            />
          ))}
        />
      </InnerLayout>
    </Box>
  );
}
