import { useState } from 'react';

import { Currency } from '@/components/currency';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { Divider, HStack, VStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { CartEntryType } from '@/state/cart/cart-entry';
import type { GatewayLine } from '@/state/cart/hydration/merge';
import { useFormatMessage } from '@/state/intl/format-message';

import { useComposeDescription } from '../use-compose-description';

/** As many texts as a line shows before the guest asks for more. */
const SHORT = 2;

export function OrderItem({ cartEntry }: { cartEntry: GatewayLine }) {
  const formatMessage = useFormatMessage();
  const [isExpanded, setIsExpanded] = useState(false);
  const toggleModifiersList = () => setIsExpanded(!isExpanded);
  const { name, price, quantity, type } = cartEntry;
  const description = useComposeDescription(cartEntry, {
    includeModifiers: true,
    includeQuantity: true,
  });
  const hasPrice = typeof price === 'number' && type !== CartEntryType.offerDiscount;
  return (
    <>
      <VStack width="full" px="$4" gap="$1" testID="order-item">
        <HStack justifyContent="space-between" gap="$3">
          <Text bold flex={1}>
            {name}
          </Text>
          {hasPrice ? <Currency amount={price} /> : null}
        </HStack>
        <Text variant="copyTwo">{`${formatMessage({ id: 'qty' })}${quantity ?? 1}`}</Text>
        {description.slice(0, isExpanded ? undefined : SHORT).map((text) => (
          <Text key={text} variant="copyTwo">
            {text}
          </Text>
        ))}
        {description.length > SHORT ? (
          <ActionButton
            variant={ActionButtonVariants.TEXT_ONLY}
            alignSelf="flex-start"
            px="$0"
            onPress={toggleModifiersList}
          >
            {formatMessage({ id: isExpanded ? 'showLess' : 'showMore' })}
          </ActionButton>
        ) : null}
      </VStack>
      <Divider my="$3" />
    </>
  );
}
