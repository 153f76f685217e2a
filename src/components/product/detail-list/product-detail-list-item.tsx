import type { ReactNode } from 'react';

import { Box } from '@/ruv/components/box';

import { ProductRow, type ProductRowProps } from '../product-row/product-row';

import { Product, type DetailListProduct } from './product';

export interface ProductDetailListItemProps extends Omit<
  ProductRowProps,
  'isHeader' | 'accessibilityRole'
> {
  productProps: DetailListProduct;
  /** At the row's end, such as an arrow. */
  controls?: ReactNode;
}

/** One part of a product, such as the side of a meal. */
export const ProductDetailListItem = ({
  productProps,
  controls,
  ...row
}: ProductDetailListItemProps) => (
  <ProductRow {...row}>
    <Product {...productProps} />
    {controls ? <Box>{controls}</Box> : null}
  </ProductRow>
);
