import type { Locale } from './locales';

/** The locale that the app shows, for code outside screens; null before the first render. */
export const staticLocale: { current: Locale | null } = { current: null };
