import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef } from 'react';

import {
  CommitOrderDocument,
  GetOrderDocument,
  type OrderFragment,
} from '@/generated/graphql-gateway';
import { getGraphQLErrors, parseGraphQLErrorCodes } from '@/remote/graphql/errors';
import { REQUEST_CANCELLED_KEY } from '@/remote/graphql/links/cancel-request';
import { requestContext } from '@/remote/graphql/request-context';
import { POLL } from '@/remote/graphql/request-limits';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logTOVAREvent } from '@/state/amplitude/log-event';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { isDelivery } from '@/state/service-mode/modes';
import { getSelectedStoreCurrentDate } from '@/state/store/local-time';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';
import {
  addNetworkStatusListener,
  staticConnectionStatus,
} from '@/utils/network/connection-status';
import { PRESS_LIMIT_MS } from '@/utils/network/press-limit';
import { answerWithin } from '@/utils/network/settled-within';
import { PerformanceMarks, setMark } from '@/utils/performance/marks';

import {
  buildCommitDeliveryInput,
  buildCommitOrderInput,
  getFireDelay,
  getFireOrderIn,
} from './commit-input';
import type { Answer, Command, Event, PricedOrder } from './machine';
import {
  getPressedOrder,
  isOrderPressOver,
  placement,
  startPlacement,
  toPricedOrder,
  type OrderToPlace,
} from './placement';
import { progressSince } from './progress';
import { useCommitSuccess } from './use-commit-success';

/** After that nobody waits for an answer alone: the order itself is asked. */
const ANSWER_LIMIT_MS = 10_000;
/**
 * How long a commit's request stays open. With the looks that follow, the guest knows after a minute
 * if nothing came of it.
 */
const COMMIT_LIMIT_MS = 45_000;

/** What a failure of the commit tells. One of the network tells nothing. */
function toAnswer(error: unknown): Answer {
  const [first] = getGraphQLErrors(error);
  if (!first) return 'lost';
  if (first.extensions?.[REQUEST_CANCELLED_KEY]) return 'unsent';
  return { code: parseGraphQLErrorCodes(error)[0]?.errorCode ?? '', error };
}

const logSubmitPayment = (attributes: Record<string, string>) =>
  logTOVAREvent(
    { name: CustomEventNames.SUBMIT_PAYMENT, type: EventTypes.Other, attributes },
    { skipLoggingToBraze: true },
  );

/** Sends an order with its payment to the gateway. */
function useCommit() {
  const client = useApolloClient();
  const flow = useFlag(LaunchDarklyFlag.ORDER_INJECTION_FLOW);
  const secondsAhead = useFlag(LaunchDarklyFlag.FIRE_ORDER_AHEAD);

  const buildVariables = (
    { order, payment, isMeant }: Extract<Command, { do: 'commit' }>,
    { handover, tipCents = 0, distanceToStore, checkoutData }: OrderToPlace,
  ) => {
    const { serviceMode } = handover;
    const delay = getFireDelay({
      pickupDate: handover.pickupDate,
      storeTime: getSelectedStoreCurrentDate(handover.store.timezone),
      secondsAhead: Number(secondsAhead) || 0,
    });
    return {
      input: buildCommitOrderInput(payment, {
        tovarOrderId: order.id,
        fireOrderIn: getFireOrderIn(flow, delay, serviceMode),
        distanceToStore,
        checkoutData,
      }),
      delivery: buildCommitDeliveryInput({
        ...handover,
        isDelivery: isDelivery(serviceMode),
        tipCents: payment.deliveryTipCents ?? tipCents,
      }),
      skipCoolingPeriod: isMeant,
    };
  };

  return async (command: Extract<Command, { do: 'commit' }>): Promise<Answer> => {
    const pressed = getPressedOrder();
    // Nothing can leave the phone now, so nobody has to find out afterwards what became of it.
    if (!pressed || staticConnectionStatus.current.isInternetReachable === false) return 'unsent';
    setMark(PerformanceMarks.COMMIT_START);
    const variables = buildVariables(command, pressed);
    try {
      const answer = await client.mutate({
        mutation: CommitOrderDocument,
        variables,
        fetchPolicy: 'no-cache',
        context: { timeLimit: COMMIT_LIMIT_MS },
      });
      const status = answer.data?.commitOrder?.status;
      logSubmitPayment({ status: status ?? '' });
      return status ? 'taken' : 'lost';
    } catch (error) {
      const failureDetails = error instanceof Error ? error.message : String(error);
      logSubmitPayment({ status: 'Failed', failureDetails });
      return toAnswer(error);
    }
  };
}

/** Carries out what the placement of an order wants, for as long as the app runs. */
export function useCarryOutPlacement(): (order: OrderFragment) => Promise<void> {
  const client = useApolloClient();
  const commit = useCommit();
  const onCommitSuccess = useCommitSuccess();
  const seen = useRef<OrderFragment | undefined>(undefined);

  const look = async (priced: PricedOrder) => {
    const answer = await answerWithin(
      ANSWER_LIMIT_MS,
      client.query({
        query: GetOrderDocument,
        variables: { id: priced.id },
        fetchPolicy: 'no-cache',
        context: POLL,
      }),
    ).catch(() => undefined);
    seen.current = answer?.data?.order ?? undefined;
    return seen.current && progressSince(priced, seen.current);
  };

  const price = async () => {
    const pressed = getPressedOrder();
    const order = pressed && (await answerWithin(PRESS_LIMIT_MS, pressed.price()));
    return order && toPricedOrder(order, pressed.tipCents);
  };

  const prepare = async (id: string): Promise<Event> => {
    const pressed = getPressedOrder();
    const mayPay = pressed?.checkFirst ? await pressed.checkFirst() : 'yes';
    if (!pressed || mayPay === 'no') return { type: 'left' };
    if (mayPay === 'not reached') return { type: 'not reached' };
    // A session that has run out is renewed now, or the commit would leave that much later.
    const session = await answerWithin(PRESS_LIMIT_MS, requestContext.getCurrentSession()).catch(
      () => null,
    );
    if (!session || isOrderPressOver()) return { type: 'not reached' };
    const payment = await pressed.preparePayment(id);
    if (payment === 'left') return { type: 'left' };
    if ('messageId' in payment) return { type: 'not prepared', messageId: payment.messageId };
    return isOrderPressOver() ? { type: 'not reached' } : { type: 'prepared', payment };
  };

  const perform = async (
    command: Command,
    answer: (event: Event) => void,
  ): Promise<Event | undefined> => {
    switch (command.do) {
      case 'price':
        return { type: 'priced', order: await price() };
      case 'prepare':
        return prepare(command.order.id);
      case 'commit': {
        const sayOpen = () => answer({ type: 'committed', answer: 'open' });
        const limit = setTimeout(sayOpen, ANSWER_LIMIT_MS);
        const said = await commit(command).finally(() => clearTimeout(limit));
        return { type: 'committed', answer: said };
      }
      case 'look': {
        const begin = Date.now();
        await new Promise((resolve) => setTimeout(resolve, command.after));
        const progress = await look(command.order);
        const took = Date.now() - begin;
        const longest = command.after + ANSWER_LIMIT_MS;
        // The phone has slept, or its clock was set: the answer may be old, and nobody waited that long.
        if (took < 0 || took > longest) return { type: 'looked', took: longest };
        return { type: 'looked', progress, took };
      }
      case 'empty cart':
        setMark(PerformanceMarks.COMMIT_END);
        if (seen.current) void onCommitSuccess(seen.current);
        return undefined;
    }
  };

  const carryOut = useStableCallback((command: Command, answer: (event: Event) => void): void => {
    perform(command, answer).then(
      (event) => event && answer(event),
      (error: unknown) => {
        logger.error({ error, message: `Placing an order: "${command.do}" has failed` });
        const failure = FAILURES[command.do];
        if (failure) answer(failure);
      },
    );
  });

  useEffect(() => {
    startPlacement(carryOut);
    return addNetworkStatusListener(({ isInternetReachable }) => {
      if (isInternetReachable) placement.happen({ type: 'woken' });
    });
  }, [carryOut]);

  return onCommitSuccess;
}

/** What a command that breaks down comes to. */
const FAILURES: Partial<Record<Command['do'], Event>> = {
  price: { type: 'priced' },
  prepare: { type: 'not prepared' },
  commit: { type: 'committed', answer: 'lost' },
  look: { type: 'looked', took: ANSWER_LIMIT_MS },
};
