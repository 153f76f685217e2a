import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';

import type { TypedDocument } from '@/utils/graphql/documents';

import {
  useLazyQuery,
  useQuery,
  type LazyQueryHookOptions,
  type QueryHookOptions,
} from './query-hooks';

type Typed<Data, Variables> = TypedDocumentNode<Data, Variables>;

/** The accessors of an operation: each hands its document and the caller's options to the client. */
export const queryHook = <Data, Variables extends OperationVariables>(
  document: TypedDocument<Data, Variables>,
) =>
  function useOperation(options?: QueryHookOptions<Data, Variables>) {
    return useQuery<Data, Variables>(document as Typed<Data, Variables>, options);
  };

export const lazyQueryHook = <Data, Variables extends OperationVariables>(
  document: TypedDocument<Data, Variables>,
) =>
  function useOperation(options?: LazyQueryHookOptions<Data, Variables>) {
    return useLazyQuery<Data, Variables>(document as Typed<Data, Variables>, options);
  };

export const mutationHook = <Data, Variables extends OperationVariables>(
  document: TypedDocument<Data, Variables>,
) =>
  function useOperation(options?: useMutation.Options<Data, Variables>) {
    return useMutation<Data, Variables>(document as Typed<Data, Variables>, options ?? {});
  };
