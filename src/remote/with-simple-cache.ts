import type { ApolloClient, ErrorLike, OperationVariables } from '@apollo/client';
import type { DocumentNode } from 'graphql';
import { useState } from 'react';

import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { Header, headers } from './graphql/headers';
import type {
  LazyQueryHookOptions,
  LazyQueryOptions,
  QueryAnswer,
  QueryHookOptions,
  QueryHookResult,
  RunQuery,
} from './graphql/query-hooks';

/**
 * Wraps query hooks whose answers are good for the rest of the run, such as menus: each is asked for
 * until there is a good one. Their requests pass by the client's own cache, which would take them
 * apart for nothing.
 */
interface Entry<Data> {
  data?: Data;
  error?: ErrorLike;
  /** Content is of no more use when the guest has changed the language. */
  language?: string;
}

type QueryHook<Data, Variables extends OperationVariables> = (
  options?: QueryHookOptions<Data, Variables>,
) => QueryHookResult<Data, Variables>;

type LazyQueryHook<Data, Variables extends OperationVariables> = (
  options?: LazyQueryHookOptions<Data, Variables>,
) => [RunQuery<Data, Variables>, QueryHookResult<Data, Variables>];

interface CachedResult<Data, Run> extends Entry<Data> {
  loading: boolean;
  called: boolean;
  refetch: Run;
}

type CachedRun<Data, Variables extends OperationVariables> = (
  options?: LazyQueryOptions<Data, Variables> & {
    /** Takes an earlier answer when there is one. */
    allowFromCache?: boolean;
  },
) => Promise<QueryAnswer<Data>>;

/** The hooks below read it while rendering, so they are not compiled: it changes behind React's back. */
const tables = new WeakMap<object, Map<string, Entry<unknown>>>();

/** Hooks around the same query hook share its answers. */
function getTable<Data>(hook: object) {
  const entries = (tables.get(hook) ?? new Map()) as Map<string, Entry<Data>>;
  tables.set(hook, entries);
  return {
    get: (key: string) => entries.get(key),
    /** A good answer clears an earlier failure; a failure leaves the earlier answer standing. */
    store(key: string, { data, error }: QueryAnswer<Data>, language?: string) {
      entries.set(key, error ? { ...entries.get(key), error } : { data, language });
    },
    /** Asked again, it has not failed yet. */
    forgetFailure(key: string) {
      const entry = entries.get(key);
      if (entry?.error) entries.set(key, { ...entry, error: undefined });
    },
  };
}

const isCurrent = (entry: Entry<unknown> | undefined): boolean =>
  entry !== undefined &&
  (entry.language === undefined || entry.language === headers[Header.LANGUAGE]);

const getKey = (variables: object) => JSON.stringify(variables);

export function withSimpleCache<Data, Variables extends OperationVariables>(
  useQueryHook: QueryHook<Data, Variables>,
) {
  const table = getTable<Data>(useQueryHook);

  type Run = CachedRun<Data, Variables>;

  return function useCachedQuery(
    options: QueryHookOptions<Data, Variables> = {},
  ): CachedResult<Data, Run> {
    'use no memo';
    const [refetched, setRefetched] = useState<{
      variables?: Partial<Variables>;
      /** A new try failed, for these variables. */
      failure?: { key: string; error: ErrorLike };
    }>({});
    const variables = { ...options.variables, ...refetched.variables } as Variables;
    const key = getKey(variables);
    const entry = table.get(key);

    const result: QueryHookResult<Data, Variables> = useQueryHook({
      ...options,
      variables,
      fetchPolicy: 'no-cache',
      skip: options.skip || isCurrent(entry),
      onCompleted: (data) => {
        table.store(key, { data }, result.language);
        setRefetched((latest) => (latest.failure ? { variables: latest.variables } : latest));
        options.onCompleted?.(data);
      },
    });

    const refetch = useStableCallback<Parameters<Run>, ReturnType<Run>>(async (call = {}) => {
      const asked = { ...options.variables, ...call.variables } as Partial<Variables>;
      const answer = await result.refetch(asked).then(
        ({ data, error }) => ({ data: data as Data | undefined, error }),
        (error: ErrorLike) => ({ data: undefined, error }),
      );
      const { error } = answer;
      if (!error) table.store(getKey(asked), answer, result.language);
      if (error) (call.onError ?? options.onError)?.(error);
      else (call.onCompleted ?? options.onCompleted)?.(answer.data as Data);
      setRefetched({
        variables: call.variables,
        failure: error && { key: getKey(asked), error },
      });
      return answer;
    });

    // An answer in another language stands only until the new one is there.
    const data = isCurrent(entry) ? (entry?.data ?? result.data) : (result.data ?? entry?.data);
    const failure = refetched.failure?.key === key ? refetched.failure.error : undefined;
    return {
      data,
      error: failure ?? (isCurrent(entry) ? undefined : result.error),
      loading: result.loading,
      called: result.called || entry !== undefined,
      refetch,
    };
  };
}

export function withLazySimpleCache<Data, Variables extends OperationVariables>(
  useLazyQueryHook: LazyQueryHook<Data, Variables>,
  /** Whether the answer is worth keeping: else the next time asks anew. */
  isGood: (data: Data) => boolean = () => true,
) {
  const table = getTable<Data>(useLazyQueryHook);

  type Run = CachedRun<Data, Variables>;

  return function useCachedLazyQuery(
    options: LazyQueryHookOptions<Data, Variables> = {},
  ): [Run, CachedResult<Data, Run>] {
    'use no memo';
    const [asked, setAsked] = useState<{ variables?: Partial<Variables> }>({});
    const entry = table.get(getKey({ ...options.variables, ...asked.variables }));
    const [runQuery, result] = useLazyQueryHook({ ...options, fetchPolicy: 'no-cache' });

    const run = useStableCallback<Parameters<Run>, ReturnType<Run>>(
      async ({ allowFromCache, ...call } = {}) => {
        const key = getKey({ ...options.variables, ...call.variables });
        const known = table.get(key);
        setAsked({ variables: call.variables });
        if (allowFromCache && known?.data && isCurrent(known)) {
          options.onCompleted?.(known.data);
          call.onCompleted?.(known.data);
          return { data: known.data };
        }
        table.forgetFailure(key);
        const answer = await runQuery({
          ...call,
          fetchPolicy: 'no-cache',
          onCompleted: (data) => {
            if (isGood(data)) table.store(key, { data }, result.language);
            call.onCompleted?.(data);
            options.onCompleted?.(data);
          },
          onError: (error) => {
            table.store(key, { data: undefined, error });
            call.onError?.(error);
            options.onError?.(error);
          },
        });
        // The client says nothing of a failure like the last one.
        setAsked((latest) => ({ ...latest }));
        return answer;
      },
    );

    return [
      run,
      {
        data: entry?.data ?? result.data,
        error: entry ? entry.error : result.error,
        loading: result.loading,
        called: result.called || entry !== undefined,
        refetch: run,
      },
    ];
  };
}

const answers = new WeakMap<DocumentNode, Map<string, unknown>>();

/** The same for a query outside a screen. */
export async function simpleCacheQuery<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  options: ApolloClient.QueryOptions<Data, Variables>,
): Promise<Data> {
  const known = answers.get(options.query) ?? new Map<string, unknown>();
  answers.set(options.query, known);
  // Content comes in the guest's language.
  const language = options.context?.uri ? headers[Header.LANGUAGE] : undefined;
  const key = JSON.stringify([options.variables, language]);
  if (known.has(key)) return known.get(key) as Data;
  const { data } = await client.query({ ...options, fetchPolicy: 'no-cache' } as typeof options);
  known.set(key, data);
  return data as Data;
}
