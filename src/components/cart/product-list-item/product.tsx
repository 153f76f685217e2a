import type { ReactNode } from 'react';

import {
  ProductRowContent,
  type RowProduct,
} from '@/components/product/product-row/product-row-content';
import type { SelectionLabel } from '@/state/cart/selection-labels';

import { PriceAndCalories } from './price-and-calories';
import { SelectionsList } from './selections-list';

export interface ProductProps extends Omit<RowProduct, 'fallbackImage'> {
  /** Cents. */
  price?: number | null;
  calories?: string;
  /** Above the name. */
  note?: ReactNode;
  selections?: readonly SelectionLabel[];
  expandable?: boolean;
  isProductNameBold?: boolean;
}

/** A product or a line of the cart, in a list. */
export const Product = ({
  price,
  calories,
  note,
  selections,
  expandable = true,
  isProductNameBold = false,
  ...product
}: ProductProps) => (
  <ProductRowContent
    product={product}
    note={note}
    hasSelections={Boolean(selections?.length)}
    nameProps={{ variant: isProductNameBold ? 'headerThree' : 'copyOne' }}
  >
    <PriceAndCalories price={price} calories={calories} />
    {selections ? <SelectionsList selections={selections} expandable={expandable} /> : null}
  </ProductRowContent>
);
