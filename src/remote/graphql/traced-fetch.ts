import { TovarOrderStatus } from '@/generated/graphql-gateway/enums';
import { startTrace } from '@/utils/performance/trace-lite';

const OPERATION_NAME_IN_BODY = /"operationName"\s*:\s*"([^"\s]+)"/;
const RESTAURANT_SEARCHES = ['NEARBY', 'RECENT', 'FAVORITE'];

function getNameFromUrl(url: string): string | undefined {
  const [, query = ''] = url.split('?', 2);
  return new URLSearchParams(query).get('operationName') || undefined;
}

export function getOperationName(url: string, body: unknown): string | undefined {
  try {
    const inBody = typeof body === 'string' ? OPERATION_NAME_IN_BODY.exec(body)?.[1] : undefined;
    return getNameFromUrl(url) ?? inBody;
  } catch {
    return undefined;
  }
}

/** Names the operation in the address, where the servers' logs and the phone's tools show it. */
export function getUrlForOperationName(url: string, name: string): string {
  if (getNameFromUrl(url)) return url;
  return `${url}${url.includes('?') ? '&' : '?'}operationName=${encodeURIComponent(name)}`;
}

/** Two operations do quite different work by what they are asked. */
function getTraceName(name: string, body: unknown): string {
  if (typeof body !== 'string') return name;
  const isInBody = (word: string) => body.includes(`"${word}"`);
  let asked: string | undefined;
  if (name === 'GetRestaurants') asked = RESTAURANT_SEARCHES.find(isInBody);
  if (name === 'GetUserOrders') {
    asked = Object.values(TovarOrderStatus).filter(isInBody).join(',');
  }
  return asked ? `${name}_${asked}` : name;
}

export async function fetchWithTracing(
  url: string,
  init: RequestInit | undefined,
  name: string | undefined,
): Promise<Response> {
  if (!name) return fetch(url, init);
  const trace = startTrace(`gql_op_${getTraceName(name, init?.body)}`);
  try {
    return await fetch(url, init);
  } finally {
    void trace?.stop();
  }
}

/** The fetch of every GraphQL exchange: named after its operation, and measured. */
export function operationNameTracingFetch(url: string, init?: RequestInit): Promise<Response> {
  const name = getOperationName(url, init?.body);
  return fetchWithTracing(name ? getUrlForOperationName(url, name) : url, init, name);
}
