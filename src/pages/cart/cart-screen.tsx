import { CardModal } from '@/components/card-modal';
import { Text } from '@/ruv/components/text';

import { CartPageHeader } from './header/cart-page-header';

/** The cart of waiting lines alone. It can be switched on for testers only: nothing is sold here yet. */
export const CartScreen = () => (
  <CardModal
    isFullScreen
    invertHeaderColor
    scrollView
    standardPadding
    _headerOverride={<CartPageHeader />}
  >
    <Text bold size="xl" textAlign="center" mt="10px">
      Work in progress
    </Text>
  </CardModal>
);
