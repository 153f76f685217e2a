import type { ReactNode } from 'react';

import { Box } from '@/ruv/components/box';

interface Props {
  /** Ready rows. */
  items?: readonly ReactNode[];
  testID?: string;
}

/** The parts of a product, one below the other. */
export function ProductDetailListItemGroup({
  items = [],
  testID = 'product-detail-list-item-group',
}: Props) {
  if (items.length === 0) return null;
  return (
    <Box testID={testID}>
      <Box testID="product-detail-list-item-group-items">
        {items.map((item, position) => (
          <Box key={`product-detail-list-item-group-items-${position}`}>{item}</Box>
        ))}
      </Box>
    </Box>
  );
}
