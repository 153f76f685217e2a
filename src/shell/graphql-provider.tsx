import { ApolloProvider } from '@apollo/client/react';
import type { ReactNode } from 'react';

import { appVersion } from '@/platform/app-info';
import { graphQLClient } from '@/remote/graphql/client';
import { Header, headers, setHeaders } from '@/remote/graphql/headers';
import { useLocale } from '@/state/intl';

/**
 * Tells both backends the guest's language and region. Set while rendering, not after: the screens
 * below ask their first questions before an effect up here would run.
 */
export function useHeadersSync(): void {
  const { language, region } = useLocale();
  if (headers[Header.LANGUAGE] !== language) setHeaders(Header.LANGUAGE, language);
  if (headers[Header.REGION] !== region) setHeaders(Header.REGION, region);
  if (headers[Header.UI_VERSION] !== appVersion) setHeaders(Header.UI_VERSION, appVersion);
}

export function GraphQLProvider({ children }: { children: ReactNode }) {
  'use no memo';
  useHeadersSync();
  return <ApolloProvider client={graphQLClient}>{children}</ApolloProvider>;
}
