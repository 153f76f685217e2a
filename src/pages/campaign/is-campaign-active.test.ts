import { isCampaignActive } from './is-campaign-active';

afterEach(() => jest.useRealTimers());

const MAY = { startDateString: '2024-05-01', endDateString: '2024-05-31' };

test.each([
  ['the last second', '2024-05-31T23:59:59.000-04:00', {}, true],
  ['half a second later', '2024-05-31T23:59:59.500-04:00', {}, false],
  ['the first day, elsewhere only', '2024-04-30T23:59:59-04:00', {}, false],
  ['the first moment', '2024-05-01T00:00:00-04:00', {}, true],
  ['a date that is none', '2024-05-10T12:00:00Z', { endDateString: 'June' }, false],
  ['an unknown zone', '2024-05-10T12:00:00Z', { timeZone: 'Mars/Olympus' }, false],
])('a campaign at %s', (_name, now, given, expected) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(isCampaignActive({ ...MAY, timeZone: 'America/New_York', ...given })).toBe(expected);
});
