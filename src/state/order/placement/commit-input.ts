import type { CommitDeliveryInput, CommitOrderInput } from '@/generated/graphql-gateway/types';
import { OrderInjectionFlowVariations } from '@/state/launchdarkly/flag-variations';
import { splitExpiry } from '@/state/payment/card-values';
import { isDriveThru, type ServiceMode } from '@/state/service-mode/modes';

import type { DeliveryAddress } from '../order-details';
import type { CommitOrderPayload } from './commit-payload';

/** In how many seconds the kitchen begins, for an order that is wanted at a certain time. */
export function getFireDelay({
  pickupDate,
  storeTime,
  secondsAhead,
}: {
  pickupDate: Date | null;
  /** Both dates show the clock on the restaurant's wall. */
  storeTime: Date;
  /** How long the kitchen needs. */
  secondsAhead: number;
}): number {
  if (!pickupDate) return 0;
  const delay = (pickupDate.getTime() - storeTime.getTime()) / 1000 - secondsAhead;
  return delay > 0 ? Math.round(delay) : 0;
}

/** Nothing when the restaurant holds the order until it is told to begin. */
export function getFireOrderIn(
  flow: string,
  delay: number,
  serviceMode: ServiceMode | null,
): number | null {
  if (flow === OrderInjectionFlowVariations.INJECT_AND_HOLD) return null;
  const isTimed = flow === OrderInjectionFlowVariations.TIMED_FIRE && isDriveThru(serviceMode);
  return isTimed ? Math.max(delay, 1) : delay;
}

type Context = Pick<
  CommitOrderInput,
  'tovarOrderId' | 'fireOrderIn' | 'distanceToStore' | 'checkoutData'
>;

export function buildCommitOrderInput(
  payload: CommitOrderPayload,
  context: Context,
): CommitOrderInput {
  const {
    ccExpiry,
    deliveryTipCents: _tip,
    fdAccountId,
    fdAccessToken,
    fdNonce,
    ccBin,
    ccLast4,
    ...details
  } = payload;
  const newCard = fdAccessToken ? { fdAccessToken, fdNonce, ccBin, ccLast4 } : undefined;
  const { expiryMonth: ccExpiryMonth, expiryYear: ccExpiryYear } = splitExpiry(ccExpiry ?? '');
  const expiry = ccExpiry ? { ccExpiryMonth, ccExpiryYear } : undefined;
  const { payment } = details;
  return {
    ...details,
    ...(payment?.ccMetadata && expiry
      ? { payment: { ...payment, ccMetadata: { ...payment.ccMetadata, ...expiry } } }
      : undefined),
    ...(fdAccountId ? { fdAccountId } : newCard),
    ...expiry,
    ...context,
  };
}

/** Nothing for an order that the guest fetches. */
export function buildCommitDeliveryInput({
  isDelivery,
  deliveryAddress,
  deliveryInstructions,
  phoneNumber,
  tipCents,
}: {
  isDelivery: boolean;
  deliveryAddress: DeliveryAddress;
  deliveryInstructions: string;
  phoneNumber: string;
  tipCents: number;
}): CommitDeliveryInput | null {
  if (!isDelivery) return null;
  const { addressLine1 = '', city = '' } = deliveryAddress;
  return {
    instructions: deliveryInstructions,
    tipCents,
    pushNotification: true,
    dropoff: { ...deliveryAddress, addressLine1, city, shouldSave: false, phoneNumber },
  };
}
