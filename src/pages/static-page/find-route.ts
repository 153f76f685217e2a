import type { StaticPageRoute } from '@/remote/content/static-page-types';
import { PROD_SUPPORTED_LANGUAGES, type Language } from '@/utils/intl/locales';
import { toContentLink } from '@/utils/routing/content-link';

export interface RouteMatch {
  route: StaticPageRoute;
  /** The language that the path is written in. */
  language: string;
}

const LANGUAGES = Object.keys(PROD_SUPPORTED_LANGUAGES) as Language[];

export const trimSlashes = (path: string): string => path.replace(/^\//, '').replace(/\/$/, '');

/**
 * The page at a path. Of several the last counts. With a wanted language the path can only be the
 * one that holds for all languages.
 */
export function findRoute(
  routes: readonly StaticPageRoute[],
  path: string,
  defaultLanguage = 'en',
  wantedLanguage?: string,
): RouteMatch | undefined {
  const languageOf = (route: StaticPageRoute) => {
    if (route.path?.current === path) return wantedLanguage ?? defaultLanguage;
    if (wantedLanguage) return undefined;
    return LANGUAGES.find((language) => route.localePath?.[language]?.current === path);
  };
  return routes
    .map((route) => ({ route, language: languageOf(route) }))
    .findLast((match): match is RouteMatch => match.language !== undefined);
}

/** A path of the app or a web address: nothing that runs or that another app would open. */
function getRedirect({ redirectUrl }: StaticPageRoute): string | undefined {
  const target = toContentLink(redirectUrl?.locale);
  return target && /^(\/|https?:)/.test(target) ? target : undefined;
}

/** Where a page sends its readers on to. One whose way leads back to itself is read instead. */
export function followRedirects(
  routes: readonly StaticPageRoute[],
  first: StaticPageRoute,
): string | undefined {
  const passed = new Set<string>();
  let route: StaticPageRoute | undefined = first;
  let target: string | undefined;
  while (route) {
    if (passed.has(route._id)) return undefined;
    passed.add(route._id);
    const next = getRedirect(route);
    if (!next) return target;
    target = next;
    const [path = ''] = target.split(/[?#]/);
    route = findRoute(routes, trimSlashes(path).toLowerCase())?.route;
  }
  return target;
}
