import type { FavoriteFragment } from '@/generated/graphql-gateway';
import { ActionButton, ActionButtonSizes } from '@/ruv/components/action-button';
import { Header } from '@/ruv/components/text';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import type { CartEntry } from '@/state/cart/cart-entry';
import type { GatewayLine } from '@/state/cart/hydration/merge';
import { useFormatMessage } from '@/state/intl/format-message';
import { useOrderContext } from '@/state/order';
import type { ReorderableOrder } from '@/state/order/order-details';
import { useReorder } from '@/state/order/reorder/use-reorder';
import { useReorderEntries } from '@/state/order/reorder/use-reorder-entries';
import { routes } from '@/utils/routing/routes';

import { ListItemGroup } from '../recent-items/list-item-group';
import { RecentOrderCard } from '../recent-items/recent-order-card';
import { ItemActions } from './item-actions';
import { useReorderableLines } from './use-reorderable-lines';

/** A favourite is ordered again like an order, by the same rules. */
const toOrder = ({ favoriteId, entries }: FavoriteFragment): ReorderableOrder =>
  ({
    tovarOrderId: favoriteId,
    cart: { cartEntries: entries, serviceMode: null },
  }) as unknown as ReorderableOrder;

function reportOrdered(lines: readonly GatewayLine[]): void {
  for (const { name } of lines) {
    logEvent(CustomEventNames.ADD_FAVORITE_TO_CART, EventTypes.UserContent, {
      'Product Name': name,
      'User Location': 'Favorites Tab',
    });
  }
}

interface Props {
  favorite: FavoriteFragment;
  onAdd: (entry: CartEntry) => void;
  onEditFavorite: (id: string) => void;
  onRemoveFavorite: (id: string) => void;
}

/** A favourite: all of it at once, or one product of it. */
export function FavoriteCard({ favorite, onAdd, onEditFavorite, onRemoveFavorite }: Props) {
  const formatMessage = useFormatMessage();
  const { reorder } = useOrderContext();
  const { handleReorderClick } = useReorder(toOrder(favorite), routes.menu);
  const entries = (favorite.entries ?? []) as GatewayLine[];
  const { reorderEntriesMap, hasSomeAvailableEntry } = useReorderEntries(entries);
  const keepReorderable = useReorderableLines();
  const { favoriteId } = favorite;
  const name = favorite.name ?? '';

  return (
    <ListItemGroup
      testID="favorite"
      header={
        <Header variant="headerThree" accessibilityLevel={2} mb="$0" flexShrink={1}>
          {name}
        </Header>
      }
      headerAction={
        <ActionButton
          size={ActionButtonSizes.SMALL}
          disabled={!hasSomeAvailableEntry}
          isLoading={reorder.reorderedOrderId === favoriteId}
          aria-label={`${formatMessage({ id: 'orderNow' })} ${name}`}
          onPress={() => {
            reportOrdered(entries);
            handleReorderClick();
          }}
        >
          {formatMessage({ id: 'orderNow' })}
        </ActionButton>
      }
      footer={
        <ItemActions
          name={name}
          onEdit={() => onEditFavorite(favoriteId)}
          onRemove={() => onRemoveFavorite(favoriteId)}
        />
      }
    >
      {keepReorderable(entries).map((line) => (
        <RecentOrderCard
          key={line.lineId}
          isOnFavoriteSection
          cartEntry={line}
          mappedEntry={reorderEntriesMap[line.lineId]}
          onAdd={onAdd}
        />
      ))}
    </ListItemGroup>
  );
}
