import { Currency } from '@/components/currency';
import { useComposeDescription } from '@/components/order/use-compose-description';
import { HStack, VStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { CartEntryType } from '@/state/cart/cart-entry';
import { priceForCartEntry } from '@/state/menu/menu-utils';
import type { GatewayLine } from '@/state/cart/hydration/merge';

/** One line of the receipt. */
export function CartEntry({ cartEntry }: { cartEntry: GatewayLine }) {
  const { name, price, quantity, type } = cartEntry;
  const description = useComposeDescription(cartEntry, { includeModifiers: true });
  const count = quantity ?? 1;
  const amount = priceForCartEntry(cartEntry);
  const hasAmount = typeof price === 'number' && type !== CartEntryType.offerDiscount;
  return (
    <VStack py="$3" gap="$1" testID="receipt-line">
      <HStack justifyContent="space-between" gap="$3">
        <Text bold flex={1}>
          {count > 1 ? `${count}x ${name}` : name}
        </Text>
        {hasAmount ? (
          <Currency
            amount={amount}
            textProps={amount === 0 ? { color: 'token.icon-default' } : undefined}
          />
        ) : null}
      </HStack>
      {description.map((text) => (
        <Text key={text} variant="copyTwo">
          {text.trim()}
        </Text>
      ))}
    </VStack>
  );
}
