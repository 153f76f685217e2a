import { act, renderHook } from '@testing-library/react-native';

import { logger } from '@/utils/logger';

import {
  findActiveDayPartIds,
  findActiveDayParts,
  isAvailableForActiveDayParts,
  remapDayParts,
  transformDateWithTimeString,
} from './day-parts';
import { REFRESH_INTERVAL, useActiveDayParts } from './use-day-parts';

/** A Wednesday. */
const at = (time: string) => new Date(`2026-07-08T${time}`);
const breakfast = { key: 'Breakfast', startTime: '06:00', endTime: '10:30' };
const night = { key: 'Night', startTime: '22:00', endTime: '04:00' };

it.each([
  ['10:30', ['Breakfast']],
  ['10:30:59', ['Breakfast']],
  ['10:31', []],
  ['12:00', []],
  ['23:00', ['Night']],
  ['03:00', ['Night']],
  ['04:00', ['Night']],
])('serves at %s what it should', (time, keys) => {
  const off = { ...breakfast, key: 'Off', weekDays: { wednesday: true } };
  expect(findActiveDayParts([breakfast, night, off], at(time)).map(({ key }) => key)).toEqual(keys);
  const schedules = [breakfast, night].map(({ key, startTime, endTime }) => ({
    id: key,
    schedule: { wedOpen: startTime, wedClose: endTime },
  }));
  const dayOff = { id: 'Thursday only', schedule: { thrOpen: '00:00', thrClose: '23:59' } };
  expect(findActiveDayPartIds([...schedules, dayOff], at(time))).toEqual(keys);
});

it('follows the clock, and keeps what has not changed', () => {
  jest.useFakeTimers({ now: at('10:29') });
  const dayParts = [breakfast];
  const { result } = renderHook(() => useActiveDayParts({ dayParts }));
  const [first] = result.current;
  expect(first).toMatchObject([{ key: 'Breakfast', endTime: at('10:30') }]);
  act(() => void jest.advanceTimersByTime(REFRESH_INTERVAL));
  expect(result.current[0]).toBe(first);
  act(() => void jest.advanceTimersByTime(REFRESH_INTERVAL));
  expect(result.current[0]).toEqual([]);
  jest.useRealTimers();
});

it('tells of an unreadable time, and takes the present one', () => {
  const log = jest.spyOn(logger, 'error').mockImplementation();
  expect(transformDateWithTimeString('noon', at('12:00'))).toEqual(at('12:00'));
  expect(log).toHaveBeenCalledWith(expect.objectContaining({ timeString: 'noon' }));
});

it('names the day parts of restaurants that give only an id', () => {
  jest.useFakeTimers({ now: at('12:00') });
  expect(remapDayParts([{ id: '16', wedOpen: '06:00', thrOpen: '07:00' }, { id: '99' }])).toEqual([
    expect.objectContaining({ key: 'Breakfast', startTime: '06:00' }),
    expect.objectContaining({ key: '' }),
  ]);
  jest.useRealTimers();
});

const item = (...daypart: string[]) => ({ _type: 'item', operationalItem: { daypart } });
it.each([
  ['an item of another time of day', item('Breakfast'), false],
  ['an item, however it is written', item('MAIN MENU'), true],
  ['an item of any time', item(), true],
  ['a combo by its main item', { _type: 'combo', mainItem: item('Breakfast') }, false],
  [
    'a picker without a fitting product',
    { _type: 'picker', options: [{ option: item('a') }] },
    false,
  ],
  ['a picker with one', { _type: 'picker', options: [{ option: item('a') }, {}] }, true],
  ['nothing', null, false],
])('judges %s', (_what, menuData, expected) => {
  const activeDayParts = [{ key: 'Main Menu' }];
  expect(isAvailableForActiveDayParts({ activeDayParts, menuData })).toBe(expected);
});
