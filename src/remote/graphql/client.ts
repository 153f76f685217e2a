import { ApolloClient, ApolloLink } from '@apollo/client';

import { getConfiguredCache } from './cache';
import { keepRefetchesApart } from './changes';
import { headers } from './headers';
import { withErrorLogger } from './links/error-logger';
import { httpLink } from './links/http';
import { withHeaders, withLDFlagsHeader } from './links/shared-headers';
import { stripTypenameLink } from './links/strip-typename';

/**
 * The one client of both backends. An operation whose context names a `uri` goes to the content
 * service, every other to the gateway.
 */
export const graphQLClient = new ApolloClient({
  cache: getConfiguredCache(),
  devtools: { enabled: false },
  link: ApolloLink.from([
    withLDFlagsHeader,
    withHeaders(headers),
    withErrorLogger,
    stripTypenameLink,
    httpLink,
  ]),
});

keepRefetchesApart(graphQLClient);
