import type { ErrorLike } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';

import {
  PriceOrderDocument,
  type OrderFragment,
  type PriceOrderMutationVariables,
} from '@/generated/graphql-gateway';
import { AFTER_PRESS } from '@/remote/graphql/request-limits';
import type { CartEntry } from '@/state/cart/cart-entry';
import { useCart } from '@/state/cart/use-cart';
import { useIsSignUpAfterCartEnabled } from '@/state/experiments/use-is-sign-up-after-cart-enabled';
import { useAppSelector } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { computeOtherDiscountAmount } from '@/state/loyalty/discounts';
import { getPosVendorFromStore } from '@/state/menu/pos-vendors';
import { isDelivery } from '@/state/service-mode/modes';
import { createDeferred, type Deferred } from '@/utils/deferred';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';
import { PerformanceMarks, setMark } from '@/utils/performance/marks';

import type { EndStates } from './order-polls';
import { whenCartIsFree } from './placement/placement';
import {
  buildPriceDeliveryInput,
  buildPriceOrderInput,
  type OrderOptions,
} from './price-order-input';
import { DeliveryStatus, OrderStatus } from './statuses';
import { getStoredOrderId, isTovarOrderValid } from './stored-order-id';
import { useOrderStatus } from './use-order-status';

/** Statuses of an order that got no price. */
export const priceOrderErrorStatuses: readonly string[] = [
  DeliveryStatus.QUOTE_ERROR,
  DeliveryStatus.QUOTE_UNAVAILABLE,
  OrderStatus.PRICE_ERROR,
];

const PRICED: EndStates = {
  pos: [OrderStatus.PRICE_SUCCESSFUL, OrderStatus.VALIDATION_ERROR],
  delivery: DeliveryStatus.QUOTE_SUCCESSFUL,
};
/** An order whose payment was refused takes another one, and is priced as it is. */
const PRICED_OR_UNPAID: EndStates = {
  pos: [
    OrderStatus.PRICE_SUCCESSFUL,
    OrderStatus.INSERT_SUCCESSFUL,
    OrderStatus.PAYMENT_ERROR,
    OrderStatus.VALIDATION_ERROR,
  ],
  delivery: DeliveryStatus.QUOTE_SUCCESSFUL,
};
const NOT_PRICED: EndStates = {
  pos: OrderStatus.PRICE_ERROR,
  delivery: [DeliveryStatus.QUOTE_ERROR, DeliveryStatus.QUOTE_UNAVAILABLE],
};

const MOST_REPEATS = 2;

interface PriceResult {
  called: boolean;
  loading: boolean;
  error?: ErrorLike;
  tovarOrderId?: string | null;
}

/** Has the gateway price the cart, and follows the order until its price is there. */
export function usePriceOrder({
  cartEntries,
  orderStatusPollInterval = 1000,
  updateTipAmount,
}: {
  cartEntries: readonly CartEntry[];
  orderStatusPollInterval?: number;
  /** Called when a delivery has a new price. All amounts in cents. */
  updateTipAmount?: (request: { subTotalCents: number; otherDiscountAmount: number }) => void;
}) {
  const client = useApolloClient();
  const { calculateCartTotalWithDiscount } = useCart();
  const isSignUpAfterCart = useIsSignUpAfterCartEnabled();
  const isUnpaidFine = useFlag(LaunchDarklyFlag.ENABLE_PAYMENT_ERROR_CONTINUE);
  const hideTipAmount = useFlag(LaunchDarklyFlag.HIDE_TIP_AMOUNT_CHECKOUT);
  const quoteId = useAppSelector(({ orderDetails }) => orderDetails.quoteId);

  const [priceResult, setPriceResult] = useState<PriceResult>(() => ({
    called: false,
    loading: false,
    tovarOrderId: getStoredOrderId(),
  }));
  const { tovarOrderId } = priceResult;
  const [repeats, setRepeats] = useState(0);
  const [didOrderPricingRetryFail, setDidOrderPricingRetryFail] = useState(false);
  const lastCall = useRef(0);
  const lastRequest = useRef(0);
  /** Who waits for the price, and from when on the order that it will be on. */
  const waiting = useRef<{
    price: Deferred<OrderFragment | undefined>;
    id?: string;
    isForPlacement: boolean;
  } | null>(null);
  const endWaiting = (order?: OrderFragment) => waiting.current?.price.resolve(order);

  const onPriced = ({ cart }: OrderFragment) => {
    if (isDelivery(cart.serviceMode)) {
      updateTipAmount?.({
        subTotalCents: hideTipAmount ? 0 : (cart.subTotalCents ?? 0),
        otherDiscountAmount: computeOtherDiscountAmount(cart.discounts),
      });
    }
    setMark(PerformanceMarks.PRICE_END);
  };

  const status = useOrderStatus({
    tovarOrderId,
    successStatuses: isUnpaidFine ? PRICED_OR_UNPAID : PRICED,
    failureStatuses: NOT_PRICED,
    orderStatusPollInterval,
    onSuccess: onPriced,
  });
  const { serverOrder, isPricingFailureRecoverable, success, failure } = status;

  /** An answer that comes after the next request brings back no old price. */
  const send = async (variables: PriceOrderMutationVariables) => {
    lastRequest.current += 1;
    const request = lastRequest.current;
    setMark(PerformanceMarks.PRICE_START);
    setPriceResult({ called: true, loading: true });
    // The cart can wait for the network, a guest who has pressed can't.
    const context = waiting.current?.isForPlacement ? AFTER_PRESS : undefined;
    const result = await client
      .mutate({ mutation: PriceOrderDocument, variables, fetchPolicy: 'no-cache', context })
      .then(
        ({ data }): PriceResult => {
          const id = data?.priceOrder?.tovarOrderId;
          // An answer may hold no order, and then there is no price to wait for.
          const error = id ? undefined : new Error('The gateway answered without an order');
          return { called: true, loading: false, tovarOrderId: id, error };
        },
        (error: ErrorLike): PriceResult => ({ called: true, loading: false, error }),
      );
    if (request !== lastRequest.current) return;
    const { tovarOrderId: id } = result;
    if (!id) endWaiting();
    else {
      isTovarOrderValid(id);
      if (waiting.current) waiting.current.id = id;
    }
    setPriceResult(result);
  };

  /** What the gateway is told of the cart as it is now; nothing when it has no price. */
  const describe = (options: OrderOptions): PriceOrderMutationVariables | undefined => {
    const isNothingToPrice =
      cartEntries.length === 0 || calculateCartTotalWithDiscount().isCartTotalNegative;
    if (isNothingToPrice || isSignUpAfterCart) return undefined;
    const vendor = getPosVendorFromStore(options.store, options.serviceMode);
    const input = buildPriceOrderInput({ cartEntries, options, vendor });
    return input && { input, delivery: buildPriceDeliveryInput(options, quoteId) ?? null };
  };

  const ask = (variables: PriceOrderMutationVariables, isForPlacement: boolean) => {
    WebLocalStorage.setItem(StorageKeys.PRICE_ORDER_INPUT, variables);
    endWaiting();
    const price = createDeferred<OrderFragment | undefined>();
    waiting.current = { price, isForPlacement };
    void send(variables);
    return price.promise;
  };

  const priceNow = useStableCallback((options: OrderOptions) => {
    const variables = describe(options);
    return variables && ask(variables, false);
  });

  /** Ends when the cart has its price, which it gives, or when there is none to be had. */
  const priceOrder = useStableCallback(
    async (options: OrderOptions): Promise<OrderFragment | undefined> => {
      lastCall.current += 1;
      const call = lastCall.current;
      await whenCartIsFree();
      return call === lastCall.current ? priceNow(options) : undefined;
    },
  );

  /**
   * For a press: remembers the cart as it is now, and gives what asks for its price. That one doesn't
   * wait for the placement, which is waiting for it.
   */
  const holdPrice = useStableCallback((options: OrderOptions) => {
    const variables = describe(options);
    return async (): Promise<OrderFragment | undefined> => variables && ask(variables, true);
  });

  const repeat = useStableCallback(() => {
    if (!serverOrder || !priceOrderErrorStatuses.includes(serverOrder.status)) {
      endWaiting();
      return;
    }
    if (repeats >= MOST_REPEATS) {
      setDidOrderPricingRetryFail(true);
      endWaiting();
      return;
    }
    const variables = WebLocalStorage.getItem<PriceOrderMutationVariables>(
      StorageKeys.PRICE_ORDER_INPUT,
    );
    if (!variables) {
      logger.error({ message: 'Price order mutation variables are null, cannot retry pricing.' });
      endWaiting();
      return;
    }
    setRepeats(repeats + 1);
    void send(variables);
  });

  const setIsRepricing = useStableCallback(() => {
    setRepeats(0);
    setDidOrderPricingRetryFail(false);
  });

  const settle = useStableCallback(() => {
    setIsRepricing();
    if (waiting.current?.id === serverOrder?.tovarOrderId) endWaiting(serverOrder);
  });

  useEffect(() => {
    if (failure) repeat();
  }, [failure, repeat]);

  useEffect(() => {
    if (success) settle();
  }, [success, settle]);

  const leave = useStableCallback(() => {
    lastCall.current += 1;
    endWaiting();
  });
  useEffect(() => leave, [leave]);

  const isWithoutPrice = priceOrderErrorStatuses.includes(serverOrder?.status ?? '');
  return {
    loading:
      priceResult.loading || status.isLoading || (Boolean(tovarOrderId) && !success && !failure),
    orderStatus: status.orderStatus,
    priceOrderFailure: failure,
    priceOrderSuccess: success,
    priceResult,
    tovarOrderId: tovarOrderId ?? null,
    serverOrder,
    priceOrder,
    holdPrice,
    /** From the failure on: the guest isn't told of one that is about to be repeated. */
    isOrderPricingRetryInProgress:
      isWithoutPrice && !didOrderPricingRetryFail && (failure || repeats > 0),
    isPricingFailureRecoverable,
    didOrderPricingRetryFail,
    /** Before a pricing that the guest has asked for once more. */
    setIsRepricing,
  };
}
