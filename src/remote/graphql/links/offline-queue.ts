import { ApolloLink } from '@apollo/client';
import { Observable, type Subscription } from 'rxjs';

import { logger } from '@/utils/logger';
import { isBadNetworkError } from '@/utils/network/bad-network-error';
import {
  addNetworkStatusListener,
  announceApiCallNetworkFailure,
  staticConnectionStatus,
} from '@/utils/network/connection-status';
import { NetworkConnectionError } from '@/utils/network/errors';
import { ReplayQueue, type ReplayEntry } from '@/utils/network/replay-queue';

import { loggableError } from './loggable-error';
import { getGqlQueryInfo } from './query-info';

interface QueuedRequest extends ReplayEntry {
  /** The name of a mutation; a query has none. */
  change?: string;
  /** Which request of this run it is: one that was tried for long gets here after later ones. */
  position: number;
  /** Called when the request has its answer, whatever it is. */
  onSettled?: () => void;
}

const queue = new ReplayQueue<QueuedRequest>((one, other) => one.position - other.position);
let requests = 0;
let changeUnderWay: QueuedRequest | undefined;

const isOnline = () => staticConnectionStatus.current.isInternetReachable === true;
const isChange = ({ change }: QueuedRequest) => change !== undefined;

/** What a guest changed last must win, so changes leave one after the other, in their order. */
function sendNextChange() {
  changeUnderWay = isOnline() ? queue.takeOldest(isChange) : undefined;
  if (!changeUnderWay) return;
  changeUnderWay.onSettled = sendNextChange;
  changeUnderWay.run();
}

/** What the guest asked last is what the screen shows, so of the queries the newest goes first. */
function replay() {
  if (!isOnline()) return;
  const isQuery = (request: QueuedRequest) => !isChange(request);
  for (let next = queue.takeNewest(isQuery); next; next = queue.takeNewest(isQuery)) next.run();
  if (!changeUnderWay) sendNextChange();
}

/** Whether the same was changed before and has not got through yet. */
const hasEarlierChange = (name: string): boolean =>
  changeUnderWay?.change === name || queue.has(({ change }) => change === name);

addNetworkStatusListener(replay);

/**
 * Keeps requests that the network didn't carry and sends them once more when it is back. Only those
 * that may be carried out twice: of a request whose answer was lost nobody knows what became.
 */
export const retryWhenNetworkRestored = new ApolloLink(
  (operation, forward) =>
    new Observable((observer) => {
      const { operationType, operationName, isRetryAllowed } = getGqlQueryInfo(operation);
      const what = `${operationType} ${operationName}`;
      const change = operationType === 'mutation' ? (operationName ?? '') : undefined;
      requests += 1;
      const position = requests;
      const log = (message: string, error: unknown, marker: string) =>
        logger.info({
          message: `[RetryWhenNetworkRestored] - ${message}`,
          error: loggableError(error),
          retryInfo: {
            operationName,
            operationType,
            isRetryWhenNetworkRestored: true,
            [marker]: true,
          },
        });

      let subscription: Subscription | undefined;
      let entry: QueuedRequest | undefined;

      const enqueue = (error: unknown) => {
        announceApiCallNetworkFailure();
        log(`Adding ${what} to the queue`, error, 'isQueuingRetryWhenNetworkRestored');
        const queued: QueuedRequest = {
          change,
          position,
          drop: () => observer.error(error),
          run: () => {
            log(
              `Network is back! Retrying ${what} from queue.`,
              error,
              'isDoingRetryWhenNetworkRestored',
            );
            subscription = forward(operation).subscribe(observer);
            subscription.add(() => queued.onSettled?.());
          },
        };
        entry = queued;
        queue.add(queued);
        replay();
      };

      if (isRetryAllowed && change !== undefined && hasEarlierChange(change)) {
        enqueue(new NetworkConnectionError());
      } else {
        subscription = forward(operation).subscribe({
          next: (result) => observer.next(result),
          complete: () => observer.complete(),
          error: (error: unknown) => {
            if (isRetryAllowed && isBadNetworkError(error)) enqueue(error);
            else observer.error(error);
          },
        });
      }
      return () => {
        if (entry) queue.remove(entry);
        subscription?.unsubscribe();
      };
    }),
);
