import { logAddOrRemoveFromCart } from '@/state/amplitude/commerce';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { centsToDollars } from '@/state/amplitude/value-rules';
import { actions, selectors, store } from '@/state/global-state';
import { RewardRedemptionMethod } from '@/state/loyalty/incentives';

import type { CartEntry } from '../cart-entry';
import { splitUnits } from '../hydration/queue';
import { isHydratedReward } from '../minimal/map-hydrated-cart';

/** Changes of the full cart, with what follows for the rewards and offers on its lines. */

export type SelectionAttributes = Parameters<typeof logAddOrRemoveFromCart>[0]['selectionAttrs'];

export const readCartEntries = (): CartEntry[] =>
  selectors.ordering.selectCartEntries(store.getState());

const findAppliedReward = (cartId: string) =>
  selectors.loyalty.selectAppliedLoyaltyRewards(store.getState())[cartId];

/** Gives the points of the line's reward back to the guest. */
function releaseReward(cartId: string): void {
  if (findAppliedReward(cartId)) store.dispatch(actions.loyalty.removeAppliedReward({ cartId }));
}

export function addLine(cartEntry: CartEntry, selectionAttrs?: SelectionAttributes): void {
  const previousCartEntries = readCartEntries();
  logAddOrRemoveFromCart({ action: 'add', cartEntry, previousCartEntries, selectionAttrs });
  store.dispatch(actions.ordering.addCartEntry(cartEntry));
}

/** A reward pays for one product: it goes when the guest makes the line another one. */
function keepsReward(current: CartEntry, next: CartEntry, rewardBenefitId: string): boolean {
  const isChosenByPicker = Object.keys(current.pickerSelections ?? {}).length > 0;
  const isBuiltFromReward = next.children.length > 0 && isHydratedReward(next);
  // The unified menu's lines don't tell that a picker, whose reward it is, has led to them.
  const isSameProduct = [current._id, rewardBenefitId].includes(next._id);
  return isChosenByPicker || isBuiltFromReward || isSameProduct;
}

/** What follows when one line has taken another one's place. */
export function afterReplacement(current: CartEntry, next: CartEntry): void {
  const reward = findAppliedReward(current.cartId);
  if (reward && !keepsReward(current, next, reward.rewardBenefitId)) releaseReward(current.cartId);
  logAddOrRemoveFromCart({
    action: 'remove',
    cartEntry: current,
    previousCartEntries: [current],
    isReward: Boolean(reward),
  });
  logAddOrRemoveFromCart({ action: 'add', cartEntry: next, previousCartEntries: [current] });
}

/** Tells whether there was such a line. */
export function replaceLine(cartEntry: CartEntry, cartId: string, keepsImage = false): boolean {
  const current = readCartEntries().find((entry) => entry.cartId === cartId);
  if (!current) return false;
  const next = keepsImage ? { ...cartEntry, image: current.image } : cartEntry;
  store.dispatch(actions.ordering.updateCartEntry({ cartEntry: next, cartId }));
  afterReplacement(current, next);
  return true;
}

export function logCartEntryRemovedFromCart(cartEntry: CartEntry): void {
  logAddOrRemoveFromCart({
    action: 'remove',
    cartEntry,
    previousCartEntries: readCartEntries(),
    isReward: Boolean(findAppliedReward(cartEntry.cartId)),
  });
  if (!cartEntry.isUpsell) return;
  const { _id, name, price } = cartEntry;
  logEvent(CustomEventNames.UPSELL_REMOVED, EventTypes.Other, {
    Id: _id,
    Name: name,
    Price: price ? centsToDollars(price) : undefined,
  });
}

/** Takes out lines, also those that still wait to be built, with their offers and rewards. */
export function removeLines(cartIds: readonly string[]): void {
  const removed = new Set(cartIds);
  for (const entry of readCartEntries()) {
    if (removed.has(entry.cartId)) logCartEntryRemovedFromCart(entry);
  }
  store.dispatch(actions.ordering.removeCartEntries(removed));
  for (const cartId of removed) {
    store.dispatch(actions.loyalty.removeAppliedOfferByCartEntry({ cartId }));
    releaseReward(cartId);
  }
}

/** What waits to be built stays: no order has taken it along. */
export function emptyCart(): void {
  store.dispatch(actions.ordering.resetCart());
  store.dispatch(actions.loyalty.resetAppliedOffers());
  store.dispatch(
    actions.loyalty.resetLoyaltyRewardsState({
      redemptionMethod: RewardRedemptionMethod.MOBILE,
      shouldResetAvailableRewardsMap: false,
    }),
  );
}

/** Makes of each line with several units as many lines, which the cart shows one by one. */
export function splitLinesIntoUnits(): void {
  const { cart } = store.getState().ordering;
  const split = splitUnits(cart);
  if (split !== cart) store.dispatch(actions.ordering.setCart(split));
}
