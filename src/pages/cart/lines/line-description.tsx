import { LinePicture } from '@/components/cart/line-picture';
import { Span, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { useFormatMoney } from '@/state/ui/money';

import type { ComposedCartItem } from './compose-cart-item';
import { CartItemDescription, CartItemInfoContainer, CartItemName } from './pieces';

type Chosen = Pick<ComposedCartItem, 'modifiers' | 'price'>;

export const getSelectionsText = ({ modifiers }: Chosen): string =>
  modifiers
    .map(({ name }) => name.replace(/\s+/g, ' ').trim())
    .filter(Boolean)
    .join(', ');

/** In cents, what the choices add. An item that is a line of its own has its price below. */
export const getPriceDifference = ({ modifiers, price }: Chosen, isSingleItem: boolean): number =>
  modifiers.reduce((sum, modifier) => sum + (modifier.price ?? 0), isSingleItem ? 0 : (price ?? 0));

export function CartItemPriceAndCalories({
  cartItem,
  isSingleItem,
}: {
  cartItem: ComposedCartItem;
  isSingleItem: boolean;
}) {
  const formatMessage = useFormatMessage();
  const { formatCurrencyForLocale } = useFormatMoney();
  const difference = getPriceDifference(cartItem, isSingleItem);
  const selections = getSelectionsText(cartItem);
  return (
    <>
      {difference === 0 ? null : (
        <Text size="xs" lineHeight="xs">
          {difference > 0 ? '+' : '-'}
          {formatCurrencyForLocale(Math.abs(difference))}
        </Text>
      )}
      {selections ? (
        <Text size="xs" lineHeight="xs">
          <Span bold>{formatMessage({ id: 'vorrant' })}</Span> {selections}
        </Text>
      ) : null}
    </>
  );
}

/** One part of a line: what it is, and what was chosen in it. */
export function LineDescription({
  part,
  isSingleItem,
}: {
  part: ComposedCartItem;
  isSingleItem: boolean;
}) {
  return (
    <CartItemDescription pr={isSingleItem ? '$14' : '$4'}>
      <LinePicture {...part} />
      <CartItemInfoContainer>
        <CartItemName testID="cart-item-label">{part.name}</CartItemName>
        <CartItemPriceAndCalories cartItem={part} isSingleItem={isSingleItem} />
      </CartItemInfoContainer>
    </CartItemDescription>
  );
}
