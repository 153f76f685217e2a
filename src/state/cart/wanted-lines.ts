import { DISCOUNT_OFFER_CART_ID } from '@/state/loyalty/incentives';

import {
  isItemOrCombo,
  MinimalCartEntryType,
  type CartEntry,
  type MinimalCartEntry,
} from './cart-entry';
import type { CartState } from './hydration/queue';

type Lines = Pick<CartState, 'cartEntries' | 'minimalCartEntries'>;
type Line = CartEntry | MinimalCartEntry;

/**
 * The cart as the guest last wanted it, each line once, whether it stands or waits to be built: what
 * counts and limits go by.
 */
export function wantedLines({ cartEntries, minimalCartEntries }: Lines): Line[] {
  const changes = new Map(minimalCartEntries.map((line) => [line.cartId, line]));
  const standing = new Set(cartEntries.map(({ cartId }) => cartId));
  return [
    ...cartEntries.map((line) => changes.get(line.cartId) ?? line),
    ...minimalCartEntries.filter(({ cartId }) => !standing.has(cartId)),
  ];
}

const NO_MEALS: readonly MinimalCartEntryType[] = [
  MinimalCartEntryType.discount,
  MinimalCartEntryType.donation,
  MinimalCartEntryType.extra,
];

/** Something to eat that was ordered for itself, in whichever form. */
function isMeal(line: Line): boolean {
  if (line.cartId === DISCOUNT_OFFER_CART_ID) return false;
  if ('_id' in line) return isItemOrCombo(line);
  return !line.isExtra && !line.isDonation && !NO_MEALS.includes(line.type);
}

export const wantsMeals = (lines: Lines): boolean => wantedLines(lines).some(isMeal);

/** What the cart's button counts. */
export const countMeals = (lines: Lines): number =>
  wantedLines(lines)
    .filter(isMeal)
    .reduce((count, { quantity }) => count + (quantity ?? 1), 0);
