import { withStoreRequired } from '@/components/store/required';
import { pendingScreen } from '@/shell/pending-screen';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';

import { MenuProductPage } from './wizard/product-page';

const MenuObjectPage = pendingScreen('MenuObjectPage');

/** Any product of the menu, in the generation that the restaurant has. */
function ProductOfMenu() {
  return useEnableUnifiedMenu() ? <MenuProductPage /> : <MenuObjectPage />;
}

export const MenuObject = withStoreRequired(ProductOfMenu, {
  heading: 'emptyMenuHeading',
  isModal: true,
});
