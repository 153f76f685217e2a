import { formatExpirationDay } from './expiration-warning';

const now = new Date('2026-03-01T12:00:00Z');

test.each([
  ['2026-05-01T02:00:00Z', 'en', 'May 1st'],
  ['2026-05-01T02:00:00Z', 'fr', '1er mai'],
  ['2026-05-23T23:30:00Z', 'fr', '23 mai'],
  ['2026-06-02T12:00:00Z', 'en', ''],
  ['', 'en', ''],
])('points that end at "%s", in %s: "%s"', (end, language, day) => {
  expect(formatExpirationDay(end, language, now)).toBe(day);
});
