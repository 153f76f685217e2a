import {
  addSecondsToISOString,
  checkIfDateIsWithinCloseTimeAndMinutes,
  formatTime,
  getDateForHours,
  getNextDayOpeningHours,
  minutesBetween,
  parseMdmtimeISOString,
  readableHour,
  readableTimeInterval,
  SIMPLIFIED_TWELVE_HOUR_TIME_PARSE_FORMAT,
  toInstant,
  toISOString,
} from './time';

const NEW_YORK = 'America/New_York';
const SIMPLE = SIMPLIFIED_TWELVE_HOUR_TIME_PARSE_FORMAT;

it("writes a moment in the restaurant's zone, through the night when the clocks go back", () => {
  const before = '2026-11-01T01:30:00.000-04:00';
  const after = addSecondsToISOString(before, 45 * 60 + 0.5, NEW_YORK);
  expect(after).toBe('2026-11-01T01:15:00.500-05:00');
  expect(minutesBetween(toInstant(before), toInstant(after))).toBe(45);
  expect(toISOString(new Date('2026-07-01T12:00:00Z'), '')).toBe('2026-07-01T12:00:00.000Z');
});

it.each([
  ['2026-07-01T21:00:00Z', undefined, NEW_YORK, '5:00 p.m.'],
  ['2026-07-01T21:00:00Z', SIMPLE, NEW_YORK, '5pm'],
  ['2026-07-01T21:30:00Z', SIMPLE, 'America/Los_Angeles', '2:30pm'],
  // The device doesn't know the zone: the default one counts.
  ['2026-07-01T21:00:00Z', SIMPLE, 'America/New_Venice', '5pm'],
  ['2026-07-01T21:00:00Z', 'MMM, dd h:mm aaaa', '', 'Jul, 01 9:00 p.m.'],
  ['soon', undefined, NEW_YORK, 'hours not available'],
])('words %s in the pattern %s and the zone %s', (timeISOString, timeFormat, zone, text) => {
  expect(readableHour({ timeISOString, timeFormat, storeTimeZone: zone })).toBe(text);
});

it.each([
  ['10:30:00', '23:00:00', undefined, '10:30 a.m. - 11:00 p.m.'],
  ['1900-01-01 10:00:00.0000000', '1900-01-01 02:00:00.0000000', SIMPLE, '10am - 2am'],
  ['00:00:00', '23:59:00', undefined, 'all day'],
  ['1900-01-01 00:00:00', '1900-01-01 23:59:00', undefined, 'all day'],
  ['06:00:00', '06:00:00', undefined, 'all day'],
  ['closed', '23:59:00', undefined, 'unknown'],
  ['25:00:00', null, undefined, 'unknown'],
])('words the hours from %s to %s', (open, close, timeFormat, text) => {
  const toText = readableTimeInterval({
    fallbackMessage: 'unknown',
    open24HoursMessage: 'all day',
    timeFormat,
  });
  expect(toText(open, close)).toBe(text);
});

it('puts a time of the weekly hours on a given day', () => {
  const day = new Date(2026, 6, 8, 15);
  expect(getDateForHours(day, '1900-01-01 10:30:00')).toEqual(new Date(2026, 6, 8, 10, 30));
  expect(parseMdmtimeISOString('2026-07-01 10:30:00.5000000')).toEqual(
    new Date(2026, 6, 1, 10, 30, 0, 500),
  );
  expect(parseMdmtimeISOString('2026-02-30 10:30:00').getTime()).toBeNaN();
  expect(getNextDayOpeningHours({ thrOpen: '09:00:00' }, day)).toBe('09:00:00');
});

it.each([
  ['2026-07-08T22:59:00-04:00', '00:00:00', false],
  ['2026-07-08T23:00:00-04:00', '00:00:00', true],
  ['2026-07-08T21:30:00-04:00', '22:00:00', true],
  ['2026-07-08T22:01:00-04:00', '22:00:00', false],
  ['2026-07-08T22:00:00-04:00', 'late', false],
])('knows at %s whether a closing at %s is less than an hour away', (now, wedClose, expected) => {
  const date = new Date(now);
  expect(checkIfDateIsWithinCloseTimeAndMinutes({ wedClose }, date, NEW_YORK)).toBe(expected);
});

it.each([
  ['00:15', '12:15 a.m.'],
  ['13:05', '1:05 p.m.'],
  ['24:00', '12:00 a.m.'],
])('writes %s for a twelve-hour clock', (time, text) => expect(formatTime(time)).toBe(text));
