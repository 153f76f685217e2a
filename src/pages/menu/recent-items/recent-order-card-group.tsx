import { FavoriteOrderButton } from '@/components/favorites/favorite-order-button';
import { useOrderNumber } from '@/components/order/order-number';
import { useCreateOrderAriaLabel } from '@/components/order/use-create-order-aria-label';
import { ActionButton, ActionButtonSizes } from '@/ruv/components/action-button';
import { HStack, VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { logAddRecentItemToCartEvent } from '@/state/amplitude/commerce';
import type { CartEntry } from '@/state/cart/cart-entry';
import type { GatewayLine } from '@/state/cart/hydration/merge';
import { useFormatMessage } from '@/state/intl/format-message';
import { useOrderContext } from '@/state/order';
import type { ReorderableOrder } from '@/state/order/order-details';
import { useReorder } from '@/state/order/reorder/use-reorder';
import { useReorderEntries } from '@/state/order/reorder/use-reorder-entries';
import { useStoreContext } from '@/state/store';
import { formatMoment } from '@/utils/intl/format-moment';
import { routes } from '@/utils/routing/routes';

import { ListItemGroup } from './list-item-group';
import { RecentOrderCard } from './recent-order-card';

interface Props {
  order: ReorderableOrder;
  onAdd: (entry: CartEntry) => void;
}

/** One earlier order: all of it again, or one product of it. */
export function RecentOrderCardGroup({ order, onAdd }: Props) {
  const formatMessage = useFormatMessage();
  const createLabel = useCreateOrderAriaLabel();
  const { store } = useStoreContext();
  const { reorder } = useOrderContext();
  const { handleReorderClick } = useReorder(order, routes.menu);
  const orderNumber = useOrderNumber(order);
  const lines = (order.cart.reorderCartEntries ?? []) as GatewayLine[];
  const { reorderEntriesMap, hasSomeAvailableEntry } = useReorderEntries(lines);
  if (lines.length === 0) return null;
  const date = formatMoment(order.createdAt, formatMessage({ id: 'localeDateTime' }), {
    month: 'long',
    day: 'numeric',
  });

  return (
    <ListItemGroup
      testID="recent-order"
      header={
        <HStack alignItems="center" flexShrink={1}>
          <VStack flexShrink={1}>
            <Header variant="headerThree" accessibilityLevel={2} mb="$0">
              {date}
            </Header>
            {orderNumber ? (
              <Text variant="copyTwo">{`${formatMessage({ id: 'order' })} #${orderNumber}`}</Text>
            ) : null}
          </VStack>
          <FavoriteOrderButton order={order} />
        </HStack>
      }
      headerAction={
        <ActionButton
          size={ActionButtonSizes.SMALL}
          disabled={!hasSomeAvailableEntry}
          isLoading={reorder.reorderedOrderId === order.tovarOrderId}
          aria-label={createLabel({ buttonType: 'reorder', order })}
          onPress={() => {
            for (const { name } of lines) logAddRecentItemToCartEvent(name ?? '', store);
            handleReorderClick();
          }}
        >
          {formatMessage({ id: 'reorder' })}
        </ActionButton>
      }
    >
      {lines
        .filter(({ isDonation }) => !isDonation)
        .map((line) => (
          <RecentOrderCard
            key={line.lineId}
            cartEntry={line}
            mappedEntry={reorderEntriesMap[line.lineId]}
            onAdd={onAdd}
          />
        ))}
    </ListItemGroup>
  );
}
