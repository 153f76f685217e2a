import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { DocumentNode } from 'graphql';
import { useContext } from 'react';

import {
  useLazyQuery,
  useQuery,
  type LazyQueryHookOptions,
  type QueryHookOptions,
  type QueryHookResult,
  type RunQuery,
} from '@/remote/graphql/query-hooks';
import { useEffectOnUpdates } from '@/utils/hooks/use-effect-on-updates';
import { usePrevious } from '@/utils/hooks/use-previous';
import { noop } from '@/utils/noop';

import { ContentServiceContext } from './content-service-context';

type Document<Data, Variables> = DocumentNode | TypedDocumentNode<Data, Variables>;

/** Asks the content service, and asks again when the guest changes the language or the region. */
export const createUseQueryHook = () =>
  function useSanityQuery<Data, Variables extends OperationVariables = OperationVariables>(
    document: Document<Data, Variables>,
    options: QueryHookOptions<Data, Variables> = {},
  ): QueryHookResult<Data, Variables> {
    const { endpoints, language, region } = useContext(ContentServiceContext);
    const readers = `${language}-${region}`;
    const previousReaders = usePrevious(readers);
    const hasChanged = previousReaders !== undefined && previousReaders !== readers;
    const wasSkipped = usePrevious(options.skip);

    const result = useQuery(document, {
      ...options,
      context: {
        ...options.context,
        uri: endpoints.graphql,
        // A request still under way for the old language must not answer for the new one.
        ...(hasChanged && { queryDeduplication: false }),
      },
    });
    useEffectOnUpdates(() => {
      // A query that begins with the new language asks by itself. Its own state tells of a failure.
      if (!options.skip && !wasSkipped) result.refetch().catch(noop);
    }, [readers]);
    return { ...result, language };
  };

/** Asks the content service when the screen says so. */
export const createUseLazyQueryHook = () =>
  function useLazySanityQuery<Data, Variables extends OperationVariables = OperationVariables>(
    document: Document<Data, Variables>,
    options: LazyQueryHookOptions<Data, Variables> = {},
  ): [RunQuery<Data, Variables>, QueryHookResult<Data, Variables>] {
    const { endpoints, language } = useContext(ContentServiceContext);
    const [run, result] = useLazyQuery(document, {
      ...options,
      context: { ...options.context, uri: endpoints.graphql },
    });
    return [run, { ...result, language }];
  };

export const useSanityQuery = createUseQueryHook();
export const useLazySanityQuery = createUseLazyQueryHook();
