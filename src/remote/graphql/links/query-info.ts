import type { ApolloLink } from '@apollo/client';
import { Kind } from 'graphql';

/** Mutations that may be carried out twice without harm. All others are sent once and no more. */
const REPEATABLE_MUTATIONS = new Set(['PriceOrder', 'UpdateMe', 'CreateOTP', 'ValidateOTP']);

export interface GqlQueryInfo {
  operationType?: 'query' | 'mutation' | 'subscription';
  operationName?: string;
  /** Whether a failed request of this operation may be sent again. */
  isRetryAllowed: boolean;
}

export function getGqlQueryInfo(
  operation: Partial<Pick<ApolloLink.Operation, 'query' | 'operationName'>>,
): GqlQueryInfo {
  const { operationName } = operation;
  const definition = operation.query?.definitions?.find(
    ({ kind }) => kind === Kind.OPERATION_DEFINITION,
  );
  const operationType =
    definition?.kind === Kind.OPERATION_DEFINITION ? definition.operation : undefined;
  return {
    operationType,
    operationName,
    isRetryAllowed: operationType === 'query' || REPEATABLE_MUTATIONS.has(operationName ?? ''),
  };
}
