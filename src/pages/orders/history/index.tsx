import { useRouter } from 'expo-router';
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RemoveUnavailableItemsModal } from '@/components/cart/remove-unavailable-items-modal';
import { DrawerPage } from '@/components/drawer-page';
import { LoadingAnimation } from '@/components/loaders/loading-animation';
import { TopServiceModeNotification } from '@/components/service-mode-bar/notification';
import { AuthRequired } from '@/pages/auth/auth-required';
import { Center, VStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { useOrderContext } from '@/state/order';
import { useReorderableOrders } from '@/state/order/reorder/use-reorderable-orders';
import { UserOrdersDefaultLimit } from '@/state/order/use-user-orders';
import { routes } from '@/utils/routing/routes';

import { OrdersEmpty, OrdersFailed, RefreshButton } from './empty-state';
import { Order } from './order';

/** What the guest has ordered lately. */
export function AccountOrders() {
  const formatMessage = useFormatMessage();
  const router = useRouter();
  const { unavailableCartEntries } = useOrderContext();
  const { isLoading, error, orders, refetch } = useReorderableOrders({
    limit: UserOrdersDefaultLimit,
  });
  const [isRefreshing, setIsRefreshing] = useState(false);

  if (unavailableCartEntries.length > 0) {
    return (
      <RemoveUnavailableItemsModal
        unavailableCartEntries={unavailableCartEntries}
        onConfirmCb={() => router.replace(routes.cart)}
      />
    );
  }

  const refresh = async () => {
    setIsRefreshing(true);
    // Without an answer the orders on the page stay.
    await refetch().catch(() => undefined);
    setIsRefreshing(false);
  };
  const refreshButton = (
    <RefreshButton
      label={formatMessage({ id: 'refresh' })}
      isLoading={isRefreshing}
      onPress={() => void refresh()}
    />
  );
  const Missing = error ? OrdersFailed : OrdersEmpty;
  const list =
    orders.length > 0 ? (
      <VStack gap="$4" py="$4">
        <Text variant="copyTwo" textAlign="center">
          {formatMessage({ id: 'recentOrdersDisclaimer' })}
        </Text>
        {refreshButton}
        {orders.map((order, at) => (
          <Order key={order.tovarOrderId || `${at}_order`} order={order} />
        ))}
      </VStack>
    ) : (
      <Missing>{refreshButton}</Missing>
    );
  return (
    <DrawerPage headerText={formatMessage({ id: 'recentOrders' })}>
      {isLoading ? (
        <Center py="$16">
          <LoadingAnimation />
        </Center>
      ) : (
        list
      )}
    </DrawerPage>
  );
}

export function AccountOrdersPage() {
  const { bottom } = useSafeAreaInsets();
  return (
    <AuthRequired>
      <AccountOrders />
      <TopServiceModeNotification pb={`${bottom}px`} />
    </AuthRequired>
  );
}
