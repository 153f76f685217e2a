import { withStoreRequired } from '@/components/store/required';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';
import { useRoute } from '@/utils/routing/use-route';

import { MenuObjectPage } from './documents/product-page';
import { MenuProductPage } from './unified/product-page';

/** Any product of the menu, in the generation that the restaurant has. */
function ProductOfMenu() {
  const { id, cartIdEditing } = useRoute().params;
  const Page = useEnableUnifiedMenu() ? MenuProductPage : MenuObjectPage;
  // A link from outside names its product to the page that is open, which begins anew with it.
  return <Page key={`${id} ${cartIdEditing}`} />;
}

export const MenuObject = withStoreRequired(ProductOfMenu, {
  heading: 'emptyMenuHeading',
  isModal: true,
});
