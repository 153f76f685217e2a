/*
 * Puts the guest's token on a gateway request and, when the answer is UNAUTHENTICATED, renews the
 * session and sends the request a second time. withAuthHeaders runs first and leaves the headers,
 * the authorized mark and the guest's name in the operation's context, where the retry link
 * further down reads them. If the renewed session belongs to someone other than the named guest,
 * the request fails instead of going out again.
 */
import { ApolloLink, CombinedGraphQLErrors } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import type { GraphQLFormattedError } from 'graphql';
import { Observable, type Subscription } from 'rxjs';

import { logger } from '@/utils/logger';

import { requestContext, type IdentitySession } from '../request-context';

import { REQUEST_CANCELLED_KEY } from './cancel-request';
import { addContextHeaders } from './context-headers';
import { GUEST_KEY, guestOf, keepOnlyRequestsOf } from './guest-requests';

/** Context member that says that the request carries a guest's token. */
export const AUTHORIZED_KEY = 'authorized';
const UNAUTHENTICATED = 'UNAUTHENTICATED';

const guestNameOf = (session: IdentitySession) => session.getAccessToken().payload.username;

const authorization = (session: IdentitySession) => ({
  authorization: `Bearer ${session.getIdToken().getJwtToken()}`,
});

export const isUserLoggedIn = (operation: ApolloLink.Operation): boolean =>
  operation.getContext()[AUTHORIZED_KEY] === true;

export const withAuthHeaders = new SetContextLink(async ({ headers }) => {
  const session = await requestContext.getCurrentSession();
  // The request goes on without a token or marks, so isUserLoggedIn is false for it.
  if (!session) return {};
  // Somebody else may have signed in after a session that just ran out.
  const guest = guestNameOf(session);
  if (guest) keepOnlyRequestsOf(guest);
  const before = typeof headers === 'object' ? (headers as object | null) : null;
  // The token is spread last and so replaces an `authorization` header that the request already
  // had.
  return {
    headers: { ...before, ...authorization(session) },
    [AUTHORIZED_KEY]: true,
    [GUEST_KEY]: guest,
  };
});

const isRejected = (errors: readonly GraphQLFormattedError[] | undefined): boolean =>
  Boolean(errors?.some(({ extensions }) => extensions?.code === UNAUTHENTICATED));

/** Without a session it is as if the request had never left. */
const markAsCancelled = (error: GraphQLFormattedError): GraphQLFormattedError => ({
  ...error,
  extensions: { ...error.extensions, [REQUEST_CANCELLED_KEY]: true },
});

/**
 * Throws when there is no session or it has changed hands; refreshAndSend turns that into the
 * request's failure. A request that named no guest accepts any session.
 */
async function refreshSession(guest: string | undefined): Promise<IdentitySession> {
  const session = await requestContext.forceRefreshGetCurrentSession();
  if (!session) throw new Error('No session after the refresh');
  if (guest && guestNameOf(session) !== guest) throw new Error('The session is another guest’s');
  return session;
}

/**
 * A token can run out between two requests. When the gateway refuses it, the session is renewed and
 * the request sent once more; nothing was carried out the first time.
 */
export const refreshAndRetryBadAuthLink = new ApolloLink(
  (operation, forward) =>
    new Observable((observer) => {
      // The links below write into the request; it starts again as it was.
      const { query } = operation;
      const { http, fetchOptions } = operation.getContext();
      const { operationName } = operation;
      let subscription: Subscription;
      let isRefreshing = false;

      const refreshAndSend = async (errors: readonly GraphQLFormattedError[]) => {
        try {
          addContextHeaders(operation, authorization(await refreshSession(guestOf(operation))));
        } catch (error) {
          logger.error({
            error,
            operationName,
            message: 'Cannot retry request - forceRefreshGetCurrentSession failed',
            isForceRefreshUserSession: true,
          });
          // A request in a guest's name gets the cancelled mark, by which lacksSession knows it.
          // One sent without a token fails with the gateway's errors unchanged.
          const isOfGuest = isUserLoggedIn(operation);
          observer.error(
            new CombinedGraphQLErrors({ errors: isOfGuest ? errors.map(markAsCancelled) : errors }),
          );
          return;
        }
        // The caller may have unsubscribed during the refresh. That ended the first subscription
        // only, so a request sent now would have nobody to stop it.
        if (observer.closed) return;
        logger.info({
          message: 'Retrying request - forceRefreshGetCurrentSession succeeded',
          operationName,
          isForceRefreshUserSession: true,
        });
        operation.query = query;
        operation.setContext({ http, fetchOptions });
        // Takes the place of the first subscription, so the teardown ends the retry. The observer
        // is attached directly: a second refusal reaches the caller and starts no further refresh.
        subscription = forward(operation).subscribe(observer);
      };

      subscription = forward(operation).subscribe({
        next: (result) => {
          if (isRejected(result.errors)) {
            // The first answer completes while the refresh still runs; without this flag that
            // would complete the observer and the retry's answer would be lost.
            isRefreshing = true;
            void refreshAndSend(result.errors ?? []);
          } else observer.next(result);
        },
        error: (error: unknown) => observer.error(error),
        complete: () => {
          if (!isRefreshing) observer.complete();
        },
      });
      return () => subscription.unsubscribe();
    }),
);
