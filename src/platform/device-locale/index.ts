import { getLocales } from 'expo-localization';

/** Language code of the device's first choice; undefined when it names none. */
export function getDeviceLanguage(): string | undefined {
  return getLocales()[0]?.languageCode ?? undefined;
}
