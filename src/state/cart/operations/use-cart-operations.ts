import { actions, store } from '@/state/global-state';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { priceForCartEntry, type CartEntry } from '../cart-entry';
import { useHydrateWaitingLines } from '../hydration/use-hydrate-waiting-lines';
import { mapLegacyToMinimalCartEntries } from '../minimal/minimal-entries';
import { useRepriceCartEntries } from '../reprice';
import {
  addLine,
  emptyCart,
  logCartEntryRemovedFromCart,
  readCartEntries,
  removeLines,
  replaceLine,
  type SelectionAttributes,
} from './lines';
import { useCartToasts } from './use-cart-toasts';

/**
 * What a guest can do to the cart. For components that change it without showing it: they aren't
 * drawn anew when it changes. All functions keep their identity.
 */
export function useCartOperations() {
  const isUnified = useEnableUnifiedMenu();
  const hydrateWaitingLines = useHydrateWaitingLines();
  const reprice = useRepriceCartEntries();
  const { tellAdded, tellUpdated, tellDelayed } = useCartToasts();

  /** The gateway builds the line. Until it has, the line waits in the cart, whatever happens. */
  const addThroughGateway = async (entry: CartEntry) => {
    const { isUpsell, quantity } = entry;
    const [priced = entry] = reprice([entry]);
    const price = { amount: priceForCartEntry(priced) / quantity, currency: 'USD' };
    for (const line of mapLegacyToMinimalCartEntries([entry])) {
      store.dispatch(actions.ordering.addMinimalCartEntry({ ...line, isUpsell, price }));
    }
    const cartIds = [entry.cartId];
    if ((await hydrateWaitingLines({ cartIds })) === 'waiting') tellDelayed(entry);
  };

  const addItemToCart = useStableCallback(
    (
      entry: CartEntry,
      selectionAttrs?: SelectionAttributes,
      showToast: boolean = true,
      /** The line is complete as it is, so the gateway doesn't have to build it. */
      forceFullCart?: boolean,
    ): void => {
      const isBuilt = !isUnified || forceFullCart;
      if (isBuilt) addLine(entry, selectionAttrs);
      else void addThroughGateway(entry);
      if (showToast && !entry.isDonation) tellAdded(entry, isBuilt ? undefined : true);
    },
  );

  const updateCartEntry = useStableCallback(
    (entry: CartEntry, cartId: string, skipToast?: boolean, keepImage?: boolean): void => {
      if (replaceLine(entry, cartId, keepImage) && !skipToast) tellUpdated(entry);
    },
  );

  const removeFromCart = useStableCallback(({ cartId }: Pick<CartEntry, 'cartId'>): void =>
    removeLines([cartId]),
  );

  const removeAllFromCart = useStableCallback(
    (entries: readonly Pick<CartEntry, 'cartId'>[] = []): void =>
      removeLines(entries.map(({ cartId }) => cartId)),
  );

  const updateQuantity = useStableCallback((cartId: string, quantity: number): void => {
    const entry = readCartEntries().find((line) => line.cartId === cartId);
    if (!entry) return;
    if (quantity < 1) return removeLines([cartId]);
    const [priced] = reprice([{ ...entry, quantity, price: entry.price ?? 0 }]);
    store.dispatch(
      actions.ordering.updateQuantityAndPrice({ cartId, quantity, price: priced?.price }),
    );
  });

  return {
    addItemToCart,
    updateCartEntry,
    removeFromCart,
    removeAllFromCart,
    updateQuantity,
    emptyCart,
    logCartEntryRemovedFromCart,
  };
}
