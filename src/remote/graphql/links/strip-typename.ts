import { ApolloLink } from '@apollo/client';

/** A plain copy without the type names that the cache has put into what it gave out. */
export const stripTypename = <T>(value: T): T =>
  JSON.parse(
    JSON.stringify(value, (name, member: unknown) => (name === '__typename' ? undefined : member)),
  ) as T;

/** Screens send back what they read; the servers' input types know no type names. */
export const stripTypenameLink = new ApolloLink((operation, forward) => {
  if (operation.variables) operation.variables = stripTypename(operation.variables);
  return forward(operation);
});
