import { ApolloLink } from '@apollo/client';
import { GraphQLError } from 'graphql';
import { of } from 'rxjs';

import { logger } from '@/utils/logger';

/** Marks the answer to a request that the app itself held back. */
export const REQUEST_CANCELLED_KEY = 'requestCancelled';

/** Answers at once with an error; nothing is sent. */
export const cancelRequestLink = (reason: string) =>
  new ApolloLink(({ operationName }) => {
    const message = `Fetch query [${operationName}] cancelled. ${reason}`;
    logger.warn({ message, queryName: operationName });
    const error = new GraphQLError(message, {
      path: [operationName ?? ''],
      extensions: { [REQUEST_CANCELLED_KEY]: true },
    });
    return of({ errors: [error] });
  });
