import {
  print,
  stripIgnoredCharacters,
  type DocumentNode,
  type GraphQLFormattedError,
} from 'graphql';

import { logger } from '@/utils/logger';
import { isBadNetworkError, withNetworkRetries } from '@/utils/network/call-retries';
import { NetworkConnectionError } from '@/utils/network/errors';
import { answerWithin } from '@/utils/network/settled-within';

import { isSanityGraphqlUrl } from './endpoints';
import { MAX_GET_LENGTH } from './sanity-fetch';

/** A phone that changes its network may wait for ever on the old one. */
const ANSWER_LIMIT_MS = 20_000;

/** An answer that says that the query failed. */
export class GraphQLError extends Error {
  constructor(readonly originalError: readonly GraphQLFormattedError[]) {
    super(`GraphQLError occurred: ${originalError.map(({ message }) => message).join('\n')}`);
  }
}

export interface FetchOptions<Answer, Result> {
  query?: DocumentNode;
  variables?: Record<string, unknown>;
  language?: string;
  method?: string;
  headers?: Record<string, string>;
  body?: string;
  /** Makes the result of the parsed answer; its failure is the request's. */
  then?: (answer: Answer) => Result;
}

interface Answer {
  data?: unknown;
  errors?: GraphQLFormattedError[];
  error?: unknown;
}

function getRequest(url: string, options: FetchOptions<never, unknown>): [string, RequestInit] {
  const { query: document, variables = {}, language = 'en', headers, body } = options;
  const query = document
    ? stripIgnoredCharacters(print(document).replaceAll('_LANG_', language))
    : '';
  const postBody = body ?? JSON.stringify({ query, variables });

  if (!isSanityGraphqlUrl(url)) {
    const isGet = options.method === 'GET';
    return [url, isGet ? { method: 'GET', headers } : { method: 'POST', headers, body: postBody }];
  }
  const privacy = { credentials: 'omit', referrerPolicy: 'no-referrer' } as const;
  const queryString = `?query=${encodeURIComponent(query)}&variables=${encodeURIComponent(JSON.stringify(variables))}`;
  if (queryString.length < MAX_GET_LENGTH) {
    return [url + queryString, { method: 'GET', ...privacy }];
  }
  const json = { 'Content-Type': 'application/json' };
  return [url, { method: 'POST', headers: json, body: postBody, ...privacy }];
}

async function readAnswer(response: Response, address: string): Promise<unknown> {
  if (!response.headers.get('content-type')?.includes('application/json')) {
    const error = new Error(`[NetworkResponseNotOk]: Url: ${address}`);
    logger.error({ error, responseText: await response.text() });
    throw new NetworkConnectionError(error);
  }
  if (response.status === 404) throw new Error(response.statusText || 'Not Found');
  const answer = (await response.json()) as Answer;
  if (answer.errors) throw new GraphQLError(answer.errors);
  // A refused query says why in `error`, which its caller reads; any other failure says nothing.
  if (!response.ok && typeof answer.error !== 'object') {
    throw new Error(`Response not successful: Received status code ${response.status}`);
  }
  return answer.data ?? answer;
}

/** Fetches from the content service past the GraphQL client, through short network trouble. */
export function fetch<Result, ParsedAnswer = Result>(
  url: string,
  options: FetchOptions<ParsedAnswer, Result> = {},
): Promise<Result> {
  const [address, init] = getRequest(url, options as FetchOptions<never, unknown>);
  const exchange = async (): Promise<Result> => {
    try {
      const request = globalThis.fetch(address, init);
      const answer = await answerWithin(
        ANSWER_LIMIT_MS,
        request.then((response) => readAnswer(response, address)),
      );
      return options.then ? options.then(answer as ParsedAnswer) : (answer as Result);
    } catch (error) {
      if (!isBadNetworkError(error)) logger.error({ error, url: address });
      throw error;
    }
  };
  return withNetworkRetries(exchange, {
    operationName: address,
    typeName: 'Fetch',
    canRetry: isBadNetworkError,
  });
}
