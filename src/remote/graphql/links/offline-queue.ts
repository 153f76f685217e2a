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
import { getTimeLimit, withTimeLimit } from './time-limit';

/** With all its repeats; the next poll asks the same again. */
const POLL_LIMIT_MS = 20_000;

const queue = new ReplayQueue();

/** What the guest asked last is what the screen shows, so the newest goes first. */
function replay() {
  if (staticConnectionStatus.current.isInternetReachable !== true) return;
  for (let next = queue.takeNewest(); next; next = queue.takeNewest()) next.run();
}

addNetworkStatusListener(replay);

const isPoll = (operation: ApolloLink.Operation) => operation.getContext().isPoll === true;

/**
 * Keeps requests that the network didn't carry and sends them once more when it is back. Only those
 * that may be carried out twice: of a request whose answer was lost nobody knows what became. Polls
 * (`context: { isPoll: true }`) don't wait here: they would push out what the guest has changed. Nor
 * does what has a `timeLimit`: minutes later the guest has put the phone away.
 */
export const retryWhenNetworkRestored = new ApolloLink((operation, forward) => {
  if (isPoll(operation)) return forward(operation).pipe(withTimeLimit(POLL_LIMIT_MS));
  if (getTimeLimit(operation)) return forward(operation);

  return new Observable((observer) => {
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

    let subscription: Subscription | undefined;
    let entry: ReplayEntry | undefined;

    const enqueue = (error: unknown) => {
      announceApiCallNetworkFailure();
      log(`Adding ${what} to the queue`, error, 'isQueuingRetryWhenNetworkRestored');
      entry = {
        drop: () => observer.error(error),
        run: () => {
          log(
            `Network is back! Retrying ${what} from queue.`,
            error,
            'isDoingRetryWhenNetworkRestored',
          );
          subscription = forward(operation).subscribe(observer);
        },
      };
      queue.add(entry);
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
      subscription?.unsubscribe();
    };
  });
});
