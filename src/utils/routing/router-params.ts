import { isExternalLink } from './is-external-link';

/** The router reads these out of a page's parameters as its own orders, and fails over a text. */
const ROUTER_PARAMS = new Set(['initial', 'params', 'path', 'pop', 'screen', 'state']);

export const isRouterParam = (name: string): boolean => ROUTER_PARAMS.has(name);

/** An app path without the parameters that only the router may set; other addresses stay. */
export function dropRouterParams(path: string): string {
  const [, page, query, hash = ''] = /^([^?#]*)\?([^#]*)(#.*)?$/.exec(path) ?? [];
  if (page === undefined || query === undefined || isExternalLink(path)) return path;
  const kept = query
    .split('&')
    .filter((part) => ![...new URLSearchParams(part).keys()].some(isRouterParam))
    .join('&');
  return page + (kept && `?${kept}`) + hash;
}

/**
 * Where a guest is led back to, for the router. An address given as plain text is a link that
 * somebody has pressed, and sets the way to have the order that it names: who comes back may have
 * chosen another one since.
 */
export const backTo = (path: string) => ({ pathname: dropRouterParams(path) });
