import { useApolloClient } from '@apollo/client/react';

import { HydrateCartDocument } from '@/generated/graphql-gateway';
import { logAddOrRemoveFromCart } from '@/state/amplitude/commerce';
import { actions, store } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import type { CartEntry, MinimalCartEntry } from '../cart-entry';
import { afterReplacement, readCartEntries, removeLines } from '../operations/lines';
import { useCartToasts } from '../operations/use-cart-toasts';
import { hydrateEntries } from './hydrate';
import type { Arrival } from './queue';
import { applyRewardToHydratedEntry, whenRewardsAreKnown } from './rewards';

export interface HydrationOptions {
  /** Only the lines with these ids; else all that wait. */
  cartIds?: readonly string[];
  /** Number of a restaurant other than the chosen one. */
  storeId?: string | null;
  /** Gives the built lines the form that the restaurant's menu needs. */
  adapt?: (entries: CartEntry[]) => CartEntry[];
  /** Takes the place of the message to the guest. */
  onRefused?: (line: MinimalCartEntry) => void;
}

/**
 * 'waiting': not all of them could be built, and they are asked for again when the cart is opened.
 * 'not asked': no restaurant is chosen yet, or no way of getting the order.
 */
export type HydrationOutcome = 'built' | 'waiting' | 'not asked';

/** Has the gateway build the lines that wait. */
export function useHydrateWaitingLines() {
  const client = useApolloClient();
  const { store: restaurant } = useStoreContext();
  const { serviceMode } = useServiceModeContext();
  const isUnstacking = Boolean(useFlag(LaunchDarklyFlag.ENABLE_REWARD_UNSTACKING));
  const { tellRefused } = useCartToasts();

  const onArrived = ({ waited, entries, replaced }: Arrival) => {
    const [first] = entries;
    if (replaced && first) return afterReplacement(replaced, first);
    const { cartId, rewardBenefitId } = waited;
    // The points that were set aside for it are to pay for single units now.
    if (rewardBenefitId) store.dispatch(actions.loyalty.removeAppliedReward({ cartId }));
    const arrived = new Set(entries);
    const previousCartEntries = readCartEntries().filter((entry) => !arrived.has(entry));
    for (const cartEntry of entries) {
      logAddOrRemoveFromCart({ action: 'add', cartEntry, previousCartEntries });
      if (rewardBenefitId) applyRewardToHydratedEntry(rewardBenefitId, cartEntry, isUnstacking);
    }
  };

  return useStableCallback(
    async ({
      cartIds,
      storeId,
      adapt,
      onRefused = tellRefused,
    }: HydrationOptions = {}): Promise<HydrationOutcome> => {
      const restaurantNumber = storeId || restaurant.number;
      if (!restaurantNumber || !serviceMode) return 'not asked';
      const isBuilt = await hydrateEntries(
        {
          storeId: restaurantNumber,
          serviceMode,
          hydrateCart: ({ variables }) =>
            client.mutate({ mutation: HydrateCartDocument, variables, fetchPolicy: 'no-cache' }),
          prepare: async (entries, lines) => {
            await whenRewardsAreKnown(lines);
            return adapt ? adapt(entries) : entries;
          },
          onArrived,
          onRefused: (line) => {
            // What was to pay for a new line is free again; a changed one stands as it was.
            if (!line.isEdit) removeLines([line.cartId]);
            onRefused(line);
          },
        },
        cartIds,
      );
      return isBuilt ? 'built' : 'waiting';
    },
  );
}
