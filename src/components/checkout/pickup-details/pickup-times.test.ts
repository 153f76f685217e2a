import { ServiceMode } from '@/state/service-mode/modes';
import { createTestStore, hoursOf } from '@/state/store/test-store';

import { getLaterTimes } from './pickup-times';

const { DRIVE_THRU, EAT_IN, TAKEOUT } = ServiceMode;
const wallClock = (time: string) => new Date(`2026-07-08T${time}`);
const until = (time: string) => ({ endTime: wallClock(time) });

const store = createTestStore({
  diningRoomHours: { __typename: 'OperatingHours' },
  serviceModeHours: [hoursOf(EAT_IN, '10:00', '22:00'), hoursOf(TAKEOUT, '06:00', '07:00')],
});
const closingSoon = { ...store, serviceModeHours: [hoursOf(EAT_IN, '10:00', '12:40')] };

// Tests run in another time zone than the restaurant's, as a phone may.
it.each([
  ['in steps of five minutes', '12:03', {}, '12:15 12:30 12:45 13:00 13:15'],
  ['over the hour', '12:59', {}, '13:10 13:25 13:40 13:55 14:10'],
  [
    'by the dining room, what is taken out',
    '12:03',
    { serviceMode: TAKEOUT },
    '12:15 12:30 12:45 13:00 13:15',
  ],
  ['until it closes', '12:03', { store: closingSoon }, '12:15 12:30'],
  [
    'until shortly before breakfast ends',
    '12:03',
    { dayParts: [[until('12:55')]] },
    '12:15 12:30 12:45',
  ],
  [
    'for as long as any part of the day has it',
    '12:03',
    { dayParts: [[until('12:10'), until('12:40')]] },
    '12:15 12:30',
  ],
  [
    'with a chosen one that is still ahead',
    '12:20',
    { chosen: wallClock('12:30') },
    '12:30 12:35 12:50 13:05 13:20 13:35',
  ],
  [
    'without a chosen one that has passed',
    '12:35',
    { chosen: wallClock('12:30') },
    '12:50 13:05 13:20 13:35 13:50',
  ],
  ['never where nobody knows the hours', '12:03', { serviceMode: DRIVE_THRU }, ''],
  ['never before the guest says how', '12:03', { serviceMode: null }, ''],
])('offers later times %s', (_, now, changes, expected) => {
  const times = getLaterTimes({
    store,
    serviceMode: EAT_IN,
    now: Date.parse(`2026-07-08T${now}:20-04:00`),
    dayParts: [],
    ...changes,
  });
  expect(times.map((time) => time.toTimeString().slice(0, 5)).join(' ')).toBe(expected);
});
