import { useCallback, useEffect, useEffectEvent, useState, type ReactNode } from 'react';

import { useLDContext } from '@/state/launchdarkly';
import { createStrictContext } from '@/utils/create-strict-context';
import { addContext } from '@/utils/datadog';
import { Region, regionEnum } from '@/utils/environment';
import { ISOs } from '@/utils/geolocation/countries';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { findSupportedLanguage, inferLanguage, loadLanguage } from '@/utils/intl/load-language';
import {
  LANGUAGES,
  LOCALE_DATA,
  LOCALE_SEPARATOR,
  PROD_DEFAULT_REGION,
  READABLE_LANGUAGES,
  READABLE_REGIONS,
  REGION_DOMAIN_VALUES,
  regionSpecificLocalStorageKeys,
  SORTED_PROD_SUPPORTED_LOCALES,
  type Language,
  type Locale,
  type LocaleData,
  type RegionCode,
} from '@/utils/intl/locales';
import { staticLocale } from '@/utils/intl/static-locale';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { noop } from '@/utils/noop';

import { createFormatter, FormatterContext } from './format-message';
import { polyfillListFormatLocale, polyfillPluralRules } from './formatter-data';
import messagesEnUS from './messages/en-us';
import { findLoadedMessages, getMessagesForLanguage } from './messages/load-messages';
import type { MessageTable } from './messages/types';

export const defaultLocale: Locale = 'en-US';

// The first screen may count things already.
void polyfillPluralRules(defaultLocale);

/** A locale of the region, in that language when there is one. */
export function inferSupportedLocale(language: string, region: string): Locale | undefined {
  const ofRegion = SORTED_PROD_SUPPORTED_LOCALES.filter((locale) => locale.includes(region));
  return ofRegion.find((locale) => locale.startsWith(language)) ?? ofRegion[0];
}

export function getLanguageAndRegionFromLocaleString(
  text = '',
): [Language | undefined, RegionCode | undefined] {
  const [language = '', region = ''] = text.split(LOCALE_SEPARATOR);
  return [
    (LANGUAGES as Record<string, Language>)[language],
    (Region as Record<string, string>)[region] as RegionCode | undefined,
  ];
}

export const inferHasShownLocaleSelector = (): boolean => SORTED_PROD_SUPPORTED_LOCALES.length < 2;

/** What belongs to one region goes; all else stays. */
export function clearRegionSpecificStorage(): void {
  const regional: readonly string[] = regionSpecificLocalStorageKeys;
  WebLocalStorage.clear({
    excludeKeys: Object.values(StorageKeys).filter((key) => !regional.includes(key)),
  });
}

export function hydrateInitialLocale(): Locale {
  const locale = inferSupportedLocale(loadLanguage(), regionEnum) ?? defaultLocale;
  const { language } = LOCALE_DATA[locale];
  if (WebLocalStorage.getItem(StorageKeys.LANGUAGE) !== language) {
    WebLocalStorage.setItem(StorageKeys.LANGUAGE, language);
  }
  return locale;
}

/** The guest's language, for the first screen: it must not begin in another one. */
export async function loadInitialMessages(): Promise<void> {
  await WebLocalStorage.sync();
  const { language, region } = LOCALE_DATA[hydrateInitialLocale()];
  await getMessagesForLanguage(language, region);
}

interface IntlContextValue {
  region: RegionCode;
  /** "USA" or "CAN". */
  feCountryCode: string;
  language: Language;
  locale: Locale;
  /** The locale before the last change; the same one until there is a change. */
  prevLocale: Locale;
  inferLanguage: typeof inferLanguage;
  readableRegions: Record<RegionCode, string>;
  regionDomainValues: typeof REGION_DOMAIN_VALUES;
  clearRegionSpecificStorage: () => void;
  findSupportedLanguage: typeof findSupportedLanguage;
  readableLanguages: Record<Language, string>;
  setCurrentLocale: (language: string, region: string) => void;
  hasShownLocaleSelector: boolean;
  setHasShownLocaleSelector: () => void;
  messages: MessageTable;
  dateFormat: LocaleData['dateFormat'];
  determiningLocaleComplete: true;
  setDeterminingLocaleComplete: () => void;
  supportedLocales: readonly LocaleData[];
}

export const [IntlContext, useLocale] = createStrictContext<IntlContextValue>('IntlContext');

const SUPPORTED_LOCALES = SORTED_PROD_SUPPORTED_LOCALES.map((locale) => LOCALE_DATA[locale]);

/** The state behind `IntlProvider`. */
export function useIntl(): IntlContextValue {
  const { updateUserLocale } = useLDContext();
  const [{ locale, prevLocale }, setLocales] = useState(() => {
    const startUpLocale = hydrateInitialLocale();
    return { locale: startUpLocale, prevLocale: startUpLocale };
  });
  const { region, language, dateFormat } = LOCALE_DATA[locale];
  const [messages, setMessages] = useState<MessageTable>(
    () => findLoadedMessages(language, region) ?? messagesEnUS,
  );
  const [hasShownLocaleSelector, setHasShown] = useState(inferHasShownLocaleSelector);

  const setCurrentLocale = useCallback(
    (wantedLanguage: string, wantedRegion: string) => {
      const next = inferSupportedLocale(wantedLanguage, wantedRegion);
      if (!next) return;
      WebLocalStorage.setItem(StorageKeys.LANGUAGE, LOCALE_DATA[next].language);
      if (wantedRegion !== region) clearRegionSpecificStorage();
      setLocales(({ locale: current }) => ({ locale: next, prevLocale: current }));
      updateUserLocale({ language: wantedLanguage, region: wantedRegion });
    },
    [region, updateUserLocale],
  );

  const tellStartUpLocale = useEffectEvent(() => updateUserLocale({ language, region }));
  useEffect(() => tellStartUpLocale(), []);

  useEffect(() => {
    addContext('page_locale', locale);
    void polyfillListFormatLocale(locale);
    void polyfillPluralRules(locale);
    staticLocale.current = locale;
  }, [locale]);

  useEffect(() => {
    let isWanted = true;
    void getMessagesForLanguage(language, region).then((table) => {
      // A guest who switches back at once must not end up with the texts of the other language.
      if (isWanted) setMessages(table);
    });
    return () => {
      isWanted = false;
    };
  }, [language, region]);

  const setHasShownLocaleSelector = useCallback(() => setHasShown(true), []);

  return useMemoAll<IntlContextValue>({
    region,
    feCountryCode: ISOs[region] ?? ISOs[PROD_DEFAULT_REGION] ?? 'USA',
    language,
    locale,
    prevLocale,
    inferLanguage,
    readableRegions: READABLE_REGIONS[language],
    regionDomainValues: REGION_DOMAIN_VALUES,
    clearRegionSpecificStorage: noop,
    findSupportedLanguage,
    readableLanguages: READABLE_LANGUAGES[language],
    setCurrentLocale,
    hasShownLocaleSelector,
    setHasShownLocaleSelector,
    messages,
    dateFormat,
    determiningLocaleComplete: true,
    setDeterminingLocaleComplete: noop,
    supportedLocales: SUPPORTED_LOCALES,
  });
}

export function IntlProvider({ children }: { children: ReactNode }) {
  const value = useIntl();
  const { locale, messages } = value;
  const formatter = createFormatter(locale, messages);
  return (
    <IntlContext.Provider value={value}>
      <FormatterContext.Provider value={formatter}>{children}</FormatterContext.Provider>
    </IntlContext.Provider>
  );
}
