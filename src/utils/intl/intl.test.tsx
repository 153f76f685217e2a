import { render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';

import {
  blockContentToPlainText,
  maybeLocale,
  maybeLocaleImages,
  mutationDidSucceed,
  parseSanityBlockMultipleValues,
  parseSanityObject,
} from './content-locale';
import {
  dateTimeSelectorToUTC,
  DIFFERENCE_TIME_UNITS,
  formatLocalizedCurrentWeekDay,
  formatLocalizedDate,
  getAllFifteenMinsInADay,
  getCountdownValue,
  getDateInTimezone,
  getDayPeriod,
  getDifferenceToNow,
  timeSelectorTo24Hour,
} from './date-time';
import { centsToDollarString, formatCurrency } from './format-currency';
import { format, formatDistanceToNow } from './format-date';
import { getLocalizedValue } from './localized-value';

const NOW = new Date(2026, 11, 22, 14, 30);
beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

const idOf = ({ id }: { id: string }) => id;
const blocks = (...texts: string[]) => [
  { _type: 'block', children: texts.map((text) => ({ text, marks: ['strong'] })) },
];

describe('content', () => {
  it('reads a localised field, or nothing', () => {
    expect([maybeLocale({ locale: '' }), maybeLocale(undefined)]).toEqual(['', null]);
    expect(maybeLocaleImages({ locale: { imageDescription: 'A burger' } })).toBeNull();
    const texts = [...blocks('Two ', 'spans'), { _type: 'image' }, ...blocks('end ')];
    expect(blockContentToPlainText(texts)).toBe('Two spans  end');
    expect(blockContentToPlainText(null)).toBe('');
  });

  it('counts a mutation as done only once its last call has ended well', () => {
    const done = { called: true, loading: false, data: {} };
    expect(mutationDidSucceed(done)).toBe(true);
    for (const state of [{ called: false }, { loading: true }, { error: {} }, { data: null }]) {
      expect(mutationDidSucceed({ ...done, ...state })).toBe(false);
    }
  });

  it('fills placeholders in the order of their values, and leaves the source alone', () => {
    const source = blocks('{{a}} and {{a}}, not {{A}}');
    const filled = parseSanityBlockMultipleValues(source, { a: '{{b}}', b: '$1' });
    expect(filled).toEqual(blocks('$1 and $1, not {{A}}'));
    expect(source).toEqual(blocks('{{a}} and {{a}}, not {{A}}'));
    expect(parseSanityBlockMultipleValues(source, { b: 1, a: '{{b}}' })[0]?.children[0]?.text).toBe(
      '{{b}} and {{b}}, not {{A}}',
    );
  });

  it('fills the named fields of a document, also two beneath one parent', () => {
    const field = { localeRaw: blocks('{{n}}') };
    const doc = {
      title: field,
      card: { front: field, back: field, id: 7 },
      malformed: { localeRaw: [{ children: [{ text: 7 }] }] },
    };
    const localeBlockKeys = ['malformed', 'title', 'card.front', 'card.back', 'none', 'a.b.c'];
    const full = { localeRaw: blocks('5') };
    expect(parseSanityObject({ doc, localeBlockKeys, variables: { n: 5 } })).toEqual({
      ...doc,
      title: full,
      card: { front: full, back: full, id: 7 },
    });
  });

  it('puts controls into a text', () => {
    const doc = { rows: [{ text: 'Read {{link}} first' }] };
    const filled = getLocalizedValue(doc, 'rows[0].text', { link: <Text>the terms</Text> });
    render(<Text>{filled as ReactNode}</Text>);
    expect(screen.getByText('Read the terms first')).toBeTruthy();
    expect(getLocalizedValue(doc, 'rows[0].text')).toBe('Read {{link}} first');
    expect(getLocalizedValue(null, 'rows')).toBe('');
  });
});

describe('dates and times', () => {
  it('words dates in the language of the guest', () => {
    const inDays = (days: number, language: string) =>
      formatLocalizedCurrentWeekDay({
        dateTime: new Date(2026, 11, 22 + days, 1),
        language,
        formatMessage: idOf,
      });
    expect([inDays(0, 'en'), inDays(1, 'en'), inDays(2, 'fr'), inDays(2, 'es')]).toEqual([
      'today',
      'tomorrow',
      'jeudi',
      'Thursday',
    ]);
    expect(formatLocalizedDate({ dateTime: NOW, language: 'fr' })).toBe('22 décembre 2026');
    expect(formatDistanceToNow(new Date(2026, 11, 22, 12), 'fr')).toBe('3 heures');
    expect(getDayPeriod(idOf)).toBe('afternoon');
  });

  it('shows nothing for what is no date, and reports it', () => {
    const report = jest.spyOn(logger, 'error').mockReturnValue();
    expect(format(new Date(NaN), 'PPP', 'en')).toBe('');
    expect(report).toHaveBeenCalledTimes(1);
  });

  it('turns the slots of a day into clock times', () => {
    const slots = getAllFifteenMinsInADay();
    expect([slots.length, slots[0], slots[4], slots[48], slots[95]]).toEqual([
      96,
      '12:00 a.m.',
      '1:00 a.m.',
      '12:00 p.m.',
      '11:45 p.m.',
    ]);
    const times = slots.map(timeSelectorTo24Hour);
    expect([times[0], times[39], times[50], times[95]]).toEqual([
      '00:00',
      '09:45',
      '12:30',
      '23:45',
    ]);
    expect(new Set(times).size).toBe(96);
    expect(dateTimeSelectorToUTC('12/24/2026 1:15 p.m.')).toBe(
      new Date(2026, 11, 24, 13, 15).toISOString(),
    );
  });

  it.each([
    [-5, [0, 0, 0, 0, 0, 0]],
    [90_061_000, [1, 1, 1, 1, 1, 15]],
    [50_000, [0, 0, 0, 50, 1, 0]],
    [3_590_000, [0, 0, 59, 50, 60, 0]],
  ])('counts %d ms down', (milliseconds, parts) =>
    expect(Object.values(getCountdownValue(milliseconds))).toEqual(parts),
  );

  it('measures how far away a date is, by the clock of the device or of the restaurant', () => {
    const { MINUTES, SECONDS } = DIFFERENCE_TIME_UNITS;
    expect(getDifferenceToNow(MINUTES, new Date(+NOW + 90_000))).toBe(1);
    expect(getDifferenceToNow(MINUTES, new Date(+NOW - 90_000))).toBe(-1);
    expect(getDifferenceToNow(SECONDS, 'soon')).toBeNaN();
    const storeTime = new Date(+NOW - 60_000).toISOString();
    WebLocalStorage.setItem(StorageKeys.SELECTED_STORE_LOCAL_TIME, storeTime);
    expect(getDifferenceToNow(SECONDS, NOW, { useStoreTime: true })).toBe(60);
  });

  it("sets a date's clock to that of another time zone, also just after midnight", () => {
    const date = new Date('2026-12-22T05:10:00Z');
    const there = getDateInTimezone('America/New_York', date);
    expect([there.getHours(), there.getMinutes(), there.getDate()]).toEqual([
      0,
      10,
      date.getDate(),
    ]);
    expect(getDateInTimezone('Mars/Base', date)).toBe(date);
  });
});

it('writes money as the language does', () => {
  const write = (language: string, currency: string, amount: number) =>
    formatCurrency({ language, currency, currencyDisplay: 'symbol', amount }).replace(/\s/g, ' ');
  expect(write('en-US', 'USD', 123_450)).toBe('$1,234.50');
  expect(write('fr-CA', 'CAD', 123_450)).toBe('1 234,50 $');
  expect(centsToDollarString(250)).toBe('2.50');

  // A phone's engine takes the usual symbol for the narrow one.
  const { NumberFormat } = Intl;
  const phone = jest
    .spyOn(Intl, 'NumberFormat')
    .mockImplementation(
      (locale, options) => new NumberFormat(locale, { ...options, currencyDisplay: 'symbol' }),
    );
  expect([write('en-US', 'CAD', 250), write('fr-US', 'CAD', 250)]).toEqual(['$2.50', '2,50 $']);
  phone.mockRestore();
});
