import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';

import {
  GetUserOrdersDocument,
  useGetUserOrdersQuery,
  type UserOrderFragment,
} from '@/generated/graphql-gateway';
import { useAuthContext } from '@/state/auth';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { DeliveryStatus, OrderStatus } from './statuses';

/** Orders that a restaurant has had; what was never placed is nobody's latest order. */
export const TSM_GET_USER_ORDER_STATUSES: OrderStatus[] = [
  OrderStatus.INSERT_SUCCESSFUL,
  OrderStatus.UPDATE_SUCCESSFUL,
  OrderStatus.REFUND_SUCCESSFUL,
];

const variables = { limit: 1, orderStatuses: TSM_GET_USER_ORDER_STATUSES };
const POLL_INTERVAL_MS = 10_000;
const MINUTE_MS = 60_000;

type Delivered =
  | { status?: OrderStatus | null; delivery?: { status?: DeliveryStatus | null } | null }
  | null
  | undefined;

const DELIVERY_ENDS: readonly unknown[] = [
  DeliveryStatus.ORDER_ABANDONED,
  DeliveryStatus.ORDER_CANCELLED,
  DeliveryStatus.ORDER_DROPPED_OFF,
];

const WITHOUT_COURIER = /^(QUOTE_|ORDER_ERROR$|ORDER_TIMEOUT$)/;

/** The money goes back, and nobody was found who brings the food, if anybody should. */
export function isCalledOff(order: Delivered): boolean {
  const courier = order?.delivery?.status;
  const hasNoCourier = !courier || WITHOUT_COURIER.test(courier);
  return hasNoCourier && Boolean(order?.status?.startsWith('REFUND_'));
}

/** Somebody is, or will soon be, on the way with it. */
export const isDeliveryRunning = (order: Delivered): boolean =>
  Boolean(order?.delivery) &&
  !DELIVERY_ENDS.includes(order?.delivery?.status) &&
  !isCalledOff(order);

/** Whether the order has gone without a change for longer than that, and is no news any more. */
export const isTimedOut = (
  order: Pick<UserOrderFragment, 'updatedAt'>,
  minutes: number,
  now = Date.now(),
): boolean =>
  Boolean(order.updatedAt) &&
  Math.trunc(Math.abs(now - Date.parse(order.updatedAt)) / MINUTE_MS) > minutes;

/** Whether the guest still waits for something to come of the order. */
export const isNews = (
  order: UserOrderFragment | null | undefined,
  minutes: number,
): order is UserOrderFragment =>
  Boolean(order) && order?.status !== OrderStatus.REFUND_SUCCESSFUL && !isTimedOut(order!, minutes);

/**
 * The guest's latest order, as `useWatchLatestOrder` keeps it: it asks for nothing itself, so any
 * number of headers may read it. Undefined until there is an answer, null when there is no order.
 */
export function useLatestOrder(): UserOrderFragment | null | undefined {
  const { isAuthenticated } = useAuthContext();
  const { data } = useGetUserOrdersQuery({
    variables,
    skip: !isAuthenticated,
    fetchPolicy: 'cache-only',
  });
  if (!isAuthenticated || !data) return undefined;
  return data.userOrders?.orders?.[0] ?? null;
}

const IN_PROGRESS: OrderStatus[] = [OrderStatus.INSERT_SUCCESSFUL, OrderStatus.UPDATE_SUCCESSFUL];
const latestInProgress = { limit: 1, orderStatuses: IN_PROGRESS };

/** The guest waits for an order, or has just had it. */
export function useIsOrderInProgress(): boolean {
  const minutes = Number(useFlag(LaunchDarklyFlag.TOP_ORDER_STATUS_BAR_TIME_OUT));
  const latest = useLatestOrder();
  const isRefunded = latest?.status === OrderStatus.REFUND_SUCCESSFUL;
  // The money for the latest order is back; the one before it may still be in the kitchen.
  const { data } = useGetUserOrdersQuery({ variables: latestInProgress, skip: !isRefunded });
  const order = isRefunded ? data?.userOrders?.orders?.[0] : latest;
  return Boolean(order) && IN_PROGRESS.includes(order!.status) && !isTimedOut(order!, minutes);
}

/** The app has had something to tell of an order since this was first asked. */
export function useHasOrderNotification(): boolean {
  const minutes = Number(useFlag(LaunchDarklyFlag.TOP_ORDER_STATUS_BAR_TIME_OUT));
  const hasNews = isNews(useLatestOrder(), minutes);
  const [hasNotification, setHasNotification] = useState(hasNews);
  if (hasNews && !hasNotification) setHasNotification(true);
  return hasNotification;
}

export function useRefetchLatestOrder(): () => Promise<void> {
  const client = useApolloClient();
  return useStableCallback(async () => {
    const query = GetUserOrdersDocument;
    // Everything that shows the order goes on with the last answer.
    await client.query({ query, variables, fetchPolicy: 'network-only' }).catch(() => undefined);
  });
}

/** Fetches the latest order, and follows it while it is being delivered. Runs once in the app. */
export function useWatchLatestOrder(): void {
  const { isAuthenticated } = useAuthContext();
  const minutes = Number(useFlag(LaunchDarklyFlag.TOP_ORDER_STATUS_BAR_TIME_OUT));
  const order = useLatestOrder();
  const isFollowed = order && isDeliveryRunning(order) && !isTimedOut(order, minutes);
  useGetUserOrdersQuery({
    variables,
    skip: !isAuthenticated,
    pollInterval: isFollowed ? POLL_INTERVAL_MS : 0,
  });
}
