import {
  ICartEntryType,
  isCartEntryEqual,
  isRewardEntry,
  MAX_IN_RESTAURANT_CART_QUANTITY,
  MIN_IN_RESTAURANT_CART_QUANTITY,
  type InRestaurantCart,
  type InRestaurantCartEntry,
  type OfferEntry,
  type RewardEntry,
} from './cart-entry';

/**
 * What may stand on My Code together. Each function gives the same list when it changes nothing:
 * any other list costs the guest a new code.
 */

export const findCartEntry = (
  cart: InRestaurantCart,
  wanted: InRestaurantCartEntry,
): InRestaurantCartEntry | undefined => cart.find((entry) => isCartEntryEqual(entry, wanted));

export function filterCartEntries(
  cart: InRestaurantCart,
  isKept: (entry: InRestaurantCartEntry) => boolean,
): InRestaurantCart {
  const kept = cart.filter(isKept);
  return kept.length === cart.length ? cart : kept;
}

export function removeCartEntry(
  cart: InRestaurantCart,
  unwanted: InRestaurantCartEntry,
): InRestaurantCart {
  const found = findCartEntry(cart, unwanted);
  return filterCartEntries(cart, (entry) => entry !== found);
}

/** What is left of the cart once the restaurant has taken these quantities, by entry. */
export const withoutTaken = (
  cart: InRestaurantCart,
  taken: Readonly<Record<string, number>>,
): InRestaurantCart =>
  cart.flatMap((entry) => {
    const quantity = entry.quantity - (taken[entry.referenceId] ?? 0);
    return quantity > 0 ? [{ ...entry, quantity }] : [];
  });

export const isCartEntryQuantityValid = (quantity: number): boolean =>
  quantity >= MIN_IN_RESTAURANT_CART_QUANTITY && quantity <= MAX_IN_RESTAURANT_CART_QUANTITY;

/** Only rewards can be had more than once. */
export function updateCartEntryQuantity(
  cart: InRestaurantCart,
  changed: InRestaurantCartEntry,
  quantity: number,
): InRestaurantCart {
  const found = findCartEntry(cart, changed);
  const isChange = found && isRewardEntry(found) && found.quantity !== quantity;
  if (!isChange || !isCartEntryQuantityValid(quantity)) return cart;
  return cart.map((entry) => (entry === found ? { ...entry, quantity } : entry));
}

export function addReward(
  cart: InRestaurantCart,
  added: RewardEntry,
  isStackingAllowed: boolean,
): InRestaurantCart {
  if (!isStackingAllowed) return [...cart.filter((entry) => !isRewardEntry(entry)), added];
  const held = findCartEntry(cart, added);
  return held ? updateCartEntryQuantity(cart, held, held.quantity + 1) : [...cart, added];
}

export const isStackableOffer = (entry: InRestaurantCartEntry): boolean =>
  entry.type === ICartEntryType.OFFER && entry.details.offer.isStackable === true;

/** An offer that can't be combined takes the place of the other one that can't. */
export function addOffer(cart: InRestaurantCart, added: OfferEntry): InRestaurantCart {
  const isReplaced = (entry: InRestaurantCartEntry) =>
    isStackableOffer(added)
      ? isCartEntryEqual(entry, added)
      : entry.type === ICartEntryType.OFFER && !isStackableOffer(entry);
  return [...cart.filter((entry) => !isReplaced(entry)), added];
}
