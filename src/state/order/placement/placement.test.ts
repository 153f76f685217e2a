import { createPlacement } from './create-placement';
import type { PricedOrder, Progress } from './machine';
import { progressSince } from './progress';
import { playGuest } from './test-guests';

/** Each a second of this machine's time for about a thousand guests. */
const GUESTS = 8000;

it('places one order for one press and tells the truth, whatever the line does', () => {
  let placed = 0;
  for (let seed = 1; seed <= GUESTS; seed += 1) {
    const guest = playGuest(seed);
    placed += guest.placed;
    if (guest.wrong.length > 0)
      throw new Error(`Guest ${seed}\n${guest.story.slice(-25).join('\n')}`);
  }
  expect(placed).toBeGreaterThan(GUESTS);
});

it.each([
  ['the same meal', ['burger', 'pie'], 'first'],
  ['another one', ['salad'], 'second'],
])('after a restart, a press for %s knows the order that showed no sign', (_, lineIds, placed) => {
  const done: string[] = [];
  let kept: PricedOrder | undefined;
  const open = (seen: Progress[]) =>
    createPlacement({
      keep: (order) => (kept = order),
      carryOut(command, answer) {
        done.push(command.do);
        if (command.do === 'prepare') answer({ type: 'prepared', payment: {} });
        if (command.do === 'commit') answer({ type: 'committed', answer: 'lost' });
        if (command.do === 'look') answer({ type: 'looked', progress: seen.shift(), took: 15_000 });
      },
    });
  const order = { id: 'first', cents: 1000, lineIds: ['burger'] };
  const earlier = open(['priced']);
  earlier.happen({ type: 'pressed', order });
  expect(earlier.getState()).toMatchObject({ outcome: { what: 'not placed' } });
  earlier.happen({ type: 'heard' });

  const placement = open(['placed']);
  placement.resume(kept!);
  // The guest has been told, and needn't be told at every start.
  expect(placement.getState()).toMatchObject({ at: 'rest' });
  expect(placement.getState()).not.toHaveProperty('outcome');
  placement.happen({ type: 'pressed', order: { id: 'second', cents: 1000, lineIds } });
  expect(placement.getState()).toMatchObject({ outcome: { what: 'placed', order: placed } });
  expect(done.filter((what) => what === 'commit')).toHaveLength(placed === 'first' ? 1 : 2);
  expect(kept).toBeUndefined();
});

it('knows after a restart that a gift card was loaded for the order that failed', () => {
  let kept: PricedOrder | undefined;
  const open = () => {
    const placement = createPlacement({
      keep: (order) => (kept = order),
      carryOut(command, answer) {
        if (command.do === 'prepare') {
          placement.happen({ type: 'gift card loaded' });
          answer({ type: 'prepared', payment: {} });
        }
        if (command.do === 'look') answer({ type: 'looked', progress: 'failed', took: 100 });
      },
    });
    return placement;
  };
  open().happen({ type: 'pressed', order: { id: 'first', cents: 1000 } });
  const placement = open();
  placement.resume(kept!);
  const outcome = { what: 'refused', isGiftCardLoaded: true };
  expect(placement.getState()).toMatchObject({ outcome });
});

it.each([
  [5000, 'priced', 2, 'placed'],
  [40_000, 'priced', 1, 'not placed'],
  [21_000, undefined, 1, 'unsure'],
  [21_000, 'under way', 1, 'placed'],
  [40_000, 'placed', 1, 'placed'],
] as const)('a second press, looked at after %p ms: %p', (took, seen, commits, told) => {
  const done: string[] = [];
  const looks: [Progress | undefined, number][] = [
    ['priced', 15_000],
    [seen, took],
    ['placed', 100],
  ];
  const placement = createPlacement({
    keep: () => {},
    carryOut(command, answer) {
      done.push(command.do);
      if (command.do === 'price') answer({ type: 'priced', order });
      if (command.do === 'prepare') answer({ type: 'prepared', payment: {} });
      if (command.do === 'commit') answer({ type: 'committed', answer: 'lost' });
      if (command.do === 'look') {
        const [progress, time] = looks.shift()!;
        answer({ type: 'looked', progress, took: time });
      }
    },
  });
  const order = { id: 'first', cents: 1000 };
  placement.happen({ type: 'pressed', order });
  placement.happen({ type: 'heard' });
  placement.happen({ type: 'pressed', order: { id: 'second', cents: 1000 } });
  expect(placement.getState()).toMatchObject({ outcome: { what: told } });
  expect(done.filter((what) => what === 'commit')).toHaveLength(commits);
});

it.each([
  ['12:00', 'priced'],
  ['12:01', 'failed'],
])('a second card is refused once the order has changed since the first: %p', (updatedAt, is) => {
  const order = { status: 'PAYMENT_ERROR', updatedAt, cart: { serviceMode: 'TAKEOUT' } };
  const pressed = { id: 'first', cents: 1000, failedAt: '12:00' };
  expect(progressSince(pressed, order as Parameters<typeof progressSince>[1])).toBe(is);
});
