import { CardModal } from '@/components/card-modal';
import { useLogMenuContent } from '@/pages/menu/helpers/use-log-menu-content';
import { useMenuScroll } from '@/pages/menu/helpers/use-menu-scroll';
import { useFetchMainMenuOnMount } from '@/pages/menu/helpers/use-documents-menu';
import { useMainMenuContext } from '@/state/menu/documents/main-menu-context';
import { useMenuOptionsContext } from '@/state/menu/documents/menu-options-context';
import { useGetMenuObjectQuery } from '@/state/menu/documents/use-menu-object-query';
import type { MenuObjectTypes } from '@/state/menu/menu-object-types';
import { useMenuPricingContext } from '@/state/menu/pricing/context';
import { useStoreContext } from '@/state/store';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';
import { useRoute } from '@/utils/routing/use-route';

import { FailedProduct, LoadingProduct, UnavailableProduct } from '../frame/in-place-of-product';

import { ProductCta } from './cart/product-cta';
import {
  checkIsOfferBenefit,
  useHandleMenuItemInOffer,
} from './offers/use-handle-menu-item-in-offer';
import { ProductDetail } from './product-detail';
import { ProductWizardProvider } from './provider';
import { useEditingCartEntry } from './use-editing-cart-entry';

/** The page of one product of the older menu: a new one, or a line of the cart to change. */
export function MenuObjectPage() {
  useRumPageView('product-wizard', 'Product Wizard');
  useMenuScroll();
  useFetchMainMenuOnMount();
  const { params, pathname } = useRoute<Record<'menuObjectType' | 'id', string>>();
  const { menuObjectType = '', id } = params;
  const { isPosDataLoading } = useStoreContext();
  const { isOffer } = useMainMenuContext();
  const { allPricingDependenciesAreSettled } = useMenuPricingContext();
  const { filterForAvailability } = useMenuOptionsContext();
  const { data, loading, error, refetch } = useGetMenuObjectQuery({
    sanityId: id,
    menuObjectType: menuObjectType as MenuObjectTypes,
  });
  const editedEntry = useEditingCartEntry(checkIsOfferBenefit(data));
  useHandleMenuItemInOffer(data);
  const isPending = loading || (isPosDataLoading && !allPricingDependenciesAreSettled);
  const product = data && !isPending ? filterForAvailability(data) : null;
  const name = product?.name?.locale ?? '';
  const loggedValues = { id: product?._id ?? '', name, menuType: product?._type ?? '' };
  useLogMenuContent({ loggedValues, pathname });

  if (isPending) return <LoadingProduct type={menuObjectType} />;
  if (error) return <FailedProduct onReload={() => void refetch()} />;
  if (!product) return <UnavailableProduct isOffer={isOffer} />;
  return (
    <ProductWizardProvider menuObject={product} editedEntry={editedEntry}>
      <CardModal noDesktopWebMaxWidth footer={<ProductCta />}>
        <ProductDetail />
      </CardModal>
    </ProductWizardProvider>
  );
}
