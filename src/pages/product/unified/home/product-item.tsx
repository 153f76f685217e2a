import { Box } from '@/ruv/components/box';

import { ProductCustomizationModifiers } from '../customize/product-customization-modifiers';

/** An item has all that can be changed on it right below its picture. */
export const ProductItem = () => (
  <Box width="full" testID="product-item-flow">
    <ProductCustomizationModifiers />
  </Box>
);
