import { useState } from 'react';

import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { isTimedOut, useLatestOrder } from './latest-order';
import { OrderStatus } from './statuses';

/** The guest has had news of an order since this was mounted; a later answer doesn't undo that. */
export function useHasOrderNotification(): boolean {
  const minutes = Number(useFlag(LaunchDarklyFlag.TOP_ORDER_STATUS_BAR_TIME_OUT));
  const order = useLatestOrder();
  const [wasNotified, setWasNotified] = useState(false);
  const isNews =
    Boolean(order) &&
    order?.status !== OrderStatus.REFUND_SUCCESSFUL &&
    !isTimedOut(order!, minutes);
  if (isNews && !wasNotified) setWasNotified(true);
  return wasNotified || isNews;
}
