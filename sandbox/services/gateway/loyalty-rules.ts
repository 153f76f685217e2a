import type { Offer } from '../../brand/loyalty';

import type { Time } from './records';

export interface RuleError {
  code: string;
  currentValue: unknown;
  targetValue: unknown;
  message: string;
  ruleId: string;
}

export const ruleError = (
  code: string,
  currentValue: unknown = null,
  targetValue: unknown = null,
): RuleError => ({ code, currentValue, targetValue, message: code, ruleId: `rule-${code}` });

export interface Moment {
  serviceMode?: string | null;
  subtotalAmount?: number | null;
}

interface Cooling {
  cooldownUntil: string | null;
  time: Time;
}

/** Shortly after one redemption there is no other. */
export const coolingErrors = (guest?: Cooling): RuleError[] =>
  guest?.cooldownUntil
    ? [ruleError('within-cool-down-period', guest.time.iso(), guest.cooldownUntil)]
    : [];

/** What stands between the guest and that offer now. */
export function errorsOf(offer: Offer, moment: Moment, guest?: Cooling): RuleError[] {
  const { subtotalAmount, serviceMode } = moment;
  const errors = coolingErrors(guest);
  if (offer.minimumSpend && subtotalAmount != null && subtotalAmount < offer.minimumSpend) {
    errors.unshift(ruleError('below-minimum-spend', subtotalAmount, offer.minimumSpend));
  }
  if (offer.isDeliveryOnly && serviceMode && serviceMode !== 'DELIVERY') {
    errors.unshift(ruleError('invalid-service-mode', serviceMode, ['DELIVERY']));
  }
  return errors;
}

/** A guest's own offer has an id of its own. */
export const offerIdOf = ({ id, isPersonalized }: Offer): string =>
  isPersonalized ? `personal-${id}` : id;
