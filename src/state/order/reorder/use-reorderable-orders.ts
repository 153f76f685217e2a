import type { GetUserOrdersQueryVariables } from '@/generated/graphql-gateway';

import type { ReorderableOrder } from '../order-details';
import { useUserOrders } from '../use-user-orders';
import { useMakeReorderable } from './use-make-reorderable';

/** The guest's orders, and those of them that hold something to be ordered again. */
export function useReorderableOrders(
  variables: GetUserOrdersQueryVariables = {},
  fetchPolicy: 'cache-and-network' | 'no-cache' = 'no-cache',
) {
  const { loading, ...userOrders } = useUserOrders(variables, fetchPolicy);
  const { isLoadingRewards, makeReorderable } = useMakeReorderable();
  const isLoading = loading || userOrders.isHydratingOrder || isLoadingRewards;
  const reorderableOrders: readonly ReorderableOrder[] = isLoading
    ? []
    : userOrders.orders
        .map(makeReorderable)
        .filter(({ cart }) => (cart.reorderCartEntries?.length ?? 0) > 0);
  return { ...userOrders, isLoading, reorderableOrders };
}
