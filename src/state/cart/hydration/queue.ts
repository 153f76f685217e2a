import { randomUUID } from '@/platform/random';

import type { CartEntry, MinimalCartEntry } from '../cart-entry';
import { createCartEntriesFromQuantity } from '../units';

/**
 * The way of a line into the cart. A product page, an upsell card or a past order knows what the
 * guest chose, but only the gateway can build the line that a restaurant's till understands. Until
 * it has, the line waits, kept on the device, and nothing but the guest or a refusal removes it.
 */
export interface CartState {
  /** The lines as the restaurant's till understands them, in the order in which they came. */
  cartEntries: CartEntry[];
  /** New lines, and changes of lines: those have the `cartId` of the line that they will replace. */
  minimalCartEntries: MinimalCartEntry[];
  /**
   * The latest request that each waiting line is out with, by `cartId`. Not kept on the device:
   * after a restart nobody would hear the answer.
   */
  sent: Record<string, SentRequest>;
}

interface SentRequest {
  id: string;
  /** Number of the restaurant that the lines are built for. */
  storeId: string;
}

/** Lines that are asked for together. */
export interface Claim extends SentRequest {
  lines: readonly MinimalCartEntry[];
}

/** 'failed': nothing usable came. A request that was refused as a whole brought no line: `[]`. */
export type Answer = readonly CartEntry[] | 'failed';

export interface Arrival {
  waited: MinimalCartEntry;
  /** What now stands in the cart for it. */
  entries: readonly CartEntry[];
  /** The line that stood there before a change. */
  replaced?: CartEntry;
}

const without = <T>(record: Readonly<Record<string, T>>, key: string): Record<string, T> =>
  Object.fromEntries(Object.entries(record).filter(([name]) => name !== key));

const stopWaiting = (cart: CartState, cartId: string): CartState => ({
  ...cart,
  minimalCartEntries: cart.minimalCartEntries.filter((line) => line.cartId !== cartId),
  sent: without(cart.sent, cartId),
});

/**
 * The next lines to ask for, until there is none. What is out for another restaurant is asked for
 * again. Two lines of one product go in two requests, because an answer tells only the product.
 */
export function claimLines(
  cart: CartState,
  request: SentRequest,
  isAskedFor: (line: MinimalCartEntry) => boolean = () => true,
): { cart: CartState; claim: Claim } | undefined {
  const products = new Set<string>();
  const lines = cart.minimalCartEntries.filter((line) => {
    const isOut = cart.sent[line.cartId]?.storeId === request.storeId;
    if (isOut || !isAskedFor(line) || products.has(line.id)) return false;
    return products.add(line.id);
  });
  if (lines.length === 0) return undefined;
  const sent = { ...cart.sent };
  for (const { cartId } of lines) sent[cartId] = request;
  return { cart: { ...cart, sent }, claim: { ...request, lines } };
}

/** The built lines with what only the device knows of them. */
function toCartEntries(waited: MinimalCartEntry, built: readonly CartEntry[]): CartEntry[] {
  const entries = built.map((line, at): CartEntry => {
    const cartId = at === 0 ? waited.cartId : randomUUID();
    const { url, image, isExtra, isDonation, isUpsell } = waited;
    return { ...line, cartId, lineId: cartId, url, image, isExtra, isDonation, isUpsell };
  });
  // A reward pays for single units.
  return waited.rewardBenefitId && !waited.isEdit
    ? entries.flatMap(createCartEntriesFromQuantity)
    : entries;
}

function arrive(
  cart: CartState,
  waited: MinimalCartEntry,
  built: readonly CartEntry[],
): { cart: CartState; arrival: Arrival } {
  const entries = toCartEntries(waited, built);
  const at = cart.cartEntries.findIndex(({ cartId }) => cartId === waited.cartId);
  const cartEntries =
    at < 0
      ? [...cart.cartEntries, ...entries]
      : cart.cartEntries.flatMap((line, place) => (place === at ? entries : line));
  return {
    cart: stopWaiting({ ...cart, cartEntries }, waited.cartId),
    arrival: { waited, entries, replaced: cart.cartEntries[at] },
  };
}

/**
 * Takes what the gateway built; of two requests for one line, the first answer that has it. One bad
 * line can spoil a whole request, so a line counts as refused only when it was asked for alone:
 * `again` holds the requests to send for that. A refused change leaves the line as it was. Whoever
 * calls this tells the guest what was refused.
 */
export function settle(cart: CartState, claim: Claim, answer: Answer) {
  const arrivals: Arrival[] = [];
  const refused: MinimalCartEntry[] = [];
  const again: Claim[] = [];
  const isAlone = claim.lines.length === 1;
  let next = cart;
  for (const line of claim.lines) {
    const sent = next.sent[line.cartId];
    // Removed, changed or taken to another restaurant meanwhile: the answer is for nobody.
    if (sent?.storeId !== claim.storeId || !next.minimalCartEntries.includes(line)) continue;
    const built =
      isAlone || answer === 'failed'
        ? answer
        : answer.filter(({ _id, sanityId }) => sanityId === line.id || _id === line.id);
    if (built !== 'failed' && built.length > 0) {
      const arrived = arrive(next, line, built);
      next = arrived.cart;
      arrivals.push(arrived.arrival);
      continue;
    }
    // It was asked for once more since, and that request is still to be heard.
    if (sent.id !== claim.id) continue;
    if (built === 'failed') next = { ...next, sent: without(next.sent, line.cartId) };
    else if (isAlone) {
      next = stopWaiting(next, line.cartId);
      refused.push(line);
    } else again.push({ ...claim, lines: [line] });
  }
  return { cart: next, arrivals, refused, again };
}

/**
 * The cart shows one line for each unit. A line that is about to change stays whole, or the change
 * would leave units over.
 */
export function splitUnits(cart: CartState): CartState {
  const changing = new Set(cart.minimalCartEntries.map(({ cartId }) => cartId));
  const isSplit = ({ cartId, quantity }: CartEntry) => quantity > 1 && !changing.has(cartId);
  if (!cart.cartEntries.some(isSplit)) return cart;
  const cartEntries = cart.cartEntries.flatMap((entry) =>
    isSplit(entry) ? createCartEntriesFromQuantity(entry) : entry,
  );
  return { ...cart, cartEntries };
}
