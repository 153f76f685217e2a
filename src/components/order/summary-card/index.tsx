import { useState } from 'react';

import { FavoriteOrderButton } from '@/components/favorites/favorite-order-button';
import type { OrderFragment } from '@/generated/graphql-gateway';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { HStack, VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

import { ModalOrderDetails } from '../order-details-sheet';

import { ItemThumbnailWithBadge } from './item-thumbnail';
import { useOrderDetailsCard } from './use-order-details-card';

const CardContainer = HStack.withConfig({
  alignItems: 'center',
  gap: '$3',
  p: '$4',
  bg: 'white',
  borderRadius: 'xl',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
});

/** What was ordered at a glance, with the way to all of it. */
export function OrderDetailsCard({ order }: { order: OrderFragment }) {
  const formatMessage = useFormatMessage();
  const [isOpen, setIsOpen] = useState(false);
  const { totalItems, totalPrice, itemHighlighted } = useOrderDetailsCard(order);
  return (
    <CardContainer testID="order-summary">
      <ItemThumbnailWithBadge totalItems={totalItems} item={itemHighlighted} />
      <VStack flex={1} alignItems="flex-start">
        <Text variant="copyTwo">{totalPrice}</Text>
        <Header variant="headerThree" mb="$0" numberOfLines={1}>
          {itemHighlighted.name}
        </Header>
        <ActionButton
          variant={ActionButtonVariants.TEXT_ONLY}
          px="$0"
          onPress={() => setIsOpen(true)}
        >
          {formatMessage({ id: 'viewDetails' })}
        </ActionButton>
      </VStack>
      <VStack alignSelf="flex-start">
        <FavoriteOrderButton order={order} />
      </VStack>
      <ModalOrderDetails
        showModal={isOpen}
        onCloseModal={() => setIsOpen(false)}
        serverOrder={order}
      />
    </CardContainer>
  );
}
