import type { CartEntry } from '../cart-entry';
import { fillMissingSanityData, type FetchCombo } from './fill-missing-data';
import { generateCartEntryUrl, isOfferCombo, sanitizeCartEntries } from './sanitize';

/** An offer's line goes by the offer, which both menus know. */
export const isOfUnifiedMenu = (line: CartEntry): boolean =>
  Boolean(line.posIdsConfiguration) && !isOfferCombo(line);

/**
 * Makes lines like those that are added at a restaurant with the older menu. The unified menu's name
 * their parts in another way, lead to a picker that doesn't know them, and don't say which side or
 * drink a meal asks more for.
 */
export const adaptToOlderMenu = (
  lines: readonly CartEntry[],
  fetchCombo: FetchCombo,
): Promise<CartEntry[]> =>
  fillMissingSanityData({
    cartEntries: sanitizeCartEntries(lines).map((line) => ({
      ...line,
      url: generateCartEntryUrl(line),
    })),
    fetchCombo,
  });
