import type { LoyaltyCartEntryInput } from '@/generated/graphql-gateway';

import type { AppliedLoyaltyRewards, AppliedOffer } from '../incentives';

/** A line of the cart as the loyalty engine sees it. */
export type EvaluationCartEntry = LoyaltyCartEntryInput;

interface CartLine {
  _id: string;
  cartId: string;
  price?: number | null;
  quantity?: number | null;
  children?: readonly CartLine[] | null;
}

function toEvaluationEntries(
  lines: readonly CartLine[],
  isPaidFor: (line: CartLine) => boolean,
): EvaluationCartEntry[] {
  return lines
    .filter((line) => !isPaidFor(line))
    .map(({ _id, cartId, price, quantity, children }) => ({
      sanityId: _id,
      lineId: cartId,
      price: price ?? 0,
      quantity: quantity ?? 1,
      ...(children?.length ? { children: toEvaluationEntries(children, isPaidFor) } : {}),
    }));
}

/** What offers may count on: not the lines that rewards pay for in full. */
export const parseEntriesForOffers = (
  cartEntries: readonly CartLine[],
  appliedRewards: AppliedLoyaltyRewards,
): EvaluationCartEntry[] =>
  toEvaluationEntries(
    cartEntries,
    ({ cartId, quantity }) => appliedRewards[cartId]?.timesApplied === (quantity ?? 1),
  );

/** What rewards may count on: not the lines that carry an offer. */
export function parseEntriesForRewards(
  cartEntries: readonly CartLine[],
  appliedOffers: readonly Pick<AppliedOffer, 'cartId'>[],
): EvaluationCartEntry[] {
  const withOffer = new Set(appliedOffers.map(({ cartId }) => cartId));
  return toEvaluationEntries(cartEntries, ({ cartId }) => withOffer.has(cartId));
}
