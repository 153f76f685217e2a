import type { StaticPageRoute } from '@/remote/content/static-page-types';

import { findRoute } from './find-route';

const route = (_id: string, path: string, en?: string, fr?: string) =>
  ({
    _id,
    path: { current: path },
    localePath: { en: { current: en }, fr: { current: fr } },
  }) as unknown as StaticPageRoute;

const ROUTES = [
  route('old-terms', 'terms'),
  route('privacy', 'privacy', 'privacy', 'confidentialite'),
  route('terms', 'terms', undefined, 'conditions'),
];

test.each([
  ['privacy', undefined, 'privacy', 'en'],
  ['confidentialite', undefined, 'privacy', 'fr'],
  ['terms', undefined, 'terms', 'en'],
  ['privacy', 'fr', 'privacy', 'fr'],
  ['confidentialite', 'fr', undefined, undefined],
  ['Privacy', undefined, undefined, undefined],
])('%s in %s is the page %s, written in %s', (path, wanted, id, language) => {
  const match = findRoute(ROUTES, path, 'en', wanted);
  expect([match?.route._id, match?.language]).toEqual([id, language]);
});
