import { useEffect } from 'react';

import { selectors, useAppSelector } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag, useLDContext } from '@/state/launchdarkly';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { StorageKeys } from '@/utils/local-storage';
import { useLocalStorageState } from '@/utils/local-storage/use-local-storage-state';

import {
  createCartEntry,
  ICartEntryType,
  isRewardEntry,
  type InRestaurantCart,
  type InRestaurantCartEntry,
  type InRestaurantEntrySource,
} from './cart-entry';
import {
  addOffer,
  addReward,
  filterCartEntries,
  findCartEntry,
  removeCartEntry,
  updateCartEntryQuantity,
  withoutTaken,
} from './cart-rules';
import { reserveRewards } from './reserve-rewards';
import { isInRestaurantCart } from './stored-cart';

const EMPTY_CART: InRestaurantCart = [];

/** What the guest wants to redeem at the counter, across restarts, with the points set aside. */
export function useInRestaurantCart() {
  const isOneRewardEnough = useFlag(LaunchDarklyFlag.ENABLE_REWARD_UNSTACKING);
  const hasStandardOffers = useFlag(LaunchDarklyFlag.ENABLE_LOYALTY_STANDARD_OFFERS);
  const { ldUserIsAuthenticated } = useLDContext();
  const [inRestaurantCart, setCart, clearCart] = useLocalStorageState({
    key: StorageKeys.IN_RESTAURANT_REDEMPTION,
    defaultReturnValue: EMPTY_CART,
    isValid: isInRestaurantCart,
  });
  const [lastModificationDate, setLastModificationDate] = useLocalStorageState<string | null>({
    key: StorageKeys.IN_RESTAURANT_REDEMPTION_LAST_MOD,
    defaultReturnValue: null,
  });

  /** Says whether the cart has changed: it takes no reward that the guest has no points for. */
  const change = useStableCallback((next: (cart: InRestaurantCart) => InRestaurantCart) => {
    let isChanged = false;
    // Of two quick presses, the second one finds what the first one did.
    setCart((cart) => {
      const changed = next(cart);
      if (changed === cart) return cart;
      isChanged =
        reserveRewards(changed, isOneRewardEnough) ||
        // Fewer than before are always possible.
        changed
          .filter(isRewardEntry)
          .every((entry) => entry.quantity <= (findCartEntry(cart, entry)?.quantity ?? 0));
      if (isChanged) return changed;
      reserveRewards(cart, isOneRewardEnough);
      return cart;
    });
    if (isChanged) setLastModificationDate(new Date().toISOString());
    return isChanged;
  });

  /** Gives the new entry, if there is one. */
  const addInRestaurantCartEntry = useStableCallback((source: InRestaurantEntrySource) => {
    const entry = createCartEntry(source);
    const isAdded = change((cart) =>
      isRewardEntry(entry) ? addReward(cart, entry, !isOneRewardEnough) : addOffer(cart, entry),
    );
    return isAdded ? entry : undefined;
  });
  const removeInRestaurantCartEntry = useStableCallback((entry: InRestaurantCartEntry) => {
    change((cart) => removeCartEntry(cart, entry));
  });
  const updateInRestaurantCartEntryQuantity = useStableCallback(
    (entry: InRestaurantCartEntry, quantity: number) => {
      change((cart) => updateCartEntryQuantity(cart, entry, quantity));
    },
  );
  const removeTakenFromCart = useStableCallback((taken: Readonly<Record<string, number>>) => {
    change((cart) => withoutTaken(cart, taken));
  });
  const removeTypesFromCart = useStableCallback((...types: ICartEntryType[]) => {
    change((cart) => filterCartEntries(cart, ({ type }) => !types.includes(type)));
  });

  // They are loaded after the cart, and a new sign-in forgets what was set aside.
  const availableRewards = useAppSelector(selectors.loyalty.selectAvailableLoyaltyRewardsMap);
  const reserve = useStableCallback(() => void reserveRewards(inRestaurantCart, isOneRewardEnough));
  useEffect(reserve, [availableRewards, reserve]);

  useEffect(() => {
    if (!ldUserIsAuthenticated) return;
    removeTypesFromCart(hasStandardOffers ? ICartEntryType.LEGACY_OFFER : ICartEntryType.OFFER);
  }, [ldUserIsAuthenticated, hasStandardOffers, inRestaurantCart, removeTypesFromCart]);

  return {
    inRestaurantCart,
    lastModificationDate,
    addInRestaurantCartEntry,
    removeInRestaurantCartEntry,
    updateInRestaurantCartEntryQuantity,
    removeTakenFromCart,
    removeTypesFromCart,
    resetInRestaurantCart: clearCart,
  };
}
