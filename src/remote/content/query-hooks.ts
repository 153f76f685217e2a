import type { OperationVariables, TypedDocumentNode } from '@apollo/client';

import type { LazyQueryHookOptions, QueryHookOptions } from '@/remote/graphql/query-hooks';
import type { TypedDocument } from '@/utils/graphql/documents';

import { useLazySanityQuery, useSanityQuery } from './use-sanity-query';

type Typed<Data, Variables> = TypedDocumentNode<Data, Variables>;

/** The accessors of a content query: each hands its document and the caller's options on. */
export const queryHook = <Data, Variables extends OperationVariables>(
  document: TypedDocument<Data, Variables>,
) =>
  function useContentQuery(options?: QueryHookOptions<Data, Variables>) {
    return useSanityQuery<Data, Variables>(document as Typed<Data, Variables>, options);
  };

export const lazyQueryHook = <Data, Variables extends OperationVariables>(
  document: TypedDocument<Data, Variables>,
) =>
  function useLazyContentQuery(options?: LazyQueryHookOptions<Data, Variables>) {
    return useLazySanityQuery<Data, Variables>(document as Typed<Data, Variables>, options);
  };
