import { CardModal } from '@/components/card-modal';
import { MenuItemUnavailable } from '@/pages/menu/item-unavailable';
import { useMainMenuContext } from '@/state/menu/documents/main-menu-context';

export const UnavailableProduct = () => (
  <CardModal alwaysShowHeader>
    <MenuItemUnavailable isOffer={useMainMenuContext().isOffer} />
  </CardModal>
);
