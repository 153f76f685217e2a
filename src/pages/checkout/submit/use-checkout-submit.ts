import { useCartContext } from '@/pages/cart/context';
import { logCartPlaceOrder } from '@/pages/cart/events';
import { actions, useAppDispatch } from '@/state/global-state';
import type { MessageId } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { OrderInjectionFlowVariations } from '@/state/launchdarkly/flag-variations';
import { isBusy } from '@/state/order/placement/machine';
import {
  placement,
  type OrderToPlace,
  type PreparedPayment,
} from '@/state/order/placement/placement';
import { useCommitOrder } from '@/state/order/placement/use-commit-order';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';

import { useCheckoutContext } from '../state/context';

import { usePreparePayment } from './use-prepare-payment';

const FLOWS: readonly string[] = Object.values(OrderInjectionFlowVariations);

export interface SubmitOptions {
  /** By what the restaurant finds the guest, where the order was priced with another name. */
  customerName?: string;
  /** Who pays, where no card names anybody. */
  payerName?: string;
  checkFirst?: OrderToPlace['checkFirst'];
  /** The checkout asks for the time of a delivery, too. */
  isDeliveryTimed?: boolean;
  /** What the guest reads after refusing to pay in the wallet. */
  leftMessageId?: MessageId;
}

/** Turns a press into an order. What came of it is told above all screens. */
export function useCheckoutSubmit({
  customerName,
  payerName,
  checkFirst,
  isDeliveryTimed = false,
  leftMessageId,
}: SubmitOptions = {}) {
  const dispatch = useAppDispatch();
  const { serverOrder, holdCartPrice } = useCartContext();
  const { totals, isDeliveryOrder, isPaymentType, distanceToStore, isCheckoutLoading } =
    useCheckoutContext();
  const flow = useFlag(LaunchDarklyFlag.ORDER_INJECTION_FLOW);
  const { subTotalCents, taxCents, additionalDiscountAmount, rewardDiscountAmount } = totals;
  const context = {
    distanceToStore,
    checkoutData: {
      savings: additionalDiscountAmount,
      rewardsSaving: rewardDiscountAmount,
      tax: taxCents,
      total: subTotalCents + taxCents,
      subtotal: subTotalCents,
    },
  };
  const logContext = {
    ...context,
    isPaymentType,
    isOneTimeCardPayment: Boolean(isPaymentType.oneTimeCard),
    tovarOrderId: serverOrder?.tovarOrderId,
  };
  const { commitOrder } = useCommitOrder(context);
  const pay = usePreparePayment({ payerName, logContext });
  // Each press keeps its own: a stable callback would pay with what is chosen after it.
  const preparePayment = async (): Promise<PreparedPayment> => {
    const payment = await pay();
    return payment === 'left' && leftMessageId ? { messageId: leftMessageId } : payment;
  };

  const submitOrder = useStableCallback((): void => {
    // The button knows a moment later than the finger.
    if (!serverOrder || isCheckoutLoading || isBusy(placement.getState())) return;
    if (!FLOWS.includes(String(flow))) {
      logger.warn({
        message: '[useCheckoutSubmit][submitOrder]: Skipping order commit',
        shouldCommitOrder: false,
        ...logContext,
      });
      return;
    }
    logCartPlaceOrder();
    dispatch(actions.loyalty.setShouldRefetchOffers(true));
    commitOrder({
      order: serverOrder,
      tipCents: isDeliveryOrder ? totals.tipAmount : 0,
      isTimed:
        flow === OrderInjectionFlowVariations.TIMED_FIRE && (!isDeliveryOrder || isDeliveryTimed),
      needsNewPrice: Boolean(customerName),
      price: holdCartPrice(customerName ? { customerName } : undefined),
      checkFirst,
      preparePayment,
    });
  });
  return { submitOrder };
}
