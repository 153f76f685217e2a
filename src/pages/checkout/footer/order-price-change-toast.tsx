import { useEffect } from 'react';

import { toaster } from '@/components/toaster';
import type { OrderFragment } from '@/generated/graphql-gateway';
import { useFormatMessage } from '@/state/intl/format-message';
import { placement } from '@/state/order/placement/placement';

/** In cents, for as long as the app runs; nothing until there is a price, and after each message. */
let knownTotal: number | undefined;

// The next order may well cost something else.
placement.subscribe(() => {
  const state = placement.getState();
  if (state.at === 'rest' && state.outcome?.what === 'placed') knownTotal = undefined;
});

/** Says so when the order costs something else than it did. */
export function OrderPriceChangeToast({ serverOrder }: { serverOrder: OrderFragment | undefined }) {
  const text = useFormatMessage()({ id: 'restaurantPriceChangeToast' });
  const total = serverOrder?.cart.totalCents;
  useEffect(() => {
    if (!total || total === knownTotal) return;
    if (knownTotal === undefined) {
      knownTotal = total;
      return;
    }
    knownTotal = undefined;
    toaster.positive(text);
  }, [total, text]);
  return null;
}
