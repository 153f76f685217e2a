import { useEffect } from 'react';

import type { CartEntry } from '@/state/cart/cart-entry';
import { wantedLines } from '@/state/cart/wanted-lines';
import { actions, selectors, store, useAppDispatch, useAppSelector } from '@/state/global-state';
import type { AppliedRewardEntry } from '@/state/loyalty/incentives';
import { useMemoAll } from '@/utils/hooks/use-memo-all';

/** The rewards whose line is there; the same list when that is true of all. */
export function keepRewardsOfLines(
  rewards: AppliedRewardEntry[],
  cartEntries: readonly Pick<CartEntry, 'cartId'>[],
): AppliedRewardEntry[] {
  const lines = new Set(cartEntries.map(({ cartId }) => cartId));
  const kept = rewards.filter(({ cartId }) => lines.has(cartId));
  return kept.length === rewards.length ? rewards : kept;
}

const NONE: AppliedRewardEntry[] = [];

/** The rewards to ask a price with. Those whose line has gone give their points back. */
export function useSanitizedRewards({ cartEntries }: { cartEntries: readonly CartEntry[] }) {
  const dispatch = useAppDispatch();
  const applied = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewardsArray);
  const kept = useMemoAll(keepRewardsOfLines(applied ?? NONE, cartEntries));

  useEffect(() => {
    // Before its lines are there, nothing of the cart is stale.
    if (!applied || kept.length === applied.length || cartEntries.length === 0) return;
    // A line that still waits to be built holds on to its points.
    const held = new Set(wantedLines(store.getState().ordering.cart).map(({ cartId }) => cartId));
    const cartIds = applied.flatMap(({ cartId }) => (held.has(cartId) ? [] : cartId));
    dispatch(actions.loyalty.removeAppliedRewards({ cartIds }));
  }, [applied, kept, cartEntries, dispatch]);

  return applied ? kept : applied;
}
