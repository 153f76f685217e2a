import type { HydratedCartEntryFragment } from '@/generated/graphql-gateway';

import type { CartEntry, MinimalCartPart } from '../cart-entry';
import { findMinimalCartEntryBySanityId } from './lookup';

/** A line as the gateway has built it. */
export type HydratedLine = HydratedCartEntryFragment & { children?: HydratedLine[] | null };

/** The `cartId` of what the gateway puts between a reward and what is had for it. */
const LOYALTY_CART_ID = 'loyalty';

/** The gateway's lines as lines of the cart. What it doesn't know comes from the minimal entries. */
export const mapHydratedCart = (
  lines: readonly HydratedLine[] | null | undefined,
  lookup: ReadonlyMap<string, MinimalCartPart>,
): CartEntry[] =>
  (lines ?? []).map((line) => {
    const entry = findMinimalCartEntryBySanityId(lookup, line.sanityId);
    const cartId = entry?.cartId ?? line.lineId;
    return {
      lineId: cartId,
      cartId,
      _id: line.sanityId ?? '',
      sanityId: line.sanityId,
      name: line.name ?? '',
      type: line.type as CartEntry['type'],
      quantity: line.quantity ?? 1,
      pickerSelections: {},
      posIdsConfiguration: line.posIdsConfiguration,
      discountType: line.discountType,
      vendorConfigs: line.vendorConfigs,
      url: entry?.url ?? '',
      image: entry?.image,
      isExtra: entry?.isExtra,
      isDonation: entry?.isDonation,
      children: mapHydratedCart(line.children, lookup),
    };
  });

type Line = Pick<CartEntry, 'children'>;

export const isHydratedReward = ({ children }: Line): boolean =>
  (children ?? []).every(({ cartId }) => cartId === LOYALTY_CART_ID);

const findBenefit = ({ children }: Line): CartEntry | undefined => {
  for (const child of children ?? []) {
    const benefit = child.cartId === LOYALTY_CART_ID ? findBenefit(child) : child;
    if (benefit) return benefit;
  }
  return undefined;
};

/** What is had for a reward: the first line below the gateway's wrapping. */
export const findRewardBenefitFromHydratedCartEntry = (entry: Line): CartEntry | undefined =>
  isHydratedReward(entry) ? findBenefit(entry) : undefined;
