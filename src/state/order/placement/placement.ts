import { useSyncExternalStore } from 'react';

import type { CheckoutDataInput, OrderFragment } from '@/generated/graphql-gateway/types';
import type { MessageId } from '@/state/intl/format-message';
import type { ServiceMode } from '@/state/service-mode/modes';
import type { Store } from '@/state/store/record';
import { isRecord, readStored, StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { isPressOver } from '@/utils/network/press-limit';

import type { OrderDetails } from '../order-details';
import { getGrandTotal } from '../totals';

import type { CommitOrderPayload } from './commit-payload';
import { createPlacement, type Hands } from './create-placement';
import { isFree, type PricedOrder, type State } from './machine';
import { progressOf } from './progress';

/**
 * How, where and when the guest gets the order, as the checkout said it at the press. All of it may
 * be chosen anew, for the next order, before this one leaves.
 */
export interface Handover extends Pick<
  OrderDetails,
  'pickupDate' | 'deliveryAddress' | 'deliveryInstructions' | 'addressKeeping'
> {
  store: Store;
  serviceMode: ServiceMode | null;
  phoneNumber: string;
}

/** What a checkout asks for with a press, and what it does itself on the way. */
export interface OrderToPlace {
  /** The priced order whose sum the button shows. */
  order: OrderFragment;
  /** The tip in that sum, for a delivery: it replaces the one that the order was priced with. */
  tipCents?: number;
  handover: Handover;
  /** The restaurant has to know more than the order was priced with, as the guest's car. */
  needsNewPrice?: boolean;
  /** Prices the same once more; gives nothing when that fails. */
  price: () => Promise<OrderFragment | undefined>;
  /** Asked before anything is paid. All but 'yes' ends the press; with a no the guest knows why. */
  checkFirst?: () => Promise<'yes' | 'no' | 'not reached'>;
  /** Gets what is paid with, and loads a gift card that doesn't hold enough. */
  preparePayment: (tovarOrderId: string) => Promise<PreparedPayment>;
  /** Both for the fraud check and the books. */
  distanceToStore?: number | null;
  checkoutData?: CheckoutDataInput;
}

/** 'left': the guest has closed the wallet. Else there is nothing to pay with, for that reason. */
export type PreparedPayment = CommitOrderPayload | 'left' | { messageId: MessageId };

export const toPricedOrder = (order: OrderFragment, tipCents?: number): PricedOrder => ({
  id: order.tovarOrderId,
  cents: getGrandTotal(order, tipCents),
  failedAt: progressOf(order) === 'failed' ? order.updatedAt : undefined,
  lineIds: order.cart.cartEntries?.map(({ lineId }) => lineId),
});

const isPricedOrder = (value: unknown): value is PricedOrder =>
  isRecord(value) &&
  typeof value.id === 'string' &&
  (value.lineIds === undefined || Array.isArray(value.lineIds));

let carryOut: Hands['carryOut'] | undefined;
let pressed: OrderToPlace | undefined;
/** When the guest has last said that they want it. */
let wantedAt = 0;

/** The one order that this app is placing. It outlives the checkout, and the app. */
export const placement = createPlacement({
  carryOut: (command, answer) => carryOut?.(command, answer),
  keep(order) {
    if (order) WebLocalStorage.setItem(StorageKeys.OPEN_ORDER, order);
    else WebLocalStorage.removeItem(StorageKeys.OPEN_ORDER);
  },
});

/** Begins to carry out what the placement wants, first for an order of the last run. */
export function startPlacement(worker: Hands['carryOut']): void {
  carryOut = worker;
  const order = readStored<PricedOrder | null>(StorageKeys.OPEN_ORDER, isPricedOrder, null);
  if (order) placement.resume(order);
}

/** The guest wants it now: by the press itself, or by what they did in a wallet after it. */
export function confirmPress(): void {
  wantedAt = Date.now();
}

/** Too long after the press nothing is ordered or paid: the guest may have put the phone away. */
export const isOrderPressOver = (): boolean => isPressOver(wantedAt);

/** A press of the button. While something is under way it does nothing. */
export function placeOrder(toPlace: OrderToPlace): void {
  const { order, tipCents } = toPlace;
  if (isFree(placement.getState())) {
    pressed = toPlace;
    confirmPress();
  }
  // A price may have been looked up for an order that was placed in the meantime.
  const isGone = ['placed', 'under way'].includes(progressOf(order));
  placement.happen({
    type: 'pressed',
    order: toPricedOrder(order, tipCents),
    needsNewPrice: toPlace.needsNewPrice || isGone,
  });
}

export const getPressedOrder = (): OrderToPlace | undefined => pressed;

export const usePlacementState = (): State =>
  useSyncExternalStore(placement.subscribe, placement.getState, placement.getState);

/** Resolves once the cart may be priced: while an order is being placed, nothing else is. */
export const whenCartIsFree = (): Promise<void> =>
  new Promise((resolve) => {
    if (isFree(placement.getState())) return resolve();
    const stop = placement.subscribe(() => {
      if (!isFree(placement.getState())) return;
      stop();
      // First the screens hear that the cart is empty now.
      setTimeout(resolve, 0);
    });
  });
