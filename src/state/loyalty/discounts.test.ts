import { CartEntryType, type CartEntry } from '@/state/cart/cart-entry';
import { lineOf } from '@/state/cart/test-lines';

import {
  checkIsBogoOfferItem,
  computeCartTotal,
  computeDeliveryFee,
  computeTotalWithOfferDiscount,
} from './discounts';
import { RewardRedemptionMethod } from './incentives';

const line = (id: string, price: number, more: Partial<CartEntry> = {}) =>
  lineOf(id, { price, ...more });
const discount = (discountType: string, discountValue: number) => ({
  _type: 'offerDiscount',
  discountType,
  discountValue,
});

it.each([
  ['percentage', 15, 1001, 851],
  ['percentage', 50, 999, 499],
  ['percentage', 120, 999, 0],
  ['amount', 2.5, 1000, 750],
  ['amount', -2.5, 200, -50],
  ['amount', 0, 200, 200],
  ['points', 5, 200, 200],
])('a discount by %s of %d makes %d cents %d', (type, value, total, expected) => {
  expect(computeTotalWithOfferDiscount(total, discount(type, value))).toBe(expected);
});

it('takes rewards and the offer off the cart, but never off a donation', () => {
  const reward = {
    rewardId: 'r',
    pointCost: 100,
    rewardBenefitId: 'a',
    redemptionMethod: RewardRedemptionMethod.MOBILE,
    timesApplied: 1,
  };
  const cart = [
    line('a', 1000, { quantity: 2 }),
    line('b', 500),
    line('c', 100, { isDonation: true }),
  ];
  const loyalty = {
    loyaltyEnabled: true,
    appliedLoyaltyRewards: { a: reward },
    appliedLoyaltyOfferDiscount: discount('percentage', 10),
  };
  expect(computeCartTotal(cart, loyalty)).toBe(900 + 100);
  expect(computeCartTotal(cart, { ...loyalty, appliedLoyaltyOfferDiscount: null })).toBe(1100);
  expect(computeCartTotal(cart, { ...loyalty, loyaltyEnabled: false })).toBe(1600);
  const tooMuch = { ...loyalty, appliedLoyaltyOfferDiscount: discount('amount', 10.5) };
  expect(computeCartTotal(cart, tooMuch)).toBe(-50);
});

it('shows the fee for the way alone', () => {
  expect(computeDeliveryFee({ feeCents: 500, feeDiscountCents: 200, serviceFeeCents: 100 })).toBe(
    200,
  );
  expect(computeDeliveryFee({ feeCents: 100, smallCartFeeCents: 200 })).toBe(0);
});

it('knows "buy one, get one" by the same product twice', () => {
  const children = (...names: string[]) => names.map((name) => line(name, 0));
  const { offerCombo } = CartEntryType;
  expect(checkIsBogoOfferItem({ type: offerCombo, children: children('x', 'y', 'y') })).toBe(true);
  expect(checkIsBogoOfferItem({ type: offerCombo, children: children('x', 'y', 'z') })).toBe(false);
  expect(checkIsBogoOfferItem({ type: offerCombo, children: children('y', 'y') })).toBe(false);
});
