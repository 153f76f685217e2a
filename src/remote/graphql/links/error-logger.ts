import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';

import { logger } from '@/utils/logger';

import { REQUEST_CANCELLED_KEY } from './cancel-request';

/** Records what a server answered with errors. The errors go on as they came, for the guest. */
export const withErrorLogger = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap(({ errors }) => {
      for (const error of errors ?? []) {
        if (error.extensions?.[REQUEST_CANCELLED_KEY] === true) continue;
        const { operationName } = operation;
        const message = `GraphQL error calling ${operationName}: ${error.message}`;
        logger.error({ message, error, operationName });
      }
    }),
  ),
);
