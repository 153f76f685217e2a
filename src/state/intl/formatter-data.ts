import { logger } from '@/utils/logger';

type WithLocaleData = { __addLocaleData?: (data: unknown) => void };

const LIST_DATA_EN_US = {
  data: {
    conjunction: {
      long: { start: '{0}, {1}', middle: '{0}, {1}', end: '{0}, and {1}', pair: '{0} and {1}' },
    },
  },
  locale: 'en',
};

/** Android's engine may take list patterns as data; where it has its own, there's nothing to do. */
export function polyfillListFormatLocale(_locale: string): Promise<void> {
  try {
    (Intl.ListFormat as unknown as WithLocaleData | undefined)?.__addLocaleData?.(LIST_DATA_EN_US);
  } catch (error) {
    logger.warn(error);
  }
  return Promise.resolve();
}

/** English counts 1 as one, French 0 and 1; the rest is other. Android's engine has no rules. */
const RULES: Record<string, (count: number) => Intl.LDMLPluralRule> = {
  en: (count) => (count === 1 ? 'one' : 'other'),
  fr: (count) => (Math.abs(count) < 2 ? 'one' : 'other'),
};

class PluralRules {
  private readonly rule: (count: number) => Intl.LDMLPluralRule;
  constructor(private readonly locale: string = 'en') {
    this.rule = RULES[locale.slice(0, 2)] ?? RULES.en!;
  }
  select(count: number) {
    return this.rule(count);
  }
  resolvedOptions() {
    return { locale: this.locale };
  }
  static supportedLocalesOf(locales: string | string[]): string[] {
    return [locales].flat().filter((locale) => locale.slice(0, 2) in RULES);
  }
}

export function polyfillPluralRules(locale: string): Promise<void> {
  try {
    const known = (Intl.PluralRules as typeof Intl.PluralRules | undefined)?.supportedLocalesOf(
      locale,
    );
    if (!known?.length) {
      Object.defineProperty(Intl, 'PluralRules', { value: PluralRules, configurable: true });
    }
  } catch (error) {
    logger.warn(error);
  }
  return Promise.resolve();
}
