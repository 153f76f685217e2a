import { ApolloLink } from '@apollo/client';
import { throwError, timeout, type MonoTypeOperatorFunction } from 'rxjs';

import { NetworkConnectionError } from '@/utils/network/errors';

import { getGqlQueryInfo } from './query-info';

/** A whole menu may take its time on a bad line. */
const ANSWER_LIMIT_MS = 60_000;
/** Later changes wait for these, and they may be sent again. */
const REPEATABLE_CHANGE_LIMIT_MS = 20_000;

/** Turns an answer that doesn't come into a failure of the network. */
export const withTimeLimit = <T>(milliseconds: number): MonoTypeOperatorFunction<T> =>
  timeout({ first: milliseconds, with: () => throwError(() => new NetworkConnectionError()) });

/**
 * What a guest waits for after a press (`context: { timeLimit }`, in milliseconds) ends by then with
 * all that it waits for itself, such as the session or a repeat, and never leaves the phone later.
 */
export const getTimeLimit = (operation: ApolloLink.Operation): number | undefined =>
  operation.getContext().timeLimit as number | undefined;

export const endInTime = new ApolloLink((operation, forward) => {
  const limit = getTimeLimit(operation);
  return limit ? forward(operation).pipe(withTimeLimit(limit)) : forward(operation);
});

/** A phone that changes its network may wait for ever on the old one: every exchange ends. */
export const limitExchange = new ApolloLink((operation, forward) => {
  const { operationType, isRetryAllowed } = getGqlQueryInfo(operation);
  const isRepeatableChange = operationType === 'mutation' && isRetryAllowed;
  return forward(operation).pipe(
    withTimeLimit(isRepeatableChange ? REPEATABLE_CHANGE_LIMIT_MS : ANSWER_LIMIT_MS),
  );
});
