import { withStoreRequired } from '@/components/store/required';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';

import { MenuObjectPage } from './documents/product-page';
import { MenuProductPage } from './unified/product-page';

/** Any product of the menu, in the generation that the restaurant has. */
function ProductOfMenu() {
  return useEnableUnifiedMenu() ? <MenuProductPage /> : <MenuObjectPage />;
}

export const MenuObject = withStoreRequired(ProductOfMenu, {
  heading: 'emptyMenuHeading',
  isModal: true,
});
