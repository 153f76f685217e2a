import { act, render, renderHook, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { getDeviceLanguage } from '@/platform/device-locale';
import { useLDContext } from '@/state/launchdarkly';
import { loadLanguage } from '@/utils/intl/load-language';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { noop } from '@/utils/noop';

import {
  getLanguageAndRegionFromLocaleString,
  inferSupportedLocale,
  IntlProvider,
  useLocale,
} from '.';
import { createFormatter, useFormatMessage } from './format-message';
import { polyfillPluralRules } from './formatter-data';
import messagesFrCA from './messages/fr-ca';
import * as loader from './messages/load-messages';

jest.mock('@/platform/app-info', () => {
  const { getDynamicAppConfig } = jest.requireActual('@/utils/environment/get-dynamic-app-config');
  return {
    ...jest.requireActual('../../../tools/jest/app-info'),
    runningConfig: getDynamicAppConfig('CA', 'dev'),
  };
});
jest.mock('@/platform/device-locale', () => ({ getDeviceLanguage: jest.fn() }));
jest.mock('@/state/launchdarkly', () => ({ useLDContext: jest.fn() }));

const updateUserLocale = jest.fn();
const start = () =>
  renderHook(() => ({ locale: useLocale(), formatMessage: useFormatMessage() }), {
    wrapper: IntlProvider,
  }).result;
const store = (key: StorageKeys, value: unknown) => WebLocalStorage.setItem(key, value);
const stored = (key: StorageKeys) => WebLocalStorage.getItem(key);
const settle = () => act(async () => {});

beforeEach(() => {
  jest.mocked(useLDContext).mockReturnValue({ updateUserLocale } as never);
  jest.mocked(getDeviceLanguage).mockReturnValue('fr');
  WebLocalStorage.removeItem(StorageKeys.LANGUAGE);
});

it('starts in the language of the device, and switches every text while it runs', async () => {
  const app = start();
  expect(app.current.locale).toMatchObject({ locale: 'fr-CA', feCountryCode: 'CAN' });
  expect(stored(StorageKeys.LANGUAGE)).toBe('fr');
  expect(app.current.formatMessage({ id: 'favorite' })).toBe('Favorites');
  await settle();
  expect(app.current.formatMessage({ id: 'favorite' })).toBe('Favoris');

  store(StorageKeys.STORE, { number: '1' });
  act(() => app.current.locale.setCurrentLocale('en', 'CA'));
  await settle();
  expect(app.current.formatMessage({ id: 'favorite' })).toBe('Favourites');
  expect(app.current.locale).toMatchObject({ locale: 'en-CA', prevLocale: 'fr-CA' });
  expect(stored(StorageKeys.LANGUAGE)).toBe('en');
  expect(stored(StorageKeys.STORE)).toEqual({ number: '1' });
  expect(updateUserLocale).toHaveBeenLastCalledWith({ language: 'en', region: 'CA' });
});

it('drops what belongs to a region when the region changes', async () => {
  const regional = ['STORE', 'AUTH_REDIRECT', 'ORDER', 'SERVICE_MODE'] as const;
  for (const key of regional) store(StorageKeys[key], 'kept');
  store(StorageKeys.CART, 'kept');
  const app = start();
  act(() => app.current.locale.setCurrentLocale('fr', 'US'));
  await settle();
  expect(app.current.locale.locale).toBe('en-US');
  expect(regional.map((key) => stored(StorageKeys[key]))).toEqual([null, null, null, null]);
  expect([stored(StorageKeys.CART), stored(StorageKeys.LANGUAGE)]).toEqual(['kept', 'en']);
});

it('keeps the texts of the language that was chosen last, however late the others arrive', async () => {
  let arrive = noop;
  jest
    .spyOn(loader, 'getMessagesForLanguage')
    .mockReturnValueOnce(new Promise((resolve) => (arrive = () => resolve(messagesFrCA))));
  const app = start();
  act(() => app.current.locale.setCurrentLocale('en', 'CA'));
  await settle();
  arrive();
  await settle();
  expect(app.current.formatMessage({ id: 'favorite' })).toBe('Favourites');
});

it('shows components among the words, and English rather than an id', () => {
  const { formatMessage } = createFormatter('fr-CA', { deliveryTerms: 'Voir {link}.' });
  render(<Text>{formatMessage({ id: 'deliveryTerms' }, { link: <Text>les frais</Text> })}</Text>);
  expect(screen.getByText('Voir les frais.')).toBeTruthy();
  expect(formatMessage({ id: 'contactUs' })).toBe('Contact Us');
});

it.each([
  ['en', 'fr', 'en'],
  ['es', 'fr', 'fr'],
  ['', 'es', 'en'],
  ['', undefined, 'en'],
])('with "%s" stored on a device in %s, starts in %s', (language, device, expected) => {
  store(StorageKeys.LANGUAGE, language);
  jest.mocked(getDeviceLanguage).mockReturnValue(device);
  expect(loadLanguage()).toBe(expected);
});

it('finds locales and their parts', () => {
  expect(inferSupportedLocale('fr', 'CA')).toBe('fr-CA');
  expect(inferSupportedLocale('fr', 'US')).toBe('en-US');
  expect(inferSupportedLocale('en', 'MX')).toBeUndefined();
  expect(getLanguageAndRegionFromLocaleString('fr-CA')).toEqual(['fr', 'CA']);
  expect(getLanguageAndRegionFromLocaleString('de-DE')).toEqual([undefined, undefined]);
});

it('gives each region its own texts of one language, loaded once', async () => {
  const american = await loader.getMessagesForLanguage('en', 'US');
  const canadian = await loader.getMessagesForLanguage('en', 'CA');
  expect([american.zipCode, canadian.zipCode, canadian.about]).toEqual([
    'Zip Code',
    'Postal Code',
    'About',
  ]);
  expect(loader.getMessagesForLanguage('en', 'CA')).toBe(loader.getMessagesForLanguage('en', 'CA'));
});

it('counts without the plural rules that Android lacks', () => {
  const { PluralRules, ListFormat, Locale } = Intl;
  Object.assign(Intl, { PluralRules: undefined, ListFormat: undefined, Locale: undefined });
  void polyfillPluralRules('fr-CA');
  const { formatMessage } = createFormatter('fr-CA', messagesFrCA);
  const texts = [0, 1, 2].map((count) => formatMessage({ id: 'createAnAccountErrors' }, { count }));
  Object.defineProperty(Intl, 'PluralRules', { value: PluralRules, configurable: true });
  Object.assign(Intl, { ListFormat, Locale });
  expect(texts).toEqual(['Il y a une erreur :', 'Il y a une erreur :', 'Il y a 2 erreurs :']);
});
