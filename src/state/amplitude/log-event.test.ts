import { analytics } from '@/platform/amplitude';
import { marketing } from '@/platform/braze';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';
import { setStaticPath } from '@/utils/route-path-keeper';

import { CustomEventNames, EventTypes } from './event-names';
import { logEvent, logTOVAREvent, updateUniversalAttributes } from './log-event';
import { logPageView, updateStaticRoutes } from './page-views';

const sent: [service: string, name: string, attributes: Record<string, unknown>][] = [];

beforeEach(() => {
  sent.length = 0;
  const record =
    (service: string) =>
    (name: string, attributes = {}) =>
      void sent.push([service, name, attributes]);
  jest.spyOn(analytics, 'track').mockImplementation(record('analytics'));
  jest.spyOn(marketing, 'logCustomEvent').mockImplementation(record('marketing'));
});

const { Other } = EventTypes;

test('an event carries what holds for the whole app, and its own attributes over it', () => {
  WebLocalStorage.setItem(StorageKeys.STORE, { store: { number: '1101', pos: { vendor: 'NCR' } } });
  setStaticPath('/menu');
  setStaticPath('/cart');
  updateUniversalAttributes({ 'UTM Source': 'sms', 'UTM Term': 'true', 'Pickup Mode': 'Eat In' });
  updateUniversalAttributes({ 'UTM Source': '' });

  const long = 'x'.repeat(1025);
  logEvent('Order', Other, {
    region: undefined,
    posVendor: null,
    brand: '',
    long,
    products: [{ long }],
    isNew: true,
  });
  const [, , attributes] = sent[1]!;
  expect(attributes).toMatchObject({
    region: 'US',
    posVendor: null,
    brand: '',
    currentScreen: '/cart',
    previousScreen: '/menu',
    selectedStoreId: '1101',
    pickupMode: 'Eat In',
    'UTM Term': 'True',
    utmTerm: 'True',
    isMobileWeb: 'FALSE',
    isSmallScreen: expect.any(Boolean),
    deviceTime: expect.stringMatching(/^\d\d:\d\d:\d\d$/),
    long: long.slice(1),
    products: [{ long }],
    isNew: true,
  });
  expect(attributes).not.toHaveProperty('utmSource');
});

test('marketing hears first, and what it corrects reaches analytics too', () => {
  logEvent(CustomEventNames.E_COMMERCE_CHECKOUT, Other, {
    Currency: 'CAD',
    products: [
      { id: 'a', price: '4.5', quantity: 2 },
      { id: 'b', price: 'free', quantity: 1, custom_attributes: { cartId: 'c' } },
    ],
  });
  expect(sent.map(([service, name]) => [service, name])).toEqual([
    ['marketing', 'eCommerce - checkout - Item'],
    ['marketing', 'eCommerce - checkout - Item'],
    ['analytics', 'eCommerce - Checkout'],
  ]);
  expect(sent[2]![2]).toMatchObject({
    'Currency Code': 'CAD',
    'products.id': ['a', 'b'],
    'products.price': [4.5, 0],
    'products.custom_attributes.cartId': ['c'],
  });

  sent.length = 0;
  logTOVAREvent({ name: 'Quiet', type: Other }, { skipLoggingToBraze: true });
  expect(sent).toHaveLength(1);
});

test('a service that fails costs the event, never the caller', () => {
  const logError = jest.spyOn(logger, 'error').mockImplementation();
  const error = new Error('no');
  jest.spyOn(marketing, 'logCustomEvent').mockImplementation(() => {
    throw error;
  });
  logEvent('Click', Other);
  expect(logError).toHaveBeenCalledWith({ message: 'Error logging event to Amplitude', error });
  expect(sent).toEqual([]);
});

test('a page view that may be a content page waits for the list of those', () => {
  const store = { number: '1101', physicalAddress: { city: 'Miami' } };
  const paths = () => sent.filter(([to]) => to === 'analytics').map(([, , { path }]) => path);
  logPageView('/cart', store, 'a=b');
  logPageView('/first-story', store, 'a=b');
  logPageView('/our-story', store, 'a=b');
  updateStaticRoutes([]);
  expect(paths()).toEqual(['/cart']);

  updateStaticRoutes([{ path: { current: 'our-story' } }, {}]);
  updateStaticRoutes([{ path: { current: 'our-story' } }]);
  logPageView('/anything', null);
  expect(paths()).toEqual(['/cart', '/our-story', '/anything']);
  expect(sent[0]![2]).toMatchObject({ restaurantCity: 'Miami', restaurantZip: '', query: 'a=b' });
  expect(sent[2]![2]).not.toHaveProperty('query');
});

test('a page view keeps to itself who the guest is, and the codes that link the partner’s account', () => {
  logPageView('/marquellplus', null, 'authz=1&code=2&AuthZCode=3&type=offers');
  logPageView('/cart', null, 'code=2');
  logPageView('/rewards', null, 'email=ann%40mail.example&a=b&name=Ann');
  const link = encodeURIComponent('/menu?email=ann%40mail.example&a=b');
  logPageView('/store-locator', null, `email=ann%40mail.example&redirectUrl=${link}`);
  const queries = sent.filter(([to]) => to === 'analytics').map(([, , { query }]) => query);
  expect(queries).toEqual(['type=offers', 'code=2', 'a=b', 'redirectUrl=%2Fmenu%3Fa%3Db']);
});
