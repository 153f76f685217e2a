import type { ReactNode } from 'react';

import { ProductRow, type ProductRowProps } from '@/components/product/product-row/product-row';
import { HStack } from '@/ruv/components/box';

import { Product, type ProductProps } from './product';

export interface ProductListItemProps extends ProductRowProps {
  productProps: ProductProps;
  /** At the row's end, such as a stepper or a checkbox. */
  controls?: ReactNode;
}

/** A product that can be added to the cart, in a list of them. */
export const ProductListItem = ({ productProps, controls, ...row }: ProductListItemProps) => (
  <ProductRow {...row}>
    <Product {...productProps} />
    {controls ? <HStack alignItems="center">{controls}</HStack> : null}
  </ProductRow>
);
