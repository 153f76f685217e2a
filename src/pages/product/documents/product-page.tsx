import { CardModal } from '@/components/card-modal';
import { useLogMenuContent } from '@/pages/menu/helpers/use-log-menu-content';
import { useMenuScroll } from '@/pages/menu/helpers/use-menu-scroll';
import { useFetchMainMenuOnMount } from '@/pages/menu/helpers/use-documents-menu';
import { MenuEmptyState } from '@/pages/menu/tab/menu-empty-state';
import { useMenuOptionsContext } from '@/state/menu/documents/menu-options-context';
import { useGetMenuObjectQuery } from '@/state/menu/documents/use-menu-object-query';
import type { MenuObjectTypes } from '@/state/menu/menu-object-types';
import { useMenuPricingContext } from '@/state/menu/pricing/context';
import { useStoreContext } from '@/state/store';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';
import { useRoute } from '@/utils/routing/use-route';

import { MenuProductSkeleton } from '../skeleton';

import { ProductCta } from './cart/product-cta';
import { checkIsOfferBenefit, useCheckOfferBenefit } from './offers/use-check-offer-benefit';
import { ProductDetail } from './product-detail';
import { ProductWizardProvider } from './provider';
import { UnavailableProduct } from './unavailable-product';
import { useEditingCartEntry } from './use-editing-cart-entry';

const LOG_CONTEXT = { moreInfo: 'product-wizard' };

/** The page of one product of the older menu: a new one, or a line of the cart to change. */
export function MenuObjectPage() {
  useRumPageView('product-wizard', 'Product Wizard');
  useMenuScroll();
  useFetchMainMenuOnMount();
  const { params, pathname } = useRoute<Record<'menuObjectType' | 'id', string>>();
  const { menuObjectType = '', id } = params;
  const { isPosDataLoading } = useStoreContext();
  const { allPricingDependenciesAreSettled } = useMenuPricingContext();
  const { filterForAvailability } = useMenuOptionsContext();
  const { data, loading, error, refetch } = useGetMenuObjectQuery({
    sanityId: id,
    menuObjectType: menuObjectType as MenuObjectTypes,
  });
  const editedEntry = useEditingCartEntry(checkIsOfferBenefit(data));
  useCheckOfferBenefit(data);
  const isPending = loading || (isPosDataLoading && !allPricingDependenciesAreSettled);
  const product = data && !isPending ? filterForAvailability(data) : null;
  const name = product?.name?.locale ?? '';
  const loggedValues = { id: product?._id ?? '', name, menuType: product?._type ?? '' };
  useLogMenuContent({ loggedValues, pathname });

  if (isPending) {
    return (
      <CardModal noDesktopWebMaxWidth>
        <MenuProductSkeleton type={menuObjectType} />
      </CardModal>
    );
  }
  if (error) {
    return (
      <CardModal alwaysShowHeader>
        <MenuEmptyState hasError logContext={LOG_CONTEXT} onReload={() => void refetch()} />
      </CardModal>
    );
  }
  if (!product) return <UnavailableProduct />;
  return (
    <ProductWizardProvider menuObject={product} editedEntry={editedEntry}>
      <CardModal noDesktopWebMaxWidth footer={<ProductCta />}>
        <ProductDetail />
      </CardModal>
    </ProductWizardProvider>
  );
}
