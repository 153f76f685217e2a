import { useRouter } from 'expo-router';
import { useState } from 'react';

import { useOrderNumber } from '@/components/order/order-number';
import { ItemThumbnailWithBadge } from '@/components/order/summary-card/item-thumbnail';
import { useOrderDetailsCard } from '@/components/order/summary-card/use-order-details-card';
import { useCreateOrderAriaLabel } from '@/components/order/use-create-order-aria-label';
import type { UserOrderFragment } from '@/generated/graphql-gateway';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { HStack, VStack } from '@/ruv/components/box';
import { LinkBase } from '@/ruv/components/link-base';
import { Header, Text } from '@/ruv/components/text';
import { getMeals } from '@/state/cart/cart-entry';
import { useFormatMessage } from '@/state/intl/format-message';
import { useOrderContext } from '@/state/order';
import { useReorder } from '@/state/order/reorder/use-reorder';
import { useStoreContext } from '@/state/store';
import { formatMoment } from '@/utils/intl/format-moment';
import { routes } from '@/utils/routing/routes';

import { getOrderAction } from './order-action';

const Tile = VStack.withConfig({
  p: '$4',
  gap: '$3',
  bg: 'white',
  borderRadius: 'xl',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
});

interface ActionProps {
  order: UserOrderFragment;
  loading: boolean;
  disabled: boolean;
  onTrack: () => void;
  onReorder: () => void;
  onFinish: () => void;
}

export function OrderAction({
  order,
  loading,
  disabled,
  onTrack,
  onReorder,
  onFinish,
}: ActionProps) {
  const formatMessage = useFormatMessage();
  const createLabel = useCreateOrderAriaLabel();
  switch (getOrderAction(order)) {
    case 'track':
      return (
        <ActionButton fullWidth onPress={onTrack}>
          {formatMessage({ id: 'trackOrder' })}
        </ActionButton>
      );
    case 'finish':
      return (
        <ActionButton fullWidth isLoading={loading} disabled={disabled} onPress={onFinish}>
          {formatMessage({ id: 'finishOrder' })}
        </ActionButton>
      );
    default:
      return (
        <ActionButton
          fullWidth
          isLoading={loading}
          disabled={disabled}
          aria-label={createLabel({ buttonType: 'reorder', order })}
          onPress={onReorder}
        >
          {formatMessage({ id: 'reorder' })}
        </ActionButton>
      );
  }
}

/** One earlier order: what it was, and the way to have it again. */
export function Order({ order }: { order: UserOrderFragment }) {
  const formatMessage = useFormatMessage();
  const router = useRouter();
  const createLabel = useCreateOrderAriaLabel();
  const { store, noStoreSelected, fetchStore } = useStoreContext();
  const { reorder } = useOrderContext();
  const { handleReorderClick, isReorderingDisabled } = useReorder(order);
  const [isFinishing, setIsFinishing] = useState(false);
  const orderNumber = useOrderNumber(order);
  const { totalItems, itemHighlighted } = useOrderDetailsCard(order);
  const remainingItems = getMeals(order.cart.cartEntries).length - 1;
  const receipt = routes.orderDetails(order.tovarOrderId);
  const confirmation = `${routes.orderConfirmation}/${order.tovarOrderId}`;
  const date = formatMoment(order.createdAt, formatMessage({ id: 'localeDateTime' }), {
    month: 'short',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
  });
  const size = formatMessage({ id: totalItems === 1 ? 'item' : 'items' }).toLowerCase();

  const finish = async () => {
    const { storeId } = order.cart;
    setIsFinishing(true);
    if (!noStoreSelected && storeId && storeId !== store.number) await fetchStore(storeId);
    setIsFinishing(false);
    router.replace(confirmation);
  };

  return (
    <Tile testID="order">
      <HStack gap="$3" alignItems="center">
        <ItemThumbnailWithBadge totalItems={totalItems} item={itemHighlighted} />
        <VStack flex={1}>
          <Header variant="headerThree" accessibilityLevel={2} mb="$0">
            {itemHighlighted.name}
          </Header>
          {remainingItems > 0 ? (
            <LinkBase to={receipt}>
              <Text variant="copyTwo" underline>
                {formatMessage({ id: 'moreItems' }, { remainingItems })}
              </Text>
            </LinkBase>
          ) : null}
          <Text variant="copyTwo">{`${date} · ${totalItems} ${size}`}</Text>
          {orderNumber ? (
            <Text variant="copyTwo">
              {`${formatMessage({ id: 'orderNumber' })}: ${orderNumber}`}
            </Text>
          ) : null}
        </VStack>
      </HStack>
      <VStack gap="$2">
        <OrderAction
          order={order}
          loading={isFinishing || reorder.reorderedOrderId === order.tovarOrderId}
          disabled={isReorderingDisabled}
          onTrack={() => router.navigate(`${confirmation}?dismissOnly=true`)}
          onReorder={handleReorderClick}
          onFinish={() => void finish()}
        />
        <ActionButton
          fullWidth
          variant={ActionButtonVariants.OUTLINE}
          aria-label={createLabel({ buttonType: 'view', order })}
          to={receipt}
        >
          {formatMessage({ id: 'viewDetails' })}
        </ActionButton>
      </VStack>
    </Tile>
  );
}
