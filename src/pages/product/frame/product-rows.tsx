import { InnerLayout } from '@/components/layout-container';
import type { DetailListProduct } from '@/components/product/detail-list/product';
import { ProductDetailListItem } from '@/components/product/detail-list/product-detail-list-item';
import { ProductDetailListItemGroup } from '@/components/product/detail-list/product-detail-list-item-group';
import { Box } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';

import { useProductTakeover } from './use-product-takeover';

/** One part of a product, as it is listed. */
export interface SlotRow extends Pick<
  DetailListProduct,
  'name' | 'image' | 'fallbackImage' | 'price' | 'selections'
> {
  slotKey: string;
  /** There is something to choose in it. */
  isCustomizable: boolean;
}

interface Props {
  rows: readonly SlotRow[];
  onOpen: (slotKey: string) => void;
  testID?: string;
}

/** All that a product consists of. A press on a part leads to what can be chosen there. */
export function ProductRows({ rows, onOpen, testID = 'product-combo-flow' }: Props) {
  const { fontFamily } = useProductTakeover();
  return (
    <Box width="full" testID={testID}>
      <InnerLayout py="$0">
        <ProductDetailListItemGroup
          items={rows.map(({ slotKey, isCustomizable, ...product }) => (
            <ProductDetailListItem
              key={slotKey}
              isClickable={isCustomizable}
              productProps={{ ...product, fontFamily }}
              controls={isCustomizable ? <Icon variant="next" testID="next-icon" /> : undefined}
              onNavigate={() => onOpen(slotKey)}
            />
          ))}
        />
      </InnerLayout>
    </Box>
  );
}
