import { getDeviceLanguage } from '@/platform/device-locale';
import { region as buildRegion } from '@/utils/environment';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

import {
  PROD_DEFAULT_LANGUAGE,
  PROD_SUPPORTED_LANGUAGES,
  supportedLanguagesByRegion,
  type Language,
} from './locales';

export const findDefaultLanguage = (): Language => PROD_DEFAULT_LANGUAGE[buildRegion] ?? 'en';

export function findSupportedLanguage(code: string): Language {
  return code in PROD_SUPPORTED_LANGUAGES ? (code as Language) : findDefaultLanguage();
}

export function isLanguageSupportedInRegion(region: string, language: string): boolean {
  const supported: readonly string[] =
    supportedLanguagesByRegion[region.toLowerCase()]?.locales ?? [];
  return supported.includes(language);
}

export const isSupportedLanguage = (language: unknown): language is Language =>
  typeof language === 'string' &&
  language !== '' &&
  isLanguageSupportedInRegion(buildRegion, language);

/** The guest's last choice, else the device's language, else the region's default. */
export function loadLanguage(): Language {
  const candidates = [WebLocalStorage.getItem(StorageKeys.LANGUAGE), getDeviceLanguage()];
  return candidates.find(isSupportedLanguage) ?? findDefaultLanguage();
}

export const inferLanguage = (): Promise<Language> => Promise.resolve(loadLanguage());
