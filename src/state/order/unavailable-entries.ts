import type { OrderFragment } from '@/generated/graphql-gateway';
import { CartEntryType, type CartEntry } from '@/state/cart/cart-entry';
import type { AppliedOffer } from '@/state/loyalty/incentives';

export const isOfferType = (type: string): boolean => /^offer/i.test(type);

export const cartEntriesHasAnOffer = (entries: readonly { type: string }[] = []): boolean =>
  entries.some(({ type }) => isOfferType(type));

const holdsAny = ({ cartId, children }: CartEntry, ids: ReadonlySet<string>): boolean =>
  ids.has(cartId) || (children ?? []).some((child) => holdsAny(child, ids));

/** The whole lines, also where the restaurant lacks only a part of one. */
export function getUnavailableItemsFromServerOrder({
  cartEntries,
  serverOrder,
}: {
  cartEntries: readonly CartEntry[];
  serverOrder: OrderFragment | null | undefined;
}): CartEntry[] {
  const reported = serverOrder?.cart.unavailableCartEntries ?? [];
  const ids = new Set(reported.flatMap((line) => line?.lineId ?? []));
  return ids.size > 0 ? cartEntries.filter((entry) => holdsAny(entry, ids)) : [];
}

export const uniteLines = (...lists: readonly (readonly CartEntry[])[]): CartEntry[] => [
  ...new Map(lists.flat().map((entry) => [entry.cartId, entry])).values(),
];

const OFFER_LINES: readonly CartEntryType[] = [CartEntryType.offerCombo, CartEntryType.offerItem];

/** What only an offer gives leaves the cart with its offer. */
export function validateCartEntries(
  cartEntries: readonly CartEntry[],
  appliedOffers: readonly AppliedOffer[],
  incentiveIds: ReadonlySet<string>,
  removeFromCart: (entry: CartEntry) => void,
): void {
  const withOffer = new Set(appliedOffers.map(({ cartId }) => cartId));
  for (const entry of cartEntries) {
    const hasItsOffer = OFFER_LINES.includes(entry.type) && withOffer.has(entry.cartId);
    if (incentiveIds.has(entry._id) && !hasItsOffer) removeFromCart(entry);
  }
}
