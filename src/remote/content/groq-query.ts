import { fetch } from './fetch';
import { MAX_GET_LENGTH } from './sanity-fetch';

interface QueryFailure {
  description?: string;
  start?: number;
  end?: number;
  query?: string;
  type?: string;
}

/** The content service could not read or run a query. */
export class GroqError extends Error implements QueryFailure {
  readonly description?: string;
  readonly start?: number;
  readonly end?: number;
  readonly query?: string;
  readonly type?: string;

  constructor({ description, start, end, query, type }: QueryFailure) {
    super(`Error executing Sanity query: ${description}`);
    Object.assign(this, { description, start, end, query, type });
  }
}

interface GroqAnswer<T> {
  result: T;
  error?: QueryFailure;
}

function getResult<T>({ result, error }: GroqAnswer<T>): T {
  if (error) throw new GroqError(error);
  return result;
}

/** Runs a query in the content service's own language. Write one that needs no line breaks. */
export function groqQuery<T>(
  endpoint: string,
  query: string,
  params: Record<string, unknown> = {},
): Promise<T> {
  const compactQuery = query
    .trim()
    .split('\n')
    .map((line) => line.trim())
    .join('');
  const parameters = Object.entries(params).map(
    ([name, value]) =>
      `&${encodeURIComponent(`$${name}`)}=${encodeURIComponent(JSON.stringify(value))}`,
  );
  const url = `${endpoint}?query=${encodeURIComponent(compactQuery)}${parameters.join('')}`;
  // Encoded as it is, every character is one byte.
  if (url.length <= MAX_GET_LENGTH) {
    return fetch<T, GroqAnswer<T>>(url, { method: 'GET', then: getResult });
  }
  return fetch<T, GroqAnswer<T>>(endpoint, {
    method: 'POST',
    body: JSON.stringify({ params, query: compactQuery }),
    then: getResult,
  });
}
