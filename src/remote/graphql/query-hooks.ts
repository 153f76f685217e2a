import type {
  ErrorLike,
  ErrorPolicy,
  OperationVariables,
  TypedDocumentNode,
  WatchQueryFetchPolicy,
} from '@apollo/client';
import {
  useLazyQuery as useClientLazyQuery,
  useQuery as useClientQuery,
} from '@apollo/client/react';
import type { DocumentNode } from 'graphql';
import { useEffect, useEffectEvent } from 'react';

import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { POLL } from './request-limits';

/**
 * The client's query hooks as the screens expect them: with completion callbacks, which the client
 * has dropped, and with variables and a context for a lazy query from the start, which it ignores.
 */
type Document<Data, Variables> = DocumentNode | TypedDocumentNode<Data, Variables>;

export interface QueryCallbacks<Data> {
  onCompleted?: (data: Data) => void;
  onError?: (error: ErrorLike) => void;
}

interface CommonOptions {
  fetchPolicy?: WatchQueryFetchPolicy;
  nextFetchPolicy?: WatchQueryFetchPolicy;
  errorPolicy?: ErrorPolicy;
  /** Asks again at this interval, in milliseconds. */
  pollInterval?: number;
  notifyOnNetworkStatusChange?: boolean;
  returnPartialData?: boolean;
  /**
   * For the client's links, as `POLL` for a query that is sent again and again: it has a time limit
   * and doesn't wait for the network to return. A `pollInterval` sets it.
   */
  context?: Record<string, unknown>;
}

export interface QueryHookOptions<Data, Variables extends OperationVariables>
  extends CommonOptions, QueryCallbacks<Data> {
  variables?: Variables;
  /** Sends nothing while it is set. */
  skip?: boolean;
}

export interface QueryHookResult<Data, Variables extends OperationVariables> extends Omit<
  useClientQuery.Base.Result<Data, Variables>,
  'variables'
> {
  data: Data | undefined;
  variables: Partial<Variables>;
  /** Whether the query has been asked for at all. */
  called: boolean;
  /** The language of the answer, where it has one. */
  language?: string;
}

export function useQuery<Data, Variables extends OperationVariables = OperationVariables>(
  document: Document<Data, Variables>,
  { onCompleted, onError, ...options }: QueryHookOptions<Data, Variables> = {},
): QueryHookResult<Data, Variables> {
  const result = useClientQuery(document as TypedDocumentNode<Data, OperationVariables>, {
    notifyOnNetworkStatusChange: false,
    ...options,
    context: options.pollInterval ? { ...POLL, ...options.context } : options.context,
  }) as unknown as QueryHookResult<Data, Variables>;
  const called = !options.skip;
  const { data, error, variables } = result;
  // The client goes on loading for ever when a query is skipped while it is under way.
  const loading = called && result.loading;

  const report = useEffectEvent(() => {
    if (error) onError?.(error);
    else if (data) onCompleted?.(data);
  });
  const isSettled = called && !loading && Boolean(error ?? data);
  useEffect(() => {
    if (isSettled) report();
    // Once for every answer that was waited for; what other queries change in it is no answer.
  }, [isSettled, error, variables]);

  // The client forgets the policy of a skipped query and would put its answer into the cache.
  const isKeptOut = options.skip && options.fetchPolicy === 'no-cache';
  const refetch: typeof result.refetch = (changed) =>
    isKeptOut
      ? result.client.query({
          query: document as TypedDocumentNode<Data, OperationVariables>,
          variables: { ...options.variables, ...changed },
          context: options.context,
          fetchPolicy: 'no-cache',
        })
      : result.refetch(changed);
  return { ...result, called, loading, refetch };
}

export interface LazyQueryOptions<
  Data,
  Variables extends OperationVariables,
> extends QueryCallbacks<Data> {
  variables?: Partial<Variables>;
  context?: Record<string, unknown>;
  fetchPolicy?: WatchQueryFetchPolicy;
}

export type LazyQueryHookOptions<Data, Variables extends OperationVariables> = CommonOptions &
  LazyQueryOptions<Data, Variables>;

export interface QueryAnswer<Data> {
  data: Data | undefined;
  error?: ErrorLike;
}

/** Sends the query. Its options stand over the hook's; a failure is in the answer, not thrown. */
export type RunQuery<Data, Variables extends OperationVariables> = (
  options?: LazyQueryOptions<Data, Variables>,
) => Promise<QueryAnswer<Data>>;

export function useLazyQuery<Data, Variables extends OperationVariables = OperationVariables>(
  document: Document<Data, Variables>,
  hookOptions: LazyQueryHookOptions<Data, Variables> = {},
): [RunQuery<Data, Variables>, QueryHookResult<Data, Variables>] {
  const { onCompleted, onError, variables, context, ...options } = hookOptions;
  const [execute, result] = useClientLazyQuery(
    document as TypedDocumentNode<Data, OperationVariables>,
    { notifyOnNetworkStatusChange: true, ...options },
  );
  const { observable } = result;

  const run: RunQuery<Data, Variables> = async (call = {}) => {
    if (call.fetchPolicy) observable.applyOptions({ fetchPolicy: call.fetchPolicy });
    const answer = await execute({
      variables: { ...variables, ...call.variables },
      context: { ...context, ...call.context },
    })
      // A screen that closes or asks again still gets this answer.
      .retain()
      .catch((error: ErrorLike) => ({ data: undefined, error }));
    if (answer.error) (call.onError ?? onError)?.(answer.error);
    else (call.onCompleted ?? onCompleted)?.(answer.data as Data);
    return answer as QueryAnswer<Data>;
  };

  return [useStableCallback(run), result as unknown as QueryHookResult<Data, Variables>];
}
