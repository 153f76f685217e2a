import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';

import { GetOrderDocument, type OrderFragment } from '@/generated/graphql-gateway';
import { POLL } from '@/remote/graphql/request-limits';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';

import {
  orderPollFailure,
  orderPollSuccessful,
  statusHasChanged,
  type EndStates,
} from './order-polls';
import { OrderSuccessFailureStatuses } from './statuses';

/** As many intervals. */
const PATIENCE = 50;
const SHORTEST_PAUSE_MS = 150;

interface Options {
  /** The order to follow, if there is one. */
  tovarOrderId?: string | null;
  successStatuses?: EndStates;
  failureStatuses?: EndStates;
  /** Runs whenever the order's status changes into a success. */
  onSuccess?: (order: OrderFragment) => void;
  orderStatusPollInterval?: number;
  /** Keeps it from beginning, not from going on. */
  skip?: boolean;
}

interface Run {
  /** The last answer; that of an earlier run stays until there is a newer one. */
  order?: OrderFragment;
  previous?: OrderFragment;
  /** The order was asked for anew, and has answered since. */
  isAnswered: boolean;
  isLoading: boolean;
  isTimedOut: boolean;
}

const IDLE: Run = { isAnswered: false, isLoading: false, isTimedOut: false };

/** Asks for an order again and again until it has come to an end, or for as long as makes sense. */
export function useOrderStatus({
  tovarOrderId,
  successStatuses = OrderSuccessFailureStatuses.success,
  failureStatuses = OrderSuccessFailureStatuses.failures,
  onSuccess,
  orderStatusPollInterval = 1500,
  skip = false,
}: Options) {
  const client = useApolloClient();
  const [run, setRun] = useState<Run>(IDLE);
  const poll = useRef<{ id: string; stop: () => void } | null>(null);
  const heard = useRef<OrderFragment | undefined>(undefined);

  const isSuccess = (order: OrderFragment | undefined) =>
    orderPollSuccessful({
      order,
      orderSuccessStatus: successStatuses.pos,
      deliverySuccessStatus: successStatuses.delivery,
    });
  const isFailure = (order: OrderFragment | undefined) =>
    orderPollFailure({
      order,
      orderFailureStatus: failureStatuses.pos,
      deliveryFailureStatus: failureStatuses.delivery,
    });

  const stop = useStableCallback(() => {
    poll.current?.stop();
    poll.current = null;
  });

  /** Tells whether the order's status is news. */
  const hear = useStableCallback((order: OrderFragment) => {
    const previous = heard.current;
    heard.current = order;
    const isEnd = isSuccess(order) || isFailure(order);
    if (isEnd) stop();
    setRun({ order, previous, isAnswered: true, isLoading: !isEnd, isTimedOut: false });
    const isSameOrder = previous?.tovarOrderId === order.tovarOrderId;
    if (isSuccess(order) && statusHasChanged(order, isSameOrder ? previous : undefined)) {
      onSuccess?.(order);
    }
  });

  const start = useStableCallback((id: string) => {
    let sent = 0;
    let newestHeard = 0;
    let isStopped = false;

    const ask = async () => {
      sent += 1;
      const own = sent;
      const answer = await client
        .query({
          query: GetOrderDocument,
          variables: { id },
          fetchPolicy: 'no-cache',
          context: POLL,
        })
        .catch(() => undefined);
      const order = answer?.data?.order;
      // On a slow line answers overtake each other.
      if (!order || isStopped || own < newestHeard) return;
      newestHeard = own;
      hear(order);
    };

    let waited = 0;
    let timer: ReturnType<typeof setTimeout> | undefined;
    // Often at first: most prices are there in a moment.
    const askOn = () => {
      void ask();
      const pause = Math.min(Math.max(waited / 4, SHORTEST_PAUSE_MS), orderStatusPollInterval);
      waited += pause;
      timer = setTimeout(waited < PATIENCE * orderStatusPollInterval ? askOn : giveUp, pause);
    };
    const giveUp = () => {
      logger.error({
        message:
          '[useOrderStatus][startPolling]: Still polling for results after one minute. Stopping polling.',
      });
      stop();
      setRun((before) => ({ ...before, isLoading: false, isTimedOut: true }));
    };

    poll.current = {
      id,
      stop: () => {
        isStopped = true;
        clearTimeout(timer);
      },
    };
    setRun((before) => ({ ...before, isAnswered: false, isLoading: true, isTimedOut: false }));
    askOn();
  });

  useEffect(() => {
    if (poll.current && poll.current.id !== tovarOrderId) stop();
    if (tovarOrderId && !skip && !poll.current) start(tovarOrderId);
  }, [tovarOrderId, orderStatusPollInterval, skip, start, stop]);
  useEffect(() => stop, [stop]);

  const { order, previous, isAnswered, isLoading, isTimedOut } = run;
  const isCurrent = isAnswered && Boolean(tovarOrderId) && order?.tovarOrderId === tovarOrderId;
  const injectionErrors = order?.orderErrors?.orderInjectionErrors;
  return useMemoAll({
    isLoading: Boolean(tovarOrderId) && isLoading,
    success: isCurrent && isSuccess(order),
    failure: (isCurrent && isFailure(order)) || (Boolean(tovarOrderId) && isTimedOut),
    serverOrder: order,
    orderStatus: order?.status,
    orderDeliveryStatus: order?.delivery?.status,
    prevOrderStatus: previous?.status,
    prevOrderDeliveryStatus: previous?.delivery?.status,
    isPricingFailureRecoverable: Boolean(
      injectionErrors?.isTimeoutError || injectionErrors?.isUnknownError,
    ),
  });
}
