import { createFormatter } from '@/state/intl/format-message';
import messages from '@/state/intl/messages/en-us';

import { formatDate, getDayPartConfig } from './day-part-texts';

test.each([
  ['US', 'en', '10:30', '10:30 AM'],
  ['CA', 'en', '11:00', '11:00 AM'],
  ['CA', 'fr', '10:30', '10 h 30'],
  ['CA', 'fr', '11:00', '11 h'],
  ['CA', 'fr', '17:05', '5 h 05'],
])('in %s and %s, %s is written %s', (region, language, date, text) => {
  expect(formatDate({ date, region, language })).toBe(text);
});

test('breakfast lasts until the main menu begins, if anybody says when that is', () => {
  const { formatMessage } = createFormatter('en-US', messages);
  const breakfast = { key: 'Breakfast', startTime: '06:00', endTime: '10:59' };
  const mainMenu = { key: 'Main Menu', startTime: '11:00' };
  const describe = (activeDayPart: object, dayParts = [breakfast, mainMenu]) =>
    Object.values(getDayPartConfig({ activeDayPart, dayParts, formatMessage }));
  expect(describe(breakfast)).toEqual(['Breakfast Menu', 'Served from 06:00 AM to 11:00 AM']);
  expect(describe(breakfast, [])).toEqual(['Breakfast Menu', null]);
  expect(describe(mainMenu)).toEqual(['Main Menu', 'Served from 11:00 AM']);
  expect(describe({ key: 'all' })).toEqual(['Our Menu', null]);
});
