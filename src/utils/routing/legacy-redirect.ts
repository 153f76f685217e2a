import { isRouterParam } from './router-params';

const LEGACY_PATHS: readonly [pattern: RegExp, target: string][] = [
  [/^\/signup$/, '/signin'],
  [/^\/rewards\/details$/, '/rewards'],
  [/^\/store-locator\/address$/, '/store-locator/delivery-address'],
  [/^\/account\/payment\/(add-card|add-gift-card|transfer-gift-card)$/, '/payment/$1'],
  [/^\/menu\/(section|item|picker|combo)-$/, '/menu/$1'],
  [/^\/menu\/(section|item|picker|combo)-(.+)$/, '/menu/$1/$2'],
  [/^\/rewards\/offers(\/[^/]+)?$/, '/offers$1'],
  [/^\/rewards\/list(\/[^/]+)?$/, '/rewards$1'],
  [/^\/rewards\/offers-group(\/[^/]+)?$/, '/rewards/group$1'],
];

/** Where a path of the older web site lives now, with its query; null for any other path. */
export function getLegacyRedirect(
  pathname: string,
  params: Record<string, unknown> = {},
): string | null {
  const found = LEGACY_PATHS.find(([pattern]) => pattern.test(pathname));
  if (!found) return null;
  const [pattern, target] = found;
  const query = new URLSearchParams(
    Object.entries(params)
      .filter(
        ([name, value]) => name !== 'not-found' && !isRouterParam(name) && value !== undefined,
      )
      .map(([name, value]) => [name, String(value)]),
  ).toString();
  return pathname.replace(pattern, target) + (query ? `?${query}` : '');
}
