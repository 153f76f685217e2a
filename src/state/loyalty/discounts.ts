import { CartEntryType, priceForCartEntry, type CartEntry } from '@/state/cart/cart-entry';
import { DiscountTypes, OfferDiscountTypes } from '@/state/menu/menu-object-types';
import { dollarsToCents } from '@/utils/dollars-to-cents';

import type { AppliedLoyaltyRewards } from './incentives';
import { isOfferDiscount, type OfferDiscount } from './offers/lookups';

/** What loyalty takes off the cart, worked out on the device. All amounts are in cents. */

type Maybe<T> = T | null | undefined;

type Line = Pick<CartEntry, 'cartId' | 'price' | 'quantity'>;

export const getIndividualItemPrice = ({ cartEntry }: { cartEntry: Line }): number =>
  (cartEntry.price ?? 0) / (cartEntry.quantity || 1);

export const getItemLoyaltyRewardDiscount = ({
  cartEntry,
  appliedLoyaltyRewards,
}: {
  cartEntry: Line;
  appliedLoyaltyRewards: Maybe<AppliedLoyaltyRewards>;
}): number =>
  getIndividualItemPrice({ cartEntry }) *
  (appliedLoyaltyRewards?.[cartEntry.cartId]?.timesApplied ?? 0);

export function getLoyaltyRewardsDiscount({
  cartEntries,
  loyaltyEnabled,
  appliedLoyaltyRewards,
}: {
  cartEntries: readonly Line[];
  loyaltyEnabled: boolean;
  appliedLoyaltyRewards: Maybe<AppliedLoyaltyRewards>;
}): number {
  if (!loyaltyEnabled) return 0;
  return cartEntries.reduce(
    (sum, cartEntry) => sum + getItemLoyaltyRewardDiscount({ cartEntry, appliedLoyaltyRewards }),
    0,
  );
}

export const getLoyaltyOfferDiscount = ({
  loyaltyEnabled,
  appliedLoyaltyOfferDiscount,
}: {
  loyaltyEnabled: boolean;
  appliedLoyaltyOfferDiscount: Maybe<{ _type: string }>;
}): OfferDiscount | undefined =>
  loyaltyEnabled && isOfferDiscount(appliedLoyaltyOfferDiscount)
    ? appliedLoyaltyOfferDiscount
    : undefined;

/** Below 0 when an amount exceeds the total. */
export function computeTotalWithOfferDiscount(
  total: number,
  discount: Maybe<OfferDiscount>,
): number {
  const value = discount?.discountValue;
  if (!value) return total;
  switch (discount.discountType) {
    case OfferDiscountTypes.AMOUNT:
      return total - dollarsToCents(Math.abs(value));
    case OfferDiscountTypes.PERCENTAGE:
      return value >= 100 ? 0 : total - Math.round((total * value) / 100);
    default:
      return total;
  }
}

/** What the cart costs; below 0 when the offer takes off more than there is. */
export function computeCartTotal(
  cartEntries: readonly CartEntry[],
  {
    loyaltyEnabled,
    appliedLoyaltyRewards,
    appliedLoyaltyOfferDiscount,
  }: {
    loyaltyEnabled: boolean;
    appliedLoyaltyRewards: Maybe<AppliedLoyaltyRewards>;
    appliedLoyaltyOfferDiscount: Maybe<{ _type: string }>;
  },
): number {
  const rewards = getLoyaltyRewardsDiscount({ cartEntries, loyaltyEnabled, appliedLoyaltyRewards });
  const prices = cartEntries.reduce((sum, entry) => sum + priceForCartEntry(entry), 0);
  const total = Math.max(prices, 0) - rewards;
  const discount = getLoyaltyOfferDiscount({ loyaltyEnabled, appliedLoyaltyOfferDiscount });
  if (!discount) return total;

  // A donation goes on in full.
  const donation = cartEntries.find(({ isDonation }) => isDonation)?.price ?? 0;
  const discounted = computeTotalWithOfferDiscount(total - donation, discount);
  return discounted < 0 ? discounted : discounted + donation;
}

/** What the server takes off besides rewards. */
export const computeOtherDiscountAmount = (
  discounts: Maybe<readonly Maybe<{ name?: string | null; value?: number | null }>[]>,
): number =>
  (discounts ?? []).reduce(
    (sum, discount) =>
      discount?.name === DiscountTypes.REWARDS_DISCOUNTS ? sum : sum + (discount?.value ?? 0),
    0,
  );

/** The fee for the way alone: the gateway's holds the other fees as well. */
export const computeDeliveryFee = ({
  feeCents,
  feeDiscountCents,
  serviceFeeCents,
  smallCartFeeCents,
  geographicalFeeCents,
}: Partial<
  Record<
    | 'feeCents'
    | 'feeDiscountCents'
    | 'serviceFeeCents'
    | 'smallCartFeeCents'
    | 'geographicalFeeCents',
    number | null
  >
>): number =>
  Math.max(
    (feeCents ?? 0) -
      (feeDiscountCents ?? 0) -
      (serviceFeeCents ?? 0) -
      (smallCartFeeCents ?? 0) -
      (geographicalFeeCents ?? 0),
    0,
  );

export const getAppliedLoyaltyOfferDiscount = (
  appliedOffers: readonly { incentives?: readonly Maybe<{ _type: string }>[] | null }[],
): OfferDiscount | undefined =>
  appliedOffers
    .flatMap(({ incentives }) => incentives ?? [])
    .find((incentive) => isOfferDiscount(incentive));

/** "Buy one, get one": the offer's own slot, then the same product twice. */
export function checkIsBogoOfferItem({ type, children }: Pick<CartEntry, 'type' | 'children'>) {
  return (
    type === CartEntryType.offerCombo &&
    children.length === 3 &&
    children[1]!.name === children[2]!.name
  );
}

type IsBenefit<Entry> = (entry: Entry) => boolean;

/** The lines that a reward could pay for: its own, and those that `isBenefit` accepts. */
export const getCartEntriesBenefit = <Entry extends { _id: string }>(
  cartEntries: Maybe<readonly Entry[]>,
  isBenefit: IsBenefit<Entry>,
  rewardBenefitId: Maybe<string>,
): Entry[] =>
  (cartEntries ?? []).filter((entry) => entry._id === rewardBenefitId || isBenefit(entry));

export const getCartEntryBenefit = <Entry extends { _id: string }>(
  cartEntries: Maybe<readonly Entry[]>,
  isBenefit: IsBenefit<Entry>,
  rewardBenefitId: Maybe<string>,
): Entry | undefined =>
  cartEntries?.find((entry) => entry._id === rewardBenefitId || isBenefit(entry));
