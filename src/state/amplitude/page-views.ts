import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { GUEST_PARAMS } from '@/utils/routing/guest-params';
import { routes as appRoutes } from '@/utils/routing/routes';

import { CustomEventNames, EventTypes } from './event-names';
import { logEvent } from './log-event';
import { restaurantAttributes, type LocatedRestaurant } from './restaurant-attributes';

/** The chosen restaurant, as far as a page view tells of it. */
export interface PageViewStore extends LocatedRestaurant {
  number?: string | null;
}

interface StaticRoute {
  path?: { current?: string | null } | null;
  localePath?: Partial<Record<string, { current?: string | null } | null>> | null;
}

let pendingPageView: { pathname: string; store: PageViewStore | null | undefined } | undefined;
let staticRoutePaths: string[] = [];

const APP_PATHS = Object.values(appRoutes).filter(
  (path): path is Extract<typeof path, string> =>
    typeof path === 'string' && path !== appRoutes.base,
);
const isAppPath = (pathname: string) =>
  pathname === appRoutes.base || APP_PATHS.some((path) => pathname.startsWith(path));

/** With these the partner's account can be linked: they are nobody else's business. */
const PARTNER_CODES = ['authz', 'code', 'AuthZCode'];

function withoutPrivate(pathname: string, query: string | undefined): string | undefined {
  if (!query) return query;
  const isOfPartner = pathname.startsWith(appRoutes.marquell);
  const params = new URLSearchParams(query);
  const found = [...GUEST_PARAMS, ...(isOfPartner ? PARTNER_CODES : [])].filter((name) =>
    params.has(name),
  );
  // The restaurant finder leads back to the whole link that has brought a new guest.
  const [back = '', backQuery] = params.get('redirectUrl')?.split('?') ?? [];
  const shownBackQuery = withoutPrivate(back, backQuery);
  if (found.length === 0 && shownBackQuery === backQuery) return query;
  found.forEach((name) => params.delete(name));
  if (back) params.set('redirectUrl', shownBackQuery ? `${back}?${shownBackQuery}` : back);
  return params.toString() || undefined;
}

function sendPageView(pathname: string, store: PageViewStore | null | undefined, query?: string) {
  logEvent(CustomEventNames.PAGE_VIEW, EventTypes.Other, {
    path: pathname,
    ...restaurantAttributes(store),
    restaurantId: store?.number ?? '',
    'Google.Page': '',
    'Google.DocumentReferrer': '',
    pathname,
    sanityId: '',
    referrer: '',
    query: withoutPrivate(pathname, query),
  });
}

/** A path that may be a page of the content service waits until those pages are known. */
export function logPageView(
  pathname: string,
  store: PageViewStore | null | undefined,
  query?: string,
): void {
  if (isAppPath(pathname) || staticRoutePaths.length > 0) sendPageView(pathname, store, query);
  else pendingPageView = { pathname, store };
}

export function updateStaticRoutes(routes: readonly StaticRoute[]): void {
  const language = WebLocalStorage.getItem<string>(StorageKeys.LANGUAGE) ?? '';
  staticRoutePaths = routes
    .map(({ localePath, path }) => localePath?.[language]?.current ?? path?.current)
    .filter((path): path is string => Boolean(path))
    .map((path) => `/${path}`);
  if (staticRoutePaths.length === 0 || !pendingPageView) return;
  const { pathname, store } = pendingPageView;
  pendingPageView = undefined;
  sendPageView(pathname, store);
}
