import { ApolloLink } from '@apollo/client';
import { Observable, type Subscription } from 'rxjs';

import { logger } from '@/utils/logger';
import { isBadNetworkError } from '@/utils/network/bad-network-error';
import {
  addNetworkStatusListener,
  announceApiCallNetworkFailure,
  staticConnectionStatus,
} from '@/utils/network/connection-status';
import { ReplayQueue, type ReplayEntry } from '@/utils/network/replay-queue';

import { loggableError } from './loggable-error';
import { getGqlQueryInfo } from './query-info';

interface QueuedRequest extends ReplayEntry {
  isMutation: boolean;
  /** Called when the request has its answer, whatever it is. */
  onSettled?: () => void;
}

const queue = new ReplayQueue<QueuedRequest>();
let isSendingMutations = false;

const isOnline = () => staticConnectionStatus.current.isInternetReachable === true;

/** What a guest changed last must win, so changes leave one after the other, in their order. */
function sendNextMutation() {
  const next = isOnline() ? queue.takeOldest(({ isMutation }) => isMutation) : undefined;
  isSendingMutations = next !== undefined;
  if (!next) return;
  next.onSettled = sendNextMutation;
  next.run();
}

/** What the guest asked last is what the screen shows, so of the queries the newest goes first. */
function replay() {
  if (!isOnline()) return;
  const isQuery = ({ isMutation }: QueuedRequest) => !isMutation;
  for (let next = queue.takeNewest(isQuery); next; next = queue.takeNewest(isQuery)) next.run();
  if (!isSendingMutations) sendNextMutation();
}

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

      let subscription: Subscription;
      let entry: QueuedRequest | undefined;

      const enqueue = (error: unknown) => {
        announceApiCallNetworkFailure();
        log(`Adding ${what} to the queue`, error, 'isQueuingRetryWhenNetworkRestored');
        const queued: QueuedRequest = {
          isMutation: operationType === 'mutation',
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

      subscription = forward(operation).subscribe({
        next: (result) => observer.next(result),
        complete: () => observer.complete(),
        error: (error: unknown) => {
          if (isRetryAllowed && isBadNetworkError(error)) enqueue(error);
          else observer.error(error);
        },
      });
      return () => {
        if (entry) queue.remove(entry);
        subscription.unsubscribe();
      };
    }),
);
