import { tileShouldBeDisplayed } from './tile-rule';

const window = (startTime: string, endTime: string) => ({ betweenTimes: { startTime, endTime } });

// 2026-12-23 is a Wednesday.
test.each([
  [undefined, '03:00:00', true],
  [{ dayOfWeek: { wednesday: false } }, '12:00:00', false],
  [{ dayOfWeek: { thursday: false } }, '12:00:00', true],
  [window('09:00:00', '17:00:00'), '17:00:00', true],
  [window('09:00:00', '17:00:00'), '17:00:01', false],
  [window('22:00:00', '02:00:00'), '23:00:00', false],
  [window('09:00', '17:00'), '12:00:00', false],
  [{ dayOfWeek: { wednesday: true }, ...window('09:00:00', '') }, '20:00:00', true],
])('a tile with the rules %j at %s: %s', (rules, time, isShown) => {
  expect(tileShouldBeDisplayed(rules, new Date(`2026-12-23T${time}`))).toBe(isShown);
});
