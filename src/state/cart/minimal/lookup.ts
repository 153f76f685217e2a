import type { CartEntry, MinimalCartPart } from '../cart-entry';

/** Entries and all that is in them by id; of several with one id, the last. */
export function buildMinimalCartEntriesLookup(
  entries: readonly MinimalCartPart[],
  lookup = new Map<string, MinimalCartPart>(),
): Map<string, MinimalCartPart> {
  for (const entry of entries) {
    lookup.set(entry.id, entry);
    buildMinimalCartEntriesLookup(entry.children ?? [], lookup);
  }
  return lookup;
}

/** The entry of that id, or else the one in which it was chosen. */
export function findMinimalCartEntryBySanityId(
  lookup: ReadonlyMap<string, MinimalCartPart>,
  id: string | null | undefined,
): MinimalCartPart | undefined {
  if (!id) return undefined;
  const entry = lookup.get(id);
  if (entry) return entry;
  for (const other of lookup.values()) {
    if (other.menuSelections?.some((selection) => selection.id === id)) return other;
  }
  return undefined;
}

export const findMatchingCartEntry = <T extends MinimalCartPart>(
  entries: readonly T[],
  { cartId, sanityId, _id }: Pick<CartEntry, 'cartId' | 'sanityId' | '_id'>,
): T | undefined =>
  entries.find((entry) => entry.cartId === cartId || entry.id === sanityId || entry.id === _id);
