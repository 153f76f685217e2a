import type { StaticPageRoute } from '@/remote/content/static-page-types';

import { findRoute, followRedirects } from './find-route';

const route = (
  _id: string,
  path: string,
  { en, fr, to }: { en?: string; fr?: string; to?: string } = {},
) =>
  ({
    _id,
    path: { current: path },
    localePath: { en: { current: en }, fr: { current: fr } },
    redirectUrl: { locale: to },
  }) as unknown as StaticPageRoute;

const ROUTES = [
  route('old-terms', 'terms'),
  route('privacy', 'privacy', { en: 'privacy', fr: 'confidentialite' }),
  route('terms', 'terms', { fr: 'conditions' }),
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

test.each([
  ['a screen of the app', '/menu?from=old', '/menu?from=old'],
  ['a page of the web site', 'https://www.velkaro.example/privacy/', '/privacy/'],
  ['another page’s target', '/moved', 'https://jobs.example/'],
  ['an older web site', 'http://jobs.example', 'http://jobs.example/'],
  ['a script', 'javascript:alert(1)', undefined],
  ['another app', 'intent://open#Intent;end', undefined],
  ['itself', '/First/', undefined],
  ['a page that leads back', 'back', undefined],
])('a page that sends its readers to %s', (_name, to, target) => {
  const first = route('first', 'first', { to });
  const others = [
    route('moved', 'moved', { to: 'https://jobs.example' }),
    route('back', 'back', { to: '/first?again' }),
  ];
  expect(followRedirects([...ROUTES, first, ...others], first)).toBe(target);
});
