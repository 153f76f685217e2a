import { logger } from '@/utils/logger';

import {
  addNetworkStatusListener,
  announceApiCallNetworkFailure,
  staticConnectionStatus,
} from './connection-status';
import { ReplayQueue } from './replay-queue';

export { isBadNetworkError } from './bad-network-error';

const WAITS_MS = [250, 1000, 2000, 3000];

const queue = new ReplayQueue();

addNetworkStatusListener(({ isInternetReachable }) => {
  if (!isInternetReachable) return;
  for (let entry = queue.takeNewest(); entry; entry = queue.takeNewest()) entry.run();
});

interface RetryOptions {
  /** For the log. */
  operationName: string;
  /** For the log: the kind of call. */
  typeName: string;
  /** Whether a failure is worth another try. */
  canRetry: (error: unknown) => boolean;
}

/**
 * Carries a server call through short network trouble: it is repeated four times, and then, when
 * the phone is known to be offline, once more whenever the network is back. For calls that don't
 * pass the GraphQL client, and only for calls that may be carried out twice.
 */
export function withNetworkRetries<T>(
  call: () => Promise<T>,
  { operationName, typeName, canRetry }: RetryOptions,
): Promise<T> {
  let retryIndex = 0;
  let didRetryWhenConnected = false;

  const log = (
    level: 'info' | 'error',
    message: string,
    error: unknown,
    markers: Record<string, boolean> = {},
  ) =>
    logger[level]({
      message,
      error,
      retryInfo: {
        typeName,
        operationName,
        retryAttemptIndex: retryIndex,
        isCognitoNetworkError: true,
        didRetryWhenNetworkConnected: didRetryWhenConnected,
        ...markers,
      },
    });

  return new Promise<T>((resolve, reject) => {
    const run = async () => {
      try {
        resolve(await call());
      } catch (error) {
        onFailure(error);
      }
    };

    const onFailure = (error: unknown) => {
      if (!canRetry(error)) return reject(error);
      announceApiCallNetworkFailure();
      const wait = WAITS_MS[retryIndex];
      if (wait !== undefined) {
        log(
          'info',
          `[${typeName}NetworkError] ${operationName} failed, retrying ${retryIndex + 1}/${WAITS_MS.length}`,
          error,
        );
        setTimeout(() => {
          retryIndex += 1;
          void run();
        }, wait);
        return;
      }
      if (staticConnectionStatus.current.isInternetReachable === false) return enqueue(error);
      log(
        'error',
        `[${typeName}NetworkError] ${operationName} failed. No more retries ${WAITS_MS.length}/${WAITS_MS.length}`,
        error,
      );
      reject(error);
    };

    const enqueue = (error: unknown) => {
      const tag = `${typeName}RetryWhenNetworkRestored`;
      log('info', `[${tag}] - Adding ${operationName} to the queue`, error, {
        [`is${tag}`]: true,
        [`is${typeName}QueuingRetryWhenNetworkRestored`]: true,
      });
      queue.add({
        drop: () => reject(error),
        run: () => {
          log('info', `[${tag}] - Network is back! Retrying ${operationName} from queue.`, error, {
            [`is${tag}`]: true,
            [`is${typeName}DoingRetryWhenNetworkRestored`]: true,
          });
          if (!didRetryWhenConnected) {
            didRetryWhenConnected = true;
            retryIndex = 0;
          }
          void run();
        },
      });
    };

    void run();
  });
}
