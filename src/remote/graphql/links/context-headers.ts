/*
 * Reads and extends the headers in an operation's context, through which the links pass them on
 * towards the HTTP link.
 */
import type { ApolloLink } from '@apollo/client';

type HeaderRecord = Record<string, string>;

/** Adds to the headers that a request already has. */
export function addContextHeaders(operation: ApolloLink.Operation, added: HeaderRecord): void {
  const { headers } = operation.getContext() as { headers?: unknown };
  const before = typeof headers === 'object' ? (headers as HeaderRecord | null) : null;
  // An added header replaces one spelled the same; names that differ in case stay side by side.
  operation.setContext({ headers: { ...before, ...added } });
}

export function getContextHeader(
  operation: ApolloLink.Operation,
  name: string,
): string | undefined {
  const { headers } = operation.getContext() as { headers?: HeaderRecord };
  return headers?.[name];
}
