import { CardModal } from '@/components/card-modal';
import { MenuItemUnavailable } from '@/pages/menu/item-unavailable';
import { MenuEmptyState } from '@/pages/menu/tab/menu-empty-state';

import { MenuProductSkeleton } from '../skeleton';

const LOG_CONTEXT = { moreInfo: 'product-wizard' };

export const LoadingProduct = ({ type }: { type: string }) => (
  <CardModal noDesktopWebMaxWidth>
    <MenuProductSkeleton type={type} />
  </CardModal>
);

export const FailedProduct = ({ onReload }: { onReload: () => void }) => (
  <CardModal alwaysShowHeader>
    <MenuEmptyState hasError logContext={LOG_CONTEXT} onReload={onReload} />
  </CardModal>
);

/** For a product that isn't on the menu, or not in this way of getting the order. */
export const UnavailableProduct = ({ isOffer = false }: { isOffer?: boolean }) => (
  <CardModal alwaysShowHeader>
    <MenuItemUnavailable isOffer={isOffer} />
  </CardModal>
);
