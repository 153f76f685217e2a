import { stripIgnoredCharacters } from 'graphql';

import { operationNameTracingFetch } from '@/remote/graphql/traced-fetch';

/** Longer addresses are cut off on their way. */
export const MAX_GET_LENGTH = 7500;
const MOST_KEPT_QUERIES = 200;

const strippedQueries = new Map<string, string>();

/** Queries are constants, and taking one apart costs more than the rest of the request. */
function stripQuery(query: string): string {
  let stripped = strippedQueries.get(query);
  if (stripped === undefined) {
    stripped = stripIgnoredCharacters(query);
    if (strippedQueries.size >= MOST_KEPT_QUERIES) strippedQueries.clear();
    strippedQueries.set(query, stripped);
  }
  return stripped;
}

interface GraphQLBody extends Record<string, unknown> {
  query?: string;
  variables?: unknown;
}

/**
 * The fetch of the client's content requests. A small one goes as a GET, whose answer the content
 * service's edge can keep.
 */
export function sanityFetch(uri: string, init: RequestInit): Promise<Response> {
  const record = JSON.parse(init.body as string) as GraphQLBody;
  record.variables = JSON.stringify(record.variables);
  record.query = stripQuery(record.query ?? '');
  const body = JSON.stringify(record);
  if (encodeURIComponent(body).length > MAX_GET_LENGTH) {
    return operationNameTracingFetch(uri, { ...init, method: 'POST', body });
  }
  const parameters = Object.entries(record)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => {
      const text = typeof value === 'string' ? value : JSON.stringify(value);
      return `${encodeURIComponent(name)}=${encodeURIComponent(text)}`;
    });
  const { body: _body, ...rest } = init;
  const address = `${uri}${uri.includes('?') ? '&' : '?'}${parameters.join('&')}`;
  return operationNameTracingFetch(address, { ...rest, method: 'GET' });
}
