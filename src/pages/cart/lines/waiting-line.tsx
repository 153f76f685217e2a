import { LinePicture } from '@/components/cart/line-picture';
import { Icon } from '@/ruv/components/icon';
import { IconButton } from '@/ruv/components/icon-button';
import { Skeleton } from '@/ruv/components/skeleton';
import { primitive } from '@/ruv/themes/zu/primitives';
import type { MinimalCartEntry } from '@/state/cart/cart-entry';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { selectors, store } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { DISCOUNT_OFFER_CART_ID } from '@/state/loyalty/incentives';
import { useRemoveAppliedOffer } from '@/state/order/use-remove-applied-offer';

import {
  CartItemDescription,
  CartItemEditContainer,
  CartItemInfoContainer,
  CartItemName,
  Item,
} from './pieces';

/**
 * What the guest has ordered or changed, and the gateway has yet to build. It is as high as the line
 * that takes its place.
 */
export function WaitingLine({
  line,
  isBeingBuilt,
}: {
  line: MinimalCartEntry;
  isBeingBuilt: boolean;
}) {
  const formatMessage = useFormatMessage();
  const { removeFromCart } = useCartOperations();
  const removeAppliedOffer = useRemoveAppliedOffer();
  const remove = () => {
    const offers = selectors.loyalty.selectAppliedOffers(store.getState());
    // All discounts have one line, which is named after one of them.
    const discount = offers.find(
      ({ cartId, cmsId }) => cartId === DISCOUNT_OFFER_CART_ID && cmsId === line.id,
    );
    if (discount) removeAppliedOffer(discount);
    else removeFromCart(line);
  };
  return (
    <Item testID={`waiting-item-${line.cartId}`}>
      <CartItemDescription>
        <LinePicture {...line} />
        <CartItemInfoContainer>
          <CartItemName>{line.name}</CartItemName>
        </CartItemInfoContainer>
      </CartItemDescription>
      <CartItemEditContainer>
        <IconButton
          aria-label={`${formatMessage({ id: 'remove' })} ${line.name}`}
          minWidth="48px"
          minHeight="48px"
          icon={<Icon variant="zuRemove" size="md" color={primitive.zu.$dodBrown} aria-hidden />}
          onPress={remove}
        />
        {isBeingBuilt ? <Skeleton height="$4" width="30%" borderRadius="md" /> : null}
      </CartItemEditContainer>
    </Item>
  );
}
