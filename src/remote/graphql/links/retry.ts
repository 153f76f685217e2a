import type { ApolloLink } from '@apollo/client';
import { RetryLink } from '@apollo/client/link/retry';

import { logger } from '@/utils/logger';
import { isBadNetworkError } from '@/utils/network/bad-network-error';
import {
  announceApiCallNetworkFailure,
  staticConnectionStatus,
} from '@/utils/network/connection-status';

import { requestContext } from '../request-context';

import { loggableError } from './loggable-error';
import { getGqlQueryInfo } from './query-info';

const FALLBACK_MAX_ATTEMPTS = 4;
const DELAY = { initial: 300, max: 4000, jitter: true };

const getMaxAttempts = (flag: string): number =>
  Number(requestContext.getFlag(flag)) || FALLBACK_MAX_ATTEMPTS;

const isOffline = () => staticConnectionStatus.current.isInternetReachable === false;

interface FailedAttempt {
  attemptNumber: number;
  operation: ApolloLink.Operation;
  error: unknown;
  backendType: 'sanity' | 'tovar';
}

function log(
  level: 'info' | 'error',
  message: string,
  { attemptNumber, operation, error, backendType }: FailedAttempt,
  markers: Record<string, boolean>,
) {
  const { operationName, operationType } = getGqlQueryInfo(operation);
  const record = {
    message,
    error: loggableError(error),
    retryInfo: {
      operationName,
      operationType,
      attemptNumber,
      isRetryLog: true,
      backendType,
      ...markers,
    },
  };
  logger[level](record);
  if (requestContext.isChaosModeEnabled) console[level](record);
}

function shouldRetryContent(attempt: FailedAttempt): boolean {
  const { attemptNumber, operation, error } = attempt;
  if (isBadNetworkError(error)) announceApiCallNetworkFailure();
  if (isOffline()) return false;
  const max = getMaxAttempts('max-sanity-api-retries');
  const { operationName, isRetryAllowed } = getGqlQueryInfo(operation);
  if (!isRetryAllowed || attemptNumber > max) return false;
  const message = `[RetryLog] Retrying query ${operationName} attempt ${attemptNumber}/${max}`;
  log('info', message, attempt, { isRetrying: true });
  return true;
}

/** The content service only answers questions, so any failure is worth another try. */
export const sanityBackendRetryLink = new RetryLink({
  delay: DELAY,
  attempts: (attemptNumber, operation, error) => {
    const attempt: FailedAttempt = { attemptNumber, operation, error, backendType: 'sanity' };
    try {
      return shouldRetryContent(attempt);
    } catch (unexpected) {
      const message = 'Unexpected error in sanity retry link, will not retry';
      log('info', message, { ...attempt, error: unexpected }, { isRetrying: false });
      return false;
    }
  },
});

function shouldRetryGateway(attempt: FailedAttempt): boolean {
  const { attemptNumber, operation, error } = attempt;
  if (isOffline()) return false;
  if (!isBadNetworkError(error)) {
    const message = '[RetryLog] - Not retrying because this does not look like a bad network issue';
    log('info', message, attempt, { isRetryLogExclusion: true, isRetrying: false });
    return false;
  }
  announceApiCallNetworkFailure();

  const max = getMaxAttempts('max-tovar-api-retries');
  const { operationName, operationType, isRetryAllowed } = getGqlQueryInfo(operation);
  const what = `${operationType} ${operationName}`;
  if (attemptNumber > max) {
    const message = `[RetryLog] No Retry - Exceeded max retries for ${what} at attempt ${attemptNumber}/${max}`;
    log('error', message, attempt, { isRetrying: false });
    return false;
  }
  if (operationType === 'mutation' && !isRetryAllowed) {
    const message = `[RetryLog] No Retry - Mutation ${operationName} not in allow list`;
    log('error', message, attempt, { isRetrying: false });
    return false;
  }
  if (operationType !== 'mutation' && operationType !== 'query') return false;
  const message = `[RetryLog] Retrying ${what} attempt ${attemptNumber}/${max}`;
  log('info', message, attempt, { isRetrying: true });
  return true;
}

/** The gateway is asked again only when the network failed: its own refusals stand. */
export const tovarBackendRetryLink = new RetryLink({
  delay: DELAY,
  attempts: (attemptNumber, operation, error) => {
    try {
      return shouldRetryGateway({ attemptNumber, operation, error, backendType: 'tovar' });
    } catch {
      return false;
    }
  },
});
