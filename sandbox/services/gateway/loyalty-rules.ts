/*
 * Judges whether an offer can be used and names what stands in the way, as a list of coded errors
 * with the value found and the value wanted. The checks run independently of each other, so
 * several errors can come back at once, and an empty list means the offer can be used as far as is
 * known. A rule that the offer doesn't set is skipped. The guest adds the count of earlier uses
 * and the pause after a redemption; without one, the offer is judged by the moment alone.
 */
import type { Offer } from '../../brand/loyalty';

import { allLines, plainId } from './cart';
import type { Line, Time } from './records';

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

/** What an offer is judged by. Of what isn't known yet, nothing is held against it. */
export interface Moment {
  storeId?: string | null;
  serviceMode?: string | null;
  subtotalAmount?: number | null;
  paymentMethod?: string | null;
  cartEntries?: readonly Line[] | null;
  appliedIncentives?: readonly { id: string; type?: string }[] | null;
}

interface Redeemer {
  offersAvailableAfter: string | null;
  offerUses: ReadonlyMap<string, number>;
  time: Time;
}

/** Shortly after one redemption there is no other. */
export const coolingErrors = (availableAfter: string | null, time: Time): RuleError[] =>
  availableAfter ? [ruleError('within-cool-down-period', time.iso(), availableAfter)] : [];

const DELIVERY_MODES = ['DELIVERY', 'CATERING_DELIVERY'];
const PICKUP_MODES = ['CATERING_PICKUP', 'DRIVE_THRU', 'EAT_IN', 'TABLE_SERVICE', 'TAKEOUT'];
const EITHER = ['CURBSIDE', 'MOBILE_ORDER_DRIVE_THRU'];

export const serviceModesOf = ({ rules }: Offer): string[] => {
  // Empty stands for no limit here, and errorsOf skips its check on an empty list.
  if (!rules?.only) return [];
  return rules.only === 'delivery' ? DELIVERY_MODES : [...PICKUP_MODES, ...EITHER];
};

function errorsOfCart(products: readonly string[], lines: readonly Line[]): RuleError[] {
  const inCart = allLines(lines).map(({ sanityId }) => plainId(sanityId));
  if (products.some((id) => inCart.includes(id))) return [];
  // One of the products is enough, so they stand together in a single inner list. The zeros below
  // are exact, since this point is reached only when none is in the cart.
  const wanted = [products.map((id) => ({ id, quantity: 1 }))];
  const current = Object.fromEntries(products.map((id) => [id, 0]));
  return [ruleError('unsatisfied-cart-requirements', current, wanted)];
}

/** What stands between the guest and that offer now. */
export function errorsOf(offer: Offer, moment: Moment, guest?: Redeemer): RuleError[] {
  const { storeId, serviceMode, subtotalAmount, paymentMethod, cartEntries } = moment;
  const { minimumSpend, restaurants, products, maximumRedemptions, ...rules } = offer.rules ?? {};
  const errors: RuleError[] = [];
  const modes = serviceModesOf(offer);
  if (modes.length && serviceMode && !modes.includes(serviceMode)) {
    errors.push(ruleError('invalid-service-mode', serviceMode, modes));
  }
  if (restaurants && storeId && !restaurants.includes(storeId)) {
    errors.push(ruleError('invalid-store-id', storeId, restaurants));
  }
  // Without a guest this is 0, which stays below any positive maximum.
  const uses = guest?.offerUses.get(offer.id) ?? 0;
  if (maximumRedemptions && uses >= maximumRedemptions) {
    errors.push(ruleError('exceeds-max-redemption', uses, maximumRedemptions));
  }
  // A subtotal of 0 is known and does count: with a minimum of 500 it gives an error, where null
  // gives none.
  if (minimumSpend && subtotalAmount != null && subtotalAmount < minimumSpend) {
    errors.push(ruleError('below-minimum-spend', subtotalAmount, minimumSpend));
  }
  if (products && cartEntries) errors.push(...errorsOfCart(products, cartEntries));
  if (rules.paymentMethod && paymentMethod && paymentMethod !== rules.paymentMethod) {
    errors.push(ruleError('invalid-payment-method', paymentMethod, rules.paymentMethod));
  }
  return guest ? [...errors, ...coolingErrors(guest.offersAvailableAfter, guest.time)] : errors;
}

/** A guest's own offer has an id of its own. */
export const offerIdOf = ({ id, isPersonalized }: Offer): string =>
  isPersonalized ? `personal-${id}` : id;
