import { offers, rewards, type Offer } from '../../brand/loyalty';

import { plainId } from './cart';
import type { Line, Time } from './records';

export interface RuleError {
  code: string;
  currentValue: unknown;
  targetValue: unknown;
  message: string;
  ruleId: string;
}

const rule = (code: string, currentValue: unknown, targetValue: unknown): RuleError => ({
  code,
  currentValue,
  targetValue,
  message: code,
  ruleId: `rule-${code}`,
});

export interface Moment {
  serviceMode?: string | null;
  subtotalAmount?: number | null;
}

/** What stands between the guest and that offer now. */
export function errorsOf(
  offer: Offer,
  moment: Moment,
  guest?: { cooldownUntil: string | null; time: Time },
): RuleError[] {
  const { subtotalAmount, serviceMode } = moment;
  const errors: RuleError[] = [];
  if (offer.minimumSpend && subtotalAmount != null && subtotalAmount < offer.minimumSpend) {
    errors.push(rule('below-minimum-spend', subtotalAmount, offer.minimumSpend));
  }
  if (offer.isDeliveryOnly && serviceMode && serviceMode !== 'DELIVERY') {
    errors.push(rule('invalid-service-mode', serviceMode, ['DELIVERY']));
  }
  if (guest?.cooldownUntil) {
    errors.push(rule('within-cool-down-period', guest.time.iso(), guest.cooldownUntil));
  }
  return errors;
}

/** What offers and rewards take off an order. */
export function discountOf({
  subTotalCents,
  rewardsApplied,
  offers: applied,
  lines,
  priceOf,
}: {
  subTotalCents: number;
  rewardsApplied: readonly { cartId: string; rewardId: string; timesApplied: number }[];
  offers: readonly string[];
  lines: readonly Line[];
  priceOf: (line: Line) => number;
}): number {
  let discount = 0;
  for (const { cartId, rewardId, timesApplied } of rewardsApplied) {
    const product = rewards.find(({ id }) => id === rewardId)?.product;
    const line = lines.find((one) => one.lineId === cartId || plainId(one.sanityId) === product);
    if (line) discount += (priceOf(line) / (line.quantity ?? 1)) * timesApplied;
  }
  for (const offer of offers.filter(({ id }) => applied.includes(id))) {
    if (offer.minimumSpend && subTotalCents < offer.minimumSpend) continue;
    if (offer.discountCents) discount += offer.discountCents;
    if (offer.discountPercent) discount += subTotalCents * (offer.discountPercent / 100);
    const line = lines.find(({ sanityId }) => plainId(sanityId) === offer.product);
    if (line && offer.price !== undefined) {
      discount += Math.max(0, priceOf(line) / (line.quantity ?? 1) - offer.price);
    }
  }
  return Math.min(Math.round(discount), subTotalCents);
}
