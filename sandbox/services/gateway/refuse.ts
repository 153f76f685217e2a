import { GraphQLError } from 'graphql';

/** An error with the code that the app reads. */
export const refuse = (
  code: string,
  message = code,
  extensions: Record<string, unknown> = {},
): GraphQLError => new GraphQLError(message, { extensions: { code, ...extensions } });
