/*
 * Adds the headers that name the calling app and its version, then sends the request on. Their
 * values are worked out once, when the module loads.
 */
import { ApolloLink } from '@apollo/client';

import { appVersion } from '@/platform/app-info';
import { brand, platform } from '@/utils/environment';

import { addContextHeaders } from './context-headers';

/** The names under which GraphQL servers count their callers. */
const clientInfo = {
  'apollographql-client-name': `${brand()}-${platform()}-android`,
  'apollographql-client-version': appVersion,
};

export const withClientInfo = new ApolloLink((operation, forward) => {
  addContextHeaders(operation, clientInfo);
  return forward(operation);
});
