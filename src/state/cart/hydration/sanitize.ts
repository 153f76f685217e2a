import { routes } from '@/utils/routing/routes';

import { CartEntryType, type CartEntry } from '../cart-entry';

/** The gateway names a product within its parent ("parent$product"): the product's own id. */
export const withoutParent = (id: string): string => id.split('$')[1] ?? id;

export const isOfferCombo = ({ type }: Pick<CartEntry, 'type'>): boolean =>
  type === CartEntryType.offerCombo;

const WITHOUT_OFFER: Partial<Record<CartEntryType, CartEntryType>> = {
  [CartEntryType.offerCombo]: CartEntryType.combo,
  [CartEntryType.offerItem]: CartEntryType.item,
};
/** What an offer brings is a product like any other. */
export const withoutOffer = (type: CartEntryType): CartEntryType => WITHOUT_OFFER[type] ?? type;

/** Path of the page on which the line's product, or what an offer brings, can be changed. */
export function generateCartEntryUrl(
  entry: Pick<CartEntry, 'type' | '_id'>,
  id?: string | null,
): string {
  return `${routes.menu}/${withoutOffer(entry.type).toLowerCase()}-${id || entry._id}`;
}

/** Takes off the lines what only their restaurant's till understands. */
export const sanitizeCartEntries = (entries: readonly CartEntry[]): CartEntry[] =>
  entries.map(({ posIdsConfiguration: _posIds, ...entry }) => ({
    ...entry,
    _id: entry._id && withoutParent(entry._id),
    sanityId: entry.sanityId && withoutParent(entry.sanityId),
    quantity: entry.type === CartEntryType.item ? entry.quantity || 1 : entry.quantity,
    children: sanitizeCartEntries(entry.children ?? []),
  }));
