import type { StaticPageRoute } from '@/remote/content/static-page-types';
import { PROD_SUPPORTED_LANGUAGES, type Language } from '@/utils/intl/locales';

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
