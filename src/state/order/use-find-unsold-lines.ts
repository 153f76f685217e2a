import type { CartEntry } from '@/state/cart/cart-entry';
import { withoutOffer } from '@/state/cart/hydration/sanitize';
import { DISCOUNT_OFFER_CART_ID } from '@/state/loyalty/incentives';
import { getUnavailableCartEntries } from '@/state/menu/documents/availability';
import { isDelivery, type ServiceMode } from '@/state/service-mode/modes';
import type { Store } from '@/state/store/record';
import { usePosDataQuery } from '@/state/store/use-pos-data-query';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';

/** What an offer brings is checked like any other product. */
const asProduct = (entry: CartEntry): CartEntry => ({ ...entry, type: withoutOffer(entry.type) });

/**
 * Finds what a restaurant's till can't ring up: all of it when the till has no prices. Fails when
 * nobody says which it has.
 */
export function useFindUnsoldLines() {
  const { refetch } = usePosDataQuery({ lazy: true });

  return useStableCallback(
    async (
      cartEntries: readonly CartEntry[],
      store: Store,
      serviceMode: ServiceMode | null | undefined,
    ): Promise<CartEntry[]> => {
      // A discount on the whole order is no product. Whether it holds, the loyalty engine says.
      const entries = cartEntries.filter(({ cartId }) => cartId !== DISCOUNT_OFFER_CART_ID);
      if (entries.length === 0) return [];
      const { number: storeNumber } = store;
      const { posData, error } = await refetch({
        storeNumber,
        isDelivery: isDelivery(serviceMode),
      });
      if (error) throw error;
      if (!posData) {
        logger.warn({
          message: 'PLU data for store is null. Flagging all cart entries as unavailable.',
          storeNumber,
          storeId: store._id,
          posVendor: store.pos?.vendor,
        });
        return entries;
      }
      const unsold = getUnavailableCartEntries(entries.map(asProduct), store, posData, serviceMode);
      const ids = new Set(unsold.map(({ cartId }) => cartId));
      return entries.filter(({ cartId }) => ids.has(cartId));
    },
  );
}
