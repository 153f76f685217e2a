import { CardModal } from '@/components/card-modal';
import { useLogMenuContent } from '@/pages/menu/helpers/use-log-menu-content';
import { useMenuScroll } from '@/pages/menu/helpers/use-menu-scroll';
import { useUnifiedMenu } from '@/pages/menu/helpers/use-unified-menu';
import { useFavoritesContext } from '@/state/favorites/context';
import { selectors, useAppSelector } from '@/state/global-state';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';
import { useRoute } from '@/utils/routing/use-route';

import { FailedProduct, LoadingProduct, UnavailableProduct } from '../frame/in-place-of-product';

import { ProductCta } from './call-to-action/product-cta';
import { ProductDetail } from './product-detail';
import { ProductWizardProvider } from './provider';

/** The page of one product of the unified menu: a new one, or a line of the cart to change. */
export function MenuProductPage() {
  useRumPageView('product-wizard', 'Product Wizard');
  useMenuScroll();
  const { params, pathname } =
    useRoute<Record<'menuObjectType' | 'id' | 'cartIdEditing' | 'isFavorite', string>>();
  const { menuObjectType = '', id, cartIdEditing, isFavorite } = params;
  const { indexedMenu, isPending, hasError, refetchMenu } = useUnifiedMenu();
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const waitingEntries = useAppSelector(selectors.ordering.selectMinimalCartEntries);
  const { currentCartEntry } = useFavoritesContext();
  const editableEntries = isFavorite && currentCartEntry ? [currentCartEntry] : cartEntries;
  // A favourite that was made from a line of the cart has the same id, but not its changes.
  const waitingEdit = isFavorite
    ? undefined
    : waitingEntries.find(({ cartId, isEdit }) => isEdit && cartId === cartIdEditing);
  const menuObject = indexedMenu.find(id);
  const menuType = menuObject?.type.toLowerCase() ?? menuObjectType;
  const name = menuObject?.name?.locale ?? '';
  useLogMenuContent({ loggedValues: { id: menuObject?.id ?? '', name, menuType }, pathname });

  if (isPending) return <LoadingProduct type={menuType} />;
  if (hasError && !menuObject) return <FailedProduct onReload={refetchMenu} />;
  if (!menuObject) return <UnavailableProduct />;
  return (
    <ProductWizardProvider
      menuObject={menuObject}
      editingCartEntry={editableEntries.find(({ cartId }) => cartId === cartIdEditing)}
      waitingEdit={waitingEdit}
    >
      <CardModal noDesktopWebMaxWidth footer={<ProductCta />}>
        <ProductDetail />
      </CardModal>
    </ProductWizardProvider>
  );
}
