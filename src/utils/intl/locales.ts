import type { Locale as DateLocale } from 'date-fns';
import { enCA } from 'date-fns/locale/en-CA';
import { enUS } from 'date-fns/locale/en-US';
import { frCA } from 'date-fns/locale/fr-CA';

import { region as buildRegion } from '@/utils/environment';
import { StorageKeys } from '@/utils/local-storage/constants';

export const LANGUAGES = { en: 'en', fr: 'fr' } as const;
export type Language = keyof typeof LANGUAGES;
export type RegionCode = 'US' | 'CA';

export const LOCALE_SEPARATOR = '-';
export const LOCALES = { en_ca: 'en-CA', en_us: 'en-US', fr_ca: 'fr-CA' } as const;
export type Locale = (typeof LOCALES)[keyof typeof LOCALES];

export const MONEY_FORMAT = { en_us: '$US', en_ca: '$CA', fr_ca: 'CA$' } as const;
export const CURRENCY_CODE_FORMAT = { en_us: 'USD', en_ca: 'CAD', fr_ca: 'CAD' } as const;
export const CURRENCY_PREFIX: Record<Locale, string> = { 'en-US': '$', 'en-CA': '$', 'fr-CA': '$' };
export const DOMAINS = { com: '.com', ca: '.ca' } as const;
export const REGION_DOMAIN_VALUES = { US: '.com', CA: '.ca' } as const;

export interface LocaleData {
  code: Locale;
  region: RegionCode;
  language: Language;
  moneyFormat: string;
  currencyCodeFormat: string;
  /** The date library's own locale; each is loaded at its first use. */
  dateFormat: DateLocale;
}

export const LOCALE_DATA: Record<Locale, LocaleData> = {
  'en-US': {
    code: 'en-US',
    region: 'US',
    language: 'en',
    moneyFormat: MONEY_FORMAT.en_us,
    currencyCodeFormat: CURRENCY_CODE_FORMAT.en_us,
    get dateFormat() {
      return enUS;
    },
  },
  'en-CA': {
    code: 'en-CA',
    region: 'CA',
    language: 'en',
    moneyFormat: MONEY_FORMAT.en_ca,
    currencyCodeFormat: CURRENCY_CODE_FORMAT.en_ca,
    get dateFormat() {
      return enCA;
    },
  },
  'fr-CA': {
    code: 'fr-CA',
    region: 'CA',
    language: 'fr',
    moneyFormat: MONEY_FORMAT.fr_ca,
    currencyCodeFormat: CURRENCY_CODE_FORMAT.fr_ca,
    get dateFormat() {
      return frCA;
    },
  },
};

/** Names by the language in which they are read, then by the code that they name. */
export const READABLE_LANGUAGES: Record<Language, Record<Language, string>> = {
  en: { en: 'English', fr: 'Français' },
  fr: { en: 'English', fr: 'Français' },
};
export const READABLE_REGIONS: Record<Language, Record<RegionCode, string>> = {
  en: { CA: 'Canada', US: 'USA' },
  fr: { CA: 'Canada', US: 'États Unis' },
};

export const PROD_DEFAULT_REGION = buildRegion.toUpperCase();
const SUPPORTED_REGIONS: Record<string, Partial<Record<RegionCode, RegionCode>>> = {
  US: { US: 'US' },
  CA: { CA: 'CA' },
};
export const PROD_SUPPORTED_REGIONS = SUPPORTED_REGIONS[PROD_DEFAULT_REGION] ?? {};

/** In order of preference when a locale is inferred from a language and a region. */
export const SORTED_PROD_SUPPORTED_LOCALES: readonly Locale[] = ['en-US', 'en-CA', 'fr-CA'];
export const PROD_SUPPORTED_LOCALES = {
  en_us: 'en-US',
  en_ca: 'en-CA',
  fr_ca: 'fr-CA',
  'en-US': 'en_us',
  'en-CA': 'en_ca',
  'fr-CA': 'fr_ca',
} as const;
export const PROD_SUPPORTED_LANGUAGES = LANGUAGES;
export const PROD_DEFAULT_LANGUAGE: Record<string, Language> = { US: 'en', CA: 'en' };

export const regionSupportedLanguages: Record<RegionCode, ReadonlySet<Language>> = {
  US: new Set(['en']),
  CA: new Set(['fr', 'en']),
};
export const supportedLanguagesByRegion: Record<
  string,
  { locales: readonly Language[]; defaultLanguage: Language }
> = {
  us: { locales: ['en'], defaultLanguage: 'en' },
  ca: { locales: ['en', 'fr'], defaultLanguage: 'en' },
};

/** What belongs to one region and goes when the region changes. */
export const regionSpecificLocalStorageKeys = [
  StorageKeys.STORE,
  StorageKeys.AUTH_REDIRECT,
  StorageKeys.ORDER,
  StorageKeys.SERVICE_MODE,
] as const;
