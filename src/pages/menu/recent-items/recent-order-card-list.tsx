import { ScrollView } from 'react-native';

import { ProductCardListSkeleton } from '@/components/cart/product-list-item/product-card-list-skeleton';
import { CenteredRowContainer } from '@/components/centered-row-container';
import { FriesSvg } from '@/components/drawings';
import { toaster } from '@/components/toaster';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';
import { useOrderContext } from '@/state/order';
import { useReorderableOrders } from '@/state/order/reorder/use-reorderable-orders';
import { UserOrdersDefaultLimit } from '@/state/order/use-user-orders';
import { useStoreContext } from '@/state/store';
import { useEffectOnUpdates } from '@/utils/hooks/use-effect-on-updates';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { routes } from '@/utils/routing/routes';

import { ROOM_FOR_VIEW_CART } from '../tab/floating-view-cart-fab';
import { EmptyState } from './empty-state';
import { RecentOrderCardGroup } from './recent-order-card-group';
import { useAddToCartRecentItem } from './use-add-to-cart-recent-item';

function LoggedOutEmptyState() {
  const formatMessage = useFormatMessage();
  const { openSignInModal } = useAuthContext();
  return (
    <EmptyState
      picture={<FriesSvg />}
      heading={formatMessage({ id: 'unauthenticatedRecentItemsHeader' })}
      text={formatMessage({ id: 'unauthenticatedRecentItemsSubtext' })}
      action={
        <ActionButton fullWidth onPress={() => openSignInModal()}>
          {formatMessage({ id: 'logIn' })}
        </ActionButton>
      }
    />
  );
}

function ErrorState({ onRefresh }: { onRefresh: () => void }) {
  const formatMessage = useFormatMessage();
  return (
    <EmptyState
      picture={<FriesSvg />}
      heading={formatMessage({ id: 'recentItemsFailed' })}
      action={
        <ActionButton fullWidth onPress={onRefresh}>
          {formatMessage({ id: 'refresh' })}
        </ActionButton>
      }
    />
  );
}

function NoRecentOrdersEmptyState() {
  const formatMessage = useFormatMessage();
  const { isStoreOpenAndAvailable } = useStoreContext();
  return (
    <EmptyState
      picture={<FriesSvg />}
      heading={formatMessage({ id: 'noRecentItemsHeader' })}
      text={formatMessage({ id: 'noRecentItemsSubheader' })}
      action={
        <ActionButton fullWidth to={isStoreOpenAndAvailable ? routes.menu : routes.storeLocator}>
          {formatMessage({ id: 'orderNow' })}
        </ActionButton>
      }
    />
  );
}

/** The guest's earlier orders, the latest first. */
export function RecentOrderCardList() {
  const formatMessage = useFormatMessage();
  const { isAuthenticated } = useAuthContext();
  const { serverOrder } = useOrderContext();
  const { addToCart, switchCartMethodDialog } = useAddToCartRecentItem();
  const orders = useReorderableOrders({ limit: UserOrdersDefaultLimit });
  const { reorderableOrders, count, resumeAfter, isLoading, fetchingMore, error } = orders;
  const refetch = useStableCallback(() => void orders.refetch().catch(() => undefined));
  const loadMore = () =>
    orders
      .handleLoadMore()
      .catch(() => toaster.negative(formatMessage({ id: 'recentItemsFailed' })));
  // An order has been placed.
  useEffectOnUpdates(refetch, [serverOrder?.tovarOrderId]);

  if (isLoading && !fetchingMore) {
    return (
      <CenteredRowContainer>
        <ProductCardListSkeleton />
        <ProductCardListSkeleton />
      </CenteredRowContainer>
    );
  }
  if (!isAuthenticated) return <LoggedOutEmptyState />;
  if (error) return <ErrorState onRefresh={refetch} />;
  if (reorderableOrders.length === 0 && !resumeAfter) return <NoRecentOrdersEmptyState />;
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={ROOM_FOR_VIEW_CART}
    >
      <CenteredRowContainer>
        <VStack gap="$4" p="$4">
          {reorderableOrders.map((order) => (
            <RecentOrderCardGroup
              key={order.tovarOrderId}
              order={order}
              onAdd={(entry) => void addToCart(entry, 'recents')}
            />
          ))}
          {count > 0 && resumeAfter ? (
            <ActionButton
              variant={ActionButtonVariants.OUTLINE}
              alignSelf="center"
              isLoading={fetchingMore}
              onPress={() => void loadMore()}
            >
              {formatMessage({ id: 'loadMore' })}
            </ActionButton>
          ) : null}
        </VStack>
      </CenteredRowContainer>
      {switchCartMethodDialog}
    </ScrollView>
  );
}
