import { createContext, useContext } from 'react';

export interface SanityEndpoints {
  graphql: string;
  groq: string;
}

export interface ContentServiceState {
  endpoints: SanityEndpoints;
  language: string;
  region: string;
}

/** Where content comes from and in which language, filled by the network provider. */
export const ContentServiceContext = createContext<ContentServiceState>({
  endpoints: { graphql: '', groq: '' },
  language: 'en',
  region: 'US',
});

export const useSanityGqlEndpoint = (): string =>
  useContext(ContentServiceContext).endpoints.graphql;
