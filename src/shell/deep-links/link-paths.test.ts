import { setUTMParams } from '@/state/amplitude/identity';

import { addOnceEventListener, EventName } from '@/utils/performance/event-bus';
import { getLegacyRedirect } from '@/utils/routing/legacy-redirect';
import { getPath, isBranchLink } from './link-paths';

jest.mock('@/state/amplitude/identity', () => {
  const { parseQueryString } = jest.requireActual('@/utils/query-string');
  const setUTMParamsMock = jest.fn();
  return {
    setUTMParams: setUTMParamsMock,
    setUTMParamsFromUrl: (url: string) => setUTMParamsMock(parseQueryString(url)),
  };
});

it.each([
  [
    'the app scheme',
    { '+non_branch_link': 'velkaro://menu?utm_source=sms' },
    '/menu?utm_source=sms',
  ],
  [
    'a web address',
    { '+non_branch_link': 'https://www.velkaro.example/offers?a=1' },
    '/offers?a=1',
  ],
  [
    'parameters that the router would take for its own',
    { $deeplink_path: 'offers?state=CA&a=1&screen=x#top' },
    '/offers?a=1#top',
  ],
  ['a path without a slash', { $deeplink_path: 'offers' }, '/offers'],
  ['a path with one', { $deeplink_path: '/offers' }, '/offers'],
  ['only its web address', { $canonical_url: 'https://www.velkaro.example/cart?b=2' }, '/cart?b=2'],
  ['no address at all', { '+non_branch_link': 'not an address' }, ''],
  ['nothing', { '+clicked_branch_link': true }, null],
  [
    'another host after the scheme',
    { '+non_branch_link': 'velkaro:////evil.example/x' },
    '/evil.example/x',
  ],
  ['another host as path', { $deeplink_path: '//evil.example' }, '/evil.example'],
  ['another host behind backslashes', { $deeplink_path: '/\\evil.example' }, '/evil.example'],
  ['another host behind a tab', { $deeplink_path: '/\t/evil.example' }, '/evil.example'],
  [
    'a doubled slash in a web address',
    { $canonical_url: 'https://a.example//evil.example' },
    '/evil.example',
  ],
  [
    'signs over which the router fails',
    { $deeplink_path: 'offers/group/a%F0%9F%98%80😀?b=%F0%9F%98%80' },
    '/offers/group/a?b=%F0%9F%98%80',
  ],
])('finds the path of a link with %s', (_name, params, path) => {
  expect(getPath(params)).toBe(path);
});

it('tells of a link that says how the order is had', () => {
  const onLinked = jest.fn();
  addOnceEventListener(EventName.SERVICE_MODE_LINKED, onLinked);
  getPath({ $deeplink_path: 'menu' });
  expect(onLinked).not.toHaveBeenCalled();
  getPath({ $deeplink_path: 'menu?service-mode=DELIVERY' });
  expect(onLinked).toHaveBeenCalled();
});

it('takes the campaign of the link before that of its path', () => {
  getPath({ $deeplink_path: 'offers?utm_campaign=path&utm_term=t', '~campaign': 'fall' });
  expect(setUTMParams).toHaveBeenLastCalledWith(
    expect.objectContaining({ utm_campaign: 'fall', utm_term: 't' }),
  );
});

it.each([
  ['https://velkaro.app.branch.example/abc', true],
  ['https://www.velkaro.example/?_branch_referrer=x', true],
  ['velkaro://menu?branch=1', true],
  ['velkaro://signin?id_token=x&user=olive.branch', false],
  ['https://www.velkaro.example/offers', false],
])('%s belongs to the deep-link service: %s', (url, expected) => {
  expect(isBranchLink(url)).toBe(expected);
});

it.each([
  ['/rewards/details', {}, '/rewards'],
  ['/menu/item-95197', { initial: 'true', lang: 'fr' }, '/menu/item/95197?lang=fr'],
  ['/menu/section-', {}, '/menu/section'],
  ['/menu/item-95197', { tag: ['a', 'b'] }, '/menu/item/95197?tag=a%2Cb'],
  ['/rewards/offers/42', {}, '/offers/42'],
  ['/account/payment/add-card', {}, '/payment/add-card'],
  ['/privacy-policy', {}, null],
])('the older path %s lives on', (path, params, expected) => {
  expect(getLegacyRedirect(path, params)).toBe(expected);
});
