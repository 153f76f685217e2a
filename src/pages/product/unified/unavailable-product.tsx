import { CardModal } from '@/components/card-modal';
import { MenuItemUnavailable } from '@/pages/menu/item-unavailable';

/** For a product that isn't on the menu, or not in this way of getting the order. */
export const UnavailableProduct = () => (
  <CardModal alwaysShowHeader>
    <MenuItemUnavailable isOffer={false} />
  </CardModal>
);
