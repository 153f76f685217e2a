import { isExternalLink } from './is-external-link';

/** The router reads these out of a page's parameters as its own orders, and fails over a text. */
const ROUTER_PARAMS = new Set(['initial', 'params', 'path', 'pop', 'screen', 'state']);

export const isRouterParam = (name: string): boolean => ROUTER_PARAMS.has(name);

/**
 * The router takes an emoji in a page's id for two letters and fails over each, and every screen with
 * it. No id has one; a query may.
 */
const dropEmojis = (path: string): string =>
  path.replace(/^[^?#]+/, (page) =>
    page.replace(/[\u{10000}-\u{10ffff}]|%f[0-4](%[89ab][\da-f]){3}/giu, ''),
  );

/** An app path without the parameters that only the router may set; other addresses stay. */
export function dropRouterParams(path: string): string {
  if (isExternalLink(path)) return path;
  const ownPath = dropEmojis(path);
  const [, page, query, hash = ''] = /^([^?#]*)\?([^#]*)(#.*)?$/.exec(ownPath) ?? [];
  if (page === undefined || query === undefined) return ownPath;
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
