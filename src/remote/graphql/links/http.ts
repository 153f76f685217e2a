/*
 * Joins the links into one route to the content service and one to the gateway, each ending in a
 * BaseHttpLink that does the sending. A gateway request gets its token and is tied to its guest,
 * then collects the remaining headers and leaves either by hash or as a localized query. Order
 * matters throughout, since a link sees only what earlier ones wrote into the request.
 */
import { ApolloLink } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { PersistedQueryLink } from '@apollo/client/link/persisted-queries';
import { print } from 'graphql';

import { sha256 } from '@/platform/sha256';
import { sanityFetch } from '@/remote/content/sanity-fetch';
import { getGraphqlGatewayApiUrl } from '@/utils/network/gateway-address';

import { operationNameTracingFetch } from '../traced-fetch';

import { isUserLoggedIn, refreshAndRetryBadAuthLink, withAuthHeaders } from './auth';
import { cancelRequestLink } from './cancel-request';
import { withClientInfo } from './client-info';
import { withDateTimeHeaders } from './date-time';
import {
  AUTH_REQUIRED_DIRECTIVE,
  isCacheRequest,
  isRequestAuthProtected,
  stripAuthDirective,
  stripUseCacheDirective,
} from './directives';
import { withForterHeaders } from './forter';
import { endWithGuest } from './guest-requests';
import { withLocalizedQueries } from './localized-queries';
import { removeNestedTypenameFromMenuQueriesLink } from './menu-typenames';
import { retryWhenNetworkRestored } from './offline-queue';
import { sanityBackendRetryLink, tovarBackendRetryLink } from './retry';
import { savesInOrder } from './saves-in-order';
import { endInTime, limitExchange } from './time-limit';

/** A link that changes the request and sends it on. */
const change = (edit: (operation: ApolloLink.Operation) => void) =>
  new ApolloLink((operation, forward) => {
    edit(operation);
    return forward(operation);
  });

/**
 * The BaseHttpLink here has no address of its own: it uses the `uri` from the operation's context,
 * which httpLink has already checked for.
 */
const contentLink = ApolloLink.from([
  withLocalizedQueries(),
  retryWhenNetworkRestored,
  sanityBackendRetryLink,
  removeNestedTypenameFromMenuQueriesLink,
  limitExchange,
  new BaseHttpLink({
    credentials: 'omit',
    fetchOptions: { referrerPolicy: 'no-referrer' },
    fetch: sanityFetch as typeof fetch,
  }),
]);

/**
 * The address is asked for once, when this module loads.
 */
const gatewayHttpLink = ApolloLink.from([
  retryWhenNetworkRestored,
  tovarBackendRetryLink,
  limitExchange,
  new BaseHttpLink({
    uri: getGraphqlGatewayApiUrl(),
    credentials: 'omit',
    fetch: operationNameTracingFetch as typeof fetch,
  }),
]);

/** The edge keeps these answers for all guests, so they go out by their hash, as a GET. */
const cachedByEdgeLink = ApolloLink.from([
  change(stripUseCacheDirective),
  new PersistedQueryLink({
    // The directive is stripped before this, so the hash matches the text that is sent if the
    // server doesn't know the hash yet.
    generateHash: (document) => sha256(print(document)),
    useGETForHashedQueries: true,
  }),
  gatewayHttpLink,
]);

const sendLink = ApolloLink.split(
  ({ query }) => isCacheRequest(query),
  cachedByEdgeLink,
  withLocalizedQueries().concat(gatewayHttpLink),
);

/**
 * Relies on the mark that withAuthHeaders set earlier. The directive is stripped only in the first
 * branch, as the second sends nothing.
 */
const signedInOnlyLink = ApolloLink.split(
  isUserLoggedIn,
  change(stripAuthDirective).concat(sendLink),
  cancelRequestLink(
    `@${AUTH_REQUIRED_DIRECTIVE} directive present on query but user is not authorized.`,
  ),
);

/**
 * withAuthHeaders must precede endWithGuest, which lets a request without a guest's name pass
 * unbound. The retry link stands above the header links, so a second attempt runs through them
 * again and gets a new time; it writes the new token itself, because withAuthHeaders is not run
 * again.
 */
const gatewayLink = ApolloLink.from([
  endInTime,
  withAuthHeaders,
  endWithGuest,
  savesInOrder,
  refreshAndRetryBadAuthLink,
  withDateTimeHeaders,
  withForterHeaders,
  withClientInfo,
  ApolloLink.split(isRequestAuthProtected, signedInOnlyLink, sendLink),
]);

/** A request that names an address goes to the content service there, any other to the gateway. */
export const httpLink = ApolloLink.split(
  (operation) => Boolean(operation.getContext().uri),
  contentLink,
  gatewayLink,
);
