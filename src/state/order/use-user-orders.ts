import { useEffect, useRef, useState } from 'react';

import {
  useGetUserOrdersQuery,
  type GetUserOrdersQuery,
  type GetUserOrdersQueryVariables,
  type UserOrderFragment,
} from '@/generated/graphql-gateway';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useAuthContext } from '@/state/auth';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useStoreContext } from '@/state/store';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { useOrderContext } from '.';
import { OrderStatus } from './statuses';

/** Orders on a page. */
export const UserOrdersDefaultLimit = 5;

export const UserOrdersDefaultVariables: GetUserOrdersQueryVariables = {
  orderStatuses: [
    OrderStatus.INSERT_SUCCESSFUL,
    OrderStatus.UPDATE_SUCCESSFUL,
    OrderStatus.REFUND_SUCCESSFUL,
    OrderStatus.REFUND_ERROR,
    OrderStatus.REFUND_REQUESTED,
  ],
  shouldFilterByRegion: true,
};

type FetchPolicy = 'cache-and-network' | 'no-cache';
type Answer = NonNullable<GetUserOrdersQuery['userOrders']>;

interface Page {
  orders: readonly UserOrderFragment[];
  count: number;
  /** Where the next page begins; there is none after the last one. */
  resumeAfter?: string | null;
}

const NO_PAGE: Page = { orders: [], count: 0 };

/** Makes the lines of orders fit the chosen restaurant, where that is switched on. */
function usePrepareOrders() {
  const isOn = useFlag(LaunchDarklyFlag.ENABLE_CART_HYDRATION_ON_STORE_CHANGE);
  const { store } = useStoreContext();
  const { prepareReorderCartEntries } = useOrderContext();
  const prepareOne = async (order: UserOrderFragment): Promise<UserOrderFragment> => {
    try {
      const cartEntries = await prepareReorderCartEntries({ order, newStore: store });
      return { ...order, cart: { ...order.cart, cartEntries } } as UserOrderFragment;
    } catch {
      // It can still be looked at.
      return order;
    }
  };
  return {
    isOn,
    prepare: async ({ orders, count, resumeAfter }: Answer): Promise<Page> => {
      const prepared: UserOrderFragment[] = [];
      for (const order of orders ?? []) {
        if (order) prepared.push(isOn ? await prepareOne(order) : order);
      }
      return { orders: prepared, count: count ?? 0, resumeAfter };
    },
  };
}

/** What the guest has ordered before, page by page. */
export function useUserOrders(
  variables: GetUserOrdersQueryVariables = {},
  fetchPolicy: FetchPolicy = 'cache-and-network',
) {
  const { isAuthenticated } = useAuthContext();
  const { isOn, prepare } = usePrepareOrders();
  const { data, loading, error, refetch, fetchMore } = useGetUserOrdersQuery({
    variables: { ...UserOrdersDefaultVariables, ...variables },
    fetchPolicy,
    skip: !isAuthenticated,
  });
  const [held, setHeld] = useState<{ answer?: Answer | null; page: Page }>({ page: NO_PAGE });
  const [fetchingMore, setFetchingMore] = useState(false);
  const newest = useRef<Answer | undefined>(undefined);
  const answer = data?.userOrders ?? undefined;

  const hold = useStableCallback(async (next: Answer) => {
    newest.current = next;
    const page = await prepare(next);
    if (newest.current === next) setHeld({ answer: next, page });
  });
  useEffect(() => {
    if (answer) void hold(answer);
  }, [answer, hold]);

  const { page } = held;
  const handleLoadMore = useStableCallback(async (): Promise<Page | undefined> => {
    if (!page.resumeAfter || fetchingMore) return undefined;
    logEvent(CustomEventNames.LOAD_MORE, EventTypes.Other, { 'Source Page': '/recentitems' });
    setFetchingMore(true);
    const first = newest.current;
    try {
      const more = await fetchMore({
        variables: { resumeAfter: page.resumeAfter },
        // The pages are put together here, not in the client's cache.
        updateQuery: (before) => before,
      });
      if (!more.data?.userOrders) throw new Error('The gateway answered without orders');
      const next = await prepare(more.data.userOrders);
      // The list has begun anew meanwhile.
      if (newest.current !== first) return undefined;
      const joined = { ...next, orders: [...page.orders, ...next.orders] };
      setHeld({ answer: held.answer, page: joined });
      return joined;
    } finally {
      setFetchingMore(false);
    }
  });

  const isBeingHeld = Boolean(answer) && held.answer !== answer;
  return {
    ...page,
    error,
    loading: loading || (isBeingHeld && !isOn),
    refetch,
    fetchMore,
    handleLoadMore,
    fetchingMore,
    isHydratingOrder: isBeingHeld && isOn,
  };
}
